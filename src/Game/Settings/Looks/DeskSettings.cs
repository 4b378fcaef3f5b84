/*
 * Builds a card with a line for the game pad and one for full screen. Both switches are handed to
 * the SettingController, but only the pad's changes go through it; full screen is set directly on
 * the screen.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>What one plays with at a desk: keys, a pad, a window.</summary>
internal static class DeskSettings
{
    private const float Control = SettingsScreen.Control;

    public static void Add(GameObject cards, SettingController settings)
    {
        var card = cards.AddLinesCard();
        var pad = card.AddLine(Icon.GamePad, "Game pad");
        settings.controllerSetting = pad.AddLineSwitch(SettingController.IsControllerEnabled);
        // The new state is not passed on; the handler is only told that there was a click.
        settings.controllerSetting.Changed.Bind(_ => settings.OnControllerEnabledClick());
        // The button stands 84 units from the right and is narrower by as much, which leaves the
        // switch its place on the same line.
        pad.AddButton("Keys", new(Control - 84, Stepper.Height), Skin.Paper, Icon.Keyboard)
            .At(Anchor.Right, 84)
            .Clicked.Bind(settings.OpenControllerSettings);
        var screen = card.World.Screen;
        settings.fullScreenSetting = card.AddLine(Icon.Display, "Full screen")
            .AddLineSwitch(screen.IsFullScreen);
        settings.fullScreenSetting.Changed.Bind(isOn => screen.IsFullScreen = isOn);
    }
}
