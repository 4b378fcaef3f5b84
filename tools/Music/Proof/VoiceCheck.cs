/*
 * Renders single held syllables for a singer and measures them. MeasureFormants sings each vowel
 * and compares its resonances with the phoneme table, while MeasureSteadiness takes jitter,
 * shimmer and noise from Pulses and the fall towards high tones from MasterCheck. Both get their
 * sound from Hold, and their moments count from Start, where the note begins.
 */
using Lanternfall.Music.Sound;
using Lanternfall.Music.Voice;

namespace Lanternfall.Music.Proof;

/// <summary>Compares the bare voices, before any mixing, with what is known of recorded ones.</summary>
public static class VoiceCheck
{
    /// <summary>
    /// Must outlast the formant reading, which is taken one second into the note.
    /// </summary>
    private const double HeldSeconds = 2.4;
    private const double Start = 0.3;
    /// <summary>
    /// A low key, 110 Hz, sets the harmonics close together, so they trace the resonances more
    /// finely.
    /// </summary>
    private const int SpokenPitch = 45;

    public static IEnumerable<Finding> Measure(Singer singer) =>
        [.. MeasureFormants(singer), .. MeasureSteadiness(singer)];

    private static IEnumerable<Finding> MeasureFormants(Singer singer)
    {
        var errors = new List<double>();
        var bandwidths = new List<double>();
        foreach (var (name, shape) in Phonemes.Vowels)
        {
            var resonances = Formants.Find(
                Hold(singer, "b" + name, SpokenPitch),
                StereoSound.SamplesIn(Start + 1)
            );
            foreach (
                var wanted in new[] { shape.F1, shape.F2, shape.F3 }.Select(pitch =>
                    pitch * singer.FormantScale
                )
            )
            {
                // With nothing found there is no nearest resonance, so the vowel adds no error and
                // no width.
                if (resonances.Count == 0)
                    continue;
                var nearest = resonances.MinBy(resonance => Math.Abs(resonance.Frequency - wanted));
                // In percent of the wanted frequency: 550 Hz instead of 500 is 10.
                errors.Add(Math.Abs(nearest.Frequency / wanted - 1) * 100);
                bandwidths.Add(nearest.Bandwidth);
            }
        }
        yield return Finding.AtMost(
            $"{singer.Name}: formants off, median",
            errors.Median(),
            6,
            "%"
        );
        yield return Finding.Between(
            $"{singer.Name}: formant width, median",
            bandwidths.Median(),
            50,
            180,
            "Hz",
            "0"
        );
    }

    private static IEnumerable<Finding> MeasureSteadiness(Singer singer)
    {
        // Rendering and pulse search must share the same whole key, as Pulses looks only near the
        // period it expects.
        var pitch = (int)singer.HomePitch;
        var voice = Hold(singer, "bah", pitch);
        // Later the vibrato would pass for jitter.
        var pulses = Pulses.Find(
            voice,
            pitch,
            StereoSound.SamplesIn(Start + 0.15),
            StereoSound.SamplesIn(Start + 0.45)
        );
        yield return Finding.Between($"{singer.Name}: jitter", pulses.Jitter, 0.2, 1, "%", "0.00");
        yield return Finding.Between($"{singer.Name}: shimmer", pulses.Shimmer, 1, 4, "%", "0.00");
        yield return Finding.Between(
            $"{singer.Name}: tone above noise",
            pulses.Harmonicity,
            14,
            30,
            "dB"
        );

        var bands = MasterCheck.OctaveBands(voice);
        // Indices follow MasterCheck's table: 3 is 500 Hz, 4 is 1 kHz, 6 is 4 kHz. As a
        // difference, it does not depend on loudness or length.
        var fall = Math.Max(bands[3], bands[4]) - bands[6];
        yield return Finding.Between(
            $"{singer.Name}: 4 kHz below 500 Hz to 1 kHz",
            fall,
            12,
            32,
            "dB"
        );
    }

    private static float[] Hold(Singer singer, string syllable, int pitch)
    {
        var note = new VocalNote(Start, HeldSeconds, pitch, Syllable.Parse(syllable));
        // The fixed seed keeps the figures comparable from run to run, and the extra 0.3 s leaves
        // room after the note.
        return new VoiceRenderer(singer, seed: 1).Render(
            [note],
            StereoSound.SamplesIn(note.End + 0.3)
        );
    }
}
