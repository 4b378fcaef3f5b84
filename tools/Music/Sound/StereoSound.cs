/*
 * Holds stereo sound as two sample arrays of equal, fixed length and mixes, cuts and fades it.
 * Add, AddMono, FadeOut and Multiply change the samples in place, while Sum, Part and ToMono fill
 * new arrays. Left, Right and Channels hand out the live arrays, so writing to them changes the
 * sound.
 */
namespace Lanternfall.Music.Sound;

public sealed class StereoSound(int length)
{
    public const int SampleRate = 48_000;

    public float[] Left { get; } = new float[length];
    public float[] Right { get; } = new float[length];
    public int Length => Left.Length;
    public IReadOnlyList<float[]> Channels => [Left, Right];

    public static int SamplesIn(double seconds) => (int)Math.Round(seconds * SampleRate);

    public static StereoSound Sum(IEnumerable<StereoSound> sounds, int length)
    {
        var sum = new StereoSound(length);
        foreach (var sound in sounds)
            sum.Add(sound);
        return sum;
    }

    public StereoSound Part(int start, int end)
    {
        var part = new StereoSound(end - start);
        Left.AsSpan(start..end).CopyTo(part.Left);
        Right.AsSpan(start..end).CopyTo(part.Right);
        return part;
    }

    public void Add(StereoSound other, double gain = 1, int start = 0)
    {
        // Whatever would run past the end is dropped: 100 samples added at 950 of 1000 mix in only
        // the first 50.
        var length = Math.Min(Length - start, other.Length);
        for (var i = 0; i < length; i++)
        {
            Left[start + i] += (float)(other.Left[i] * gain);
            Right[start + i] += (float)(other.Right[i] * gain);
        }
    }

    public void FadeOut(double seconds)
    {
        var fade = Math.Min(Length, SamplesIn(seconds));
        // Counted from the end, a fade of 4 samples scales by 0, 0.25, 0.5 and 0.75; a fade of 0
        // skips the loop and its division.
        for (var i = 1; i <= fade; i++)
            foreach (var channel in Channels)
                channel[^i] *= (i - 1f) / fade;
    }

    public void AddMono(float[] mono, double gain, double pan)
    {
        // Pan runs from -1 (left) to 1 (right) at constant summed power; the root of 2 makes both
        // sides equal the plain gain at pan 0.
        var angle = (pan + 1) * Math.PI / 4;
        var (left, right) = (
            gain * Math.Cos(angle) * Math.Sqrt(2),
            gain * Math.Sin(angle) * Math.Sqrt(2)
        );
        var length = Math.Min(Length, mono.Length);
        for (var i = 0; i < length; i++)
        {
            Left[i] += (float)(mono[i] * left);
            Right[i] += (float)(mono[i] * right);
        }
    }

    public void Multiply(float[] gains)
    {
        for (var i = 0; i < Length; i++)
        {
            Left[i] *= gains[i];
            Right[i] *= gains[i];
        }
    }

    public float[] ToMono()
    {
        var mono = new float[Length];
        for (var i = 0; i < Length; i++)
            mono[i] = (Left[i] + Right[i]) / 2;
        return mono;
    }
}
