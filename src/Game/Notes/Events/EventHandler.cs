using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Notes;

/// <summary>
/// Hears of everything that happens to notes, and of the chart's events, and lets the stage answer: the first of its items
/// that fits acts.
/// </summary>
public class EventHandler : Component
{
    /// <summary>As an item's note: every note.</summary>
    public const int ID_FOR_ALL_NOTE = NoteMappingData.ID_FOR_ALL_NOTE;

    private static EventHandler? instance;
    private readonly List<EventItem> events = [];
    private readonly List<NoteEventItem> noteEvents = [];

    static EventHandler() => ProcessState.OnReset(() => instance = null);

    /// <summary>The one of the running game scene.</summary>
    public static EventHandler? ins
    {
        get => instance.OrNone();
        set => instance = value;
    }

    /// <summary>What the stage answers to notes and to the chart's events.</summary>
    public IReadOnlyList<NoteEventItem> NoteEvents => noteEvents;

    [Promised]
    public void AppendEventListener(IEnumerable<EventItem> items) => events.AddRange(items);

    public void AppendNoteEventListener(IEnumerable<NoteEventItem> items) =>
        noteEvents.AddRange(items);

    /// <summary>The stage does not answer to this any more.</summary>
    public void Forget(EventItemType kind) => noteEvents.RemoveAll(item => item.eventType == kind);

    /// <summary>The stage is gone.</summary>
    public void Forget() => noteEvents.Clear();

    /// <summary>The first item that answers this, or none.</summary>
    public NoteEventItem? GetEvent(EventItemType kind, in NoteEventPayload payload)
    {
        if (kind is < EventItemType.GENERATE_NOTE or > EventItemType.MISS_NOTE)
            return null;
        foreach (var item in noteEvents)
            if (
                item.eventType == kind
                && (item.noteID == ID_FOR_ALL_NOTE || item.noteID == payload.note_id)
                && item.noteTag == payload.note_tag
                && item.mustHitSection == payload.mustHitSection
            )
                return item;
        return null;
    }

    /// <summary>
    /// Lets the stage answer. True when it did, so that the usual thing does not happen: a touch does not heal, a miss does not
    /// hurt. A note comes all the same, unless the item says otherwise.
    /// </summary>
    public bool HandleEvent(object? sender, EventItemType kind, in NoteEventPayload payload)
    {
        if (GetEvent(kind, payload) is not { } item)
            return false;
        if (kind == EventItemType.DATA_MUSIC_TRIGGER)
            Act(item.delayTime, () => HandleEvent(item));
        else
            Act(item.delayTime, item.onTrigger.Raise);
        return kind != EventItemType.GENERATE_NOTE || item.ignoreGenerateNote;
    }

    /// <summary>Has the running game do what the item says.</summary>
    public void HandleEvent(NoteEventItem item) => GameStatic.Game?.HandleEvent(item);

    /// <summary>For trying out a stage's events.</summary>
    [Promised]
    public void SampleEvent() => Log.Info("Trigger Sample Event");

    protected override void OnWake() => instance = this;

    private void Act(float delay, Action action)
    {
        if (delay > 0)
            StartRoutine(CoroutineUtils.WaitAndCall(delay, action));
        else
            action();
    }
}
