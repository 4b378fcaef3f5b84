using Lanternfall.Engine.Sound;

namespace Lanternfall.Engine.Tests.Sound;

internal static class TestClips
{
    public static AudioClip Silence(double seconds, int sampleRate = 48000) =>
        new("silence", sampleRate, 1, new short[(int)(seconds * sampleRate)]);

    /// <summary>In stereo, with one click every tenth of a second on one of the two sides.</summary>
    public static AudioClip Clicks(double seconds, int sampleRate, int side)
    {
        var samples = new short[(int)(seconds * sampleRate) * 2];
        for (int i = 0; i < samples.Length / 2; i += sampleRate / 10)
            samples[2 * i + side] = 20000;
        return new AudioClip("clicks", sampleRate, 2, samples);
    }
}
