using System.Collections.Immutable;
using System.Globalization;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Notes;

/// <summary>Which key and which button plays which lane.</summary>
public sealed partial class GameInputManager
{
    private const string KeyboardKey = "KeyboardMapping_";
    private const string EditorControllerKey = "EditorControllerMapping_";
    private const string UseKeyboardKey = "UseKeyboardAsController";

    private static readonly ImmutableArray<Key> Arrows =
    [
        Key.LeftArrow,
        Key.DownArrow,
        Key.UpArrow,
        Key.RightArrow,
    ];

    /// <summary>Of the second set, by lane.</summary>
    public static readonly ImmutableArray<Key> UsualLetters = [Key.A, Key.S, Key.W, Key.D];

    /// <summary>The second set of keys plays too.</summary>
    public bool useKeyboardAsController = true;

    private readonly Key[] keyboardMappings = [.. Arrows];
    private readonly Key[] editorControllerMappings = [.. UsualLetters];
    private readonly string[] controllerButtonMappings = Buttons(13, 14, 11, 12);
    private readonly string[] altControllerButtonMappings = Buttons(0, 1, 3, 2);
    private readonly string[] additionalDPadMappings = Buttons(4, 5, 6, 7);

    /// <summary>They count on top of the others, so that none may stand for another lane there.</summary>
    private readonly string[] xboxDPadMappings = Buttons(8, 9, 10, 12);

    public bool UseKeyboardAsController
    {
        get => useKeyboardAsController;
        set => useKeyboardAsController = value;
    }

    /// <summary>By lane, as are the next ones. Change them by the setters below, which save.</summary>
    public IReadOnlyList<Key> EditorControllerMappings => editorControllerMappings;
    public IReadOnlyList<string> ControllerButtonMappings => controllerButtonMappings;
    public IReadOnlyList<string> AltControllerButtonMappings => altControllerButtonMappings;

    [Promised]
    public IReadOnlyList<string> AdditionalDPadMappings => additionalDPadMappings;
    public IReadOnlyList<string> XboxDPadMappings => xboxDPadMappings;

    private (string Key, string[] Buttons)[] ButtonTables =>
        [
            ("ControllerButtonMapping_", controllerButtonMappings),
            ("AltControllerButtonMapping_", altControllerButtonMappings),
            ("AdditionalDPadMapping_", additionalDPadMappings),
            ("XboxDPadMapping_", xboxDPadMappings),
        ];

    /// <summary>F11 fills the display in every scene; the others belong to the system.</summary>
    public static bool CanMap(Key key) =>
        key
            is not (
                Key.F11
                or Key.Print
                or Key.Menu
                or Key.LeftCommand
                or Key.RightCommand
                or Key.Numlock
                or Key.CapsLock
                or Key.ScrollLock
            );

    /// <summary>Whether the key stands for a lane now.</summary>
    public bool Plays(Key key) =>
        keyboardMappings.Contains(key)
        || useKeyboardAsController && editorControllerMappings.Contains(key);

    /// <summary>
    /// What the lanes are labelled with: the keys that the player has chosen, else the arrows. A scene is built before the
    /// manager wakes, so this reads what is stored.
    /// </summary>
    public static IReadOnlyList<Key> KeysToShow(Preferences store)
    {
        var letters = Stored(EditorControllerKey, UsualLetters);
        bool areChosen =
            store.GetInt(UseKeyboardKey, 1) == 1 && !letters.SequenceEqual(UsualLetters);
        return areChosen ? letters : Stored(KeyboardKey, Arrows);

        Key[] Stored(string key, ImmutableArray<Key> usual) =>
            [.. usual.Select((known, lane) => (Key)store.GetInt(Of(key, lane), (int)known))];
    }

    /// <summary>Is saved only with the next change of another table.</summary>
    [Promised]
    public void SetKeyboardMapping(int lane, Key key)
    {
        if (IsLane(lane))
            keyboardMappings[lane] = key;
    }

    public void SetEditorControllerMapping(int lane, Key key) =>
        Set(editorControllerMappings, lane, key);

    public void SetControllerMapping(int lane, string button) =>
        Set(controllerButtonMappings, lane, button);

    [Promised]
    public void SetAltControllerMapping(int lane, string button) =>
        Set(altControllerButtonMappings, lane, button);

    [Promised]
    public void SetAdditionalDPadMapping(int lane, string button) =>
        Set(additionalDPadMappings, lane, button);

    [Promised]
    public void SetXboxDPadMapping(int lane, string button) => Set(xboxDPadMappings, lane, button);

    public void SaveMappings()
    {
        var store = World.Preferences;
        for (int lane = 0; lane < Lanes; lane++)
        {
            store.SetInt(Of(KeyboardKey, lane), (int)keyboardMappings[lane]);
            store.SetInt(Of(EditorControllerKey, lane), (int)editorControllerMappings[lane]);
            foreach (var (key, buttons) in ButtonTables)
                store.SetText(Of(key, lane), buttons[lane]);
        }
        store.SetInt(UseKeyboardKey, useKeyboardAsController ? 1 : 0);
        store.Save();
    }

    /// <summary>What was never stored stays as it is.</summary>
    public void LoadMappings()
    {
        var store = World.Preferences;
        for (int lane = 0; lane < Lanes; lane++)
        {
            keyboardMappings[lane] = LoadKey(KeyboardKey, lane, keyboardMappings[lane]);
            editorControllerMappings[lane] = LoadKey(
                EditorControllerKey,
                lane,
                editorControllerMappings[lane]
            );
            foreach (var (key, buttons) in ButtonTables)
                buttons[lane] = store.GetText(Of(key, lane), buttons[lane]);
        }
        useKeyboardAsController =
            store.GetInt(UseKeyboardKey, useKeyboardAsController ? 1 : 0) == 1;
    }

    private Key LoadKey(string key, int lane, Key usual) =>
        (Key)World.Preferences.GetInt(Of(key, lane), (int)usual);

    private void Set<T>(T[] table, int lane, T value)
    {
        if (!IsLane(lane))
            return;
        table[lane] = value;
        SaveMappings();
    }

    private static string Of(string key, int lane) =>
        key + lane.ToString(CultureInfo.InvariantCulture);

    private static string[] Buttons(params int[] numbers) =>
        [.. numbers.Select(GamePads.ButtonName)];
}
