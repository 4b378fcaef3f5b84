namespace Lanternfall.Music.Voice;

/// <summary>Points are added, and read, in order of time.</summary>
public sealed class Timeline<T>(T initial, Func<T, T, double, T> blend)
{
    private readonly List<(double Time, T Value)> points = [(-1, initial)];
    private int current;

    /// <summary>Where notes are too short for all that was planned, the newer plan wins, as it does with singers.</summary>
    public void Add(double time, T value)
    {
        while (points.Count > 1 && points[^1].Time >= time)
            points.RemoveAt(points.Count - 1);
        points.Add((time, value));
    }

    public T At(double time)
    {
        while (current + 1 < points.Count && points[current + 1].Time <= time)
            current++;
        var (start, from) = points[current];
        if (time <= start || current + 1 == points.Count)
            return from;
        var (end, to) = points[current + 1];
        var progress = (time - start) / (end - start);
        return blend(from, to, progress * progress * (3 - 2 * progress));
    }
}
