using Lanternfall.Art.Characters;

namespace Lanternfall.Art.Acting;

/// <summary>Everything that a character can play, under the names by which the game asks for it.</summary>
public sealed class Repertoire(Actor actor)
{
    /// <summary>The moves of lanes 0 to 3.</summary>
    private static readonly Move[] Lanes = [Move.Left, Move.Down, Move.Up, Move.Right];

    /// <summary>The name by which the game knows that a pose has run out.</summary>
    private const string Rest = "idle_stop";

    /// <summary>The instants of a beat that are drawn: all at its start, every other one where little moves.</summary>
    private static readonly int[] Instants = [0, 1, 2, 3, 4, 5, 6, 6, 8, 8, 10, 12];

    public static Clip[] Of(Character who) => new Repertoire(new Actor(who)).All().ToArray();

    private IEnumerable<Clip> All()
    {
        yield return new("idle", actor.Dances ? Groove(-1) : [.. Groove(-1), .. Groove(1)])
        {
            Triggers = ["Idle"],
            Speed = "IdleSpeed",
            Next = Rest,
        };
        yield return new(Rest, Breathe()) { Loops = true };
        if (actor.Dances)
        {
            yield return new("danceLeft", Groove(-1))
            {
                Triggers = ["danceLeft"],
                Speed = "IdleSpeed",
            };
            yield return new("danceRight", Groove(1))
            {
                Triggers = ["danceRight"],
                Speed = "IdleSpeed",
            };
        }
        for (int lane = 0; lane < Lanes.Length; lane++)
            foreach (var clip in Lane(lane, actor[Lanes[lane]]))
                yield return clip;
        yield return new("Hey", Hey()) { Next = Rest };
        yield return new("cheer", Cheer()) { Next = Rest };
    }

    private IEnumerable<Clip> Lane(int lane, Pose pose)
    {
        yield return new("Sing" + lane, Sing(pose)) { Triggers = ["Sing" + lane], Next = Rest };
        yield return new("SingLongStart" + lane, StartLong(pose))
        {
            Triggers = ["SingLongStart" + lane],
            Next = "SingLong" + lane,
        };
        yield return new("SingLong" + lane, HoldLong(pose))
        {
            Speed = "SingLongSpeed" + lane,
            Loops = true,
        };
        yield return new("SingLongEnd" + lane, EndLong(pose))
        {
            Triggers = ["SingLongEnd" + lane],
            Next = Rest,
        };
        // A miss on one of the lanes above is the only thing that the game does not fold down to these four.
        yield return new("MissNote" + lane, Miss(pose))
        {
            Triggers = ["MissNote" + lane, "MissNote" + (lane + Lanes.Length)],
            Next = Rest,
        };
    }

    private Frame[] Groove(int side) =>
        Instants.Select(instant => new Frame(actor.Groove(side, instant / 12f))).ToArray();

    /// <summary>Until the next beat asks for a move.</summary>
    private Frame[] Breathe()
    {
        var rest = actor.Rest;
        var half = rest with { Stretch = rest.Stretch - .012f, FlameSway = .12f };
        var full = rest with
        {
            Stretch = rest.Stretch - .024f,
            FlameSway = 0,
            Flame = rest.Flame * 1.05f,
        };
        return Held((rest, 4), (half, 3), (full, 4), (half, 3));
    }

    private Frame[] Sing(Pose pose) =>
        Held(
            (Breath(pose), 1),
            (actor.Towards(pose, 1.25f, 1.4f), 1),
            (Ebb(pose), 1),
            (Full(pose), 6),
            (Return(pose), 1),
            (Landing, 1),
            (actor.Rest, 1)
        );

    /// <summary>
    /// Begins again three times a beat while a note is held. One picture is a twenty-fourth of a second, so at 200 beats a
    /// minute the greater part of each third is left for the pose that is held.
    /// </summary>
    private Frame[] StartLong(Pose pose) => [Trembling(pose)];

    /// <summary>The game stretches it over one beat. The voice trembles in thirds, so that a new start does not show.</summary>
    private Frame[] HoldLong(Pose pose)
    {
        var third = Held((Holding(pose), 2), (Trembling(pose), 2));
        return [.. third, .. third, .. third];
    }

    private Frame[] EndLong(Pose pose) =>
        Held((Full(pose), 1), (Return(pose), 1), (Landing, 1), (actor.Rest, 1));

    private Frame[] Miss(Pose lane)
    {
        var sulk = actor[Move.Miss];
        // It leans a little to where the note was.
        var low = actor.Towards(
            sulk with
            {
                Lean = sulk.Lean + lane.Lean * .3f,
                Stretch = sulk.Stretch + lane.Stretch * .4f,
                Turn = sulk.Turn + lane.Turn * .6f,
                Nod = sulk.Nod + lane.Nod * .5f,
            },
            1.1f,
            1
        );
        return Held(
            (actor.Towards(sulk, .55f, 0), 1),
            (low, 1),
            (new(low, -7), 1),
            (new(low, 6), 1),
            (new(low, -3), 1),
            (low, 5),
            (actor.Towards(sulk, .4f, 0), 1),
            (Landing, 1),
            (actor.Rest, 1)
        );
    }

    private Frame[] Hey()
    {
        var pose = actor[Move.Hey];
        return Held(
            (Breath(pose), 2),
            (actor.Towards(pose, 1.2f, 1.2f), 2),
            (Ebb(pose), 2),
            (Full(pose), 10),
            (Return(pose), 1),
            (Landing, 2),
            (actor.Rest, 1)
        );
    }

    /// <summary>Two jumps for joy.</summary>
    private Frame[] Cheer()
    {
        var hands = actor[Move.Hey] with { Hop = 0 };
        var arms = actor[Move.Up] with { Hop = 0, Eyes = Eyes.Happy, Mouth = Mouth.Beam };
        return [.. Jump(hands), .. Jump(arms), .. Held((Landing, 2), (actor.Rest, 1))];
    }

    private IEnumerable<Frame> Jump(Pose pose)
    {
        int[] heights = [0, 26, 43, 50, 50, 43, 26, 0];
        var air = heights.Select(height => actor.Jumping(Full(pose), height));
        return [Breath(pose), Breath(pose), .. air];
    }

    /// <summary>A squash, away from where the note will lead.</summary>
    private Pose Breath(Pose pose) =>
        actor.Towards(pose, -.35f, -.4f) with
        {
            Eyes = Eyes.Calm,
            Mouth = Mouth.Oo,
        };

    private Pose Full(Pose pose) => actor.Towards(pose, 1, .2f);

    private Pose Ebb(Pose pose) => actor.Towards(pose, .94f, -.35f);

    private Pose Holding(Pose pose) => actor.Towards(actor.Holding(pose), 1, .5f);

    private Pose Trembling(Pose pose)
    {
        var held = actor.Holding(pose);
        return actor.Towards(held, 1.05f, .15f) with { Flame = held.Flame * 1.12f };
    }

    private Pose Return(Pose pose) => actor.Towards(pose, .42f, -.8f);

    private Pose Landing => actor.Rest with { Stretch = actor.Rest.Stretch - .08f };

    private static Frame[] Held(params (Frame Frame, int Count)[] frames) =>
        frames.SelectMany(held => Enumerable.Repeat(held.Frame, held.Count)).ToArray();
}
