using Lanternfall.Music.Score;

namespace Lanternfall.Music.Chart;

/// <summary>How hard a run is: how often the ball lands, and how much time a finger has to bring it to another lane.</summary>
/// <param name="Closest">Seconds between two landings at the least.</param>
/// <param name="Turn">Seconds before a landing on another lane at the least.</param>
/// <param name="Steps">Beats between two landings while nobody sings.</param>
public sealed record HopPace(Difficulty Difficulty, double Closest, double Turn, int Steps)
{
    public static readonly IReadOnlyList<HopPace> All =
    [
        new(Difficulty.All[0], 0.48, 0.6, 2),
        new(Difficulty.All[1], 0.36, 0.46, 1),
        new(Difficulty.All[2], 0.24, 0.34, 1),
        new(Difficulty.All[3], 0.19, 0.26, 1),
    ];
}

/// <summary>
/// Makes charts for a ball that hops from note to note. One melody at a time, no chords; before anybody sings, it hops to the
/// beat.
/// </summary>
public sealed class HopMaker(Song song, ChartMaker charts)
{
    /// <summary>The game cuts held notes into pieces of this length.</summary>
    private const double Piece = 0.2;
    private const double Same = 0.01;

    /// <summary>Seconds that the ball needs for a leap which is worth looking at. While others sing, it may take two.</summary>
    private const double Leap = 1.3;

    /// <summary>After so many landings on one lane a note is left out, and the ball can turn.</summary>
    private const int Straight = 3;

    /// <summary>The lanes of a bar without a melody: straight on at first, then to and fro.</summary>
    private static readonly int[][] Walks =
    [
        [0, 0, 0, 0],
        [0, 0, 3, 3],
        [0, 0, 3, 0],
    ];

    public IReadOnlyList<ChartNote> Make(HopPace pace)
    {
        var all = charts.Make(pace.Difficulty);
        var others = all.Where(note => !note.Role.IsHitByPlayer()).ToArray();
        var sung = all.Where(note => note.Role.IsHitByPlayer())
            .GroupBy(note => note.Time)
            .Select(chord => chord.First())
            .ToArray();
        var landings = new List<ChartNote>();
        int straight = 0;
        foreach (var note in sung.Concat(Steps(pace, all)).OrderBy(note => note.Time))
        {
            double rest = landings.Count == 0 ? note.Time : note.Time - EndOf(landings[^1]);
            if (rest < (straight < Straight ? pace.Closest : pace.Turn) - Same)
                continue;
            landings.Add(Follow(landings.LastOrDefault(), note, pace));
            straight =
                landings is [.., var last, var next] && last.Lane == next.Lane ? straight + 1 : 0;
        }
        return [.. others.Concat(landings).Concat(Rests(landings)).OrderBy(note => note.Time)];
    }

    /// <summary>Places to land while the player has nothing to sing.</summary>
    private IEnumerable<ChartNote> Rests(List<ChartNote> landings)
    {
        foreach (var (last, next) in landings.Zip(landings.Skip(1)))
        {
            double time = EndOf(last);
            for (var beat = 0; beat < song.Beats; beat += Meter.BeatsPerBar / 2)
                if (TimeOf(beat) - time >= Leap && next.Time - TimeOf(beat) >= Leap)
                {
                    time = TimeOf(beat);
                    yield return new(time, LaneChooser.Lanes - 1 - last.Lane, 0, Role.Player, 0);
                }
        }
    }

    /// <summary>Who has no time to change lanes stays on his.</summary>
    private ChartNote Follow(ChartNote? last, ChartNote note, HopPace pace)
    {
        bool isNear = last is not null && note.Time - EndOf(last) < pace.Turn - Same;
        return note with { Lane = isNear ? last!.Lane : note.Lane, Length = HoldOf(note) };
    }

    /// <summary>Only where its pieces fall on the beat.</summary>
    private double HoldOf(ChartNote note)
    {
        double beat = 60 / song.Clock.TempoAt(0);
        return Math.Abs(beat / 2 - Piece) < Same && note.Length >= 2 * Piece ? note.Length : 0;
    }

    private static double EndOf(ChartNote note) =>
        note.Length > 0 ? note.Time + (Math.Floor(note.Length / Piece) - 1) * Piece : note.Time;

    /// <summary>The first bar is for looking.</summary>
    private IEnumerable<ChartNote> Steps(HopPace pace, IReadOnlyList<ChartNote> notes)
    {
        int walked = 0;
        double first = notes.First(note => note.Role.IsHitByPlayer()).Time;
        for (var bar = 1; bar < song.Bars - 1; bar++)
        {
            var (start, end) = (
                TimeOf(bar * Meter.BeatsPerBar),
                TimeOf((bar + 1) * Meter.BeatsPerBar)
            );
            bool IsHeard(ChartNote note) =>
                note.Time + note.Length > start && note.Time < end - Same;
            if (start > first && notes.Any(IsHeard))
                continue;
            var lanes = Walks[Math.Min(walked++, Walks.Length - 1)];
            for (var beat = 0; beat < Meter.BeatsPerBar; beat += pace.Steps)
                yield return new(
                    TimeOf(bar * Meter.BeatsPerBar + beat),
                    lanes[beat],
                    0,
                    Role.Player,
                    0
                );
        }
    }

    private double TimeOf(double beat) => song.Clock.SecondsAt(beat);
}
