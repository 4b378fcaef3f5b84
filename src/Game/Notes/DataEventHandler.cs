using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Notes;

/// <summary>Runs the timed events of a song's chart.</summary>
public class DataEventHandler : Component
{
    private static DataEventHandler? instance;

    /// <summary>Turns steps and beats into times; comes with the stage.</summary>
    public List<BPMInfo> listBPMChanged = [];

    static DataEventHandler() => ProcessState.OnReset(() => instance = null);

    /// <summary>The one of the running song.</summary>
    public static DataEventHandler? ins
    {
        get => instance.OrNone();
        set => instance = value;
    }

    /// <summary>In seconds; -1 when the stage gives no tempos.</summary>
    public float GetTimeByCurStep(int step) =>
        TimeOf(step, 15, static info => (info.curStepAtStartTime, info.curStepAtEndTime));

    /// <inheritdoc cref="GetTimeByCurStep"/>
    public float GetTimeByCurBeat(int beat) =>
        TimeOf(beat, 60, static info => (info.curBeatAtStartTime, info.curBeatAtEndTime));

    protected override void OnWake() => ins = this;

    /// <param name="pace">How long one lasts at a tempo of 1.</param>
    private float TimeOf(int number, float pace, Func<BPMInfo, (int First, int End)> range)
    {
        foreach (var info in listBPMChanged)
            if (range(info) is var (first, end) && first <= number && number < end)
                return info.startTime + (number - first) * pace / info.toBpm;
        return listBPMChanged.Count > 0 ? number * pace / listBPMChanged[0].toBpm : -1;
    }
}
