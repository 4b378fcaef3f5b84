/*
 * Checks a countdown that writes to a label and calls back each second and at its end. The tests
 * drive it by frames of chosen length while the game's time stands still.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Tests.Frame;

public sealed class TimeCountDownTests : GameTest
{
    private readonly List<string> told = [];
    private readonly Label label;
    private readonly TimeCountDown count;

    public TimeCountDownTests()
    {
        var clock = new GameObject("clock");
        label = clock.Add<Label>();
        count = clock.Add<TimeCountDown>();
        // A frame of no length lets the components start before the scale drops to 0; from then on
        // only unscaled time can move the count.
        World.RunFrame(0);
        World.Clock.TimeScale = 0;
    }

    [Fact]
    public void CountsDownWhileTheGameStandsStill()
    {
        count.StartRun(2, isOver => told.Add("over " + isOver), second => told.Add($"{second}"));
        Assert.Equal("2", label.Text);
        for (int i = 0; i < 12; i++)
            World.RunFrame(0.4);
        // The starting 2 is shown but not told; the end comes after the 0, and only once, though
        // frames go on.
        Assert.Equal(["1", "0", "over True"], told);
    }

    [Fact]
    public void MayBeginAgainWhenItEnds()
    {
        count.isTimeFormat = true;
        // The callback starts a new run while the old one is ending, and that ending must not stop
        // it.
        count.StartRun(0, _ => count.StartRun(90));
        World.RunFrame(1);
        World.RunFrame(1);
        Assert.Equal("1m 30sec", label.Text);
        World.RunFrame(1);
        Assert.Equal(89, count.GetTime());
    }

    [Fact]
    public void LeavesTheLabelAloneWhenAsked()
    {
        count.StartRun(5);
        count.setUpdateTextFlag(false);
        World.RunFrame(1.5);
        // Only the label stands still: after 1.5 of 5 seconds the count goes on and reads 3.
        Assert.Equal(("5", 3), (label.Text, count.GetTime()));
    }
}
