using Lanternfall.Music.Band;
using Lanternfall.Music.Score;

namespace Lanternfall.Music.Chart;

/// <summary>Makes notes to hit of what is heard. The player's come first, and the opponent makes way.</summary>
public sealed class ChartMaker(Song song, ILookup<Instrument, BandNote> band)
{
    private readonly IReadOnlyList<Cue> own = Melody.Of(song, isPlayers: true);
    private readonly IReadOnlyList<Cue> others = Melody.Of(song, isPlayers: false);
    private readonly BandFigures figures = new(song, band);

    /// <summary>How much harder songs get along the road. Hands feel it more than the melody tells.</summary>
    private double Road => song.Pace * song.Pace;

    public IReadOnlyList<ChartNote> Make(Difficulty difficulty)
    {
        var reach = difficulty.Reach;
        var sung = Select(own, difficulty);
        var lanes = new LaneChooser(sung, reach, (_, _) => 0).Choose();
        var hands = Place(sung, lanes, reach);
        if (difficulty.WithBand > 0)
            AddBand(sung, hands, difficulty);
        // Of a chord the melody's note stays first: some ways to play take only that one.
        return
        [
            .. hands
                .Concat(OpponentsNotes(difficulty, hands, [.. sung.Zip(lanes)]))
                .OrderBy(note => note.Time)
                .ThenBy(note => note.Role),
        ];
    }

    /// <summary>Every note at its whole length, for voices that the game plays itself.</summary>
    public IReadOnlyList<ChartNote> Voices =>
        [
            .. Melody
                .NotesOf(song, isPlayers: false)
                .Concat(Melody.NotesOf(song, isPlayers: true))
                .OrderBy(note => note.Beat)
                .Select(note => new ChartNote(
                    note.Voice.Start,
                    note.Voice.Pitch % LaneChooser.Lanes,
                    note.Voice.Length,
                    note.Role,
                    note.Voice.Pitch
                )),
        ];

    /// <summary>The melodies of both sides for a single voice, in one range. Its lanes are its pitches.</summary>
    public IReadOnlyList<ChartNote> Solo
    {
        get
        {
            const int octave = 12;
            var above = own.Average(cue => cue.Pitch) - others.Average(cue => cue.Pitch);
            var shift = octave * (int)Math.Round(above / octave);
            return
            [
                .. own.Concat(others.Select(cue => cue with { Pitch = cue.Pitch + shift }))
                    .DistinctBy(cue => Math.Round(cue.Beat, 1))
                    .OrderBy(cue => cue.Beat)
                    .Select(cue => new ChartNote(
                        cue.Time,
                        cue.Pitch % LaneChooser.Lanes,
                        cue.Length,
                        Role.Player,
                        cue.Pitch
                    )),
            ];
        }
    }

    /// <summary>Both sides are thinned alike, so that one can answer the other.</summary>
    private IReadOnlyList<Cue> Select(IReadOnlyList<Cue> melody, Difficulty difficulty)
    {
        return Selection.TakeStrongest(
            melody,
            _ => difficulty.Density.Most * song.Pace,
            difficulty.Closest / Road,
            []
        );
    }

    /// <summary>What makes a chart of a melody hard: chords, and what the band plays in between.</summary>
    private void AddBand(IReadOnlyList<Cue> sung, List<ChartNote> hands, Difficulty difficulty)
    {
        AddChords(sung.Where(cue => cue.IsAccent), hands, [], difficulty);
        hands.AddRange(BandNotes(sung, hands, difficulty));
        if (difficulty.LeansOnSyncopations)
            AddChords(
                Syncopations(sung).Where(cue => !figures.IsQuiet(cue.Beat)),
                hands,
                [],
                difficulty
            );
        AddChords(sung.Where(cue => IsStomped(cue, difficulty.ChordEvery)), hands, [], difficulty);
    }

