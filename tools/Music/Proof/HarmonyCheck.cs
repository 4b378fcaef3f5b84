/*
 * Checks whether the notes that are sung and played fit the chords beneath them. Measure covers
 * the singers, strong beats and held notes and duets, and also parallel movement in the band's
 * chords; MeasureBand covers held notes of the band. Both rest on the same rule for rubbing, a
 * semitone beside a chord tone. Sung notes find their chord by beat, but band notes are in seconds
 * and have to be matched through the song's clock.
 */
using Lanternfall.Music.Band;
using Lanternfall.Music.Mix;
using Lanternfall.Music.Score;
using Lanternfall.Music.Theory;

namespace Lanternfall.Music.Proof;

public static class HarmonyCheck
{
    private const double StrongBeat = 0.8;

    public static IEnumerable<Finding> Measure(Recording recording)
    {
        var song = recording.Song;
        var strong = song
            .SungNotes.Where(note => Meter.WeightAt(note.Beat) >= StrongBeat)
            .ToArray();
        var fitting = strong.Count(note => song.ChordAt(note.Beat).Contains(note.Voice.Pitch));
        yield return Finding.AtLeast(
            "Strong beats on chord tones",
            100.0 * fitting / strong.Length,
            80,
            "%",
            "0"
        );
        var rubbing = song.SungNotes.Where(note => Rubs(note, song)).ToArray();
        yield return Finding.AtMost(
            "Held notes that rub against the chord",
            rubbing.Length,
            0,
            "notes",
            "0"
        ) with
        {
            Places = song.PlacesOf(rubbing),
        };
        // Only strong notes are passed on, so duets that rub on weak beats are let through.
        var duets = RubbingDuets(strong).ToArray();
        yield return Finding.AtMost(
            "Duets that rub on strong beats",
            duets.Length,
            0,
            "notes",
            "0"
        ) with
        {
            Places = song.PlacesOf(duets),
        };
        yield return Finding.AtMost(
            "Parallel fifths or octaves",
            CountParallels(recording.BandNotes),
            0,
            "chords",
            "0"
        );
    }

    /// <summary>Melodies of the band, such as an answer in a singer's pause, have to fit as well.</summary>
    public static Finding MeasureBand(Recording recording)
    {
        const double held = 0.9;
        const double loose = 0.02;
        var song = recording.Song;
        var chords = song.Sections.SelectMany(section => section.Chords).ToArray();
        // Each note is given the last chord that began before it, which needs the chords in order
        // of time. The 0.02 s of slack put a note played slightly early under the chord it is
        // meant for, and the chord at beat 0 takes whatever comes sooner. Held means longer than
        // 0.9 beats at the chord's tempo: at 120 beats a minute, 0.9 * 60 / 120 = 0.45 s. Several
        // bad notes of an instrument under one chord make a single place.
        var rubbing = recording
            .BandNotes.Where(part => part.Key.Plays == PlayingStyle.Notes)
            .SelectMany(part => part.Select(note => (Instrument: part.Key.Name, Note: note)))
            .Select(played =>
                (
                    played,
                    Span: chords.Last(span =>
                        span.Start == 0
                        || song.Clock.SecondsAt(span.Start) < played.Note.Start + loose
                    )
                )
            )
            .Where(at =>
                at.played.Note.Length > held * 60 / song.Clock.TempoAt(at.Span.Start)
                && Rubs(at.played.Note.Key, at.Span.Chord)
            )
            .Select(at => $"{at.played.Instrument} {song.PlaceOf(at.Span.Start)}")
            .Distinct()
            .ToArray();
        // The count includes every place, but only the first eight are named.
        return Finding.AtMost("Held band notes that rub", rubbing.Length, 0, "places", "0") with
        {
            Places = string.Join(", ", rubbing.Take(8)),
        };
    }

    /// <summary>
    /// Shorter notes may pass through. A held one is judged only by the chord at its start, even if
    /// the chord changes beneath it.
    /// </summary>
    private static bool Rubs(SungNote note, Song song) =>
        note.Beats >= 1 && Rubs(note.Voice.Pitch, song.ChordAt(note.Beat));

    /// <summary>A semitone beside a chord tone sounds sour when it is held.</summary>
    private static bool Rubs(int pitch, Chord chord) =>
        !chord.Contains(pitch) && chord.PitchClasses.Any(tone => AreNeighbours(tone, pitch));

    /// <summary>
    /// Notes meet only if they start on the same beat. Comparing a note with itself does no harm,
    /// as a distance of 0 is no semitone. One note stands for each group, so the result counts
    /// places, not singers.
    /// </summary>
    private static IEnumerable<SungNote> RubbingDuets(IEnumerable<SungNote> notes) =>
        notes
            .GroupBy(note => note.Beat)
            .Where(together =>
                together.Any(one =>
                    together.Any(other => AreNeighbours(one.Voice.Pitch, other.Voice.Pitch))
                )
            )
            .Select(together => together.First());

    /// <summary>
    /// The distance is taken within an octave, where 11 is a semitone the other way round. Against
    /// a C major chord, F rubs with E and B rubs with C, while D is a whole tone from both C and E
    /// and does not.
    /// </summary>
    private static bool AreNeighbours(int one, int other) =>
        PitchNames.Wrap(one - other) is 1 or 11;

    private static int CountParallels(ILookup<Instrument, BandNote> bandNotes) =>
        bandNotes
            .Where(part => part.Key.Plays == PlayingStyle.Notes)
            .Sum(part =>
            {
                // Notes with the same start form a chord, sorted from low to high so that the
                // voices line up for the comparison. Groups of other than three notes are removed
                // before pairing, so two chords can be compared although something else sounded
                // between them.
                var chords = part.GroupBy(note => note.Start)
                    .Select(chord => chord.Select(note => note.Key).Order().ToArray())
                    .Where(chord => chord.Length == 3)
                    .ToArray();
                return chords
                    .Zip(chords.Skip(1))
                    .Count(pair => Voicer.MoveInParallel(pair.First, pair.Second));
            });
}
