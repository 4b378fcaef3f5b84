/*
 * Checks how stage events answer to notes and to the clock. One half hangs items on an event bus
 * and looks at which of them acts and what the bus returns; that return value decides whether the
 * usual effect on health and misses is left out. The other half gives timed items to a runner and
 * calls its trigger with rising times, reading back the items marked as fired.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;
using EventHandler = Lanternfall.Game.Notes.EventHandler;

namespace Lanternfall.Game.Tests.Notes;

public sealed class EventTests : LaneTest
{
    private readonly List<string> acted = [];
    private readonly EventHandler bus;

    public EventTests() => bus = new GameObject("bus").Add<EventHandler>();

    /// <summary>
    /// Builds an item for the player's side and adds it to the bus at once, so the order of calls
    /// is the order of listeners. The defaults, note -2 and an empty tag, fit any note; the name
    /// lands in the list when the item acts.
    /// </summary>
    private NoteEventItem Item(string name, EventItemType kind, int note = -2, string tag = "")
    {
        var item = new NoteEventItem
        {
            eventType = kind,
            noteID = note,
            noteTag = tag,
        };
        (item.mustHitSection, item.eventName) = (true, name);
        item.onTrigger.Add(() => acted.Add(name));
        bus.AppendNoteEventListener([item]);
        return item;
    }

    [Fact]
    public void LetsTheFirstItemThatFitsAnswer()
    {
        Item("other tag", EventItemType.TOUCHED_NOTE, tag: "Flash");
        Item("other note", EventItemType.TOUCHED_NOTE, note: 3);
        Item("every note", EventItemType.TOUCHED_NOTE);
        Item("too late", EventItemType.TOUCHED_NOTE, note: 1);

        Assert.True(bus.HandleEvent(this, EventItemType.TOUCHED_NOTE, new(1, "", true)));
        // The same touch from the other side finds no item, because Item sets mustHitSection to
        // true.
        Assert.False(bus.HandleEvent(this, EventItemType.TOUCHED_NOTE, new(1, "", false)));
        Assert.False(bus.HandleEvent(this, EventItemType.MISS_NOTE, new(1, "", true)));

        Assert.Equal(["every note"], acted);
    }

    /// <summary>A note that the stage has other plans with neither heals nor hurts.</summary>
    [Fact]
    public void SparesHealthWhereTheStageAnswers()
    {
        Item("touched", EventItemType.TOUCHED_NOTE, note: 0);
        Item("missed", EventItemType.MISS_NOTE, note: 1);
        Note(0).touchedBox(0, 0);
        // Three units past the hit line is far enough to be missed in the next frame. That would
        // cost 1 health and count a miss, had no item answered.
        Note(1, distance: -3);
        Play();

        Assert.Equal(["touched", "missed"], acted);
        Assert.Equal((15, 0), (Game.healthBar!.currentHealth, Game.Score.Tally.Miss));
    }

    [Fact]
    public void HoldsBackOnlyNotesThatItIsToldTo()
    {
        var item = Item("comes", EventItemType.GENERATE_NOTE);
        // An item that fits is not enough to hold a note back; the answer turns true with
        // ignoreGenerateNote.
        Assert.False(bus.HandleEvent(this, EventItemType.GENERATE_NOTE, new(0, "", true)));

        item.ignoreGenerateNote = true;
        Assert.True(bus.HandleEvent(this, EventItemType.GENERATE_NOTE, new(0, "", true)));
    }

    /// <summary>A chart from elsewhere may have any number of events at one moment.</summary>
    [Fact]
    public void NoMomentHoldsUpTheFrame()
    {
        var runner = new GameObject("runner").Add(
            new DataEventHandler
            {
                listNoteEvents = [.. Enumerable.Range(0, 1000).Select(_ => At("one", 0))],
            }
        );
        Play();
        runner.TriggerEvent(1);
        // One call has to fire some of the 1000 due events but at most 900, and ten further calls
        // have to finish the rest.
        Assert.InRange(Fired(), 1, 900);
        for (int i = 0; i < 10; i++)
            runner.TriggerEvent(1);
        Assert.Equal(1000, Fired());

        int Fired() => runner.Events.Count(one => one.isTrigger);
    }

    [Fact]
    public void FiresEachEventOnceInTheOrderOfTheirTimes()
    {
        SettingController.isFlashLightEnable = false;
        var fired = new List<string>();
        var runner = new GameObject("runner").Add(
            new DataEventHandler
            {
                listNoteEvents =
                [
                    At("late", 2),
                    At("early", 1),
                    At("Camera Flash", 1.5f),
                    At("never", 9),
                ],
            }
        );
        Play();

        runner.TriggerEvent(0.9f);
        // Jumping from 0.9 to 3 makes the events at 1, 1.5 and 2 due in one call. The repeated
        // call at 3 must not fire them again.
        runner.TriggerEvent(30 / 10f);
        runner.TriggerEvent(3);

        Assert.Equal(
            ["early", "Camera Flash", "late"],
            runner.Events.Where(one => one.isTrigger).Select(one => one.eventName)
        );
        // Taking the first three works because Events is in order of time, unlike the list that
        // was handed in, where 2 came first.
        Assert.All(runner.Events.Take(3), one => Assert.EndsWith(" - Done", one.name));
        Assert.Equal("never", runner.GetNextEvent()!.eventName);
    }

    private static NoteEventItem At(string name, float time)
    {
        var item = new NoteEventItem { eventName = name, noteTag = name };
        item.AddStartTime(time);
        return item;
    }
}
