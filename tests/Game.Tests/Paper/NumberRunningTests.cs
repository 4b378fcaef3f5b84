/*
 * Runs a number in a label from one value to another and counts in ends how often the callback
 * comes, which must be once. Run adds the component to the label's object and starts it.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Tests.Paper;

public sealed class NumberRunningTests : GameTest
{
    private readonly Label text;
    private int ends;

    public NumberRunningTests() => text = new GameObject("number").Add<Label>();

    [Theory]
    [InlineData(0, 1000, 500)]
    [InlineData(1000, 0, 500)]
    [InlineData(7, 7, 7)]
    public void RunsToItsEndInTime(int from, int to, int halfway)
    {
        Run(new NumberRunning(), from, to, 1);
        // At 0.02 seconds a frame, 25 frames are half of the one second, and 51 are just over it.
        Play(25);
        Assert.InRange(int.Parse(text.Text), halfway - 1, halfway + 1);
        Play(26);
        Assert.Equal($"{to}", text.Text);
        Assert.Equal(1, ends);
    }

    [Fact]
    public void SlowsDownBeforeTheEnd()
    {
        Run(new NumberRunning { isSlowDownAtEnd = true, slowDownOffset = 5 }, 0, 100, 2);
        // 110 frames are 2.2 seconds: slowing down makes the run last longer than the 2 it was
        // given.
        Play(110);
        Assert.Equal(0, ends);
        Play(50);
        Assert.Equal("100", text.Text);
        Assert.Equal(1, ends);
    }

    private void Run(NumberRunning number, int from, int to, float seconds) =>
        text.GameObject.Add(number).startRun(from, to, seconds, () => ends++);
}
