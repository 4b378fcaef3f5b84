using Lanternfall.Music.Score;

namespace Lanternfall.Music.Chart;

/// <summary>Easier charts keep what carries the melody.</summary>
public sealed class ChartMaker(Song song)
{
    private const int BusyBars = 8;
    private const double ShortestHold = 0.38;

    /// <summary>Seconds that a finger needs to let go of a note and meet the next one.</summary>
    private const double LetGo = 0.12;

    /// <summary>Of two singers on one side only the first is charted where both sing at once.</summary>
    private readonly IReadOnlyList<SungNote> notes =
    [
        .. song
            .SungNotes.Where(note => note.Role.IsCharted())
            .GroupBy(note => (Math.Round(note.Beat, 3), note.Role.IsHitByPlayer()))
            .Select(together => together.MinBy(note => note.Role)!)
            .OrderBy(note => note.Beat),
    ];

    public IReadOnlyList<ChartNote> Make(Difficulty difficulty) =>
        [
            .. Thin(difficulty.NotesPerSecond * song.Pace)
                .GroupBy(note => note.Role.IsHitByPlayer())
                .SelectMany(side => Place([.. side]))
                .OrderBy(note => note.Time)
                .ThenBy(note => note.Role)
                .ThenBy(note => note.Lane),
        ];

    /// <summary>Every note at its whole length, for voices that the game plays itself.</summary>
    public IReadOnlyList<ChartNote> Voices =>
        [
            .. notes.Select(note => new ChartNote(
                note.Voice.Start,
                note.Voice.Pitch % LaneChooser.Lanes,
                note.Voice.Length,
                note.Role,
                note.Voice.Pitch
            )),
        ];

    public double BusiestDensity(IEnumerable<ChartNote> chart) =>
        BusiestDensity([
            .. chart.Where(note => note.Role.IsHitByPlayer()).Select(note => note.Time),
        ]);

    private double BusiestDensity(double[] times)
    {
        var window = Math.Min(BusyBars, song.Bars);
        return Enumerable
            .Range(0, song.Bars - window + 1)
            .Select(bar =>
                (Start: SecondsAtBar(bar) - 0.001, End: SecondsAtBar(bar + window) - 0.001)
            )
            .Max(span =>
                times.Count(time => time >= span.Start && time < span.End) / (span.End - span.Start)
            );
    }

    private double SecondsAtBar(int bar) => song.Clock.SecondsAt(bar * Meter.BeatsPerBar);

    private SungNote[] Thin(double notesPerSecond)
    {
        var weights = notes.ToDictionary(note => note, WeightOf);
        return weights
            .Values.Distinct()
            .Select(least => notes.Where(note => weights[note] >= least).ToArray())
            .MinBy(kept => Math.Abs(BusiestDensity(PlayerTimes(kept)) - notesPerSecond))!;
    }

    private static double[] PlayerTimes(IEnumerable<SungNote> notes) =>
        [
            .. notes
                .Where(note => note.Role.IsHitByPlayer())
                .SelectMany(note => Enumerable.Repeat(note.Voice.Start, IsChord(note) ? 2 : 1)),
        ];

    private static bool IsChord(SungNote note) => note.Voice.Emphasis == 1;

    /// <summary>One remembers strong beats, notes that ring on, accents and the starts of figures.</summary>
    private double WeightOf(SungNote note)
    {
        const double phraseGap = 1.5;
        var own = notes.Where(other => other.Role.IsHitByPlayer() == note.Role.IsHitByPlayer());
        var before =
            note.Beat - (own.LastOrDefault(other => other.Beat < note.Beat)?.Beat ?? -phraseGap);
        var after =
            (own.FirstOrDefault(other => other.Beat > note.Beat)?.Beat ?? song.Beats) - note.Beat;
        var placeInTwoBars = note.Beat % (2 * Meter.BeatsPerBar);
        return Math.Round(
            Meter.WeightAt(note.Beat)
                + 0.3 * Math.Min(after, 2)
                + (IsChord(note) ? 0.3 : 0)
                + (
                    before >= phraseGap ? 0.25
                    : before > after ? 0.1
                    : 0
                )
                - 0.01 * placeInTwoBars,
            3
        );
    }

    private static IEnumerable<ChartNote> Place(IReadOnlyList<SungNote> side)
    {
        var lanes = LaneChooser.Choose(side);
        for (var i = 0; i < side.Count; i++)
        {
            var voice = side[i].Voice;
            var free = i + 1 < side.Count ? side[i + 1].Voice.Start - voice.Start : double.MaxValue;
            var length = Math.Min(voice.Length, free);
            var note = new ChartNote(
                voice.Start,
                lanes[i],
                side[i].Beats > 1 - Meter.Rounding && length >= ShortestHold
                    ? Math.Min(length * 0.9, free - LetGo)
                    : 0,
                side[i].Role,
                voice.Pitch
            );
            yield return note;
            if (IsChord(side[i]))
                yield return note with
                {
                    Lane = LaneChooser.Companion(side, lanes, i),
                };
        }
    }
}
