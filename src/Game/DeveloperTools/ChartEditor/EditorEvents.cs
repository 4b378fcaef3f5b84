/*
 * Holds the fixed table of chart events as rows of text. ChartEditorState hands the same list on
 * as defaultEvents, and the chart editor scene fills its drop-down from the first text of each row
 * and its paragraph from the second. A row's position is the only link between the two, so a
 * chosen number leads straight back into this table.
 */
namespace Lanternfall.Game.DeveloperTools;

/// <summary>The events that a chart can have, each with its name and what its two values do.</summary>
internal static class EditorEvents
{
    /// <summary>
    /// Each row needs exactly its name at index 0 and its meaning at index 1: a row with one text
    /// would throw once the editor asks for its meaning. Choosing number 2, for example, shows the
    /// text of "Hey!". Row 0 must exist, because the scene explains number 0 before anything is
    /// chosen. A line break within a meaning begins the next value's explanation.
    /// </summary>
    public static readonly IReadOnlyList<IReadOnlyList<string>> All =
    [
        ["", "No event."],
        [
            "Spotlight",
            "Made for one song.\nValue 1: 0 or 1 switches it off or on, 2 targets the opponent, 3 the player.",
        ],
        [
            "Hey!",
            "Plays the cheer animation.\nValue 1: the player, the girlfriend, or both for anything else.\nValue 2: how long it lasts, 0.6 s when blank.",
        ],
        [
            "Set Girlfriend Speed",
            "How fast she bops her head.\nValue 1: 1 is normal, 2 half, 4 a quarter and so on. It must be an integer.",
        ],
        ["Stage Glow", "Made for one week.\nValue 1: 0 is off, 1 on, 2 resets the gradient."],
        ["Stage Figures Fall", "Made for the songs of one character: please do not use it."],
        [
            "Add Camera Zoom",
            "Value 1: zoom to add to the camera, 0.015 when blank.\nValue 2: zoom to add to the HUD, 0.03 when blank.",
        ],
        ["Crowd Expression", "For one stage only."],
        ["Trigger Stage Shadows", "For one stage only."],
        [
            "Play Animation",
            "The character returns to idle when it ends.\nValue 1: the animation's name.\nValue 2: the character: opponent, player or girlfriend.",
        ],
        [
            "Camera Follow Pos",
            "The camera keeps this point until both values are blank.\nValue 1: x.\nValue 2: y.",
        ],
        [
            "Alt Idle Animation",
            "Value 1: the character.\nValue 2: what is added to the name of its idle animation, such as \"-alt\". Blank for the usual one.",
        ],
        [
            "Screen Shake",
            "Each value is a duration and an intensity, with a comma between them, such as \"1, 0.05\".\nValue 1: the camera.\nValue 2: the HUD.",
        ],
        ["Change Character", "Value 1: which character.\nValue 2: the name of the new one."],
        [
            "Change Scroll Speed",
            "Value 1: times the usual speed, which is 1.\nValue 2: seconds until it is reached.",
        ],
        ["Set Property", "Value 1: the variable's name.\nValue 2: its new value."],
        [
            "Play Sound",
            "Value 1: the name of the sound's file.\nValue 2: its volume from 0 to 1, 1 when blank.",
        ],
    ];
}
