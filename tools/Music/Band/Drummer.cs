/*
 * Plays a drum part whose bars each name a groove, or rest. A groove has one line of strokes for
 * each piece, and every stroke before the band stops becomes a note of the drum that has this
 * piece. Loud sections also get a crash on their first beat.
 */
using System.Text.RegularExpressions;
using Lanternfall.Music.Notation;
using Lanternfall.Music.Score;

namespace Lanternfall.Music.Band;

public sealed partial class Drummer(Library library, Feel feel)
{
    public const string Name = "drums";
    private const string Rest = ".";
    private const double LoudEnoughForCrash = 0.8;
    private const double Looseness = 0.003;

    public IEnumerable<(Instrument Instrument, BandNote Note)> Play(Section section, Part part)
    {
        // Bars are numbered before the rests are dropped, so that later bars keep their place: in
        // "a", ".", "b" the last still starts two bars in.
        var strokes = part
            .Bars.Index()
            .Where(bar => bar.Item != Rest)
            .SelectMany(bar => PlayBar(section, bar.Index, library.Groove(bar.Item, part.Place)));
        // Only the loudness at the section's start counts, and exactly 0.8 is not enough. The
        // crash comes last in the sequence though it sounds first, so callers can't rely on order
        // in time.
        return section.Dynamics.From > LoudEnoughForCrash
            ? strokes.Append(Crash(section, part))
            : strokes;
    }

    private IEnumerable<(Instrument, BandNote)> PlayBar(
        Section section,
        int bar,
        IReadOnlyList<Field> groove
    ) =>
        from piece in groove
        from sign in BeatGrid.Read([piece.Value], Stroke(), piece.Place)
        let beat = section.Start + bar * Meter.BeatsPerBar + sign.Beat
        where beat < section.BandStops
        select Strike(piece, beat, StrengthOf(sign.Text) * ForceAt(section, beat));

    /// <summary>
    /// A field without strokes stands for the crash, so that Strike finds its drum as for a written
    /// piece. Its strength skips ForceAt.
    /// </summary>
    private (Instrument, BandNote) Crash(Section section, Part part) =>
        Strike(new("crash", "", false, part.Place), section.Start, StrengthOf("x"));

    private (Instrument, BandNote) Strike(Field piece, double beat, double strength)
    {
        var drum = library.DrumWith(piece);
        // The kick stays exactly on the band's shared lean, as the bass does; other pieces stray
        // by up to 3 milliseconds either way.
        var start = feel.SecondsAt(beat, piece.Name == "kick" ? 0 : Looseness);
        // Length 0 marks a note that rings out: the orchestra never sends an end for it.
        return (drum, new(start, 0, drum.Pieces[piece.Name], feel.Strength(strength)));
    }

    /// <summary>How strong an accent is at this place.</summary>
    public static double ForceAt(Section section, double beat) =>
        0.6 + 0.4 * section.LoudnessAt(beat);

    /// <summary>
    /// Whatever is neither "X" nor "x" counts as a soft stroke, so a new sign needs its own case
    /// here.
    /// </summary>
    private static double StrengthOf(string sign) =>
        sign switch
        {
            "X" => 1,
            "x" => 0.78,
            _ => 0.36,
        };

    [GeneratedRegex("[xXo.]")]
    private static partial Regex Stroke();
}
