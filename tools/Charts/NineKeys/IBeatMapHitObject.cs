/*
 * Describes what is pressed on the nine keys, holding chart data and the state of play in one
 * object. BeatMapHitObject carries both for HitButton and HitHolder, while Press and ResetState
 * change the times and flags of play together. Ready is false in a new object and is raised by
 * ResetState.
 */
using Lanternfall.Charts.Beatmaps;

namespace Lanternfall.Charts.NineKeys;

/// <summary>Something to press on one of nine keys. Times are in milliseconds.</summary>
public interface IBeatMapHitObject
{
    decimal StartTime { get; set; }

    /// <summary>The start of what has no end of its own.</summary>
    decimal EndTime { get; set; }
    ubeatBeatMap? Owner { get; set; }

    /// <summary>A letter from a to i, by its code.</summary>
    int Key { get; set; }
    Vector2 Position { get; }
    int HitSound { get; set; }
    float BeatLength { get; set; }
    bool NewCombo { get; set; }
    OsuHitObject? SourceObject { get; set; }
    bool Ready { get; set; }
    long ReleaseTime { get; set; }
    bool HoldFlag { get; set; }

    void Press(long time);
    void ResetState();
}

/// <summary>What both kinds have in common.</summary>
public abstract class BeatMapHitObject : IBeatMapHitObject
{
    /// <summary>
    /// Zero means that no end was set, and EndTime then answers with StartTime. A button at 1200
    /// also ends at 1200, and its end moves along when StartTime is changed.
    /// </summary>
    private decimal endTime;

    public decimal StartTime { get; set; }

    public decimal EndTime
    {
        get => endTime == 0 ? StartTime : endTime;
        set => endTime = value;
    }

    public ubeatBeatMap? Owner { get; set; }
    public int Key { get; set; }
    public Vector2 Position { get; init; }
    public int HitSound { get; set; }
    public float BeatLength { get; set; }
    public bool NewCombo { get; set; }
    public OsuHitObject? SourceObject { get; set; }
    public bool Ready { get; set; }
    public bool Pressed { get; private set; }
    public bool Finished { get; private set; }
    public bool HoldFlag { get; set; }
    public long PressTime { get; private set; }
    public long ReleaseTime { get; set; }

    /// <summary>
    /// ReleaseTime goes back to 0 so that the release of an earlier press does not outlast the new
    /// one. HoldFlag stays as it was; ResetState is what clears it.
    /// </summary>
    public void Press(long time)
    {
        (PressTime, ReleaseTime) = (time, 0);
        (Pressed, Ready, Finished) = (true, false, false);
    }

    public void ResetState()
    {
        (PressTime, ReleaseTime) = (0, 0);
        (Pressed, Ready, Finished, HoldFlag) = (false, true, false, false);
    }
}

/// <summary>Pressed once.</summary>
public sealed class HitButton : BeatMapHitObject;

/// <summary>Held.</summary>
public sealed class HitHolder : BeatMapHitObject
{
    public decimal Duration { get; set; }
    public int RepeatCount { get; init; }
}
