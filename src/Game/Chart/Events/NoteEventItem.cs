using System.Globalization;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Chart;

/// <summary>A stage's answer to notes or timed events with a certain id, tag and side.</summary>
public sealed class NoteEventItem : EventItem
{
    /// <summary>The note's id; <see cref="NoteMappingData.ID_FOR_ALL_NOTE"/> for all.</summary>
    public int noteID;
    public string noteTag = "";
    public string eventName = "";
    public string eventData1 = "";
    public string eventData2 = "";
    public string eventData3 = "";

    /// <summary>What the game acts with, here and in the next two.</summary>
    public string mappingEventData1 = "";
    public string mappingEventData2 = "";
    public string mappingEventData3 = "";

    /// <summary><see cref="mappingEventData2"/> in each language, by the number of the language.</summary>
    public List<string> mappingEventData2List = [];
    public bool mustHitSection;
    public EventTriggerType triggerType;

    /// <summary>The note that is answered is not spawned.</summary>
    public bool ignoreGenerateNote;

    /// <summary>When the item makes events of its own: in seconds, in steps and in beats, each in rising order.</summary>
    public List<float> startTimes = [];
    public List<int> curSteps = [];
    public List<int> curBeats = [];

    public NoteEventItem() => eventType = EventItemType.NONE;

    /// <summary>Answers an event as a chart names it. A time, step or beat that it does not have is -1.</summary>
    public NoteEventItem(
        int noteID,
        string noteTag,
        string eventName,
        string? eventData1,
        string? eventData2,
        string? eventData3,
        bool mustHitSection,
        EventItemType eventType,
        float startTime,
        int curStep,
        int curBeat
    )
    {
        name = this.noteTag = noteTag;
        this.noteID = noteID;
        this.eventType = eventType;
        this.mustHitSection = mustHitSection;
        this.eventName = eventName.Trim();
        mappingEventData1 = this.eventData1 = eventData1?.Trim() ?? "";
        mappingEventData2 = this.eventData2 = eventData2?.Trim() ?? "";
        mappingEventData3 = this.eventData3 = eventData3?.Trim() ?? "";
        triggerType = FindTriggerType(eventName);
        AddStartTime(startTime);
        AddCurStep(curStep);
        AddCurBeat(curBeat);
        DebugLog.Log("NoteEventItem: " + this);
    }

    /// <summary>Leaves out a time before the song and one that is there.</summary>
    public void AddStartTime(float time)
    {
        if (time >= 0)
            AddOnce(startTimes, time);
    }

    /// <summary>Leaves out step 0, what is below it and what is there.</summary>
    public void AddCurStep(int step)
    {
        if (step > 0)
            AddOnce(curSteps, step);
    }

    /// <inheritdoc cref="AddCurStep"/>
    public void AddCurBeat(int beat)
    {
        if (beat > 0)
            AddOnce(curBeats, beat);
    }

    public string JoinTimes(List<float> times) =>
        string.Join(",", times.Select(time => time.ToString(CultureInfo.InvariantCulture)));

    public override string ToString() =>
        $"name = {name} - eventType = {eventType} - noteID = {noteID} - noteTag = {noteTag}"
        + $" - eventName = {eventName} - mappingEventData1 = {mappingEventData1}"
        + $" - mappingEventData2 = {mappingEventData2} - mappingEventData3 = {mappingEventData3}"
        + $" - mustHitSection = {mustHitSection} - triggerType = {triggerType}"
        + $" - ignoreGenerateNote = {ignoreGenerateNote} - startTimes = {JoinTimes(startTimes)}";

    private EventTriggerType FindTriggerType(string eventName)
    {
        if (eventName.ToLowerInvariant() is "chat" or "chatoverlay")
        {
            DebugLog.Log($"{EventTriggerType.Chat_Overlay}: {noteTag}");
            return EventTriggerType.Chat_Overlay;
        }
        return
            Enum.TryParse<EventTriggerType>(eventName.Replace(' ', '_'), out var type)
            && Enum.IsDefined(type)
            ? type
            : EventTriggerType.None;
    }

    private static void AddOnce<T>(List<T> list, T value)
    {
        int place = list.BinarySearch(value);
        if (place < 0)
            list.Insert(~place, value);
    }
}
