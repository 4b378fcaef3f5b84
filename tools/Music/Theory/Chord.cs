/*
 * Turns chord names into a root, a bass and semitone intervals, and answers which pitches belong
 * to the chord. Parse splits the name with the pattern, looks the quality up in the table and
 * leaves the notes to PitchNames. Root and Bass stay within 0 to 11 through Parse and Up, whereas
 * intervals may pass 12.
 */
using System.Text.RegularExpressions;

namespace Lanternfall.Music.Theory;

public sealed partial record Chord(int Root, IReadOnlyList<int> Intervals, int Bass)
{
    /// <summary>
    /// The order within each array matters, because IntervalOf reads the third, fifth and seventh
    /// by position.
    /// </summary>
    private static readonly Dictionary<string, int[]> Qualities = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["m7b5"] = [0, 3, 6, 10],
        ["dim7"] = [0, 3, 6, 9],
        ["7b9"] = [0, 4, 7, 10, 13],
        ["7#5"] = [0, 4, 8, 10],
        ["9"] = [0, 4, 7, 10, 14],
        ["m9"] = [0, 3, 7, 10, 14],
        ["5"] = [0, 7, 12],
        ["dim"] = [0, 3, 6],
        ["sus4"] = [0, 5, 7],
        ["7sus4"] = [0, 5, 7, 10],
    };

    public static Chord Parse(string name)
    {
        // The pattern lets any text through as the quality, so the table decides what is known.
        // "Bb7/D" gives root 10, quality "7" and bass 2; without a slash the bass is the root.
        var match = Pattern().Match(name);
        if (
            !match.Success
            || !Qualities.TryGetValue(match.Groups["quality"].Value, out var intervals)
        )
            throw new FormatException($"\"{name}\" is no known chord.");
        var root = PitchNames.Parse(match.Groups["root"].Value);
        var bass = match.Groups["bass"];
        return new(root, intervals, bass.Success ? PitchNames.Parse(bass.Value) : root);
    }

    public Chord Up(int semitones) =>
        this with
        {
            Root = PitchNames.Wrap(Root + semitones),
            Bass = PitchNames.Wrap(Bass + semitones),
        };

    /// <summary>
    /// In chord order, not sorted: G7 gives 7, 11, 2, 5.
    /// </summary>
    public IEnumerable<int> PitchClasses =>
        Intervals.Select(interval => PitchNames.Wrap(Root + interval));

    public bool Contains(int pitch) => PitchClasses.Contains(PitchNames.Wrap(pitch));

    /// <summary>Semitones from the root to the chord's third, fifth or seventh, whatever their kind.</summary>
    public int IntervalOf(int degree) =>
        degree switch
        {
            1 => 0,
            3 => Intervals[1],
            5 => Intervals[2],
            7 => Intervals.Count > 3 ? Intervals[3] : 10,
            8 => 12,
            _ => throw new FormatException(
                $"A chord has no degree {degree} here: use 1, 3, 5, 7 or 8."
            ),
        };

    [GeneratedRegex("^(?<root>[A-G][#b]?)(?<quality>[^/]*)(/(?<bass>[A-G][#b]?))?$")]
    private static partial Regex Pattern();
}
