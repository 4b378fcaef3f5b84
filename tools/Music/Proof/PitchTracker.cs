using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Proof;

/// <summary>
/// Knows nothing of the written notes: it compares the sound with itself a little later. Loudness does not count, or
/// fading notes would be heard as falling.
/// </summary>
public static class PitchTracker
{
    private const int LongestPeriod = StereoSound.SampleRate / 75;
    private const int ShortestPeriod = StereoSound.SampleRate / 1100;
    private const int Apart = 8;
    private const double WorstMatch = 0.6;
    private const double Tolerance = 0.04;

    /// <summary>A MIDI key with fractions, or nothing where there is no tone.</summary>
    public static double? PitchAt(float[] samples, int centre, int window)
    {
        var first = centre - (window + LongestPeriod) / 2;
        if (first < Apart || first + window + LongestPeriod >= samples.Length)
            return null;
        // Differences bring up the weaker harmonics: a single strong one could pass for a higher note.
        var stretch = Enumerable
            .Range(first, window + LongestPeriod)
            .Select(i => samples[i] - samples[i - Apart])
            .ToArray();
        var likenesses = Enumerable
            .Range(0, LongestPeriod)
            .Select(period =>
                period < ShortestPeriod - 1
                    ? 0
                    : Likeness(stretch, (LongestPeriod - period) / 2, window, period)
            )
            .ToArray();
        var period = FirstPeak(likenesses);
        return period is null
            ? null
            : 69
                + 12 * Math.Log2(StereoSound.SampleRate / PeakNear(likenesses, period.Value) / 440);
    }

    /// <summary>1 where the sound repeats itself exactly after a period, at whatever loudness.</summary>
    public static double Likeness(float[] samples, int start, int length, int period)
    {
        double product = 0,
            first = 0,
            second = 0;
        for (var i = start; i < start + length; i++)
        {
            product += samples[i] * samples[i + period];
            first += samples[i] * samples[i];
            second += samples[i + period] * samples[i + period];
        }
        return product / Math.Sqrt(first * second + 1e-12);
    }

    /// <summary>The exact place of a peak, from the parabola through it and its neighbours.</summary>
    public static double PeakNear(double[] values, int index)
    {
        var (before, at, after) = (values[index - 1], values[index], values[index + 1]);
        var curve = before - 2 * at + after;
        return curve < 0 ? index + (before - after) / (2 * curve) : index;
    }

    /// <summary>The first peak nearly as high as the highest: later ones are two or more periods long.</summary>
    private static int? FirstPeak(double[] likenesses)
    {
        var best = likenesses.Max();
        for (var period = ShortestPeriod; best > WorstMatch && period < LongestPeriod - 1; period++)
            if (
                likenesses[period] > best - Tolerance
                && likenesses[period] >= likenesses[period - 1]
                && likenesses[period] >= likenesses[period + 1]
            )
                return period;
        return null;
    }
}
