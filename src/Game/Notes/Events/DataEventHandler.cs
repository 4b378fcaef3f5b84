using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Notes;

/// <summary>Runs the timed events of a song: each one fires once, when the music has come to it.</summary>
public partial class DataEventHandler : Component
{
    /// <summary>No song of ours has a tenth of it at one moment. What is beyond comes a frame later.</summary>
    private const int MostAFrame = 300;

    private static DataEventHandler? instance;

    /// <summary>Events that stand in sections, like notes.</summary>
    public TextAsset? asset;

    /// <summary>Gives the events of <see cref="asset"/> the tags that those of <see cref="eventJsonV2"/> have.</summary>
    public bool isConvertEventV1ToV2;

    /// <summary>Events that stand in a list of moments.</summary>
    public TextAsset? eventJsonV2;

    /// <summary>A script that events can be taken from.</summary>
    public TextAsset? eventLua;

    /// <summary>
    /// What the stage does at notes and events. Items that have times make the song's events, and the files are not read.
    /// Without any item nothing ever fires.
    /// </summary>
    public List<NoteEventItem> listNoteEvents = [];

    /// <summary>What a shake of the screen moves.</summary>
    public bool isShakePostion = true;

    /// <inheritdoc cref="isShakePostion"/>
    public bool isShakeRotation;

    /// <inheritdoc cref="isShakePostion"/>
    public bool isShakeScale;

    /// <summary>Turns steps and beats into times; comes with the stage.</summary>
    public List<BPMInfo> listBPMChanged = [];
    public TestGameConfig? testGameConfig;

    private List<NoteEventData> listNoteEventsDataRuntime = [];

    static DataEventHandler() => ProcessState.OnReset(() => instance = null);

    /// <summary>The one of the running song.</summary>
    public static DataEventHandler? ins
    {
        get => instance.OrNone();
        set => instance = value;
    }

    /// <summary>All events of the song, those that have fired too.</summary>
    public IReadOnlyList<NoteEventData> Events => listNoteEventsDataRuntime;

    /// <summary>Fires what is due. Steps and beats are those of the song clock, whatever time is given.</summary>
    public void TriggerEvent(float time)
    {
        if (EventHandler.ins is not { } bus)
            return;
        var events = listNoteEventsDataRuntime;
        int left = MostAFrame;
        for (int i = 0; i < events.Count && left > 0; i++)
            if (IsDue(events[i], time))
            {
                Fire(events[i], bus);
                left--;
            }
    }

    /// <summary>Passes over what is due, for good.</summary>
    [Promised]
    public void SkipEventToTime(float time)
    {
        foreach (var one in listNoteEventsDataRuntime)
            if (IsDue(one, time))
                Finish(one);
    }

    /// <summary>The first one that has not fired yet and that developers want to see.</summary>
    public NoteEventData? GetNextEvent() =>
        listNoteEventsDataRuntime.Find(one =>
            !one.isTrigger && testGameConfig?.skipEventList.Contains(one.eventName) != true
        );

    /// <summary>In seconds; -1 when the stage gives no tempos.</summary>
    public float GetTimeByCurStep(int step) =>
        TimeOf(step, 15, static info => (info.curStepAtStartTime, info.curStepAtEndTime));

    /// <inheritdoc cref="GetTimeByCurStep"/>
    public float GetTimeByCurBeat(int beat) =>
        TimeOf(beat, 60, static info => (info.curBeatAtStartTime, info.curBeatAtEndTime));

    protected override void OnWake() => ins = this;

    protected override void OnFirstFrame()
    {
        ExportNoteEventData();
        if (listNoteEventsDataRuntime.Count == 0)
            ExportNoteEventDataFromJson();
    }

    protected override void OnFrame()
    {
        if (
            listNoteEvents.Count > 0
            && GameStatic.Game is { musicController: { } clock } game
            && game.isPlaying()
        )
            TriggerEvent(clock.GetCurrentTimePlay());
    }

    private static bool IsDue(NoteEventData one, float time)
    {
        if (one.isTrigger)
            return false;
        var clock = GameStatic.Game?.musicController;
        return one.startTime >= 0 && one.startTime <= time
            || one.curStep >= 0 && clock?.currentStep >= one.curStep
            || one.curBeat >= 0 && clock?.currentBeat >= one.curBeat;
    }

    /// <summary>Players who cannot bear flashing lights are spared those of the song.</summary>
    private void Fire(NoteEventData one, EventHandler bus)
    {
        one.isTrigger = true;
        var payload = new NoteEventPayload(one.id, one.tag, one.mustHitSection, one.startTime);
        if (
            SettingController.isFlashLightEnable
            || !one.eventName.Contains("flash", StringComparison.OrdinalIgnoreCase)
        )
            bus.HandleEvent(this, EventItemType.DATA_MUSIC_TRIGGER, payload);
        Finish(one);
    }

    private static void Finish(NoteEventData one)
    {
        one.isTrigger = true;
        one.name += " - Done";
    }

    /// <param name="pace">How long one lasts at a tempo of 1.</param>
    private float TimeOf(int number, float pace, Func<BPMInfo, (int First, int End)> range)
    {
        foreach (var info in listBPMChanged)
            if (range(info) is var (first, end) && first <= number && number < end)
                return info.startTime + (number - first) * pace / info.toBpm;
        return listBPMChanged.Count > 0 ? number * pace / listBPMChanged[0].toBpm : -1;
    }
}
