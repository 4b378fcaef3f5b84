/*
 * Pins the numbers that PadLayout gives to gamepad buttons, since numbers already stored must keep
 * their meaning. The number can depend on the name of the pad: up on the cross is 11, but 10 on an
 * "XBOX One Controller".
 */
using Lanternfall.Engine.Platform;
using SDL;

namespace Lanternfall.Engine.Tests.Platform;

public class PadLayoutTests
{
    [Theory]
    [InlineData(SDL_GamepadButton.SDL_GAMEPAD_BUTTON_WEST, 0)]
    [InlineData(SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH, 1)]
    [InlineData(SDL_GamepadButton.SDL_GAMEPAD_BUTTON_EAST, 2)]
    [InlineData(SDL_GamepadButton.SDL_GAMEPAD_BUTTON_NORTH, 3)]
    [InlineData(SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_LEFT, 13)]
    [InlineData(SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_DOWN, 14)]
    [InlineData(SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_UP, 11)]
    [InlineData(SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_UP, 10, "XBOX One Controller")]
    [InlineData(SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_RIGHT, 12)]
    public void ButtonsKeepTheirStoredNumbers(
        SDL_GamepadButton button,
        int number,
        string pad = "Wireless Controller"
    ) => Assert.Equal(number, PadLayout.NumberOf(button, pad));

    [Fact]
    public void NoTwoButtonsShareANumber()
    {
        // INVALID and COUNT only bound the enumeration and are no buttons. 6 and 7 join the list
        // so that no button may take them. Distinct keeps the order, so the lists are equal only
        // without repeats.
        var all = Enum.GetValues<SDL_GamepadButton>()
            .Where(button =>
                button
                    is > SDL_GamepadButton.SDL_GAMEPAD_BUTTON_INVALID
                        and < SDL_GamepadButton.SDL_GAMEPAD_BUTTON_COUNT
            )
            .Select(button => PadLayout.NumberOf(button, ""))
            .Concat([6, 7])
            .ToList();

        Assert.Equal(all.Distinct(), all);
    }
}
