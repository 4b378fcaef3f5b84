/*
 * Reads the signs of a bass part on the beat grid and plucks one note for each that starts before
 * the band stops. Degrees are taken from the chord that sounds at that beat and placed in the
 * octave nearest to the instrument's home pitch.
 */
using System.Text.RegularExpressions;
using Lanternfall.Music.Notation;
using Lanternfall.Music.Score;

namespace Lanternfall.Music.Band;

public sealed partial class Bassist(Library library, Feel feel, Song song)
{
    private const string LeadIntoNextRoot = "<";
    /// <summary>
    /// A note sounds for 88% of its written time, which leaves a gap before the next.
    /// </summary>
    private const double Detached = 0.88;

    public IEnumerable<BandNote> Play(Section section, Part part, Instrument instrument) =>
        from sign in BeatGrid.Read(part.Bars.Select(library.WrittenOut), Sign(), part.Place)
        let beat = section.Start + sign.Beat
        where beat < section.BandStops
        select Pluck(sign, beat, section, instrument);

    private BandNote Pluck(GridSign sign, double beat, Section section, Instrument instrument)
    {
        // No looseness of its own: the bass locks with the kick.
        var start = feel.SecondsAt(beat, looseness: 0);
        var length = (feel.SecondsAt(beat + sign.Beats, looseness: 0) - start) * Detached;
        // At loudness 0 the second factor is 0.7 and at 1 it is 1, so soft sections keep the
        // accents of the meter.
        var strength = (0.62 + 0.2 * Meter.WeightAt(beat)) * (0.7 + 0.3 * section.LoudnessAt(beat));
        return new(
            start,
            length,
            PitchOf(sign.Text, beat, instrument.HomePitch),
            feel.Strength(strength)
        );
    }

    private int PitchOf(string sign, double beat, double home)
    {
        // The next root is that of the next whole beat: from 3.5 as from 3 it is the chord at 4.
        // The note lies a semitone below it.
        if (sign == LeadIntoNextRoot)
            return RootNear(song.ChordAt(Math.Floor(beat) + 1).Bass, home) - 1;
        var chord = song.ChordAt(beat);
        var degree = sign[0] - '0';
        // A comma after the digit lowers the note by an octave: "5," has length 2, so 12 semitones
        // go off.
        var octavesDown = sign.Length - 1;
        // Only degree 1 follows the chord's bass; the others count from its root, even where the
        // two differ.
        var root = RootNear(degree == 1 ? chord.Bass : chord.Root, home);
        return root + chord.IntervalOf(degree) - 12 * octavesDown;
    }

    /// <summary>
    /// Picks the octave at most 6 semitones from home: pitch class 4 with home 33 gives 2.4
    /// octaves, rounded to 2, so 28.
    /// </summary>
    private static int RootNear(int pitchClass, double home) =>
        pitchClass + 12 * (int)Math.Round((home - pitchClass) / 12);

    /// <summary>
    /// A new sign needs a case in PitchOf too, which takes whatever is not "&lt;" for a degree.
    /// </summary>
    [GeneratedRegex("[13578],?|[<.-]")]
    private static partial Regex Sign();
}
