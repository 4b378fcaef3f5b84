/*
 * Checks when the battle timers fire: once, repeatedly, by real time or with a payload. The tests
 * call Tick by hand, except for the one about pauses, which lets a TimerController do it while the
 * game plays. A timer fires when its count goes past its time, not when it reaches it.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Tests.Battles;

public sealed class TimerTests : GameTest
{
    [Fact]
    public void FiresOnceAndOnlyAfterItsTime()
    {
        int fired = 0;
        var timer = new OneShotTimer(10);
        timer.onTimeOut += () => fired++;

        timer.Tick(10);
        Assert.Equal(0, fired);
        timer.Tick(0.01f);
        Assert.Equal(1, fired);

        // Even a reset and a new run do not rearm a one-shot timer that has fired.
        timer.Reset();
        timer.Run();
        timer.Tick(20);
        Assert.Equal(1, fired);
    }

    /// <summary>A foe's pauses add up; to start anew is what a reset is for.</summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void KeepsWhatItCountedThroughPauses(bool resets, bool fires)
    {
        bool hasFired = false;
        var timers = new GameObject("timers").Add<TimerController>();
        var timer = new OneShotTimer(0.1f);
        timer.onTimeOut += () => hasFired = true;
        timers.AddTimer(timer);

        // Neither Play(3) gets past 0.1 alone, but both together do. Time spent paused does not
        // count, and a reset throws the first stretch away.
        timer.Run();
        Play(3);
        timer.Pause();
        Play(20);
        Assert.False(hasFired);
        if (resets)
            timer.Reset();
        timer.Run();
        Play(3);

        Assert.Equal(fires, hasFired);
    }

    [Fact]
    public void RepeatsOnceAFrameAtMost()
    {
        int fired = 0;
        var timer = new RepeatingTimer(1);
        timer.onTimeOut += () => fired++;

        // Holds three intervals but fires once, and the rest is dropped. The next tick brings the
        // count to 1, which is not past 1, and 0.1 more fires.
        timer.Tick(3.5f);
        timer.Tick(1);
        Assert.Equal(1, fired);
        timer.Tick(0.1f);
        Assert.Equal(2, fired);
    }

    [Fact]
    public void CountsRealTimeWhileTheGameStandsStill()
    {
        bool hasFired = false;
        var clock = new SetClock();
        var timer = new WallClockTimer(5, clock);
        timer.onTimeOut += () => hasFired = true;

        timer.Run();
        // The 100 is ignored, since the clock alone counts. A tick is still needed to notice that
        // 5.1 seconds went by.
        timer.Tick(100);
        Assert.False(hasFired);
        clock.now += TimeSpan.FromSeconds(5.1);
        timer.Tick(0);
        Assert.True(hasFired);
    }

    [Fact]
    public void TellsWhatItWaitedFor()
    {
        string? told = null;
        var timer = new PayloadTimer<string>(1, "match");
        timer.onPayloadTimeOut += payload => told = payload;

        timer.Tick(2);

        Assert.Equal("match", told);
    }

    private sealed class SetClock : TimeProvider
    {
        public DateTimeOffset now = DateTimeOffset.UnixEpoch;

        public override DateTimeOffset GetUtcNow() => now;
    }
}
