namespace Lanternfall.Music.Chart;

public static class Selection
{
    /// <summary>In seconds. So long a hand can hurry.</summary>
    public const double Moment = 2;

    /// <summary>Three quick notes are a spark, four a run: so many times the least distance part them.</summary>
    private const double Breath = 2.15;

    /// <summary>Who is nearer than so many least distances is a neighbour.</summary>
    private const double Beside = 0.6;

    /// <summary>
    /// The strongest notes that hands have time for. A moment of a figure is taken whenever it returns or never, so that
    /// one knows the figure again. Where a note has no room, no weaker neighbour steps in.
    /// </summary>
    /// <param name="perSecond">Notes in the densest moment around a cue.</param>
    /// <param name="closest">Seconds between two notes at the least.</param>
    /// <param name="given">Notes that hands have to play anyway.</param>
    public static IReadOnlyList<Cue> TakeStrongest(
        IEnumerable<Cue> cues,
        Func<Cue, double> perSecond,
        double closest,
        IReadOnlyCollection<Cue> given
    )
    {
        var taken = given.ToList();
        var left = new List<Cue>();
        foreach (
            var repeats in cues.GroupBy(cue => cue.Figure)
                .OrderByDescending(repeats => repeats.Average(cue => cue.Weight))
        )
        {
            taken.AddRange(repeats);
            if (repeats.All(HasRoom))
                continue;
            taken.RemoveRange(taken.Count - repeats.Count(), repeats.Count());
            left.AddRange(repeats);
        }
        return [.. taken.Skip(given.Count).OrderBy(cue => cue.Time)];

        bool HasRoom(Cue cue)
        {
            var near = taken.Where(one => Math.Abs(one.Time - cue.Time) < Moment).ToArray();
            int Within(double seconds) =>
                near.Count(one => Math.Abs(one.Time - cue.Time) < seconds);
            int From(Cue first) =>
                near.Count(one => one.Time >= first.Time && one.Time < first.Time + Moment);
            var most = perSecond(cue) * Moment;
            return left.All(one => Math.Abs(one.Time - cue.Time) >= closest * Beside)
                && Within(closest) <= 1
                && Within(closest * Breath) <= 3
                && near.Where(one => one.Time <= cue.Time).All(first => From(first) <= most);
        }
    }
}
