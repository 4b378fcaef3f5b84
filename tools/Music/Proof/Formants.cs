/*
 * Finds the resonances of a voice around one sample by linear prediction. Find lowers the sample
 * rate, cuts out a short stretch, fits a predictor to it, and samples the predictor's gain on a
 * grid of frequencies; each peak of that curve becomes a formant. The results are in rising order
 * of frequency, and all frequencies are in hertz at the reduced rate.
 */
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Proof;

public readonly record struct Formant(double Frequency, double Bandwidth);

public static class Formants
{
    private const int Rate = StereoSound.SampleRate / Oversampling.Factor;
    private const int Order = 14;
    private const int Window = 600;
    private const double Grid = 5;

    /// <summary>
    /// The centre counts samples at the full rate. Once reduced, the voice needs 301 samples before
    /// it and 300 from it onwards, as the stretch also reads one sample ahead of its start. A
    /// stretch of pure zeros yields no formants: its gain is not a number, and no comparison holds.
    /// </summary>
    public static IReadOnlyList<Formant> Find(float[] voice, int centre)
    {
        var slow = Oversampling.Reduce(voice);
        var predictor = Predict(Emphasised(slow, centre / Oversampling.Factor));
        var envelope = Enumerable
            .Range(0, (int)(Rate / 2 / Grid))
            .Select(i => Gain(predictor, i * Grid))
            .ToArray();
        return
        [
            .. Enumerable
                .Range(1, envelope.Length - 2)
                .Where(i => envelope[i] > envelope[i - 1] && envelope[i] >= envelope[i + 1])
                .Select(i => new Formant(i * Grid, WidthAt(envelope, i))),
        ];
    }

    private static double[] Emphasised(float[] samples, int centre)
    {
        var stretch = new double[Window];
        for (var i = 0; i < Window; i++)
        {
            var at = centre - Window / 2 + i;
            // A Hann window fades the stretch in and out, so its cut ends do not blur the
            // spectrum. Subtracting most of the previous sample lifts the high frequencies, which
            // are weak in a voice and would otherwise hide the upper formants.
            var window = 0.5 - 0.5 * Math.Cos(2 * Math.PI * i / Window);
            stretch[i] = window * (samples[at] - 0.97 * samples[at - 1]);
        }
        return stretch;
    }

    /// <summary>Linear prediction by Levinson and Durbin's recursion.</summary>
    private static double[] Predict(double[] samples)
    {
        var correlation = Enumerable
            .Range(0, Order + 1)
            .Select(lag =>
                Enumerable.Range(0, samples.Length - lag).Sum(i => samples[i] * samples[i + lag])
            )
            .ToArray();
        var predictor = new double[Order + 1];
        predictor[0] = 1;
        var error = correlation[0];
        for (var order = 1; order <= Order; order++)
        {
            // Each round adds one coefficient and corrects the earlier ones. With correlations 1
            // and 0.5, the first reflection is -0.5 and the error left is 1 - 0.25 = 0.75.
            var reflection =
                -Enumerable.Range(0, order).Sum(i => predictor[i] * correlation[order - i]) / error;
            // The update reads coefficients from both ends, so it needs the old values; working in
            // place would mix in new ones.
            var previous = (double[])predictor.Clone();
            for (var i = 1; i <= order; i++)
                predictor[i] = previous[i] + reflection * previous[order - i];
            error *= 1 - reflection * reflection;
        }
        return predictor;
    }

    private static double Gain(double[] predictor, double frequency)
    {
        double real = 0,
            imaginary = 0;
        for (var i = 0; i < predictor.Length; i++)
        {
            var (sin, cos) = Math.SinCos(2 * Math.PI * frequency / Rate * i);
            real += predictor[i] * cos;
            imaginary -= predictor[i] * sin;
        }
        // This is power, not amplitude, which is why WidthAt looks for half of the peak.
        return 1 / (real * real + imaginary * imaginary);
    }

    /// <summary>
    /// Walks down both sides to half the power or the end of the curve. From step 94 to step 107
    /// the width is 13 * 5 = 65 Hz.
    /// </summary>
    private static double WidthAt(double[] envelope, int peak)
    {
        int low = peak,
            high = peak;
        while (low > 0 && envelope[low] > envelope[peak] / 2)
            low--;
        while (high < envelope.Length - 1 && envelope[high] > envelope[peak] / 2)
            high++;
        return (high - low) * Grid;
    }
}
