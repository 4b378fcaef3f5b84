using SDL;
using static SDL.SDL_GamepadAxis;
using static SDL.SDL_GamepadButton;

namespace Lanternfall.Engine.Platform;

/// <summary>The button numbers and axis names by which the game knows a pad. Players' settings hold them: never change one.</summary>
internal static class PadLayout
{
    private static readonly string[] Sideways = ["XboxDPadHorizontal", "6th axis"];
    private static readonly string[] Upright = ["XboxDPadVertical", "7th axis"];

    public static int NumberOf(SDL_GamepadButton button, string padName) =>
        button switch
        {
            SDL_GAMEPAD_BUTTON_WEST => 0,
            SDL_GAMEPAD_BUTTON_SOUTH => 1,
            SDL_GAMEPAD_BUTTON_EAST => 2,
            SDL_GAMEPAD_BUTTON_NORTH => 3,
            SDL_GAMEPAD_BUTTON_LEFT_SHOULDER => 4,
            SDL_GAMEPAD_BUTTON_RIGHT_SHOULDER => 5,
            SDL_GAMEPAD_BUTTON_DPAD_UP => IsXbox(padName) ? 10 : 11,
            SDL_GAMEPAD_BUTTON_DPAD_RIGHT => 12,
            SDL_GAMEPAD_BUTTON_DPAD_LEFT => 13,
            SDL_GAMEPAD_BUTTON_DPAD_DOWN => 14,
            SDL_GAMEPAD_BUTTON_BACK => 15,
            SDL_GAMEPAD_BUTTON_START => 16,
            SDL_GAMEPAD_BUTTON_GUIDE => 17,
            SDL_GAMEPAD_BUTTON_LEFT_STICK => 18,
            SDL_GAMEPAD_BUTTON_RIGHT_STICK => 19,
            _ => 20 + (button - SDL_GAMEPAD_BUTTON_MISC1),
        };

    /// <summary>The triggers are buttons too.</summary>
    public static int? NumberOf(SDL_GamepadAxis axis) =>
        axis switch
        {
            SDL_GAMEPAD_AXIS_LEFT_TRIGGER => 6,
            SDL_GAMEPAD_AXIS_RIGHT_TRIGGER => 7,
            _ => null,
        };

    /// <summary>The axis with the way that it has there: up is 1 in the game, but not on the pad.</summary>
    public static (string Name, int Way) NameOf(SDL_GamepadAxis axis) =>
        axis switch
        {
            SDL_GAMEPAD_AXIS_LEFTX => ("Horizontal", 1),
            SDL_GAMEPAD_AXIS_LEFTY => ("Vertical", -1),
            SDL_GAMEPAD_AXIS_RIGHTX => ("3rd axis", 1),
            SDL_GAMEPAD_AXIS_RIGHTY => ("4th axis", -1),
            SDL_GAMEPAD_AXIS_LEFT_TRIGGER => ("5th axis", 1),
            _ => ("8th axis", 1),
        };

    /// <summary>The axes that a button of the cross pushes; none for any other button.</summary>
    public static (string[] Names, int Way) AxesOf(SDL_GamepadButton button) =>
        button switch
        {
            SDL_GAMEPAD_BUTTON_DPAD_LEFT => (Sideways, -1),
            SDL_GAMEPAD_BUTTON_DPAD_RIGHT => (Sideways, 1),
            SDL_GAMEPAD_BUTTON_DPAD_DOWN => (Upright, -1),
            SDL_GAMEPAD_BUTTON_DPAD_UP => (Upright, 1),
            _ => ([], 0),
        };

    private static bool IsXbox(string padName) =>
        padName.Contains("xbox", StringComparison.OrdinalIgnoreCase);
}
