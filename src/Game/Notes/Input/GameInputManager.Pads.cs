/*
 * Finds the connected game pads by name and turns changes of their buttons into lane events.
 * Detection runs when the component is enabled, and again at the end of a frame in which the
 * number of pad names differs from padCount. Polling runs in a frame only while a pad is connected
 * and its input is enabled. Poll reads one button for one lane, records the state in lanePressed
 * and passes it to Tell, which raises the event.
 */
using Lanternfall.Engine;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Notes;

/// <summary>Game pads: which are there, and what they press.</summary>
public sealed partial class GameInputManager
{
    private static readonly string[] DirectionNames = ["LEFT", "DOWN", "UP", "RIGHT"];
    private static readonly string[] XboxNames = ["xbox", "microsoft", "xinput"];
    private static readonly string[] PlayStationNames =
    [
        "playstation",
        "ps5",
        "sony",
        "dualsense",
        "wireless controller",
    ];

    private bool controllerConnected;
    private bool controllerInputEnabled;
    internal bool isXboxController;
    internal bool isPlayStationController;
    /// <summary>
    /// Counts the names at the last detection, empty ones included, because OnFrame compares it
    /// with the same unfiltered count.
    /// </summary>
    private int padCount;

    public bool IsControllerConnected() => controllerConnected;

    public bool IsUsingControllerInput() => controllerInputEnabled;

    /// <summary>For now only: the player's wish is stored by the settings.</summary>
    public void SetControllerInputEnabled(bool isEnabled) =>
        controllerInputEnabled = isEnabled && controllerConnected;

    private void DetectControllers()
    {
        // Recognise only ever sets these flags, so they must be cleared first or a pad that is
        // gone would still count.
        controllerConnected = isXboxController = isPlayStationController = false;
        padCount = World.Input.Pads.Names.Count;
        foreach (var name in World.Input.Pads.Names)
            if (name != "")
                Recognise(name);
        // Each detection takes the stored setting again and so replaces what
        // SetControllerInputEnabled chose.
        controllerInputEnabled = controllerConnected && SettingController.IsControllerEnabled;
    }

    private void Recognise(string name)
    {
        controllerConnected = true;
        // The order matters: "Xbox Wireless Controller" also contains "wireless controller" and
        // would otherwise be taken for a PlayStation pad.
        if (IsOneOf(XboxNames))
        {
            isXboxController = true;
            Log.Info("Xbox controller detected: " + name);
        }
        else if (IsOneOf(PlayStationNames))
        {
            isPlayStationController = true;
            Log.Info("PlayStation controller detected: " + name);
        }
        else
            Log.Info("Unknown controller detected: " + name);

        bool IsOneOf(string[] known) =>
            Array.Exists(known, part => name.Contains(part, StringComparison.OrdinalIgnoreCase));
    }

    private void PollPads()
    {
        PollDPad(controllerButtonMappings, "D-pad {0} {1} (traditional button)");
        PollDPad(additionalDPadMappings, "D-pad {0} {1} (additional button)");
        if (isXboxController)
            PollDPad(xboxDPadMappings, "Xbox D-pad {0} {1}");
        // Two of these tables were already polled above, so one press can raise OnLanePressed
        // twice in a frame; listeners must bear that, as GameControllerHandler does with its
        // repeat window.
        PollButtons(controllerButtonMappings);
        PollButtons(additionalDPadMappings);
        PollButtons(altControllerButtonMappings);
    }

    private void PollDPad(string[] buttons, string message)
    {
        for (int lane = 0; lane < Lanes; lane++)
            if (Poll(buttons[lane], lane) is { } isDown)
                Log.Info(
                    string.Format(message, DirectionNames[lane], isDown ? "pressed" : "released")
                );
    }

    private void PollButtons(string[] buttons)
    {
        for (int lane = 0; lane < Lanes; lane++)
            if (Poll(buttons[lane], lane) == true)
                Log.Info($"Button pressed: {buttons[lane]} (Lane {lane})");
    }

    /// <summary>Tells of a press (true) or a release (false) of this frame; null when there was none.</summary>
    private bool? Poll(string button, int lane)
    {
        // What the player has chosen for a lane plays no other one, whatever it does on most pads.
        int chosen = Array.IndexOf(controllerButtonMappings, button);
        // With the default table, button 14 belongs to lane 1, so finding it under lane 0 of
        // another table gives null. A button absent from the chosen table gives -1 and passes.
        if (chosen >= 0 && chosen != lane)
            return null;
        if (World.Input.Pads.ChangeTime(button) is not { } time)
            return null;
        // Written only on a change, so the lane keeps its state between changes; if several
        // buttons share a lane, the last one polled decides.
        bool isDown = lanePressed[lane] = World.Input.Pads.IsHeld(button);
        Tell(lane, isDown, time);
        return isDown;
    }
}
