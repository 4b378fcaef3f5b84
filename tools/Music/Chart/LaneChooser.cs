using Lanternfall.Music.Score;

namespace Lanternfall.Music.Chart;

/// <summary>
/// Hands rise and fall with the melody, what returns feels the same again, all fingers get their share, and none has to
/// hammer.
/// </summary>
/// <param name="reach">Seconds that a finger, and the eye, need between two notes of a lane.</param>
/// <param name="obstacle">What it costs to put a note on a lane, for reasons of the caller's.</param>
public sealed class LaneChooser(
    IReadOnlyList<Cue> cues,
    double reach,
    Func<Cue, int, double> obstacle
)
{
    public const int Lanes = 4;

    /// <summary>The cost of what must not be.</summary>
    public const double Never = 100;

    private const int Rehearsals = 60;
    private const int Fewest = 4;
    private const double FairShare = 1.0 / Lanes;
    private const double Tolerance = 0.07;

    /// <summary>Notes closer than this are felt as one movement of the hand.</summary>
    private const double Stream = 0.16;

    /// <summary>Seconds between two strokes of a finger that it cannot keep up for long.</summary>
    private const double Racing = 0.21;

    /// <summary>As far as one finger gets, for those who play with no more.</summary>
    private const double LanesPerSecond = 12;

    /// <summary>Lanes under one hand.</summary>
    public const int Fingers = Lanes / 2;

    private readonly double[] prices = new double[Lanes];

    /// <summary>The bars in which figures are heard first.</summary>
    private readonly Dictionary<string, int> debuts = cues.GroupBy(cue => cue.Figure)
        .ToDictionary(figure => figure.Key, figure => Meter.BarOf(figure.First().Beat));

    /// <summary>The lanes of all figures, once they are chosen.</summary>
    private Dictionary<string, int> habits = [];

    /// <summary>What it costs to break with a habit: less and less, if otherwise a finger would have to rest.</summary>
    private double loyalty;

    /// <summary>
    /// Each rehearsal keeps what most repeats of a figure agreed on and makes crowded lanes dearer, until all have their
    /// share.
    /// </summary>
    public int[] Choose()
    {
        var lanes = FindCheapestWay();
        var best = lanes;
        for (var i = 0; i < Rehearsals && (i < Fewest || Unfairness(best) > Tolerance); i++)
        {
            habits = Learn(lanes);
            for (var lane = 0; lane < Lanes; lane++)
                prices[lane] += (ShareOf(lane, lanes) - FairShare) * 8 / (4 + i);
            loyalty = 1.5 * (1 - (double)i / Rehearsals);
            lanes = FindCheapestWay();
            if (i < Fewest || Unfairness(lanes) < Unfairness(best))
                best = lanes;
        }
        return best;
    }

    private Dictionary<string, int> Learn(int[] lanes) =>
        cues.Zip(lanes)
            .GroupBy(note => note.First.Figure, note => note.Second)
            .ToDictionary(
                figure => figure.Key,
                figure => figure.CountBy(lane => lane).MaxBy(count => count.Value).Key
            );

    private static double Unfairness(int[] lanes) =>
        Enumerable.Range(0, Lanes).Max(lane => Math.Abs(ShareOf(lane, lanes) - FairShare));

    private static double ShareOf(int lane, int[] lanes) =>
        lanes.Count(one => one == lane) / Math.Max(1.0, lanes.Length);

    /// <summary>Of all ways through the notes. Each step looks back at two lanes, which are one number here.</summary>
    private int[] FindCheapestWay()
    {
        var cameFrom = new int[cues.Count, Lanes * Lanes];
        var costs = new double[Lanes * Lanes];
        for (var i = 0; i < cues.Count; i++)
        {
            var before = costs;
            costs = new double[Lanes * Lanes];
            for (var pair = 0; pair < costs.Length; pair++)
            {
                var (last, lane) = Math.DivRem(pair, Lanes);
                double CostFrom(int first) =>
                    before[first * Lanes + last] + MoveCost(i, first, last, lane);
                cameFrom[i, pair] = Enumerable.Range(0, Lanes).MinBy(CostFrom);
                costs[pair] = CostFrom(cameFrom[i, pair]) + PlaceCost(cues[i], lane);
            }
        }
        var lanes = new int[cues.Count];
        var end = Array.IndexOf(costs, costs.Min());
        for (var i = cues.Count - 1; i >= 0; i--)
        {
            lanes[i] = end % Lanes;
            end = cameFrom[i, end] * Lanes + end / Lanes;
        }
        return lanes;
    }

    private double PlaceCost(Cue cue, int lane) =>
        obstacle(cue, lane)
        + prices[lane] * ObedienceOf(cue)
        + (cue.Height is { } height ? 0.9 * Math.Abs(lane - height) : 0)
        + (habits.TryGetValue(cue.Figure, out var habit) && habit != lane ? loyalty : 0);

    /// <summary>If all figures changed lanes at once, the crowd would only move to another one.</summary>
    private double ObedienceOf(Cue cue) => 0.5 + debuts[cue.Figure] % 4 / 4.0;

    private double MoveCost(int i, int first, int last, int lane) =>
        (i > 0 ? StepCost(cues[i - 1], cues[i], lane - last) : 0)
        + (i > 1 ? FigureCost(cues[i].Time - cues[i - 2].Time, first, last, lane) : 0);

    private double StepCost(Cue from, Cue to, int move)
    {
        if (move == 0 && to.Time - from.Time < reach)
            return Never / 4;
        if (from.Height is null || to.Height is null)
            return move == 0 ? 1
                : Math.Abs(move) > LanesPerSecond * (to.Time - from.Time) ? 2
                : 0;
        var rise = Math.Sign(to.Pitch - from.Pitch);
        // A trill stays one, even if every second note was left out.
        if (rise == 0 && to.Moves > from.Moves && to.Time - from.Time < 2 * Stream)
            return move == 0 ? 1.2 : 0;
        return rise == Math.Sign(move) ? LeapCost(Math.Abs(to.Pitch - from.Pitch), Math.Abs(move))
            : rise == 0 ? 1.6
            : move == 0 ? 1.6
            : 3;
    }

    /// <summary>A small step of the melody does not cross both hands.</summary>
    private static double LeapCost(int interval, int lanes)
    {
        const int third = 4;
        return interval <= third && lanes == Lanes - 1 ? 0.8 : 0;
    }

    /// <summary>
    /// Fast notes run up and down like stairs. To and fro is fun as long as no finger has to race, and easiest from one hand to
    /// the other.
    /// </summary>
    private double FigureCost(double seconds, int first, int last, int lane)
    {
        if (seconds < reach && first == lane)
            return Never / 4;
        if (seconds > 2 * Stream)
            return 0;
        var isStair = last - first == lane - last && Math.Abs(lane - last) == 1;
        return isStair ? 0
            : first != lane ? 0.4
            : seconds < Racing || first / Fingers == last / Fingers ? 1.2
            : 0.3;
    }
}
