using System.Globalization;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Chart;

/// <summary>An event of a chart, due once: at a time, or at a step or beat.</summary>
public sealed class NoteEventData
{
    /// <summary>Stands for a time, step, beat or note that the event does not have.</summary>
    public const int Unset = -1;

    /// <summary>For developers: when and what, and whether it is done.</summary>
    public string name;
    public int id;

    /// <summary>What the items of the stage are matched against.</summary>
    public string tag;
    public string eventName;
    public string eventData1;
    public string eventData2;
    public string eventData3;

    /// <summary>In seconds.</summary>
    public float startTime;
    public bool mustHitSection;
    public int curStep;
    public int curBeat;

    /// <summary>The event has fired or was skipped, and never fires again.</summary>
    public bool isTrigger;

    public NoteEventData(
        int id,
        string tag,
        string eventName,
        string eventData1,
        string eventData2,
        string eventData3,
        float startTime,
        bool mustHitSection,
        int curStep = Unset,
        int curBeat = Unset
    )
    {
        this.id = id;
        this.tag = tag;
        this.eventName = eventName;
        this.eventData1 = eventData1;
        this.eventData2 = eventData2;
        this.eventData3 = eventData3;
        this.startTime = startTime;
        this.mustHitSection = mustHitSection;
        this.curStep = curStep;
        this.curBeat = curBeat;
        name = startTime.ToString(CultureInfo.InvariantCulture) + " - " + tag;
    }

    /// <summary>Due at a step or a beat; the beat counts when both are given. The running song's tempos give the time.</summary>
    public NoteEventData(
        int id,
        string tag,
        string eventName,
        string eventData1,
        string eventData2,
        string eventData3,
        bool mustHitSection,
        int curStep,
        int curBeat
    )
        : this(
            id,
            tag,
            eventName,
            eventData1,
            eventData2,
            eventData3,
            TimeOf(curStep, curBeat),
            mustHitSection,
            curStep,
            curBeat
        ) { }

    private static float TimeOf(int step, int beat)
    {
        if (DataEventHandler.ins is not { } runner)
            return Unset;
        return beat >= 0 ? runner.GetTimeByCurBeat(beat)
            : step >= 0 ? runner.GetTimeByCurStep(step)
            : Unset;
    }
}
