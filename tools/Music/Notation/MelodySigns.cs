/*
 * Defines how a melody note is written and turns a matched sign into a pitch near the singer's
 * home.
 */
using System.Text.RegularExpressions;
using Lanternfall.Music.Theory;

namespace Lanternfall.Music.Notation;

public static class MelodySigns
{
    public const string Pattern =
        @"(?<scoop>/)?(?<degree>[1-7])(?<accidental>[#b])?(?<octave>'+|,+)?(?<accent>!)?(?<fall>\\)?|[-.]";

    /// <summary>
    /// The match must be a note, as a dot or hyphen has no degree. An octave mark counts seven
    /// degrees, so "3'" is 2 + 7 = 9. The shift movedBy counts degrees too, whereas an accidental
    /// changes the finished pitch.
    /// </summary>
    public static int PitchOf(Match note, Key key, double home, int movedBy = 0)
    {
        var degree = note.Groups["degree"].Value[0] - '1';
        var octave = note.Groups["octave"].Value;
        var octaves = octave.StartsWith(',') ? -octave.Length : octave.Length;
        var accidental = note.Groups["accidental"].Value switch
        {
            "#" => 1,
            "b" => -1,
            _ => 0,
        };
        return key.PitchAt(key.TonicAround(home), degree + 7 * octaves + movedBy) + accidental;
    }
}
