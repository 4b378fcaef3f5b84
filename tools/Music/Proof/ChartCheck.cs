using Lanternfall.Music.Chart;
using Lanternfall.Music.Score;

namespace Lanternfall.Music.Proof;

public static class ChartCheck
{
    public static IEnumerable<Finding> Measure(Song song)
    {
        var maker = new ChartMaker(song);
        foreach (var difficulty in Difficulty.All)
        {
            var notes = maker.Make(difficulty).Where(note => note.Role.IsHitByPlayer()).ToArray();
            var density = maker.BusiestDensity(notes);
            yield return Finding.Between(
                $"Notes a second, {difficulty.Name}",
                density,
                difficulty.NotesPerSecond * song.Pace * 0.88,
                difficulty.NotesPerSecond * song.Pace * 1.12,
                "",
                "0.00"
            );
        }
        var hardest = maker
            .Make(Difficulty.All[^1])
            .Where(note => note.Role.IsHitByPlayer())
            .ToArray();
        yield return Finding.AtMost(
            "Fast repeats on one lane",
            CountHammering(hardest),
            0,
            "notes",
            "0"
        );
        yield return Finding.AtLeast("Least used lane", RarestLaneShare(hardest), 12, "%", "0");
    }

    private static int CountHammering(ChartNote[] notes) =>
        notes
            .GroupBy(note => note.Lane)
            .Select(lane => lane.Select(note => note.Time).ToArray())
            .Sum(times =>
                times
                    .Zip(times.Skip(1))
                    .Count(pair => pair.Second - pair.First < LaneChooser.HammerSeconds)
            );

    private static double RarestLaneShare(ChartNote[] notes) =>
        Enumerable
            .Range(0, LaneChooser.Lanes)
            .Min(lane => 100.0 * notes.Count(note => note.Lane == lane) / notes.Length);
}
