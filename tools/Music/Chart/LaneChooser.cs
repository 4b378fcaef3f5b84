using Lanternfall.Music.Score;

namespace Lanternfall.Music.Chart;

/// <summary>Hands rise and fall with the melody, and no finger has to hammer.</summary>
public static class LaneChooser
{
    public const int Lanes = 4;
    public const double HammerSeconds = 0.19;

    /// <summary>Of all ways through the notes, takes the one that costs least in total.</summary>
    public static int[] Choose(IReadOnlyList<SungNote> notes)
    {
        if (notes.Count == 0)
            return [];
        var heights = Heights(notes);
        var cameFrom = new int[notes.Count, Lanes];
        var costs = Enumerable.Range(0, Lanes).Select(lane => Distance(lane, heights[0])).ToArray();
        for (var i = 1; i < notes.Count; i++)
        {
            var before = costs;
            costs = new double[Lanes];
            for (var lane = 0; lane < Lanes; lane++)
            {
                double CostFrom(int last) =>
                    before[last] + MoveCost(notes[i - 1], notes[i], last, lane);
                cameFrom[i, lane] = Enumerable.Range(0, Lanes).MinBy(CostFrom);
                costs[lane] = CostFrom(cameFrom[i, lane]) + Distance(lane, heights[i]);
            }
        }
        return Trace(cameFrom, Array.IndexOf(costs, costs.Min()));
    }

    /// <summary>The second note of a chord goes to the other hand, if it can to a lane that rests.</summary>
    public static int Companion(IReadOnlyList<SungNote> notes, int[] lanes, int index)
    {
        int[] otherHand = [Lanes - 1 - lanes[index], (lanes[index] + Lanes / 2) % Lanes];
        var busy = Enumerable
            .Range(0, lanes.Length)
            .Where(i => i != index && AreClose(notes[i], notes[index]));
        return otherHand.Except(busy.Select(i => lanes[i])).FirstOrDefault(otherHand[0]);
    }

    private static bool AreClose(SungNote one, SungNote other) =>
        Math.Abs(one.Voice.Start - other.Voice.Start) < HammerSeconds;

    private static int[] Trace(int[,] cameFrom, int last)
    {
        var lanes = new int[cameFrom.GetLength(0)];
        lanes[^1] = last;
        for (var i = lanes.Length - 1; i > 0; i--)
            lanes[i - 1] = cameFrom[i, lanes[i]];
        return lanes;
    }

    /// <summary>
    /// Where each note lies among the pitches of its bar, as a lane with fractions. Hands remember bars: a figure that
    /// returns on other notes keeps its lanes.
    /// </summary>
    private static double[] Heights(IReadOnlyList<SungNote> notes) =>
        [.. notes.GroupBy(note => (int)(note.Beat / Meter.BeatsPerBar)).SelectMany(HeightsInBar)];

    private static IEnumerable<double> HeightsInBar(IEnumerable<SungNote> bar)
    {
        const double middle = (Lanes - 1) / 2.0;
        // A little off the middle, so that a note between two lanes always goes to the same one.
        const double lean = 0.1;
        var pitches = bar.Select(note => note.Voice.Pitch).ToArray();
        var scale = pitches.Distinct().Order().ToList();
        var step = scale.Count > 2 ? 2 * middle / (scale.Count - 1) : 1;
        return pitches.Select(pitch =>
            middle + lean + (scale.IndexOf(pitch) - (scale.Count - 1) / 2.0) * step
        );
    }

    private static double Distance(int lane, double height) => 0.9 * Math.Abs(lane - height);

    private static double MoveCost(SungNote from, SungNote to, int fromLane, int toLane)
    {
        var rise = Math.Sign(to.Voice.Pitch - from.Voice.Pitch);
        var move = Math.Sign(toLane - fromLane);
        var cost =
            rise == move ? 0
            : rise == 0 ? 1.6
            : move == 0 ? 1.2
            : 3;
        var isHammering = move == 0 && AreClose(from, to);
        return isHammering ? cost + 8 : cost;
    }
}
