/*
 * Builds the cues from which Performance draws Wick on the square. Acts mixes a few poses of its
 * own with moves that the character already has, and sets them on the beats of the scene.
 * Performance takes the last cue whose beat has come and springs to it from the one before, so
 * only neighbours in the list blend; a cue without a pose brings him back to his sway.
 */
using Lanternfall.Art.Characters;
using Lanternfall.Art.Characters.Lanterns;

namespace Lanternfall.Art.Films;

/// <summary>What Wick does on the square: the wind nearly takes him too, and then he sings against the dark.</summary>
public static class SmallFlame
{
    public static readonly Performance Performance = new(Wick.Character, Acts());

    private static Cue[] Acts()
    {
        // These are only read: each "with" below makes a changed copy and leaves the move as it
        // is.
        var moves = Wick.Character.Moves;
        var calm = new Hand(-128, 104, -30, Grip.Mitt);
        // The root of three poses: peep is a copy of shield, and small a copy of peep. A copy
        // keeps what it does not set, so small still has the BrowTilt of 14 from peep, and a
        // change here can reach both.
        var shield = new Pose
        {
            Stretch = -.12f,
            Flame = .5f,
            Eyes = Eyes.Shut,
            Mouth = Mouth.Wobble,
            Brows = true,
            BrowTilt = -14,
            LeftHand = new(-112, -176, 28, Grip.Mitt),
            RightHand = new(112, -176, -28, Grip.Mitt),
        };
        var peep = shield with
        {
            Eyes = Eyes.Open,
            Mouth = Mouth.Wobble,
            Stretch = -.05f,
            BrowTilt = 14,
            BrowLift = 8,
        };
        var small = peep with
        {
            Flame = .55f,
            Stretch = 0,
            Nod = -.9f,
            Mouth = Mouth.Oh,
            LeftHand = new(-176, -62, -10, Grip.Open),
            RightHand = new(176, -62, 10, Grip.Open),
        };
        // Taken just before something big: at 15.4 for the song at 16, at 18.6 for the high note
        // at 19, at 23.5 for the jump at 24.
        var breath = new Pose
        {
            Stretch = -.17f,
            Flame = .5f,
            Eyes = Eyes.Calm,
            Mouth = Mouth.Oo,
            LeftHand = calm,
            RightHand = new(128, 104, 30, Grip.Mitt),
        };
        var high = moves[Move.Up] with
        {
            Eyes = Eyes.Happy,
            Mouth = Mouth.Yell,
            Stretch = .2f,
            Flame = 1.45f,
        };
        var wonder = new Pose
        {
            Nod = -1,
            Mouth = Mouth.Beam,
            Flame = 1.1f,
            Brows = true,
            BrowLift = 12,
        };
        // The beats must rise, as Performance searches for the last one that has come. At 24.7
        // that is the empty cue of 24.6, so he springs from Hey back to his sway. 16, 17, 17.5 and
        // 17.75 are also the beats of the notes in LanternSquare and have to move with them.
        return
        [
            new(0),
            new(
                6.2f,
                new()
                {
                    Turn = -.9f,
                    Nod = -.5f,
                    Mouth = Mouth.Oh,
                    Lean = .1f,
                    FlameSway = -.8f,
                    Flame = .8f,
                    Brows = true,
                    BrowLift = 10,
                }
            ),
            new(
                8,
                moves[Move.Miss] with
                {
                    Lean = .75f,
                    Dim = 0,
                    Flame = .55f,
                    FlameSway = -1.6f,
                    Sway = -1.3f,
                }
            ),
            new(10.4f, shield with { Lean = .3f, FlameSway = -.6f }),
            new(12, shield),
            new(13, peep with { Turn = -.9f }),
            new(13.9f, peep with { Turn = .9f }),
            new(14.6f, small),
            new(15.4f, breath),
            new(16, moves[Move.Left] with { Lean = -.6f, Flame = .75f }),
            new(17, moves[Move.Right] with { Lean = .6f, Flame = .9f, Mouth = Mouth.Ah }),
            new(17.5f, moves[Move.Down] with { Flame = .95f, Mouth = Mouth.Ee }),
            new(17.75f, moves[Move.Up] with { Stretch = .08f, Flame = 1 }),
            new(18.6f, breath with { Flame = .9f, Stretch = -.2f }),
            new(19, high),
            new(20.6f, wonder with { Turn = -.5f }),
            new(22, wonder with { Turn = .6f }),
            new(23.5f, breath with { Flame = 1, Stretch = -.22f }),
            new(24, moves[Move.Hey] with { Hop = 90 }),
            new(24.6f),
            new(25, moves[Move.Up] with { Hop = 80, Eyes = Eyes.Happy, Mouth = Mouth.Beam }),
            new(25.6f),
            new(26, moves[Move.Hey] with { Hop = 90 }),
            new(26.6f),
            new(27, high with { Hop = 80 }),
        ];
    }
}
