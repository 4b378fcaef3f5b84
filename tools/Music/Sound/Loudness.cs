/*
 * Measures how loud a sound seems to a listener, in LUFS: overall, as a range, or as a course over
 * time. All three rest on Blocks, which takes the mean filtered power of overlapping windows from
 * the running sums of RunningPower. Blocks stay powers while they are averaged, and ToLufs comes
 * after.
 */
namespace Lanternfall.Music.Sound;

/// <summary>After ITU-R BS.1770 and, for the range, EBU Tech 3342.</summary>
public static class Loudness
{
    private const double Offset = -0.691;
    private const double AbsoluteGate = -70;

    public static double Integrated(StereoSound sound)
    {
        var blocks = Blocks(sound, seconds: 0.4, step: 0.1)
            .Where(power => ToLufs(power) > AbsoluteGate)
            .ToArray();
        // Silence, or a sound shorter than one block, leaves nothing to average, which would
        // throw.
        if (blocks.Length == 0)
            return AbsoluteGate;
        // Quiet passages should not pull the result down: with an average of -20, blocks at or
        // below -30 are left out.
        var gate = ToLufs(blocks.Average()) - 10;
        return ToLufs(blocks.Where(power => ToLufs(power) > gate).Average());
    }

    /// <summary>
    /// Needs at least one block of 3 seconds above the absolute gate, or Average throws.
    /// </summary>
    public static double Range(StereoSound sound)
    {
        var blocks = Blocks(sound, seconds: 3, step: 0.1)
            .Where(power => ToLufs(power) > AbsoluteGate)
            .ToArray();
        var gate = ToLufs(blocks.Average()) - 20;
        var levels = blocks.Select(ToLufs).Where(level => level > gate).Order().ToArray();
        // From the 10th to the 95th percentile, so single extremes do not count: of 250 levels,
        // number 237 minus number 25, counted from 0.
        return levels[(int)(levels.Length * 0.95)] - levels[(int)(levels.Length * 0.1)];
    }

    public static IReadOnlyList<double> Course(StereoSound sound, double seconds, double step) =>
        [.. Blocks(sound, seconds, step).Select(ToLufs)];

    private static double ToLufs(double power) => Offset + Decibels.FromPower(power);

    private static IEnumerable<double> Blocks(StereoSound sound, double seconds, double step)
    {
        var sums = RunningPower(sound);
        var size = StereoSound.SamplesIn(seconds);
        var hop = StereoSound.SamplesIn(step);
        for (var start = 0; start + size < sums.Length; start += hop)
            yield return (sums[start + size] - sums[start]) / size;
    }

    private static double[] RunningPower(StereoSound sound)
    {
        // One longer than the sound: once summed up, entry i holds the power of all samples before
        // i, and two entries give any block by subtraction.
        var sums = new double[sound.Length + 1];
        foreach (var channel in sound.Channels)
        {
            // The standard gives these two filters for 48 kHz only.
            var head = new Biquad(
                1.53512485958697,
                -2.69169618940638,
                1.19839281085285,
                1,
                -1.69065929318241,
                0.73248077421585
            );
            var lowCut = new Biquad(1, -2, 1, 1, -1.99004745483398, 0.99007225036621);
            for (var i = 0; i < channel.Length; i++)
            {
                var weighted = lowCut.Next(head.Next(channel[i]));
                sums[i + 1] += weighted * weighted;
            }
        }
        for (var i = 1; i < sums.Length; i++)
            sums[i] += sums[i - 1];
        return sums;
    }
}
