/*
 * Converts between samples and a grid four times as fine, with a windowed sinc as the filter for
 * both directions. Reduce thins fine samples out, and PeakAfter works out the three points between
 * a sample and the next. Their shared kernel has 97 values, with 1 in the middle.
 */
namespace Lanternfall.Music.Sound;

public static class Oversampling
{
    public const int Factor = 4;
    private const int Reach = 12;

    private static readonly float[] Kernel = MakeKernel();

    public static float[] Reduce(float[] fine)
    {
        var coarse = new float[fine.Length / Factor];
        var centre = Kernel.Length / 2;
        Parallel.For(
            0,
            coarse.Length,
            i =>
            {
                // The kernel is centred on the fine sample, so the result is not delayed. Values
                // beyond either end count as silence.
                var first = i * Factor - centre;
                var sum = 0f;
                for (var k = Math.Max(0, -first); k < Kernel.Length && first + k < fine.Length; k++)
                    sum += fine[first + k] * Kernel[k];
                // The kernel adds up to about 4, so this keeps the level.
                coarse[i] = sum / Factor;
            }
        );
        return coarse;
    }

    /// <summary>Between two samples the waveform can rise above both, and a player's converter will follow it.</summary>
    public static float PeakAfter(float[] samples, int index)
    {
        var peak = Math.Abs(samples[index]);
        for (var offset = 1; offset < Factor; offset++)
        {
            var sum = 0f;
            for (var tap = -Reach + 1; tap <= Reach; tap++)
            {
                var source = index + tap;
                // The distance from the wanted point in quarter samples picks the value. It runs
                // from index 1 to 95, within the kernel.
                if (source >= 0 && source < samples.Length)
                    sum += samples[source] * Kernel[Kernel.Length / 2 + tap * Factor - offset];
            }
            peak = Math.Max(peak, Math.Abs(sum));
        }
        return peak;
    }

    private static float[] MakeKernel()
    {
        const int centre = Reach * Factor;
        var kernel = new float[centre * 2 + 1];
        for (var i = 0; i < kernel.Length; i++)
        {
            var x = Math.PI * (i - centre) / Factor;
            var window = 0.5 + 0.5 * Math.Cos(Math.PI * (i - centre) / (centre + 1));
            // The middle is set by hand, since 0 / 0 is not a number.
            kernel[i] = (float)(window * (x == 0 ? 1 : Math.Sin(x) / x));
        }
        return kernel;
    }
}
