/*
 * Measures how much of each frequency a stretch of samples holds, by windowing it, transforming it
 * in place and keeping the lower half, where bin i stands for i times the sample rate divided by
 * size. The size has to be a power of two.
 */
namespace Lanternfall.Music.Sound;

public static class Fourier
{
    /// <summary>Scaled so that a sine at full level gives 1.</summary>
    public static double[] Powers(float[] samples, int start, int size)
    {
        var values = new Complex[size];
        for (var i = 0; i < size; i++)
        {
            var at = start + i;
            var window = 0.5 - 0.5 * Math.Cos(2 * Math.PI * i / size);
            // Places before the start or past the end count as silence, so a window may overhang
            // the samples.
            values[i] = at >= 0 && at < samples.Length ? samples[at] * window : 0;
        }
        Transform(values);
        var powers = new double[size / 2];
        for (var i = 0; i < powers.Length; i++)
            powers[i] = Square(4 * values[i].Magnitude / size);
        return powers;
    }

    private static void Transform(Complex[] values)
    {
        Shuffle(values);
        for (var half = 1; half < values.Length; half *= 2)
        {
            var turn = Complex.FromPolarCoordinates(1, -Math.PI / half);
            for (var block = 0; block < values.Length; block += half * 2)
            {
                var factor = Complex.One;
                for (var i = block; i < block + half; i++)
                {
                    var odd = values[i + half] * factor;
                    (values[i], values[i + half]) = (values[i] + odd, values[i] - odd);
                    factor *= turn;
                }
            }
        }
    }

    private static void Shuffle(Complex[] values)
    {
        // Here j counts with its bits reversed, for 8 values 4, 2, 6, 1, 5, 3, 7. Swapping only if
        // i is less than j keeps pairs from being swapped back.
        for (int i = 1, j = 0; i < values.Length; i++)
        {
            var bit = values.Length / 2;
            for (; (j & bit) != 0; bit /= 2)
                j ^= bit;
            j ^= bit;
            if (i < j)
                (values[i], values[j]) = (values[j], values[i]);
        }
    }

    private static double Square(double value) => value * value;
}
