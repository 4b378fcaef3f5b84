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
        return WithTunes([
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
        ]);
    }

    /// <summary>
    /// Where a bar adorns an earlier one, its tune goes before what was added: what one sang in the hook, one sings in the last
    /// round too.
    /// </summary>
    private static Cue[] WithTunes(Cue[] cues)
    {
        const double favour = 0.3;
        var bars = cues.GroupBy(cue => Meter.BarOf(cue.Beat))
            .Select(bar => bar.ToArray())
            .ToArray();
        return [.. bars.SelectMany((bar, i) => Weigh(bar, TuneIn(bar, bars.Take(i))))];

        static IEnumerable<Cue> Weigh(Cue[] bar, Dictionary<Cue, double> tune) =>
            tune.Count == 0
                ? bar
                : bar.Select(cue =>
                    cue with
                    {
                        Weight = tune.TryGetValue(cue, out var weight)
                            ? weight + favour
                            : cue.Weight,
                    }
                );
    }

    /// <summary>
    /// The notes of a plainer bar that return at their places, in whatever key, with their weights there. None if all earlier
    /// bars have another tune.
    /// </summary>
    private static Dictionary<Cue, double> TuneIn(Cue[] bar, IEnumerable<Cue[]> earlier)
    {
        const int fewest = 4;
        const int fewestPitches = 3;
        const double enough = 0.8;
        return earlier
                .Where(plain => plain.Length >= fewest && plain.Length < bar.Length)
                .Where(plain => plain.DistinctBy(cue => cue.Pitch).Count() >= fewestPitches)
                .Select(plain => (Notes: plain.Length, Tune: Shared(plain)))
                .Where(found => found.Tune.Count >= enough * found.Notes)
                .Select(found => found.Tune)
                .MaxBy(tune => tune.Count)
            ?? [];

        Dictionary<Cue, double> Shared(Cue[] plain) =>
            bar.Join(plain, PlaceOf, PlaceOf, (cue, one) => (Cue: cue, Plain: one))
                .GroupBy(pair => pair.Cue.Pitch - pair.Plain.Pitch)
                .MaxBy(key => key.Count())
                ?.ToDictionary(pair => pair.Cue, pair => pair.Plain.Weight)
            ?? [];

        static double PlaceOf(Cue cue) => Math.Round(cue.Beat % Meter.BeatsPerBar, 2);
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
        return PlaceWeight(cues, i)
            + 0.1 * Meter.WeightAt(next)
            + 0.2 * Math.Min(before, silence)
            + 0.55 * Math.Min(next - beat, silence)
            + (cues[i].IsAccent ? 0.3 : 0);
    }

    /// <summary>A waltz has its three quarters in one beat: there one leans on them, and not on the half between.</summary>
    private static double PlaceWeight(Cue[] cues, int i)
    {
        const double half = 0.5;
        const double quarter = 0.25;
        var beat = Math.Floor(cues[i].Beat + Meter.Rounding);
        var places = cues.Select(cue => cue.Beat - beat)
            .Where(place => place is > Meter.Rounding and < 1 - Meter.Rounding)
            .ToArray();
        var place = cues[i].Beat - beat;
        return Meter.WeightAt(
            !places.Any(IsHalf) || !places.Any(IsThird) ? cues[i].Beat
            : IsHalf(place) ? quarter
            : IsThird(place) ? half
            : cues[i].Beat
        );

        static bool IsHalf(double place) => Math.Abs(place - half) < Meter.Rounding;
        static bool IsThird(double place) =>
            Math.Abs(Math.Abs(place - half) - 1 / 6.0) < Meter.Rounding;
    }
}
