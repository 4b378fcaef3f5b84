/*
 * Turns a written part into timed notes for one instrument. Play chooses between doubling a singer
 * and playing the bars as written; both ways end in Strike, which sets time, length and strength.
 * For written bars, FollowHarmony first splits held chords and PitchesOf then looks up what each
 * sign means at its beat. The result is a lazy query, so notes are computed when it is enumerated.
 */
using System.Text.RegularExpressions;
using Lanternfall.Music.Notation;
using Lanternfall.Music.Score;

namespace Lanternfall.Music.Band;

public sealed partial class Accompanist(Library library, Feel feel, Song song)
{
    private const string Doubling = "with ";
    private const double Looseness = 0.004;
    /// <summary>
    /// A note sounds for 93 percent of its written length, which leaves a gap before the next.
    /// </summary>
    private const double Detached = 0.93;

    private readonly Dictionary<Instrument, Voicer> voicers = [];

    /// <summary>
    /// Only the first bar is looked at: if it starts with "with ", the rest of it has to name a
    /// Role, in upper or lower case, or Enum.Parse throws. The part needs at least one bar.
    /// </summary>
    public IEnumerable<BandNote> Play(Section section, Part part, Instrument instrument) =>
        part.Bars[0].StartsWith(Doubling)
            ? DoubleSinger(
                Enum.Parse<Role>(part.Bars[0][Doubling.Length..], ignoreCase: true),
                section,
                instrument
            )
            : PlayWritten(section, part, instrument);

    private IEnumerable<BandNote> DoubleSinger(Role role, Section section, Instrument instrument)
    {
        // Whole octaves keep the melody's note names while moving it near the instrument's range.
        // A home pitch of 48 against a singer's 67 gives -19 / 12, rounded to -2, so 24 semitones
        // down.
        var octaves = (int)Math.Round((instrument.HomePitch - song.Cast[role].HomePitch) / 12);
        return section
            .SungNotes.Where(note => note.Role == role)
            .SelectMany(note =>
                Strike(
                    [note.Voice.Pitch + 12 * octaves],
                    note.Beat,
                    note.Beats,
                    section,
                    isAccent: false
                )
            );
    }

    /// <summary>
    /// Signs count their beats from the start of the section, so that start is added before
    /// anything is looked up. The stop is tested after chords are split: pieces that begin at or
    /// after it are dropped, and one that began earlier keeps its length.
    /// </summary>
    private IEnumerable<BandNote> PlayWritten(Section section, Part part, Instrument instrument) =>
        from written in BeatGrid.Read(part.Bars.Select(library.WrittenOut), Sign(), part.Place)
        from sign in FollowHarmony(written with { Beat = section.Start + written.Beat }, section)
        where sign.Beat < section.BandStops
        let pitches = PitchesOf(sign.Text, sign.Beat, section, instrument)
        from note in Strike(pitches, sign.Beat, sign.Beats, section, isAccent: sign.Text == "X")
        select note;

    /// <summary>A chord that is held while the harmony changes has to change with it.</summary>
    private static IEnumerable<GridSign> FollowHarmony(GridSign sign, Section section)
    {
        if (sign.Text is not ("x" or "X"))
            return [sign];
        var end = sign.Beat + sign.Beats;
        // A chord from beat 8 to 12 with a change at 10 becomes two pieces of 2 beats. Changes
        // that fall on either edge, within the rounding, are left out, or they would make pieces
        // of almost no length. The chords have to be in order of time.
        var changes = section
            .Chords.Select(chord => chord.Start)
            .Where(change => change > sign.Beat + Meter.Rounding && change < end - Meter.Rounding);
        double[] edges = [sign.Beat, .. changes, end];
        return edges.Zip(edges.Skip(1), (from, to) => sign with { Beat = from, Beats = to - from });
    }

    private IEnumerable<BandNote> Strike(
        IReadOnlyList<int> pitches,
        double beat,
        double beats,
        Section section,
        bool isAccent
    )
    {
        var start = feel.SecondsAt(beat, Looseness);
        // Taken from the song's clock at both ends, so a change of tempo within the note is
        // counted, and the looseness of the start does not alter the length.
        var length = (song.Clock.SecondsAt(beat + beats) - song.Clock.SecondsAt(beat)) * Detached;
        // An accent ignores the weight of the beat. Otherwise a weight of 1 at a loudness of 0.5
        // gives 0.74 * 0.825, about 0.61. At a loudness of 0, 65 percent of the strength remains.
        var strength =
            (isAccent ? 0.9 : 0.6 + 0.14 * Meter.WeightAt(beat))
            * (0.65 + 0.35 * section.LoudnessAt(beat));
        return pitches.Select(pitch => new BandNote(start, length, pitch, feel.Strength(strength)));
    }

    private IReadOnlyList<int> PitchesOf(
        string sign,
        double beat,
        Section section,
        Instrument instrument
    )
    {
        if (!voicers.TryGetValue(instrument, out var voicer))
            voicers[instrument] = voicer = new(instrument.HomePitch);
        // The letters a, b and c pick the first, second and third pitch of the chord, so c needs a
        // voicing of at least three; d is the first an octave higher. Other signs are melody notes
        // in the section's key.
        return sign switch
        {
            "x" or "X" => voicer.PitchesFor(section.Chords.At(beat)),
            "a" or "b" or "c" => [voicer.PitchesFor(section.Chords.At(beat))[sign[0] - 'a']],
            "d" => [voicer.PitchesFor(section.Chords.At(beat))[0] + 12],
            _ => [MelodySigns.PitchOf(Sign().Match(sign), section.Key, instrument.HomePitch)],
        };
    }

    /// <summary>
    /// The same expression splits the bars and takes a single sign apart again. The letters are
    /// tried first, so a melody sign must not begin with one of them.
    /// </summary>
    [GeneratedRegex("[xXabcd]|" + MelodySigns.Pattern)]
    private static partial Regex Sign();
}