    /// <summary>The melody keeps its lanes, and the band's notes fill the others.</summary>
    private IEnumerable<ChartNote> BandNotes(
        IReadOnlyList<Cue> sung,
        List<ChartNote> notes,
        Difficulty difficulty
    )
    {
        var reach = difficulty.Reach;
        var lanes = sung.Zip(notes).ToDictionary(pair => pair.First, pair => pair.Second.Lane);
        var band = figures.Among(sung, difficulty.WithBand * Road, difficulty.BandApart);
        var all = sung.Concat(band).OrderBy(cue => cue.Time).ToArray();
        bool IsOpen(Cue cue, int lane) =>
            lanes.TryGetValue(cue, out var kept)
                ? kept == lane
                : IsFree(notes, lane, cue.Time, cue.Time, reach);
        var chosen = new LaneChooser(
            all,
            reach,
            (cue, lane) => IsOpen(cue, lane) ? 0 : LaneChooser.Never
        ).Choose();
        return
        [
            .. all.Zip(chosen, (cue, lane) => (Cue: cue, Lane: lane))
                .Where(note => !lanes.ContainsKey(note.Cue) && IsOpen(note.Cue, note.Lane))
                .Select(note => new ChartNote(note.Cue.Time, note.Lane, 0, note.Cue.Role, 0)),
        ];
    }

    /// <summary>Notes that come late, after a beat that the melody leaves out.</summary>
    private static IEnumerable<Cue> Syncopations(IReadOnlyList<Cue> sung) =>
        sung.Zip(sung.Skip(1))
            .Where(pair => Math.Floor(pair.Second.Beat) > pair.First.Beat + Meter.Rounding)
            .Select(pair => pair.Second)
            .Where(cue => Meter.WeightAt(cue.Beat) < Meter.WeightAt(1));

    /// <summary>Hands stomp on strong beats, further down the road on more of them, and twice as often where a song is loudest.</summary>
    /// <param name="seconds">From one stomp to the next, about.</param>
    private bool IsStomped(Cue cue, double seconds)
    {
        const double minute = 60;
        var beats = seconds / Road * song.Clock.TempoAt(cue.Beat) / minute;
        var every = Math.Pow(2, Math.Floor(Math.Log2(beats)));
        var place = Math.IEEERemainder(cue.Beat, figures.IsLoudest(cue.Beat) ? every / 2 : every);
        return Math.Abs(place) < Meter.Rounding && figures.IsStruck(cue.Time);
    }

    /// <summary>
    /// The second note of a chord goes to the other hand. If neighbouring notes need both its fingers, the same hand plays
    /// both.
    /// </summary>
    /// <param name="others">What the other side sings meanwhile.</param>
    private void AddChords(
        IEnumerable<Cue> accents,
        List<ChartNote> notes,
        List<ChartNote> others,
        Difficulty difficulty
    )
    {
        foreach (var accent in accents)
        {
            if (notes.Find(note => note.Time == accent.Time) is not { } note)
                continue;
            // Written accents go before those that the drums ask for.
            var perSecond = accent.IsAccent
                ? difficulty.Density.Most * song.Pace
                : difficulty.WithChords * Road;
            if (!HasRoomForChord(notes, note.Time, perSecond))
                continue;
            int[] otherHand =
            [
                LaneChooser.Lanes - 1 - note.Lane,
                (note.Lane + LaneChooser.Fingers) % LaneChooser.Lanes,
            ];
            int[] sameHand = [note.Lane ^ 1];
            var end = note.Time + note.Length;
            var free = otherHand
                .OrderByDescending(lane => RestOn(lane, note.Time, notes))
                .Concat(sameHand)
                .Where(lane =>
                    IsFree(notes.Concat(others), lane, note.Time, end, difficulty.Reach)
                );
            notes.AddRange(free.Take(1).Select(lane => note with { Lane = lane }).ToArray());
        }
    }

    /// <summary>Seconds to the nearest stroke of the same finger. Longer rests feel alike.</summary>
    private static double RestOn(int lane, double time, IEnumerable<ChartNote> notes)
    {
        const double enough = 0.3;
        return notes
            .Where(note => note.Lane == lane)
            .Select(note => Math.Abs(note.Time - time))
            .Append(enough)
            .Min();
    }

