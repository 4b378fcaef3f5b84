/*
 * Measures a mixed recording against fixed targets for loudness, peaks, constant offset and tonal
 * balance. The findings come from a lazy iterator, so the work runs while the caller enumerates
 * them. For the balance, OctaveBands adds up the spectra of half-overlapping stretches and
 * CompareSpectrum lines the sums up with PopMaster before judging them. The levels keep the order
 * of that table, and VoiceCheck picks bands by index, so reordering it would break both.
 */
using Lanternfall.Music.Mix;
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Proof;

public static class MasterCheck
{
    private const int SpectrumSize = 8192;
    private const double Tolerance = 3;

    /// <summary>
    /// Octave bands of an average pop master relative to 1 kHz: two decibels less an octave, rounded off below 80 Hz
    /// and falling faster above 4 kHz.
    /// </summary>
    private static readonly (double Frequency, double Decibels)[] PopMaster =
    [
        (63, 5.5),
        (125, 6),
        (250, 4),
        (500, 2),
        (1000, 0),
        (2000, -2),
        (4000, -4.5),
        (8000, -9),
        (16000, -18),
    ];

    public static IEnumerable<Finding> Measure(Recording recording)
    {
        var full = recording.Together;
        yield return Finding.Between(
            "Integrated loudness",
            Loudness.Integrated(full),
            -14.5,
            -13.5,
            "LUFS"
        );
        yield return Finding.Between("Loudness range", Loudness.Range(full), 3, 10, "LU");
        yield return Finding.AtMost("True peak, together", TruePeak(full), -1, "dBTP", "0.00");
        yield return Finding.AtMost(
            "True peak, band alone",
            TruePeak(recording.Band),
            -1,
            "dBTP",
            "0.00"
        );
        yield return Finding.AtMost(
            "True peak, voices alone",
            TruePeak(recording.Voices),
            -1,
            "dBTP",
            "0.00"
        );
        // The signed average lets the waves cancel, so only the constant part is left.
        yield return Finding.AtMost(
            "Constant offset",
            Decibels.FromGain(Math.Abs(full.ToMono().Average())),
            -70,
            "dB"
        );
        foreach (var finding in CompareSpectrum(full))
            yield return finding;
    }

    /// <summary>
    /// Powers are summed, not averaged, so the levels depend on length and only differences between
    /// bands mean anything. Fewer than 8192 samples add no stretch at all.
    /// </summary>
    public static IReadOnlyList<double> OctaveBands(float[] samples)
    {
        var powers = new double[SpectrumSize / 2];
        for (var start = 0; start + SpectrumSize <= samples.Length; start += SpectrumSize / 2)
        {
            var stretch = Fourier.Powers(samples, start, SpectrumSize);
            for (var i = 0; i < powers.Length; i++)
                powers[i] += stretch[i];
        }
        return [.. PopMaster.Select(band => Decibels.FromPower(BandPower(powers, band.Frequency)))];
    }

    private static double BandPower(double[] powers, double centre)
    {
        const double binWidth = (double)StereoSound.SampleRate / SpectrumSize;
        var low = (int)(centre / Math.Sqrt(2) / binWidth);
        // The 16 kHz band reaches up to 22,627 Hz, so its end is held to the last bin.
        var high = Math.Min((int)(centre * Math.Sqrt(2) / binWidth), powers.Length - 1);
        // Starting one above low keeps the edge bin out of the upper band: the bands around 1000
        // and 2000 Hz meet at 1414 Hz.
        return powers[(low + 1)..(high + 1)].Sum();
    }

    private static IEnumerable<Finding> CompareSpectrum(StereoSound full)
    {
        var bands = OctaveBands(full.ToMono());
        // Takes out the overall level and leaves the shape. One band 9 dB too loud raises the
        // shift by 1, so it reads 8 over and the other eight 1 under.
        var shift = bands.Zip(PopMaster, (level, wanted) => level - wanted.Decibels).Average();
        for (var i = 0; i < PopMaster.Length; i++)
            yield return Finding.Between(
                $"Octave around {PopMaster[i].Frequency} Hz",
                bands[i] - shift,
                PopMaster[i].Decibels - Tolerance,
                PopMaster[i].Decibels + Tolerance,
                "dB"
            );
    }

    /// <summary>
    /// Looks for the peak from each sample onwards, between samples too, and keeps the highest of
    /// the channels. An empty channel makes Max throw.
    /// </summary>
    private static double TruePeak(StereoSound sound) =>
        Decibels.FromGain(
            sound.Channels.Max(channel =>
                Enumerable
                    .Range(0, channel.Length)
                    .AsParallel()
                    .Max(i => Oversampling.PeakAfter(channel, i))
            )
        );
}
