using Lanternfall.Music.Score;

namespace Lanternfall.Music.Chart;

/// <summary>What one side sings, as hands and memory take it.</summary>
public static class Melody
{
    private const double ShortestHold = 0.38;

    /// <summary>Of two singers on one side only the first is charted where both sing at once.</summary>
    public static IEnumerable<SungNote> NotesOf(Song song, bool isPlayers) =>
        song
            .SungNotes.Where(note => note.Role.IsCharted())
            .Where(note => note.Role.IsHitByPlayer() == isPlayers)
            .GroupBy(note => Math.Round(note.Beat, 3))
            .Select(together => together.MinBy(note => note.Role)!)
            .OrderBy(note => note.Beat);

    public static IReadOnlyList<Cue> Of(Song song, bool isPlayers)
    {
        var notes = NotesOf(song, isPlayers).ToArray();
        var range = ScaleOf(notes);
        var cues = notes
            .GroupBy(note => Meter.BarOf(note.Beat))
            .SelectMany(bar => Read([.. bar], range))
            .ToArray();
        return
        [
            .. cues.Select(
                (cue, i) =>
                    cue with
                    {
                        Weight = WeightOf(cues, i),
                        Moves = cues.Take(i)
                            .Zip(cues.Skip(1))
                            .Count(step => step.First.Pitch != step.Second.Pitch),
                    }
            ),
        ];
    }

    private static List<int> ScaleOf(IEnumerable<SungNote> notes) =>
        [.. notes.Select(note => note.Voice.Pitch).Distinct().Order()];

    /// <summary>
    /// Hands remember bars: a figure that returns on other notes keeps its heights. Only where a bar has no figure, notes
    /// are compared with the whole melody.
    /// </summary>
    private static IEnumerable<Cue> Read(SungNote[] bar, List<int> range)
    {
        const int figurePitches = 3;
        const int octave = 12;
        var own = ScaleOf(bar);
        var isFigure = own.Count >= figurePitches;
        var heights = RunsOf(bar)
            .SelectMany(run =>
            {
                var scale = isFigure ? ScaleOf(run) : range;
                var step = (LaneChooser.Lanes - 1.0) / Math.Max(1, scale.Count - 1);
                return run.Select(note => scale.IndexOf(note.Voice.Pitch) * step);
            })
            .ToArray();
        var figure = string.Concat(bar.Select(note => $"{PlaceOf(note)}:{NameOf(note)} "));
        return bar.Select(
            (note, i) =>
                new Cue(note.Role, note.Beat, note.Voice.Start)
                {
                    Pitch = note.Voice.Pitch,
                    Length = IsHeld(note) ? note.Voice.Length * 0.9 : 0,
                    IsAccent = note.Voice.Emphasis == 1,
                    Height = heights[i],
                    Figure = figure + PlaceOf(note),
                    Opening = OpeningOf(bar.Take(Math.Max(figurePitches, i + 1))) + PlaceOf(note),
                }
        );

        string OpeningOf(IEnumerable<SungNote> notes) =>
            string.Concat(notes.Zip(notes.Skip(1), (a, b) => $"{PlaceOf(b)}:{RiseOf(a, b)} "));

        string PlaceOf(SungNote note) => $"{note.Beat - bar[0].Beat:0.##}";
        int NameOf(SungNote note) =>
            isFigure ? own.IndexOf(note.Voice.Pitch) : note.Voice.Pitch % octave;
        static int RiseOf(SungNote from, SungNote to) =>
            Math.Sign(to.Voice.Pitch - from.Voice.Pitch);
    }

    /// <summary>
    /// A few pitches can share their lanes. But a long run starts anew whenever it has used all fingers, like stairs with
    /// landings.
    /// </summary>
    private static IEnumerable<IReadOnlyList<SungNote>> RunsOf(SungNote[] bar)
    {
        const int mostPitches = 6;
        var run = new List<SungNote>();
        var isLong = ScaleOf(bar).Count > mostPitches;
        foreach (var note in bar)
        {
            if (isLong && ScaleOf([.. run, note]).Count > LaneChooser.Lanes)
            {
                yield return run;
                run = [];
            }
            run.Add(note);
        }
        yield return run;
    }

    private static bool IsHeld(SungNote note) =>
        note.Beats > 1 - Meter.Rounding && note.Voice.Length >= ShortestHold;

    /// <summary>One remembers strong beats, what leads to them, accents, and notes with silence around them.</summary>
    private static double WeightOf(Cue[] cues, int i)
    {
        const double silence = 1;
        var beat = cues[i].Beat;
        var before = i > 0 ? beat - cues[i - 1].Beat : silence;
        var next = i + 1 < cues.Length ? cues[i + 1].Beat : beat + silence;
        return Meter.WeightAt(beat)
            + 0.1 * Meter.WeightAt(next)
            + 0.2 * Math.Min(before, silence)
            + 0.55 * Math.Min(next - beat, silence)
            + (cues[i].IsAccent ? 0.3 : 0);
    }
}
