/*
 * Filters one channel with a second-order filter, whose kind is chosen by a factory method. The
 * factories turn frequency and q into a cosine and an alpha with Angle, and the constructor scales
 * the coefficients. Next carries its state from call to call, so each channel needs its own
 * instance and its samples in order.
 */
namespace Lanternfall.Music.Sound;

/// <summary>After Robert Bristow-Johnson's audio equaliser cookbook.</summary>
public sealed class Biquad
{
    private readonly double b0,
        b1,
        b2,
        a1,
        a2;
    private double state1,
        state2;

    /// <summary>
    /// Dividing by a0 here spares Next a division for each sample.
    /// </summary>
    public Biquad(double b0, double b1, double b2, double a0, double a1, double a2)
    {
        this.b0 = b0 / a0;
        this.b1 = b1 / a0;
        this.b2 = b2 / a0;
        this.a1 = a1 / a0;
        this.a2 = a2 / a0;
    }

    /// <summary>
    /// A q of 0.707 gives the flattest response without a bump at the corner. The three b
    /// coefficients add up to 0, so a constant offset is removed entirely.
    /// </summary>
    public static Biquad LowCut(double frequency, double q = 0.707)
    {
        var (cos, alpha) = Angle(frequency, q);
        return new((1 + cos) / 2, -(1 + cos), (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Biquad HighCut(double frequency, double q = 0.707)
    {
        var (cos, alpha) = Angle(frequency, q);
        return new((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Biquad BandPass(double frequency, double q)
    {
        var (cos, alpha) = Angle(frequency, q);
        return new(alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Biquad Bell(double frequency, double decibels, double q = 1)
    {
        var (cos, alpha) = Angle(frequency, q);
        // Divided by 40 and not 20, because a counts twice, above and below the fraction. At 6 dB
        // it is about 1.41, and the gain at the centre is its square, about 2.
        var a = Math.Pow(10, decibels / 40);
        return new(1 + alpha * a, -2 * cos, 1 - alpha * a, 1 + alpha / a, -2 * cos, 1 - alpha / a);
    }

    public static Biquad LowShelf(double frequency, double decibels) =>
        Shelf(frequency, decibels, -1);

    public static Biquad HighShelf(double frequency, double decibels) =>
        Shelf(frequency, decibels, 1);

    public double Next(double input)
    {
        var output = b0 * input + state1;
        // Needs state2 from the previous sample, so it has to come before the next line.
        state1 = b1 * input - a1 * output + state2;
        state2 = b2 * input - a2 * output;
        return output;
    }

    public void Filter(float[] samples)
    {
        for (var i = 0; i < samples.Length; i++)
            samples[i] = (float)Next(samples[i]);
    }

    /// <summary>
    /// Side is 1 for the high shelf and -1 for the low one: it flips the cosine terms, which
    /// mirrors the curve.
    /// </summary>
    private static Biquad Shelf(double frequency, double decibels, int side)
    {
        var (cos, alpha) = Angle(frequency, 0.707);
        var a = Math.Pow(10, decibels / 40);
        var slope = 2 * Math.Sqrt(a) * alpha;
        return new(
            a * (a + 1 + side * (a - 1) * cos + slope),
            -2 * side * a * (a - 1 + side * (a + 1) * cos),
            a * (a + 1 + side * (a - 1) * cos - slope),
            a + 1 - side * (a - 1) * cos + slope,
            2 * side * (a - 1 - side * (a + 1) * cos),
            a + 1 - side * (a - 1) * cos - slope
        );
    }

    private static (double Cos, double Alpha) Angle(double frequency, double q)
    {
        var w =
            2
            * Math.PI
            * Math.Min(frequency, StereoSound.SampleRate * 0.49)
            / StereoSound.SampleRate;
        return (Math.Cos(w), Math.Sin(w) / (2 * q));
    }
}
