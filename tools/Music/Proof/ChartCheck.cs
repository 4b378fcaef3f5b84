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
        var hammering = Hammering(hardest).ToArray();
        yield return Finding.AtMost(
            "Fast repeats on one lane",
            hammering.Length,
            0,
            "notes",
            "0"
        ) with
        {
            Places = string.Join(", ", hammering.Select(note => $"{note.Time:0.0} s")),
        };
        yield return Finding.AtLeast("Least used lane", RarestLaneShare(hardest), 12, "%", "0");
    }

    private static IEnumerable<ChartNote> Hammering(ChartNote[] notes) =>
        notes
            .GroupBy(note => note.Lane)
            .SelectMany(lane => lane.Zip(lane.Skip(1)))
            .Where(pair => pair.Second.Time - pair.First.Time < LaneChooser.HammerSeconds)
            .Select(pair => pair.Second);

    private static double RarestLaneShare(ChartNote[] notes) =>
        Enumerable
            .Range(0, LaneChooser.Lanes)
            .Min(lane => 100.0 * notes.Count(note => note.Lane == lane) / notes.Length);
}
