/*
 * Follows a held note period by period to tell how even and how clean the voice is. Find steps
 * from pulse to pulse by the period it has just measured, and BestPeriod gets that from
 * PitchTracker's likeness. The voice must go on for about 2.1 periods after the end, since each
 * pulse is compared with the next.
 */
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Proof;

/// <param name="Jitter">Mean difference between neighbouring periods, in percent.</param>
/// <param name="Shimmer">Mean difference between neighbouring strengths, in percent.</param>
/// <param name="Harmonicity">Decibels of tone above noise.</param>
public sealed record Pulses(double Jitter, double Shimmer, double Harmonicity)
{
    public static Pulses Find(float[] voice, int pitch, int start, int end)
    {
        var expected = StereoSound.SampleRate / (440 * Math.Pow(2, (pitch - 69) / 12.0));
        var periods = new List<double>();
        var strengths = new List<double>();
        var matches = new List<double>();
        // The place stays fractional, so rounding does not build up over many periods.
        for (var at = (double)start; at < end; at += periods[^1])
        {
            var (period, match) = BestPeriod(voice, (int)at, expected);
            periods.Add(period);
            matches.Add(match);
            strengths.Add(Strength(voice, (int)at, (int)expected));
        }
        var likeness = matches.Average();
        // The likeness is the share that repeats, the rest counts as noise: 0.99 gives 99 to 1,
        // about 20 dB.
        return new(
            Unevenness(periods),
            Unevenness(strengths),
            Decibels.FromPower(likeness / (1 - likeness))
        );
    }

    /// <summary>
    /// Tries periods within about a tenth of the expected one: for 400 samples, 360 to 441.
    /// </summary>
    private static (double Period, double Match) BestPeriod(
        float[] voice,
        int start,
        double expected
    )
    {
        var shortest = (int)(expected * 0.9);
        var likenesses = Enumerable
            .Range(shortest, (int)(expected * 0.2) + 2)
            .Select(period => PitchTracker.Likeness(voice, start, (int)expected, period))
            .ToArray();
        // The outermost candidates cannot win; they are only there as neighbours for PeakNear's
        // parabola.
        var best = Array.IndexOf(likenesses, likenesses[1..^1].Max());
        return (shortest + PitchTracker.PeakNear(likenesses, best), likenesses[best]);
    }

    private static double Strength(float[] voice, int start, int length) =>
        Enumerable.Range(start, length).Max(i => Math.Abs(voice[i]));

    /// <summary>
    /// Dividing by the mean makes it independent of pitch and loudness. It takes at least two
    /// values, or the average of differences throws.
    /// </summary>
    private static double Unevenness(List<double> values) =>
        values.Zip(values.Skip(1), (one, next) => Math.Abs(one - next)).Average()
        / values.Average()
        * 100;
}
