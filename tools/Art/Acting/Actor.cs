using Lanternfall.Art.Characters;

namespace Lanternfall.Art.Acting;

/// <summary>How one character moves: from its rest into a pose and back, and in time with the music.</summary>
public sealed class Actor
{
    private readonly Character who;

    public Actor(Character who)
    {
        this.who = who;
        Rest = Groove(1, 1);
    }

    public Pose this[Move move] => who[move];

    /// <summary>The pose of a note that is held.</summary>
    public Pose Holding(Pose pose) => who.Held(pose);

    /// <summary>Whether it marks every beat with a move of its own instead of swaying.</summary>
    public bool Dances => who.Moves.ContainsKey(Move.DanceLeft);

    /// <summary>The pose in which every clip begins and ends, so that one can follow any other.</summary>
    public Pose Rest { get; }

    /// <summary>
    /// One beat: down on it, then up and over to one side and back. What hangs loose comes after the body.
    /// </summary>
    /// <param name="side">-1 for left, 1 for right.</param>
    /// <param name="time">How much of the beat is over, from 0 to 1.</param>
    public Pose Groove(int side, float time)
    {
        float down = MathF.Cos(MathF.PI * Math.Min(1, time / .6f));
        float lean = side * MathF.Sin(MathF.PI * time);
        float late = -side * MathF.Sin(MathF.Tau * time);
        var idle = who[Move.Idle];
        var partner = idle.Partner is { } other ? Bounced(other, -lean, late, -down) : null;
        var pose = Bounced(idle, lean, late, down) with { Partner = partner };
        if (!Dances)
            return pose;
        return Pose.Between(pose, who[side < 0 ? Move.DanceLeft : Move.DanceRight], (down + 1) / 2);
    }

    /// <summary>A pose in the air, so many pixels above the ground. Who cannot leave it stretches instead.</summary>
    public Frame Jumping(Pose pose, int height) =>
        who.LeavesTheGround
            ? new Frame(pose, Up: height)
            : pose with
            {
                Hop = height,
                Stretch = pose.Stretch + height * .002f,
            };

    /// <summary>On the way from the rest (0) into a pose (1), or before and beyond it.</summary>
    /// <param name="drag">How far flame and tassel lag behind the body: 0 when all hangs still again.</param>
    public Pose Towards(Pose pose, float way, float drag)
    {
        float beyond = way - Math.Clamp(way, 0, 1);
        float hands = Math.Max(way, 0);
        return Pose.Between(Rest, pose, way) with
        {
            // Squash before the note, stretch where it overshoots.
            Stretch = Pose.Mix(Rest.Stretch, pose.Stretch, way) + beyond * .4f,
            Sway = pose.Sway * drag,
            FlameSway = pose.FlameSway * drag,
            LeftHand = Hand.Between(Rest.LeftHand, pose.LeftHand, hands),
            RightHand = Hand.Between(Rest.RightHand, pose.RightHand, hands),
        };
    }

    private Pose Bounced(Pose idle, float lean, float late, float down)
    {
        var bounce = who.Bounce;
        return idle with
        {
            Lean = idle.Lean + bounce.Lean * lean,
            Stretch = idle.Stretch - bounce.Squash * down,
            Hop = bounce.Hop * Math.Abs(lean),
            Flourish = idle.Flourish + bounce.Flourish * lean,
            Sway = bounce.Loose * late,
            FlameSway = bounce.Loose * late,
            LeftHand = Pushed(idle.LeftHand, 12 * lean, 12 * down),
            RightHand = Pushed(idle.RightHand, 12 * lean, 12 * down),
        };
    }

    private static Hand Pushed(Hand hand, float x, float y) =>
        hand with
        {
            X = hand.X + x,
            Y = hand.Y + y,
        };
}
