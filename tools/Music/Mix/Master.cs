using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Mix;

/// <summary>
/// The game plays the band and the voices as two files and may mute the voices. So both get the same gains at every
/// moment: together they sound like one master, and alone they never clip.
/// </summary>
public static class Master
{
    /// <summary>Below the promised -1 dB, because lossy compression raises peaks by up to 1 dB.</summary>
    public const double Ceiling = -2.2;

    private const double LowestFrequency = 28;
    private const int Rounds = 3;
    private static readonly Compressor Glue = new(
        Threshold: -16,
        Ratio: 2,
        Attack: 0.02,
        Release: 0.15
    );

    /// <param name="loudness">What both reach together, in LUFS.</param>
    /// <param name="fadeOut">Cymbals and rooms ring longer than the file: these last seconds fade.</param>
    public static void Process(
        StereoSound band,
        StereoSound voices,
        double loudness,
        double fadeOut,
        double ceiling = Ceiling
    )
    {
        foreach (var channel in band.Channels.Concat(voices.Channels))
            Biquad.LowCut(LowestFrequency).Filter(channel);
        if (fadeOut > 0)
            Apply(FadeOut(band.Length, fadeOut), band, voices);
        Apply(Glue.GainsFor(Together(band, voices)), band, voices);
        for (var round = 0; round < Rounds; round++)
        {
            var gain = loudness - Loudness.Integrated(Together(band, voices));
            Apply([.. Enumerable.Repeat((float)Decibels.ToGain(gain), band.Length)], band, voices);
            Apply(
                new Limiter(ceiling).GainsFor([Together(band, voices), band, voices]),
                band,
                voices
            );
        }
    }

    private static float[] FadeOut(int length, double seconds)
    {
        var fade = StereoSound.SamplesIn(seconds);
        return
        [
            .. Enumerable
                .Range(1, length)
                .Select(i => (float)Math.Min(1, (double)(length - i) / fade)),
        ];
    }

    private static StereoSound Together(StereoSound band, StereoSound voices) =>
        StereoSound.Sum([band, voices], band.Length);

    private static void Apply(float[] gains, StereoSound band, StereoSound voices)
    {
        band.Multiply(gains);
        voices.Multiply(gains);
    }
}
