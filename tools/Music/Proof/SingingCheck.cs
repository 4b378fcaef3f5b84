/*
 * Checks the singing in a recording: pitch and onset of each voiced note, and how far each charted
 * role stands out from the band. Pitches and onsets are read from the dry voice of the note's
 * role, presence from the mixed voices and band. PitchError picks the strong moments of a note
 * with LevelAt and asks PitchTracker for their pitch; it returns null where none is clear, and
 * such notes are counted apart. DryVoices must hold a voice for the role of each voiced note.
 */
using Lanternfall.Music.Mix;
using Lanternfall.Music.Score;
using Lanternfall.Music.Sound;
using Lanternfall.Music.Voice;

namespace Lanternfall.Music.Proof;

public static class SingingCheck
{
    public static IEnumerable<Finding> Measure(Recording recording) =>
        [
            .. recording.VoicedNotes.Any()
                ? MeasurePitches(recording).Concat(MeasureOnsets(recording))
                : [],
            .. recording.Song.Voices == VoiceKind.Played ? [] : MeasurePresence(recording),
        ];

    private static IEnumerable<Finding> MeasurePitches(Recording recording)
    {
        // The order is kept through the parallel work, so places are listed in the order of the
        // notes. Notes that scoop up are left out, as their pitch moves on purpose.
        var errors = recording
            .VoicedNotes.AsParallel()
            .AsOrdered()
            .Where(note => !note.Voice.ScoopsUp)
            .Select(note =>
                (Note: note, Cents: PitchError(note.Voice, recording.DryVoices[note.Role]))
            )
            .ToArray();
        // Drops the nulls, so unclear notes do not touch the median or the worst error.
        var cents = errors.Select(error => error.Cents).OfType<double>().ToArray();
        var unclear = errors
            .Where(error => error.Cents is null)
            .Select(error => error.Note)
            .ToArray();
        yield return Finding.AtMost("Pitch error, median", cents.Median(), 8, "cents");
        yield return Finding.AtMost("Pitch error, worst", cents.Max(), 30, "cents") with
        {
            Places = recording.Song.PlacesOf(
                errors.Where(error => error.Cents > 30).Select(error => error.Note)
            ),
        };
        yield return Finding.AtMost(
            "Notes without clear pitch",
            unclear.Length,
            0,
            "notes",
            "0"
        ) with
        {
            Places = recording.Song.PlacesOf(unclear),
        };
    }

    private static IEnumerable<Finding> MeasureOnsets(Recording recording)
    {
        // One listener for each voice, shared by all its notes.
        var listeners = recording.DryVoices.ToDictionary(
            voice => voice.Key,
            voice => new OnsetListener(voice.Value)
        );
        var errors = recording
            .VoicedNotes.Select(note =>
                (
                    Note: note,
                    Milliseconds: 1000 * Math.Abs(listeners[note.Role].LatenessOf(note.Voice))
                )
            )
            .ToArray();
        var milliseconds = errors.Select(error => error.Milliseconds).ToArray();
        yield return Finding.AtMost("Onset error, median", milliseconds.Median(), 8, "ms");
        yield return Finding.AtMost("Onset error, worst", milliseconds.Max(), 8, "ms") with
        {
            Places = recording.Song.PlacesOf(
                errors.Where(error => error.Milliseconds > 8).Select(error => error.Note)
            ),
        };
    }

    /// <summary>
    /// Sorting the roles keeps the lines of the report in the same order, whoever sings first.
    /// </summary>
    private static IEnumerable<Finding> MeasurePresence(Recording recording) =>
        recording
            .Song.SungNotes.Select(note => note.Role)
            .Where(role => role.IsCharted())
            .Distinct()
            .Order()
            .Select(role =>
                Finding.Between($"{role} above the band", Presence(recording, role), 2, 6, "dB")
            );

    /// <summary>In cents, and only where the vowel is strong: consonants glide from note to note.</summary>
    public static double? PitchError(VocalNote note, float[] voice)
    {
        const double step = 0.003;
        const double strong = 0.7;
        // For a note of 0.4 s the window is 0.06 held to 0.04 s, listening starts 0.1 s in, and 46
        // moments 3 ms apart cover the next 0.14 s.
        var window = Math.Clamp(note.Length * 0.15, 0.01, 0.04);
        var start = note.Start + Math.Min(0.1, note.Length * 0.25);
        var times = Enumerable
            .Range(0, (int)(note.Length * 0.35 / step))
            .Select(i => start + i * step)
            .ToArray();
        var levels = times.Select(time => LevelAt(voice, time, window)).ToArray();
        var errors = times
            .Where((_, i) => levels[i] >= strong * levels.Max())
            .Select(time =>
                PitchTracker.PitchAt(
                    voice,
                    StereoSound.SamplesIn(time),
                    StereoSound.SamplesIn(window)
                )
            )
            .OfType<double>()
            .Select(pitch => (pitch - note.Pitch) * 100)
            .ToArray();
        // The sign is dropped only after the median, so swings around the note cancel: -12, 5 and
        // 10 cents give 5.
        return errors.Length == 0 ? null : Math.Abs(errors.Median());
    }

    /// <summary>
    /// Root mean square over the part of the window that lies inside the sound. A window wholly
    /// outside gives 0, as the divisor is at least 1.
    /// </summary>
    private static double LevelAt(float[] voice, double centre, double window)
    {
        var start = Math.Max(0, StereoSound.SamplesIn(centre - window / 2));
        var end = Math.Min(voice.Length, StereoSound.SamplesIn(centre + window / 2));
        var sum = 0.0;
        for (var i = start; i < end; i++)
            sum += voice[i] * voice[i];
        return Math.Sqrt(sum / Math.Max(1, end - start));
    }

    /// <summary>
    /// Takes the difference note by note, so loud and quiet passages weigh the same, and the median
    /// ignores a few odd notes. The voices are mixed together, so another role singing at the same
    /// time counts too.
    /// </summary>
    private static double Presence(Recording recording, Role role)
    {
        var voices = SpeechRange(recording.Voices.ToMono());
        var band = SpeechRange(recording.Band.ToMono());
        return recording
            .Song.VocalNotesOf(role)
            .Select(note =>
                Decibels.FromGain(LevelOf(note, voices)) - Decibels.FromGain(LevelOf(note, band))
            )
            .Median();
    }

    private static double LevelOf(VocalNote note, float[] sound) =>
        LevelAt(sound, note.Start + note.Length / 2, note.Length);

    /// <summary>
    /// Filters the given array itself and returns it, so pass one that is not needed unfiltered.
    /// The two q values in a row make a fourth-order Butterworth slope at each end.
    /// </summary>
    private static float[] SpeechRange(float[] samples)
    {
        foreach (var q in new[] { 0.54, 1.31 })
        {
            Biquad.LowCut(300, q).Filter(samples);
            Biquad.HighCut(3400, q).Filter(samples);
        }
        return samples;
    }
}
