/*
 * Checks when triggers fire: on beats, at a time in the scene, at a time in the music, and when a
 * value enters a range. Except for the value ranges, the tests hang triggers from Counter on the
 * component and read the shared count. Time is either passed in by hand or goes by in frames
 * through Play.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Tests.Notes;

namespace Lanternfall.Game.Tests.Stage;

public sealed class TriggerTests : LaneTest
{
    private int count;

    /// <summary>
    /// Every call makes a new trigger, but all of them raise the same count, so three counters
    /// firing once add 3.
    /// </summary>
    private DoTrigger Counter()
    {
        var counter = new GameObject("counter").Add<LogicTrigger>();
        counter.OnTrigger.Add(() => count++);
        return counter;
    }

    [Fact]
    public void FiresOnItsBeatsButNeverOnTheFirst()
    {
        var trigger = new GameObject("beats").Add(
            new BeatTrigger
            {
                numBeat = 4,
                numBeatOffset = 1,
                OnBeatTrigger = [Counter()],
            }
        );
        var fired = new List<int>();

        // With an offset of 1 and a step of 4, the beats up to 10 give 1, 5 and 9. Each beat is
        // checked twice, as several frames may fall on one beat; a second firing would bring the
        // count to 6.
        for (int beat = 0; beat < 11; beat++)
        {
            int before = count;
            Game.musicController!.currentBeat = beat;
            trigger.CheckAndTrigger();
            trigger.CheckAndTrigger();
            if (count > before)
                fired.Add(beat);
        }

        Assert.Equal([1, 5, 9], fired);
        Assert.Equal(3, count);
    }

    /// <summary>A stage brings the manager with it, in its file.</summary>
    [Fact]
    public void FiresSoLongAfterItsSceneWasLoaded()
    {
        var stage = new GameObject("stage");
        var clock = stage.Add<TimeLevelLoadTriggerManager>();
        GameObject.Build(
            "time",
            stage,
            one =>
                one.Add(
                    new TimeMusicTrigger
                    {
                        timeTrigger = (float)World.Clock.TimeInScene + 0.5f,
                        listTrigger = [Counter()],
                        timeLevelLoadTriggerManager = clock,
                    }
                )
        );

        // The trigger is due half a second from now, which lies after the first 20 frames and
        // before the 40th.
        Play(20);
        Assert.Equal(0, count);
        Play(20);
        Assert.Equal(1, count);
    }

    [Fact]
    public void FiresOnceAfterItsTimeAndAgainAfterASeekBack()
    {
        var trigger = new GameObject("time").Add(
            new TimeMusicTrigger
            {
                timeTrigger = 10,
                numTriggerRandom = 5,
                listTrigger = [Counter(), Counter(), Counter()],
            }
        );

        // The time must be passed, not just reached: 10 is silent, 10.1 fires, and 11 does not
        // fire again. Asking for 5 random triggers out of a list of 3 fires each once, giving 3.
        trigger.CheckAndTrigger(10);
        Assert.Equal(0, count);
        trigger.CheckAndTrigger(10.1f);
        trigger.CheckAndTrigger(11);
        Assert.Equal(3, count);

        // Going back to 5, before the trigger's time, arms it again, so 12 fires the three
        // counters once more: 3 + 3 = 6.
        trigger.DebugCheckAndTrigger(5);
        trigger.DebugCheckAndTrigger(12);
        Assert.Equal(6, count);
    }

    /// <summary>Health that goes on falling inside a range says nothing new.</summary>
    [Fact]
    public void AnswersWhenAValueComesIntoARange()
    {
        var (low, high) = (
            new GameValueChangeEventData { max = 0.3f },
            new GameValueChangeEventData { min = 0.3f, max = 1.01f }
        );
        var told = new List<string>();
        low.trigger.Add(() => told.Add("low"));
        high.trigger.Add(() => told.Add("high"));
        var handler = new GameObject("health").Add(
            new GameHealthChangeEventHandler { listEvents = [low, high] }
        );
        Play();

        // 0.29 enters the low range and 0.2 stays in it. 0.3 already belongs to the high one, as
        // max itself is outside its range. 2 tells nothing, and 0.1 enters low again.
        foreach (float share in new[] { 0.29f, 0.2f, 0.3f, 2, 0.1f })
            handler.OnGameValueChange(share);

        Assert.Equal(["low", "high", "low"], told);
    }
}
