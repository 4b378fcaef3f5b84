using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

/// <summary>
/// Somebody plays whole songs with his fingers and counts for himself. He knows nothing but where the notes are, what his
/// fingers do, and the rules.
/// </summary>
public sealed class CountedSongTests : SongTest
{
    /// <summary>How long a single note is, in units.</summary>
    private const float Single = 1.6f;
    private const float Frame = 1 / 60f;
    private const int Missed = 4;

    /// <summary>Of perfect, good and cool, as parts of the window.</summary>
    private static readonly float[] Edges = [0.5f, 0.75f, 0.9f];

    private readonly Random dice = new(7);
    private readonly Dictionary<BoxBase, Plan> plans = [];
    private readonly List<Plan> held = [];
    private readonly List<Plan> done = [];

    /// <summary>By judgement, and last what was missed.</summary>
    private readonly int[] counts = new int[5];
    private int combo;
    private int score;
    private long finger;

    private static float Window => Math.Min(2, Game.Travel.Speed / GameConfig.DEFAULT_BOX_SPEED);

    /// <param name="clumsiness">0 for a player without fault.</param>
    [Theory]
    [InlineData("marrowbeat", GameDifficulty.normal, GameMode.FreePlay, 0)]
    [InlineData("soot-stomp", GameDifficulty.hell, GameMode.FreePlay, 1)]
    [InlineData("comet-for-two", GameDifficulty.hard, GameMode.FreePlayNoteUp, 1)]
    public void TheGameCountsWhatWasPlayed(
        string song,
        GameDifficulty difficulty,
        GameMode mode,
        float clumsiness
    )
    {
        Start(mode, song, difficulty);
        GameController.notDie = true;
        float end = Game.musicController!.PlayedLength - 2;
        while (Music < end)
            PlayFrame(clumsiness);

        Assert.Equal(
            (string.Join(' ', counts), combo, score),
            (
                $"{Game.Score.Tally.Perfect} {Game.Score.Tally.Good} {Game.Score.Tally.Cool} {Game.Score.Tally.Bad} {Game.Score.Tally.Miss}",
                Game.Score.Combo,
                Game.Score.Points
            )
        );
        Assert.Equal(clumsiness == 0, counts[1..].Sum() == 0);
    }

    private void PlayFrame(float clumsiness)
    {
        var coming = FindNotes().ConvertAll(note => PlanFor(note, clumsiness));
        done.ForEach(LiftFinger);
        done.Clear();
        var released = held.FindAll(plan => Late(plan) > plan.Hold);
        var pressed = new List<Plan>();
        foreach (var plan in coming.Where(plan => Late(plan) > plan.Error - Frame))
            if (!plan.IsOver)
            {
                released.AddRange(held.Where(other => other.Note.lane == plan.Note.lane));
                pressed.Add(Press(coming, plan.Note.lane));
            }
        released = [.. released.Distinct()];
        released.ForEach(LiftFinger);
        Driver.Frame();

        foreach (var plan in held.Except(released).ToArray())
            if (Way(plan) >= plan.Note.sizeY)
                Finish(plan, plan.Note.sizeY);
        pressed.ForEach(Judge);
        foreach (var plan in released.Intersect(held).ToArray())
            Finish(plan, MathF.Min(Way(plan), plan.Note.sizeY));
        foreach (var plan in coming.Where(plan => !plan.IsOver && Way(plan) > LastChance(plan)))
        {
            plan.IsOver = true;
            counts[Missed]++;
            combo = 0;
        }
    }

    /// <summary>Those that have to be hit, the special ones too.</summary>
    private static List<BoxBase> FindNotes() =>
        [
            .. Game
                .NotePools.OnTheirWay()
                .Where(note => note is { isOpponent: false, IsMustTouch: true, harm: 0 }),
        ];

    /// <summary>Boxes are used again.</summary>
    private Plan PlanFor(BoxBase note, float clumsiness)
    {
        if (!plans.TryGetValue(note, out var plan) || plan.Start != note.noteStartTime)
            plans[note] = plan = new Plan(note, dice, clumsiness);
        return plan;
    }

    /// <summary>A press is for the first note of its lane that is at the line, else for the first that is near it.</summary>
    private Plan Press(List<Plan> coming, int lane)
    {
        var open = coming
            .Where(plan => plan.Note.lane == lane && !plan.IsOver)
            .OrderBy(plan => plan.Start)
            .ToList();
        var met =
            open.Find(plan => IsWithin(plan, Single / 2))
            ?? open.Find(plan => IsWithin(plan, 1.5f * Window))!;
        (met.Finger, met.IsOver) = (++finger, true);
        Touch(finger, Game.defaulBoxPos[lane].Position.X, -3.5f);
        return met;

        static bool IsWithin(Plan plan, float reach)
        {
            float way = Way(plan) + Frame * Game.Travel.Speed;
            return -reach <= way && way <= Math.Max(reach, plan.Note.sizeY - Single / 2);
        }
    }

    private void LiftFinger(Plan plan) => Driver.World.Input.Touches.End(plan.Finger, default);

    private void Judge(Plan plan)
    {
        float off = MathF.Abs(Way(plan)) / Window;
        // On the very edge between two judgements either is right.
        plan.Judgement = Edges.Any(edge => MathF.Abs(off - edge) < 0.001f)
            ? (int)plan.Note.touchedState
            : Edges.Count(edge => off > edge);
        counts[plan.Judgement]++;
        combo++;
        held.Add(plan);
        if (!plan.Note.IsLongNote())
            Finish(plan, 0);
    }

    private void Finish(Plan plan, float length)
    {
        held.Remove(plan);
        done.Add(plan);
        int bonus = plan.Judgement == 0 ? combo + 2 : 3 - plan.Judgement;
        score += (int)MathF.Ceiling(length / Single) + bonus;
        score += (int)PresentPlay.ins!.Difficulty;
    }

    private static float LastChance(Plan plan) =>
        Math.Max(Single / 2, plan.Note.sizeY - Single / 2) + 1.5f * Window;

    /// <summary>How far the note is past the line, in units.</summary>
    private static float Way(Plan plan) => Late(plan) * Game.Travel.Speed;

    /// <summary>The same in seconds.</summary>
    private static float Late(Plan plan) =>
        Music
        - Math.Max(0, Game.NoteClock.UntilMusic)
        - plan.Start
        - GameConfig.DELAY_TIME_PLAY_MUSIC
        - GameConfig.DELAY_TIME_CUSTOM_DEFAULT;

    /// <summary>What the player means to do with a note, and what came of it.</summary>
    private sealed class Plan(BoxBase note, Random dice, float clumsiness)
    {
        private const float Never = 99;

        public readonly BoxBase Note = note;
        public readonly float Start = note.noteStartTime;

        /// <summary>How many seconds too late he presses, or below 0 too early.</summary>
        public readonly float Error =
            dice.NextSingle() < 0.06f * clumsiness
                ? Never
                : (dice.NextSingle() * 0.3f - 0.15f) * clumsiness;

        /// <summary>When he lets go of it.</summary>
        public readonly float Hold =
            dice.NextSingle() < 0.3f * clumsiness ? note.lengthNote * dice.NextSingle() : Never;

        public long Finger;
        public bool IsOver;
        public int Judgement;
    }
}
