/*
 * Returns only the repeats of a sound, without the sound itself: they start on the left in mono
 * and then swap sides with each delay, losing treble and bass on every pass through the filters.
 */
namespace Lanternfall.Music.Sound;

public sealed class Echo(double seconds, double feedback)
{
    public StereoSound Repeat(StereoSound source)
    {
        var repeats = new StereoSound(source.Length);
        var delay = StereoSound.SamplesIn(seconds);
        Biquad[] darken = [Biquad.HighCut(3200), Biquad.HighCut(3200)];
        Biquad[] thin = [Biquad.LowCut(300), Biquad.LowCut(300)];
        // Starting here keeps i - delay from going negative.
        for (var i = delay; i < source.Length; i++)
        {
            var left =
                (source.Left[i - delay] + source.Right[i - delay]) / 2
                + feedback * repeats.Right[i - delay];
            var right = Math.Sqrt(feedback) * repeats.Left[i - delay];
            repeats.Left[i] = (float)thin[0].Next(darken[0].Next(left));
            repeats.Right[i] = (float)thin[1].Next(darken[1].Next(right));
        }
        return repeats;
    }
}
