/*
 * Lets the player switch the game pad on and choose a button for each lane. The toggles write to
 * the GameInputManager and the preferences at once. A press on a lane in the picture sets
 * remappingLane, and OnFrame then looks for a pressed button or a pushed axis, which Map gives to
 * that lane, exchanging it with a lane that had it. After that each frame paints the status and
 * the lanes from the manager's state.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>
/// Game pads: whether they play, and which button plays which lane. The picture's buttons light up with those of the pad.
/// </summary>
public sealed class ControllerSettingsUI : Component
{
    /// <summary>
    /// Names under which the choices are stored; with another name a stored choice would no longer
    /// be found.
    /// </summary>
    private const string EnabledKey = "ControllerEnabled";
    private const string KeyboardKey = "UseKeyboardAsController";
    private const int None = -1;
    /// <summary>
    /// Buttons 0 to 19 are looked at while a lane waits.
    /// </summary>
    private const int MostButtons = 20;
    private const float PushedAt = 0.5f;
    private const float HeldSize = 1.2f;

    /// <summary>How long it says what was mapped, in seconds.</summary>
    private const float NoticeTime = 3;

    /// <summary>Directions that pads tell as axes, with the lanes that they may play.</summary>
    private static readonly (string Axis, int Less, int More)[] Directions =
    [
        ("Horizontal", 0, 3),
        ("Vertical", 1, 2),
        ("XboxDPadHorizontal", 0, 3),
        ("XboxDPadVertical", 1, 2),
        ("6th axis", 0, 3),
        ("7th axis", 1, 2),
        ("5th axis", 0, 3),
        ("6th axis", 1, 2),
        ("3rd axis", 0, 3),
        ("4th axis", 1, 2),
    ];

    internal ControllerKeyMappingUI keys = null!;
    internal Toggle enableControllerToggle = null!;

    /// <summary>Says the same elsewhere.</summary>
    internal Toggle? sameSwitch;
    internal Toggle useKeyboardAsControllerToggle = null!;
    internal Label controllerStatusText = null!;
    internal Painting statusSign = null!;
    internal Painting pad = null!;
    internal Button[] laneButtonIndicators = [];

    /// <summary>Waits for its button.</summary>
    private int remappingLane = None;
    /// <summary>
    /// Already translated when it is made, and shown only until noticeEnd.
    /// </summary>
    private string notice = "";
    private double noticeEnd;

    private static GameInputManager Manager => GameInputManager.Instance;
    private bool IsListening => remappingLane != None;

    public void ShowControllerSettings() => GameObject.SetActive(true);

    /// <summary>Whoever has no pad has come for the keys.</summary>
    public void ShowWhatIsThere()
    {
        ShowControllerSettings();
        // Holds for an empty list as well as for one with only empty names.
        if (World.Input.Pads.Names.All(name => name == ""))
            keys.ShowKeyMappingPanel();
    }

    public void HideControllerSettings() => GameObject.SetActive(false);

    public void StartRemappingButton(int lane)
    {
        // A lane out of range is ignored and leaves a waiting lane as it was. Another valid lane
        // takes over the wait.
        if (lane is >= 0 and < GameInputManager.Lanes)
            remappingLane = lane;
    }

    public void OnControllerToggleChanged(bool isOn)
    {
        SettingController.IsControllerEnabled = isOn;
        // Set silently, so the twin switch follows without reporting a change of its own.
        sameSwitch?.SetSilently(isOn);
        Manager.SetControllerInputEnabled(isOn);
        Store(EnabledKey, isOn);
    }

    public void OnKeyboardAsControllerToggleChanged(bool isOn)
    {
        Manager.UseKeyboardAsController = isOn;
        Store(KeyboardKey, isOn);
    }

    protected override void OnEnabled()
    {
        // Shows what holds now. Being silent, it does not store the choice again each time the
        // screen opens.
        enableControllerToggle.SetSilently(SettingController.IsControllerEnabled);
        useKeyboardAsControllerToggle.SetSilently(Manager.UseKeyboardAsController);
    }

    protected override void OnDisabled()
    {
        // Without this the lane would still wait when the screen is opened again, and the first
        // press would be taken for it.
        remappingLane = None;
        noticeEnd = 0;
    }

    protected override void OnFrame()
    {
        // Comes first, so that the status and the lanes painted below already show a new mapping
        // in the same frame.
        if (IsListening)
            ListenForControllerInput();
        UpdateControllerStatus();
        UpdateLaneIndicators();
    }

    private void ListenForControllerInput()
    {
        var pads = World.Input.Pads;
        // Buttons go before axes, the lowest number first, and one press ends the search. A
        // direction that a pad tells both ways is thus stored as a button.
        for (int i = 0; i < MostButtons; i++)
            if (pads.WasPressed(GamePads.ButtonName(i)))
            {
                Map(GamePads.ButtonName(i), "Mapped button {0} to {1}", i.ToString());
                return;
            }
        foreach (var (axis, less, more) in Directions)
        {
            float value = pads.Axis(axis);
            // The sign picks the lane, and only the waiting one counts. With "6th axis" at -0.8,
            // lane 0 is served by its first entry and lane 1 by its second, so the same axis can
            // play either pair.
            bool isWanted = remappingLane == (value < 0 ? less : more);
            if (MathF.Abs(value) <= PushedAt || !isWanted)
                continue;
            var name = "D-Pad " + LaneNames.All[remappingLane];
            // The sign is stored with the axis, such as "Horizontal-", so its two directions can
            // play different lanes.
            Map(axis + (value < 0 ? "-" : "+"), "Mapped {0} to {1}", name.Translated());
            return;
        }
    }

    private void Map(string button, string english, string name)
    {
        // Both this and the old button are read before anything is set; afterwards the old button
        // would be gone. If lane 0 has button 2 and lane 3 has button 1, pressing 1 for lane 0
        // gives other = 3, and lane 3 receives button 2.
        int other = Manager.ControllerButtonMappings.ToList().IndexOf(button);
        var before = Manager.ControllerButtonMappings[remappingLane];
        Manager.SetControllerMapping(remappingLane, button);
        notice = string.Format(english.Translated(), name, LaneNames.Of(remappingLane));
        // Nothing is exchanged if no lane had the button or if the waiting lane had it already.
        if (other != None && other != remappingLane)
        {
            Manager.SetControllerMapping(other, before);
            // Leaves just the number of a button; an axis name has no such beginning and stays
            // whole.
            notice += LaneNames.Exchange(other, before.Replace("joystick button ", ""));
        }
        noticeEnd = Clock.RealTime + NoticeTime;
        // Cleared last, since the lines above still need the lane.
        remappingLane = None;
    }

    private void UpdateControllerStatus()
    {
        var (text, skin) = Status();
        controllerStatusText.Text = text;
        controllerStatusText.color = skin.Ink;
        statusSign.Artwork = new Sheet(skin, 60, Lift: 6);
        pad.Artwork = new PadPicture(Manager.IsControllerConnected());
    }

    /// <summary>
    /// The first case that fits wins: a waiting lane, then a fresh notice, then a missing pad, and
    /// only then whether input is on. A notice therefore stays for its time even if the pad is
    /// unplugged meanwhile.
    /// </summary>
    private (string Text, Paper.Skin Skin) Status()
    {
        if (IsListening)
            return (
                LaneNames.NameIn("Press a button to map to {0}", remappingLane),
                Paper.Skin.Gold
            );
        if (Clock.RealTime < noticeEnd)
            return (notice, Paper.Skin.Leaf);
        if (!Manager.IsControllerConnected())
            return ("Controller: Not Connected".Translated(), Paper.Skin.Berry);
        bool isKeyboard = Manager.UseKeyboardAsController;
        return Manager.IsUsingControllerInput()
            ? (
                (
                    isKeyboard
                        ? "Keyboard Controller: Enabled"
                        : "Controller: Connected and Enabled"
                ).Translated(),
                Paper.Skin.Leaf
            )
            : (
                (
                    isKeyboard
                        ? "Keyboard Controller: Disabled"
                        : "Controller: Connected but Disabled"
                ).Translated(),
                Paper.Skin.Gold
            );
    }

    private void UpdateLaneIndicators()
    {
        foreach (var (lane, button) in laneButtonIndicators.Index())
        {
            bool isHeld = Manager.IsLanePressed(lane);
            // A waiting lane is marked at its usual size, while a held one is also enlarged, so
            // the two can be told apart.
            button.IsSelected = isHeld || lane == remappingLane;
            button.Transform.LocalScale = new(isHeld ? HeldSize : 1);
        }
    }

    private void Store(string key, bool isOn)
    {
        // Kept as 1 or 0 and saved at once, so the choice does not depend on a later save.
        World.Preferences.SetInt(key, isOn ? 1 : 0);
        World.Preferences.Save();
    }
}
