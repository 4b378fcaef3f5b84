namespace Lanternfall.Game.Settings;

/// <summary>
/// Finds out how late somebody taps to notes that he hears, although he misses some, taps between others and is never quite in
/// time. All times are in seconds.
/// </summary>
/// <param name="notes">When they are heard, in order.</param>
internal sealed class TapDelay(float[] notes, float timePerBeat)
{
    /// <summary>Fewer may agree by chance.</summary>
    public const int FewestNotes = 16;

    /// <summary>Half of the taps are closer to their notes than this part of a beat, or they were no answer to the notes.</summary>
    private const float LargestMisfit = 0.1f;

    /// <summary>From one delay that is tried to the next.</summary>
    private const float Step = 0.02f;

    private readonly List<float> taps = [];

    /// <summary>None as long as the taps make no sense.</summary>
    public float? Found { get; private set; }

    /// <summary>How late the notes were hit, by their place. Of several taps, the one that fits best has hit the note.</summary>
    public Dictionary<int, float> Hits { get; private set; } = [];

    /// <param name="expected">
    /// The delay is looked for around it. One that is half a beat off may as well be that of the note before or after.
    /// </param>
    public void Add(float tap, float expected)
    {
        taps.Add(tap);
        float delay =
            taps.Count < FewestNotes ? expected : DelaysAround(expected).MinBy(MisfitWith);
        Hits = taps.Where(tap => Misfit(tap, delay) < timePerBeat / 2)
            .GroupBy(tap => NearestTo(tap - delay))
            .ToDictionary(
                near => near.Key,
                near => near.MinBy(tap => Misfit(tap, delay)) - notes[near.Key]
            );
        bool makesSense =
            Hits.Count >= FewestNotes && MisfitWith(delay) < LargestMisfit * timePerBeat;
        Found = makesSense ? Median(Hits.Values) : null;
    }

    private IEnumerable<float> DelaysAround(float expected)
    {
        int steps = (int)(timePerBeat / 2 / Step);
        return Enumerable.Range(-steps, 2 * steps + 1).Select(step => expected + step * Step);
    }

    private float MisfitWith(float delay) => Median(taps.Select(tap => Misfit(tap, delay)));

    /// <summary>How far the tap would be from its note.</summary>
    private float Misfit(float tap, float delay) =>
        MathF.Abs(tap - delay - notes[NearestTo(tap - delay)]);

    private int NearestTo(float time)
    {
        int next = Array.BinarySearch(notes, time);
        next = Math.Clamp(next < 0 ? ~next : next, 1, notes.Length - 1);
        return time - notes[next - 1] < notes[next] - time ? next - 1 : next;
    }

    private static float Median(IEnumerable<float> values)
    {
        float[] sorted = [.. values.Order()];
        return (sorted[(sorted.Length - 1) / 2] + sorted[sorted.Length / 2]) / 2;
    }
}
