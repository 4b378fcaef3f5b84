/*
 * Checks that the engine holds out when game code runs wild: signals that raise each other, and
 * components that throw frame after frame. Both tests count what still gets through, then check
 * that the guard lets go again. Log.Written outlives a test, so the second one takes its handler
 * off.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Scenes;

public sealed class GuardTests
{
    /// <summary>A file can lead each moment to others, and the last one back to the first.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(40, false)]
    [InlineData(40, true)]
    public void HandlersThatSetEachOtherOffComeToAnEnd(int count, bool isCircle)
    {
        var moments = Enumerable.Range(0, count).Select(_ => new Signal()).ToArray();
        for (int i = 0; i < count; i++)
            if (isCircle || i < count - 1)
            {
                var next = moments[(i + 1) % count];
                // Bound twice, so the calls double from link to link: a row of forty would end in
                // 2^39 raises if nothing cut them short.
                moments[i].Bind(next.Raise);
                moments[i].Bind(next.Raise);
            }
        moments[0].Raise();

        int heard = 0;
        // A fresh signal shows that the cut-off does not outlast the raise that caused it.
        var other = new Signal();
        other.Bind(() => heard++);
        other.Raise();
        Assert.Equal(1, heard);
    }

    /// <summary>Each error has a stack of its own, and thousands of objects can have one in every frame.</summary>
    [Fact]
    public void WhatFailsAgainAndAgainIsToldAFewTimesAndLeftOut()
    {
        ProcessState.Reset();
        int lines = 0;
        void Count(LogLevel level, string text) => lines++;
        Log.Written += Count;
        var world = new World();
        var failing = new GameObject("bad").Add<Failing>();
        // Fails 90 times, short of the 100 errors after which the other one is no longer called,
        // so it gets its 300 frames.
        var late = new GameObject("late").Add(new Failing { framesToFail = 90 });
        for (int i = 0; i < 300; i++)
            world.RunFrame(0.01);
        Log.Written -= Count;

        Assert.InRange(lines, 2, 40);
        Assert.Equal((100, 300), (failing.Calls, late.Calls));
        // Switching off and on lets it run again: two frames must bring one or two more calls.
        failing.IsEnabled = false;
        failing.IsEnabled = true;
        world.RunFrame(0.01);
        world.RunFrame(0.01);
        Assert.InRange(failing.Calls, 101, 102);
        world.Close();
        ProcessState.Reset();
    }

    private sealed class Failing : Component
    {
        public int framesToFail = int.MaxValue;
        public int Calls { get; private set; }

        protected internal override void OnFrame()
        {
            if (++Calls <= framesToFail)
                throw new InvalidOperationException();
        }
    }
}
