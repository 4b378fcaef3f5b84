/*
 * Checks when routines go on, end and clean up. The iterators at the end write to log as they pass
 * certain points, and the tests step the world by hand, so waits are counted in frames rather than
 * measured. Each test has its own world, log and host.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Scenes;

public class RoutineTests : IDisposable
{
    private readonly World world = new();
    private readonly List<string> log = [];
    private readonly Recorder host;

    public RoutineTests() => host = new GameObject("host").Add<Recorder>();

    public void Dispose() => world.Close();

    /// <summary>
    /// Pairs a yielded value with the frames of 0.1 seconds it takes. For 0.25 seconds the frames
    /// reach 0.1, 0.2 and 0.3, so the third ends it. Null, an unknown value and a wait of zero cost
    /// one frame each.
    /// </summary>
    public static TheoryData<object?, int> Waits =>
        new()
        {
            { null, 1 },
            { "unknown", 1 },
            { Wait.Seconds(0), 1 },
            { Wait.Seconds(0.25), 3 },
            { Wait.Until(() => true), 1 },
        };

    [Theory]
    [MemberData(nameof(Waits), DisableDiscoveryEnumeration = true)]
    public void TakesAsManyFramesAsTheWaitSays(object? wait, int frames)
    {
        world.RunFrame(0.1);
        var routine = host.StartRoutine(Yielding(wait));
        for (int frame = 1; frame <= frames; frame++)
        {
            // Checked before each frame, so ending too early fails as well as ending too late.
            Assert.False(routine.IsDone);
            world.RunFrame(0.1);
        }
        Assert.True(routine.IsDone);
    }

    [Fact]
    public void GoesOnAtOnceWhenANestedRoutineEndsFailsOrIsStopped()
    {
        var stopped = host.StartRoutine(Yielding(Wait.Seconds(100)));
        host.StartRoutine(Nesting(stopped));
        // Waits one frame as Failing does, but starts after Nesting. That it logs last shows that
        // Nesting went on in the very frame in which its inner routine failed.
        host.StartRoutine(Saying("later"));
        world.RunFrame(0.1);
        Assert.Equal(["start", "after failure", "later"], log);
        // No frame runs before the check: stopping a routine resumes the one that waits for it at
        // once.
        stopped.Stop();
        Assert.Equal("after stop", log[^1]);
    }

    [Fact]
    public void EndsForGoodWithItsCleanUpWhenTheObjectIsSwitchedOff()
    {
        var outer = host.StartRoutine(Cleaning());
        // Disabling the component leaves its routines alive; switching off the whole object ends
        // them.
        host.IsEnabled = false;
        Assert.False(outer.IsDone);
        host.GameObject.SetActive(false);
        Assert.True(outer.IsDone);
        Assert.Equal(["inner cleaned", "outer cleaned"], log);
    }

    [Fact]
    public void CanBeSteppedByHandAndLeft()
    {
        // Leaving the using block disposes the enumerator while it stands at its first yield,
        // which runs the finally block.
        using (var steps = Numbers().GetEnumerator())
        {
            Assert.True(steps.MoveNext());
            Assert.Equal(1, steps.Current);
        }
        Assert.Equal(["numbers cleaned"], log);
    }

    [Fact]
    public void GameTimeStandsStillWhileRealTimeGoesOn()
    {
        world.Clock.TimeScale = 0;
        var plain = host.StartRoutine(Yielding(Wait.Seconds(0.1)));
        var real = host.StartRoutine(Yielding(Wait.RealSeconds(0.1)));
        // Three frames bring 0.3 real seconds, but no game time at a scale of 0.
        for (int i = 0; i < 3; i++)
            world.RunFrame(0.1);
        Assert.Equal((false, true), (plain.IsDone, real.IsDone));
    }

    private static IEnumerator Yielding(object? value)
    {
        yield return value;
    }

    private IEnumerator Saying(string word)
    {
        yield return null;
        log.Add(word);
    }

    private IEnumerator Nesting(Routine other)
    {
        log.Add("start");
        yield return Failing();
        log.Add("after failure");
        yield return other;
        log.Add("after stop");
    }

    private static IEnumerator Failing()
    {
        yield return null;
        throw new InvalidOperationException("on purpose");
    }

    private IEnumerator Cleaning()
    {
        try
        {
            // Disposing this iterator would run just its own finally block; the engine has to end
            // Inner too, and does so first.
            yield return Inner();
        }
        finally
        {
            log.Add("outer cleaned");
        }
    }

    private IEnumerator Inner()
    {
        try
        {
            yield return Wait.Seconds(100);
        }
        finally
        {
            log.Add("inner cleaned");
        }
    }

    private IEnumerable<int> Numbers()
    {
        try
        {
            yield return 1;
            yield return 2;
        }
        finally
        {
            log.Add("numbers cleaned");
        }
    }
}
