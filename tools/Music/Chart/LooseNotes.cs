using Lanternfall.Music.Score;

namespace Lanternfall.Music.Chart;

/// <summary>
/// Puts soot and sparks beside the notes that are sung. Soot is never so near a note of its lane that one could be meant for
/// the other, and on easier charts it comes where nothing else does.
/// </summary>
public static class LooseNotes
{
    private const string Soot = "Hurt Note";
    private const string Spark = "Spark Note";

    /// <summary>Seconds to the next note of the lane at the least.</summary>
    private const double Apart = 0.32;

    public static IReadOnlyList<ChartNote> AddTo(
        IReadOnlyList<ChartNote> chart,
        Song song,
        Difficulty difficulty
    )
    {
        var notes = chart.ToList();
        var last = 0;
        foreach (var loose in song.LooseNotes)
        {
            var time = song.Clock.SecondsAt(loose.Beat);
            if (loose.Hurts && RestAt(time, notes.Where(IsPlayers)) < difficulty.Closest)
                continue;
            var lanes = Enumerable
                .Range(1, LaneChooser.Lanes)
                .Select(step => (last + step) % LaneChooser.Lanes)
                .Where(lane => RestAt(time, notes.Where(note => note.Lane == lane)) > Apart)
                .ToArray();
            if (lanes.Length == 0)
                continue;
            last = lanes[0];
            notes.Add(new(time, last, 0, Role.Player, 0) { Kind = loose.Hurts ? Soot : Spark });
        }
        return [.. notes.OrderBy(note => note.Time)];
    }

    private static bool IsPlayers(ChartNote note) => note.Role.IsHitByPlayer();

    /// <summary>Seconds to the nearest of the notes, held ones included.</summary>
    private static double RestAt(double time, IEnumerable<ChartNote> notes) =>
        notes
            .Select(note => Math.Max(note.Time - time, time - note.Time - note.Length))
            .DefaultIfEmpty(double.MaxValue)
            .Min();
}
