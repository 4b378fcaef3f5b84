using Lanternfall.Music.Score;

namespace Lanternfall.Music.Chart;

/// <summary>How hard a chart is for hands and eyes.</summary>
public static class Strain
{
    /// <summary>Seconds over which hands tire and recover.</summary>
    private const double Window = 4;

    /// <summary>Notes that come and go on a lane at this distance count double.</summary>
    private const double Hammering = 0.2;

    /// <summary>Of one chart, from 1 to 15.</summary>
    public static int Flames(Song song, Difficulty difficulty, IEnumerable<ChartNote> chart) =>
        Flames(Measure(song, difficulty, chart));

    /// <summary>
    /// Of a song, for lists that have one number for all its charts. The two harder ones tell songs apart best, and their
    /// differences are stretched to the whole range.
    /// </summary>
    public static int Flames(Song song, ChartMaker maker) =>
        FlamesInLists(difficulty => Measure(song, difficulty, maker.Make(difficulty)));

    /// <summary>Of a song that was made elsewhere.</summary>
    public static int Flames(Func<Difficulty, IReadOnlyList<ChartNote>> charts) =>
        FlamesInLists(difficulty =>
        {
            var chart = charts(difficulty);
            return Measure(chart.Count > 0 ? chart[^1].Time : 0, difficulty, chart);
        });

    private static int FlamesInLists(Func<Difficulty, double> measure)
    {
        const double easiest = 4.2;
        const double stretch = 3;
        return Flames(stretch * (Difficulty.All.TakeLast(2).Average(measure) - easiest));
    }

    private static int Flames(double strain) => Math.Clamp((int)Math.Round(strain), 1, 15);

    private static double Measure(Song song, Difficulty difficulty, IEnumerable<ChartNote> chart)
    {
        var speedChanges = song.Events.Count(happening => happening.Name == "Change Scroll Speed");
        return Measure(song.Clock.SecondsAt(song.Beats), difficulty, chart)
            * (1 + 0.02 * speedChanges);
    }

    /// <summary>What the hardest quarter of the song asks, in notes a second that would be equally hard.</summary>
    private static double Measure(
        double seconds,
        Difficulty difficulty,
        IEnumerable<ChartNote> chart
    )
    {
        var notes = chart.Where(note => note.Role.IsHitByPlayer()).ToArray();
        var efforts = notes.Select((note, i) => (note.Time, Effort: EffortOf(notes, i))).ToArray();
        var windows = (int)(seconds / Window) + 1;
        var hardest = Enumerable
            .Range(0, windows)
            .Select(i => efforts.Where(note => (int)(note.Time / Window) == i))
            .Select(window => window.Sum(note => note.Effort) / Window)
            .OrderDescending()
            .Take((windows + 3) / 4);
        return hardest.Average() * Math.Sqrt(difficulty.Speed);
    }

    /// <summary>A chord is half a note more; a finger that was just used, or stays down, makes each note harder.</summary>
    private static double EffortOf(ChartNote[] notes, int i)
    {
        var note = notes[i];
        var earlier = notes[..i];
        var last = earlier.LastOrDefault(other => other.Lane == note.Lane);
        var repeat = last is null ? 0 : Math.Min(1, Hammering / (note.Time - last.Time));
        var isHolding = earlier.Any(other => other.Time + other.Length > note.Time);
        var isChord = i > 0 && notes[i - 1].Time == note.Time;
        return (isChord ? 0.5 : 1) + 0.5 * repeat * repeat + (isHolding ? 0.3 : 0);
    }
}
