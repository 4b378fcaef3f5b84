/*
 * Looks for technical flaws in a finished recording: sound at the edges of the files, clicks in
 * the dry voices, and silences that the song does not ask for. Measure yields one finding for
 * each, computed only when the caller reaches it. Edges and clicks are judged from samples alone,
 * whereas silences are compared with the places where a section lets the band stop.
 */
using Lanternfall.Music.Mix;
using Lanternfall.Music.Score;
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Proof;

public static class CleanlinessCheck
{
    private const double Silence = -50;
    private const double Hole = 0.15;

    public static IEnumerable<Finding> Measure(Recording recording)
    {
        yield return Finding.AtMost("Level at the files' edges", EdgeLevel(recording), -60, "dB");
        yield return Finding.AtMost(
            "Clicks in the voices",
            recording.DryVoices.Values.Sum(CountClicks),
            0,
            "clicks",
            "0"
        );
        yield return Finding.AtMost("Unplanned silence", CountHoles(recording), 0, "places", "0");
    }

    /// <summary>
    /// Takes the loudest of the first sample and the last hundred in every channel, as a file that
    /// starts or ends away from zero clicks when played. A channel needs at least a hundred
    /// samples.
    /// </summary>
    private static double EdgeLevel(Recording recording) =>
        new[] { recording.Band, recording.Voices }
            .SelectMany(sound => sound.Channels)
            .Max(channel =>
                Decibels.FromGain(Math.Max(Math.Abs(channel[0]), channel[^100..].Max(Math.Abs)))
            );

    /// <summary>A cut makes one sample jump far more than its surroundings, more even than a voice's pulses do.</summary>
    private static int CountClicks(float[] samples)
    {
        const int near = 48;
        const double suspicious = 25;
        var jumps = new double[samples.Length];
        // This third difference cancels smooth curves: the ramp 1, 2, 3, 4 gives 4 - 9 + 6 - 1 =
        // 0, but the step 0, 0, 0, 1 gives 1. It looks back three samples, so the first three stay
        // 0.
        for (var i = 3; i < samples.Length; i++)
            jumps[i] = Math.Abs(
                samples[i] - 3 * samples[i - 1] + 3 * samples[i - 2] - samples[i - 3]
            );

        var clicks = 0;
        var sum = jumps[..(2 * near)].Sum();
        for (var i = near; i < samples.Length - near; i++)
        {
            sum += jumps[i + near - 1] - jumps[i - near];
            // The jump itself is left out, or a click would raise the level it is compared with.
            // The small constant keeps tiny jumps in near silence from counting.
            var usual = (sum - jumps[i]) / (2 * near) + 2e-5;
            if (jumps[i] > suspicious * usual)
                clicks++;
        }
        return clicks;
    }

    private static int CountHoles(Recording recording)
    {
        var song = recording.Song;
        var mono = recording.Together.ToMono();
        // The last bar is not searched, so the song may fade out there.
        var end = StereoSound.SamplesIn(song.Clock.SecondsAt(song.Beats - Meter.BeatsPerBar));
        var holes = 0;
        var quietSince = 0;
        for (var i = 0; i < end; i++)
        {
            if (Decibels.FromGain(Math.Abs(mono[i])) < Silence)
                continue;
            // A hole is counted when sound returns after more than 0.15 s, and its time is that of
            // the return. quietSince holds the last loud sample, or the start of the song.
            if (
                i - quietSince > StereoSound.SamplesIn(Hole)
                && !IsPlanned(song, (double)i / StereoSound.SampleRate)
            )
                holes++;
            quietSince = i;
        }
        return holes;
    }

    /// <summary>
    /// The extra 0.05 s forgives a next section whose first sound comes slightly late.
    /// </summary>
    private static bool IsPlanned(Song song, double time) =>
        song.Sections.Any(section =>
            time > song.Clock.SecondsAt(section.BandStops)
            && time <= song.Clock.SecondsAt(section.End) + 0.05
        );
}
