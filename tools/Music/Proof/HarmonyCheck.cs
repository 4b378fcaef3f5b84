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

    /// <summary>A semitone beside a chord tone sounds sour when it is held.</summary>
    private static bool Rubs(SungNote note, Song song)
    {
        var chord = song.ChordAt(note.Beat);
        return note.Beats >= 1
            && !chord.Contains(note.Voice.Pitch)
            && chord.PitchClasses.Any(tone => AreNeighbours(tone, note.Voice.Pitch));
    }

    private static IEnumerable<SungNote> RubbingDuets(IEnumerable<SungNote> notes) =>
        notes
            .GroupBy(note => note.Beat)
            .Where(together =>
                together.Any(one =>
                    together.Any(other => AreNeighbours(one.Voice.Pitch, other.Voice.Pitch))
                )
            )
            .Select(together => together.First());

    private static bool AreNeighbours(int one, int other) =>
        PitchNames.Wrap(one - other) is 1 or 11;

    private static int CountParallels(ILookup<Instrument, BandNote> bandNotes) =>
        bandNotes
            .Where(part => part.Key.Plays == PlayingStyle.Notes)
            .Sum(part =>
            {
                var chords = part.GroupBy(note => note.Start)
                    .Select(chord => chord.Select(note => note.Key).Order().ToArray())
                    .Where(chord => chord.Length == 3)
                    .ToArray();
                return chords
                    .Zip(chords.Skip(1))
                    .Count(pair => Voicer.MoveInParallel(pair.First, pair.Second));
            });
}
