/*
 * Turns the times of kicks into gains that dip around them. The constructor presses one curve per
 * kick into depth, from 0 for untouched to 1 for full. GainsFor only reads it, so several tracks
 * can share it, each with its own decibels.
 */
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Mix;

public sealed class Ducking
{
    private const double Dip = 0.004;
    private const double Hold = 0.03;
    private const double Return = 0.13;

    private readonly float[] depth;

    public Ducking(IEnumerable<double> kicks, int length)
    {
        depth = new float[length];
        foreach (var kick in kicks)
            Press(StereoSound.SamplesIn(kick - Dip));
    }

    public float[] GainsFor(double decibels)
    {
        var gains = new float[depth.Length];
        for (var i = 0; i < gains.Length; i++)
            gains[i] = (float)Decibels.ToGain(-decibels * depth[i]);
        return gains;
    }

    private void Press(int start)
    {
        var length = StereoSound.SamplesIn(Dip + Hold + Return);
        // A curve that begins before the sound enters part way through. Where curves overlap the
        // deeper one counts, so depth never exceeds 1.
        for (var i = Math.Max(0, -start); i < length && start + i < depth.Length; i++)
            depth[start + i] = Math.Max(
                depth[start + i],
                (float)DepthAt((double)i / StereoSound.SampleRate)
            );
    }

    private static double DepthAt(double seconds) =>
        seconds < Dip ? Ease(seconds / Dip)
        : seconds < Dip + Hold ? 1
        : 1 - Ease((seconds - Dip - Hold) / Return);

    private static double Ease(double progress) => 0.5 - 0.5 * Math.Cos(Math.PI * progress);
}
