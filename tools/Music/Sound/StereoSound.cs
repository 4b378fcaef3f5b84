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

    public void Add(StereoSound other, double gain = 1)
    {
        var length = Math.Min(Length, other.Length);
        for (var i = 0; i < length; i++)
        {
            Left[i] += (float)(other.Left[i] * gain);
            Right[i] += (float)(other.Right[i] * gain);
        }
    }

    public void AddMono(float[] mono, double gain, double pan)
    {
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
