/*
 * Checks how reports about keys and pad axes turn into what a frame sees. Reports wait until
 * PlayerInput.Step, which shows at most one change of a key per frame, so that a quick tap is not
 * lost. Each test reports first, then steps, then asks.
 */
using Lanternfall.Engine.Input;

namespace Lanternfall.Engine.Tests.Input;

public class SwitchesTests
{
    private const double Now = 2;
    private readonly PlayerInput input = new();

    [Fact]
    public void ShowsATapWithinOneFrameInTwo()
    {
        input.Keys.Report(Key.A, isDown: true, 1.001);
        input.Keys.Report(Key.A, isDown: false, 1.002);
        input.Keys.Report(Key.A, isDown: true, 1.003);

        // Three reports before the first step spread over three frames: press, release, press. The
        // fourth has nothing new, so the key is only held, still with the press time 1.003.
        var frames = new List<(bool Pressed, bool Held, bool Released, double? Time)>();
        for (int i = 0; i < 4; i++)
        {
            input.Step(Now);
            frames.Add(
                (
                    input.Keys.WasPressed(Key.A),
                    input.Keys.IsHeld(Key.A),
                    input.Keys.WasReleased(Key.A),
                    input.Keys.PressTime(Key.A)
                )
            );
        }

        Assert.Equal(
            [
                (true, true, false, 1.001),
                (false, false, true, null),
                (true, true, false, 1.003),
                (false, true, false, 1.003),
            ],
            frames
        );
    }

    [Fact]
    public void WhatTellsNoTimeHappensInTheFrameThatSeesIt()
    {
        input.Keys.Report(Key.A, isDown: true);
        input.Keys.Report(Key.A, isDown: false);
        input.Touches.Begin(7, default);
        input.Step(Now);
        Assert.Equal((Now, Now), (input.Keys.PressTime(Key.A), input.Touches[0].Time));
        // The release was reported before the first step too, but had to wait for this one, and so
        // takes its time, Now + 1.
        input.Step(Now + 1);
        Assert.Equal(Now + 1, input.Keys.ChangeTime(Key.A));
    }

    /// <summary>
    /// Pins the values of the enum, so that a key inserted or moved within it cannot shift the
    /// others unnoticed.
    /// </summary>
    [Theory]
    [InlineData(Key.Escape, 27)]
    [InlineData(Key.Alpha9, 57)]
    [InlineData(Key.A, 97)]
    [InlineData(Key.D, 100)]
    [InlineData(Key.S, 115)]
    [InlineData(Key.W, 119)]
    [InlineData(Key.Z, 122)]
    [InlineData(Key.UpArrow, 273)]
    [InlineData(Key.DownArrow, 274)]
    [InlineData(Key.RightArrow, 275)]
    [InlineData(Key.LeftArrow, 276)]
    [InlineData(Key.F15, 296)]
    [InlineData(Key.LeftAlt, 308)]
    public void KeysKeepTheirStoredNumbers(Key key, int number) => Assert.Equal(number, (int)key);

    [Fact]
    public void APushedAxisIsAButton()
    {
        // An axis acts as two buttons, one for each direction. -0.8 presses the minus side only,
        // and -0.1 is near enough to the middle to let it go.
        input.Pads.MoveAxis("Horizontal", -0.8f, 1);
        input.Step(Now);
        Assert.True(input.Pads.WasPressed("Horizontal-"));
        Assert.False(input.Pads.IsHeld("Horizontal+"));

        input.Pads.MoveAxis("Horizontal", -0.1f, 2);
        input.Step(Now);
        Assert.True(input.Pads.WasReleased("Horizontal-"));
    }
}
