using Lanternfall.Music.Score;
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Proof;

/// <summary>A sound that answers a finger must come at once, and no sound may click or clip.</summary>
public static class SoundCheck
{
    public static IEnumerable<Finding> Measure(Song piece, StereoSound sound)
    {
        var mono = sound.ToMono();
        var peak = mono.Max(Math.Abs);
        yield return Finding.Between($"{piece.Id}: peak", Decibels.FromGain(peak), -24, -1, "dB");
        if (piece.IsLoop)
            yield return Finding.AtMost(
                $"{piece.Id}: jump where it loops",
                JumpAtSeam(mono),
                1.5,
                ""
            );
        else
        {
            var start = Array.FindIndex(mono, sample => Math.Abs(sample) > peak / 4);
            yield return Finding.AtMost(
                $"{piece.Id}: heard after",
                1000.0 * start / StereoSound.SampleRate,
                45,
                "ms"
            );
        }
    }

    /// <summary>The step from the last sample to the first, compared with the largest steps around it.</summary>
    private static double JumpAtSeam(float[] mono)
    {
        const int near = 480;
        float[] around = [.. mono[^near..], .. mono[..near]];
        var steps = around.Zip(around.Skip(1), (one, next) => Math.Abs(next - one)).ToArray();
        var seam = steps[near - 1];
        steps[near - 1] = 0;
        return seam / steps.Max();
    }
}
