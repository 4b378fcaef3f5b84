/*
 * Judges the charts of a song at every difficulty by how dense they are, how long the player
 * waits, how evenly the lanes are used and how close notes of a lane lie. The public Measure has
 * each chart made and passes it to the private one, which returns findings marked with the
 * difficulty's name; a last finding covers the song as a whole. Most measures look at the player's
 * notes alone, but clashes are sought among the notes of all singers.
 */
using Lanternfall.Music.Chart;
using Lanternfall.Music.Score;

namespace Lanternfall.Music.Proof;

/// <summary>Whether every chart lets the player in early, keeps his hands busy, and asks nothing that they cannot do.</summary>
public static class ChartCheck
{
    private const double LongestWait = 8;
    private const double DensestSeconds = 2;

    public static IEnumerable<Finding> Measure(Song song, ChartMaker maker) =>
        Difficulty
            .All.SelectMany(difficulty => Measure(song, difficulty, maker.Make(difficulty)))
            .Append(Finding.Between("Flames in lists", Strain.Flames(song, maker), 1, 15, "", "0"));

    private static IEnumerable<Finding> Measure(
        Song song,
        Difficulty difficulty,
        IReadOnlyList<ChartNote> chart
    )
    {
        // At least one of these notes has to exist, as the shares divide by their number and the
        // longest wait is picked from them.
        var notes = chart.Where(note => note.Role.IsHitByPlayer()).ToArray();
        var shares = Enumerable
            .Range(0, LaneChooser.Lanes)
            .Select(lane => 100.0 * notes.Count(note => note.Lane == lane) / notes.Length)
            .ToArray();
        // A made-up note at time 0 comes first, so the time before the player's first real note
        // counts as a wait too.
        var waits = notes.Prepend(new(0, 0, 0, Role.Player, 0)).Zip(notes).ToArray();
        var longest = waits.MaxBy(Idle);
        var (least, most) = difficulty.Density;
        // One percent of slack keeps notes that lie exactly at the reach from failing through
        // rounding: with a reach of 0.2 s, only gaps below 0.198 s are reported.
        var clashes = Clashes(chart, difficulty.Reach * 0.99).ToArray();
        Finding[] findings =
        [
            Finding.Between(
                "Notes a second",
                DensestOf(notes),
                least * song.Pace,
                most * song.Pace,
                "",
                "0.0"
            ),
            Finding.AtMost("Longest wait", Idle(longest), LongestWait, "s", "0.0") with
            {
                Places = $"before {longest.Second.Time:0.0} s",
            },
            Finding.AtLeast("Least used lane", shares.Min(), 15, "%", "0"),
            Finding.AtMost("Most used lane", shares.Max(), 35, "%", "0"),
            Finding.AtMost("Notes in each other's way", clashes.Length, 0, "", "0") with
            {
                Places = string.Join(", ", clashes.Select(note => $"{note.Time:0.0} s")),
            },
            Finding.Between("Flames", Strain.Flames(song, difficulty, chart), 1, 15, "", "0"),
        ];
        return findings.Select(finding =>
            finding with
            {
                Subject = $"{finding.Subject}, {difficulty.Name}",
            }
        );

        // Counted from start to start, less the word games that begin in between. From 10 s to 25
        // s with a game of 9 s starting at 12 s, the wait is 15 - 9 = 6 s, which is within the
        // limit of 8.
        double Idle((ChartNote Last, ChartNote Next) wait) =>
            wait.Next.Time
            - wait.Last.Time
            - song.WordGames.Where(game =>
                    wait.Last.Time <= game.Start && game.Start < wait.Next.Time
                )
                .Sum(game => game.Seconds);
    }

    /// <summary>
    /// Opens a window of two seconds at each note, for the densest one can be found at a note's
    /// start. A note exactly two seconds later is outside; 9 notes in a window make 4.5 a second.
    /// </summary>
    private static double DensestOf(ChartNote[] notes) =>
        notes.Max(first =>
            notes.Count(note => note.Time >= first.Time && note.Time < first.Time + DensestSeconds)
        ) / DensestSeconds;

    /// <summary>Whoever sings them: two notes of a lane must be apart for fingers and eyes.</summary>
    private static IEnumerable<ChartNote> Clashes(IEnumerable<ChartNote> chart, double reach) =>
        chart
            .GroupBy(note => note.Lane)
            .SelectMany(lane => lane.Zip(lane.Skip(1)))
            .Where(pair => pair.Second.Time - pair.First.Time - pair.First.Length < reach)
            .Select(pair => pair.Second);
}
