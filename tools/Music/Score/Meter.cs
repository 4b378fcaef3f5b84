namespace Lanternfall.Music.Score;

public static class Meter
{
    public const int BeatsPerBar = 4;

    /// <summary>Thirds of a beat cannot be stored exactly, so beats this close are the same.</summary>
    public const double Rounding = 0.001;

    /// <summary>Where notes fall within a beat: sixteenths, triplets and the eighths of a waltz.</summary>
    public static readonly IReadOnlyList<double> Places =
    [
        0,
        1 / 6.0,
        0.25,
        1 / 3.0,
        0.5,
        2 / 3.0,
        0.75,
        5 / 6.0,
    ];

    public static int BarOf(double beat) => (int)((beat + Rounding) / BeatsPerBar);

    /// <summary>How strongly a place in the bar is felt, from 0 to 1.</summary>
    public static double WeightAt(double beat)
    {
        var place = beat % BeatsPerBar;
        return IsOn(place, 4) ? 1
            : IsOn(place, 2) ? 0.8
            : IsOn(place, 1) ? 0.6
            : IsOn(place, 0.5) ? 0.35
            : 0.1;
    }

    private static bool IsOn(double place, double grid) =>
        Math.Abs(place - Math.Round(place / grid) * grid) < Rounding;
}