    /// <summary>No other chord is near, and hands are not running already.</summary>
    private static bool HasRoomForChord(List<ChartNote> notes, double time, double perSecond)
    {
        const double rest = 0.3;
        int From(ChartNote first) =>
            notes.Count(note =>
                note.Time >= first.Time && note.Time < first.Time + Selection.Moment
            );
        return notes
                .Where(note => Math.Abs(note.Time - time) < rest)
                .GroupBy(note => note.Time)
                .All(moment => moment.Count() == 1)
            && notes
                .Where(first => first.Time <= time && time < first.Time + Selection.Moment)
                .All(first => From(first) < perSecond * Selection.Moment);
    }

    /// <summary>What the player will echo lies where he will play it, and nobody holds a lane that he needs.</summary>
    /// <param name="answers">What the player sings, with its lanes.</param>
    private List<ChartNote> OpponentsNotes(
        Difficulty difficulty,
        List<ChartNote> hands,
        IReadOnlyList<(Cue Cue, int Lane)> answers
    )
    {
        var reach = difficulty.Reach;
        var sung = Select(others, difficulty);
        var echoes = sung.ToDictionary(cue => cue.Beat, cue => EchoOf(cue, answers));
        double Unlike(Cue cue, int lane) => echoes[cue.Beat] is { } echo && echo != lane ? 6 : 0;
        double FreeFor(Cue cue, int lane) =>
            !IsFree(hands, lane, cue.Time, cue.Time, reach)
                ? -1
                : hands
                    .Where(note => note.Lane == lane && note.Time > cue.Time)
                    .Select(note => note.Time - reach - cue.Time)
                    .DefaultIfEmpty(double.MaxValue)
                    .Min();
        double Obstacle(Cue cue, int lane) =>
            FreeFor(cue, lane) is var free && free < 0 ? LaneChooser.Never
            : free < cue.Length ? 6 * (1 - free / cue.Length)
            : Unlike(cue, lane);
        var lanes = new LaneChooser(sung, reach, Obstacle).Choose();
        var notes = new List<ChartNote>();
        foreach (var (note, cue) in Place(sung, lanes, reach).Zip(sung))
            if (FreeFor(cue, note.Lane) is var free && free >= 0)
                if (IsFree(notes, note.Lane, note.Time, note.Time, reach))
                    notes.Add(Shorten(note, free));
        // Two players share a song in a duel: who sings the answers gets no easier part.
        if (difficulty.LeansOnSyncopations)
            AddChords(
                sung.Where(cue => cue.IsAccent || IsStomped(cue, 2 * difficulty.ChordEvery)),
                notes,
                hands,
                difficulty
            );
        return notes;
    }

    /// <summary>The lane on which the player soon repeats a note, unless he is busy already.</summary>
    private static int? EchoOf(Cue note, IReadOnlyList<(Cue Cue, int Lane)> answers)
    {
        const int soon = 4;
        int BarsTo(Cue answer) => Meter.BarOf(answer.Beat) - Meter.BarOf(note.Beat);
        return answers.Any(answer => BarsTo(answer.Cue) == 0)
            ? null
            : answers
                .Where(answer => BarsTo(answer.Cue) is > 0 and <= soon)
                .Where(answer => answer.Cue.Opening == note.Opening)
                .Select(answer => (int?)answer.Lane)
                .FirstOrDefault();
    }

    private static List<ChartNote> Place(IReadOnlyList<Cue> sung, int[] lanes, double reach) =>
        [
            .. sung.Select(
                (cue, i) =>
                    Shorten(
                        new(cue.Time, lanes[i], cue.Length, cue.Role, cue.Pitch),
                        i + 1 < sung.Count ? sung[i + 1].Time - reach - cue.Time : double.MaxValue
                    )
            ),
        ];

    /// <summary>What is hardly held is tapped.</summary>
    private static ChartNote Shorten(ChartNote note, double free)
    {
        const double shortestHold = 0.2;
        var length = Math.Min(note.Length, free);
        return note with { Length = length >= shortestHold ? length : 0 };
    }

    private static bool IsFree(
        IEnumerable<ChartNote> notes,
        int lane,
        double from,
        double to,
        double reach
    ) =>
        notes.All(note =>
            note.Lane != lane || note.Time - to >= reach || from - note.Time - note.Length >= reach
        );
}
