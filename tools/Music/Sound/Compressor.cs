/*
 * Gives a gain for each sample by letting the reduction glide, at the pace of attack or release,
 * towards what the louder of the two channels asks for.
 */
namespace Lanternfall.Music.Sound;

/// <summary>Works out gains instead of applying them, so that several sounds can share them.</summary>
public sealed record Compressor(double Threshold, double Ratio, double Attack, double Release)
{
    private const double Knee = 6;

    public float[] GainsFor(StereoSound sound)
    {
        var gains = new float[sound.Length];
        var attack = Smoothing(Attack);
        var release = Smoothing(Release);
        var reduction = 0.0;
        for (var i = 0; i < gains.Length; i++)
        {
            var level = Decibels.FromGain(
                Math.Max(Math.Abs(sound.Left[i]), Math.Abs(sound.Right[i]))
            );
            var wanted = ReductionAt(level);
            reduction = wanted + (reduction - wanted) * (wanted > reduction ? attack : release);
            gains[i] = (float)Decibels.ToGain(-reduction);
        }
        return gains;
    }

    private double ReductionAt(double level)
    {
        var over = level - Threshold;
        var slope = 1 - 1 / Ratio;
        if (over <= -Knee / 2)
            return 0;
        // Within 3 dB of the threshold a parabola joins both straight parts. With a ratio of 4 the
        // slope is 0.75, so 12 dB over are reduced by 9 dB, and 0 dB over by about 0.56.
        return over >= Knee / 2 ? slope * over : slope * Math.Pow(over + Knee / 2, 2) / (2 * Knee);
    }

    private static double Smoothing(double seconds) =>
        Math.Exp(-1 / (seconds * StereoSound.SampleRate));
}
