namespace Lanternfall.Charts.Beatmaps;

/// <summary>From some moment on, a tempo or a speed of sliders.</summary>
/// <param name="time">In milliseconds.</param>
/// <param name="beatLength">Milliseconds a beat; below 0 for a speed of sliders, as percent upside down.</param>
/// <param name="uninherited">It sets the tempo.</param>
public sealed record TimingPoint(
    int time,
    float beatLength,
    int meter = 0,
    int sampleSet = 0,
    int sampleIndex = 0,
    int volume = 0,
    bool uninherited = false,
    bool kiai = false
)
{
    private const float ShortestBeat = 50;
    private const float LongestBeat = 6000;

    /// <summary>It sets a tempo that a song can have. Old files don't mark those that set one.</summary>
    public bool IsTempo =>
        (uninherited || meter == 0) && beatLength is >= ShortestBeat and <= LongestBeat;

    public int BeatsPerMinute => (int)Math.Round(60_000 / (decimal)beatLength);
}

/// <summary>In milliseconds.</summary>
public sealed record BreakPeriod(long startTime, long endTime);

public sealed record ComboColour(byte red, byte green, byte blue);

/// <summary>How the points of a slider are joined; a long note has none.</summary>
public enum CurveType
{
    NONE,
    BREZIER,
    CATMULL,
    LINEAR,
    PASSTHROUGH,
    LONGNOTE,
}

/// <summary>Ways to play. The numbers in files are others.</summary>
public enum OsuGameMode
{
    Standard,
    Mania,
    CTB,
    Taiko,
}

/// <summary>Something to hit.</summary>
public abstract class OsuHitObject
{
    public Vector2 position;

    /// <summary>In milliseconds.</summary>
    public int time;

    /// <summary>A bit for each sound: 2 whistles, 4 finishes, 8 claps.</summary>
    public int hitSound;
    public List<int> extras = [];
    public bool newCombo;
}

public sealed class OsuCircle : OsuHitObject;

/// <summary>Held along a curve, or on one spot.</summary>
public sealed class OsuSlider : OsuHitObject
{
    public CurveType curveType;
    public List<Vector2> curvePoints = [];
    public int repeatCount;
    public float pixelLength;
    public int edgeHitSound;
    public List<int> edgeSounds = [];

    /// <summary>The speed in force.</summary>
    public TimingPoint? inheritedPoint;

    /// <summary>Only of one that is held on one spot.</summary>
    public long endTime;
}

public sealed class OsuSpinner : OsuHitObject
{
    public int endTime;
}
