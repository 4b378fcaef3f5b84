namespace Lanternfall.Music.Score;

public readonly record struct TempoChange(double Beat, double BeatsPerMinute);

/// <param name="swing">Where the second sixteenth of each pair falls, in percent: 50 is straight, 67 a triplet.</param>
/// <param name="lead">Seconds before the first beat, for those who breathe in.</param>
public sealed class Clock(IReadOnlyList<TempoChange> changes, double swing, double lead = 0)
{
    private const double Eighth = 0.5;

    public IReadOnlyList<TempoChange> Changes { get; } = changes;

    public double SecondsAt(double beat)
    {
        var swung = Swing(beat);
        var seconds = lead;
        for (var i = 0; i < Changes.Count && Changes[i].Beat < swung; i++)
        {
            var end = i + 1 < Changes.Count ? Math.Min(swung, Changes[i + 1].Beat) : swung;
            seconds += (end - Changes[i].Beat) * 60 / Changes[i].BeatsPerMinute;
        }
        return seconds;
    }

    public double TempoAt(double beat) =>
        Changes.Last(change => change.Beat <= beat + Meter.Rounding).BeatsPerMinute;

    /// <summary>Only sixteenths move: triplets already swing by themselves.</summary>
    private double Swing(double beat)
    {
        var pair = Math.Floor(beat / Eighth + Meter.Rounding) * Eighth;
        var isOffbeat = Math.Abs(beat - pair - Eighth / 2) < Meter.Rounding;
        return isOffbeat ? pair + Eighth * swing / 100 : beat;
    }
}
