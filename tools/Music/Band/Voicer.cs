/*
 * Picks three pitches for each chord by trying all combinations near the home pitch and taking the
 * cheapest. The cost weighs distance from home, width, crowding and the movement from the chord
 * before. As the last pitches are remembered, the result depends on the order in which chords are
 * asked for.
 */
using Lanternfall.Music.Score;
using Lanternfall.Music.Theory;

namespace Lanternfall.Music.Band;

/// <summary>Spreads chords over three voices that move as little as they can, as good accompanists do.</summary>
public sealed class Voicer(double home)
{
    private const int Voices = 3;
    /// <summary>
    /// Semitones to either side of home. These 23 keys hold every pitch class at least once: around
    /// 60 they run from 49 to 71, with C only at 60 and all others twice.
    /// </summary>
    private const int Reach = 11;
    private const double Cluster = 6;
    /// <summary>
    /// Costs count like semitones of movement, so parallels are taken only where every other choice
    /// is more than 20 worse.
    /// </summary>
    private const double Parallel = 20;

    private ChordSpan current;
    private int[] pitches = [];

    public IReadOnlyList<int> PitchesFor(ChordSpan span)
    {
        // The same span again gets the same pitches. For a new one, Cost still compares with the
        // old pitches, as they are replaced only after the search.
        if (span != current)
            pitches = Combinations(span.Chord).MinBy(Cost)!;
        current = span;
        return pitches;
    }

    /// <summary>Fifths or octaves that move in parallel melt two voices into one.</summary>
    public static bool MoveInParallel(IReadOnlyList<int> from, IReadOnlyList<int> to)
    {
        // Both lists must run from low to high, and the second must be at least as long as the
        // first.
        for (var low = 0; low < from.Count; low++)
        for (var high = low + 1; high < from.Count; high++)
        {
            var interval = from[high] - from[low];
            // From 48 and 55 to 50 and 57 the fifth moves along, which counts; voices that stay
            // where they are do not.
            if (interval % 12 is 0 or 7 && to[high] - to[low] == interval && to[low] != from[low])
                return true;
        }
        return false;
    }

    private IEnumerable<int[]> Combinations(Chord chord)
    {
        var range = Enumerable.Range((int)home - Reach, 2 * Reach + 1).ToArray();
        var choices = Essentials(chord)
            .Select(pitchClass =>
                range.Where(pitch => PitchNames.Wrap(pitch) == pitchClass).ToArray()
            )
            .ToArray();
        // Needs a chord of three intervals or more; what is left beyond the third is not used.
        // Sorting lets Cost compare voices by their place.
        return from first in choices[0]
            from second in choices[1]
            from third in choices[2]
            select new[] { first, second, third }.Order().ToArray();
    }

    /// <summary>The bass already has the root, and after it a plain fifth adds least colour.</summary>
    private static IEnumerable<int> Essentials(Chord chord)
    {
        var intervals = chord.Intervals.ToList();
        // Intervals 0, 4, 7, 10 lose only the root and keep the fifth; 0, 4, 7, 10, 14 lose both
        // and leave 4, 10, 14.
        if (intervals.Count > Voices)
            intervals.Remove(0);
        if (intervals.Count > Voices)
            intervals.Remove(7);
        return intervals.Select(interval => PitchNames.Wrap(chord.Root + interval));
    }

    private double Cost(int[] candidate)
    {
        var spread = candidate[^1] - candidate[0];
        // Neighbours less than 2 semitones apart count, a doubled pitch included.
        var clusters = candidate.Zip(candidate.Skip(1)).Count(pair => pair.Second - pair.First < 2);
        var cost =
            0.6 * Math.Abs(candidate.Average() - home)
            + 2 * Math.Max(0, spread - 12)
            + Cluster * clusters;
        // The first chord has nothing to move from, so only its own shape counts.
        if (pitches.Length == 0)
            return cost;
        // Voices are paired from the lowest up: from 60, 64, 67 to 60, 65, 69 is a movement of 3.
        var movement = candidate.Zip(pitches).Sum(pair => Math.Abs(pair.First - pair.Second));
        return cost + movement + (MoveInParallel(pitches, candidate) ? Parallel : 0);
    }
}
