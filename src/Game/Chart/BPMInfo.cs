using System.Globalization;

namespace Lanternfall.Game.Chart;

/// <summary>A stretch of a song with its tempo. Times are in seconds.</summary>
public sealed class BPMInfo
{
    /// <summary>The end of a stretch that lasts as long as the song does: its time, step and beat.</summary>
    public const int Open = 999999;

    public float startTime;
    public float endTime;
    public int fromBpm;
    public int toBpm;
    public int curStepAtStartTime;
    public int curBeatAtStartTime;
    public int curStepAtEndTime;
    public int curBeatAtEndTime;

    public BPMInfo() { }

    public BPMInfo(float startTime, float endTime, int fromBpm, int toBpm)
    {
        this.startTime = startTime;
        this.endTime = endTime;
        this.fromBpm = fromBpm;
        this.toBpm = toBpm;
    }

    /// <summary>The tempo moves evenly from the first to the last, except where there was none before.</summary>
    public float BpmAt(float time) =>
        fromBpm < 1 || endTime <= startTime
            ? toBpm
            : fromBpm + (time - startTime) * (toBpm - fromBpm) / (endTime - startTime);

    public override string ToString() =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"BPMInfo: startTime = {startTime}, endTime = {endTime}, fromBpm = {fromBpm}, toBpm = {toBpm}, curStepAtStartTime = {curStepAtStartTime}, curBeatAtStartTime = {curBeatAtStartTime}, curStepAtEndTime = {curStepAtEndTime}, curBeatAtEndTime = {curBeatAtEndTime}"
        );
}
