/*
 * Builds the drawing and the poses of one opponent, a street lamp whose head hangs from the end of
 * a curved post, and offers both as the single public Character. The pieces nest: Sprout and the
 * bulb parts go into Head, Head goes in front of Post, and Figure joins Post and Mound with a face
 * and hands. A child is placed in its parent's coordinates, so what moves Post carries the head
 * along. Static fields are filled from top to bottom, so each must stay below the ones it reads.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>The bent street lamp of Tin Street, all neck. Moss grows where others have hair.</summary>
public static class MossyJack
{
    /// <summary>
    /// The shapes below read these colours while the class is being initialised. A shape moved
    /// above them would still compile, but would get default(SKColor), which is fully transparent.
    /// </summary>
    private static readonly SKColor Moss = Hex("#57B04E"),
        MossDark = Hex("#226B4C"),
        MossLight = Hex("#B4E070"),
        Iron = Hex("#7488D6"),
        IronDark = Hex("#3D4A9A"),
        Gold = Hex("#FFD36B");

    /// <summary>
    /// Both leaves start at (4,-40), 4 units short of the stem's end at (4,-44), so they overlap
    /// the stem and leave no gap. X and Y are in Head's coordinates, at the left shoulder of the
    /// bulb.
    /// </summary>
    private static readonly Limb Sprout = new()
    {
        X = -74,
        Y = 36,
        Rest = -30,
        Curl = new(FlameSway: .008f),
        Parts =
        [
            new(Rope("M 0,6 C -4,-14 0,-30 4,-44", 9), new Flat(Moss)) { Line = false },
            new(
                Svg("M 4,-40 C -16,-70 -50,-66 -58,-46 C -44,-30 -16,-26 4,-40 Z"),
                new Flat(MossLight),
                new Shade(Moss, -6, -8)
            ),
            new(
                Svg("M 4,-40 C 14,-76 50,-82 66,-64 C 60,-40 28,-28 4,-40 Z"),
                new Flat(MossLight),
                new Shade(Moss, -6, -8)
            ),
        ],
    };

    /// <summary>
    /// The outline closes with a straight edge at y 20, from x 46 back to -46. Mop hides that edge,
    /// because its own top arches up to about y 1. The glow is centred on (0,146), the same point
    /// as the face in Figure, so shift the two together.
    /// </summary>
    private static readonly Part Bulb = new(
        Svg(
            "M -46,20 C -116,40 -140,110 -122,168 C -106,220 -56,244 0,244 C 56,244 106,220 122,168 C 140,110 116,40 46,20 Z"
        ),
        new Lit(0, 146, 166, Hex("#FFFFE4"), Hex("#F4F9AE"), Hex("#BBDD62"), Hex("#5DA552")),
        new Shade(Hex("#1F6A50").Opacity(.36f), -18, -14),
        new Gleam(Svg("M -104,140 L -104,141 M -100,166 C -94,184 -86,194 -76,202"), 12, .7f)
    );

    /// <summary>
    /// The locks are short in the middle, ending near y 110, and long at the sides, reaching almost
    /// 150. That leaves room for the face centred at y 146; longer middle locks would run into the
    /// eyes.
    /// </summary>
    private static readonly Part Mop = new(
        Svg(
            "M -64,16 C -40,-4 40,-4 64,16 C 116,36 144,84 136,132 C 132,148 116,146 112,130 C 106,146 88,142 86,124 C 78,112 74,104 64,98 C 62,114 42,116 38,98 C 30,112 12,110 10,94 C 0,108 -18,106 -20,90 C -32,106 -50,102 -52,94 C -64,104 -76,112 -82,128 C -86,146 -104,148 -108,132 C -114,152 -134,148 -136,130 C -144,84 -116,36 -64,16 Z"
        ),
        new Fall(0, 140, MossLight, Moss, Hex("#3C9150")),
        new Shade(MossDark.Opacity(.5f), -14, -12),
        new Gleam(Svg("M -92,62 C -82,46 -68,36 -52,30"), 11, .5f)
    );

    /// <summary>
    /// Spans roughly y -20 to 28 around Head's origin, which is where the post's rope ends, so it
    /// covers the joint between neck and bulb.
    /// </summary>
    private static readonly Part Socket = new(
        Svg("M -36,22 L -28,-16 C -10,-22 10,-22 28,-16 L 36,22 C 14,30 -14,30 -36,22 Z"),
        new Flat(Iron),
        new Shade(IronDark, -8, -4),
        new Seam(Svg("M -40,6 C -12,12 12,12 40,6"), Gold, 6)
    );

    /// <summary>
    /// X and Y follow the last point of the rope in Post, (-206,-268), with the origin set 6 units
    /// lower. If that curve's end moves, these must move too or the head comes off its neck. Lean
    /// is -15 here against 9 on Post, so the head turns back against the post as the post leans.
    /// </summary>
    private static readonly Limb Head = new()
    {
        X = -206,
        Y = -262,
        Scale = .96f,
        Turn = new(Lean: -15, Sway: 5),
        CarriesFace = true,
        Halo = new(Hex("#D8F070"), .6f),
        Behind = [Sprout, Trim.Tassel(0, 236, MossLight, Moss, Gold, .72f)],
        Parts = [Bulb, Mop, Socket],
    };

    /// <summary>
    /// The origin is the foot of the post, and the rope climbs from there and hooks over to the
    /// left. Adding the offsets puts Head at (166 - 206, 170 - 262) = (-40,-92) in the figure at
    /// rest, so the lamp hangs near the middle although its post stands at the right.
    /// </summary>
    private static readonly Limb Post = new()
    {
        X = 166,
        Y = 170,
        Turn = new(Lean: 9),
        Curl = new(Lean: .0012f),
        Stretch = 1,
        Thin = .2f,
        Parts =
        [
            new(
                Rope(
                    "M 0,10 C 4,-80 22,-170 8,-250 C -10,-350 -110,-392 -172,-354 C -200,-336 -208,-312 -206,-268",
                    30
                ),
                new Flat(Iron),
                new Shade(IronDark, -9, -6)
            )
            {
                Line = false,
            },
        ],
        Front = [Head],
    };

    /// <summary>
    /// The top of the moss is at y 140 and the rope starts at 170 + 10 = 180, so about 40 units of
    /// the post's foot are buried. Post is listed in Behind for that reason.
    /// </summary>
    private static readonly Part Mound = new(
        Svg(
            "M 60,204 C 58,162 110,140 164,140 C 218,140 246,168 242,204 C 200,216 104,216 60,204 Z"
        ),
        new Fall(140, 210, MossLight, Moss, MossDark),
        new Shade(MossDark.Opacity(.5f), -14, -10)
    );

    /// <summary>
    /// Face positions are in the coordinates of the limb marked CarriesFace, which is Head, not in
    /// those of the figure. At rest (0,146) lands near (-40,48), from -92 + 146 * .96 for the
    /// height.
    /// </summary>
    private static readonly Figure Figure = new()
    {
        Body = new()
        {
            // He has no foot to leave the ground with, so he leaps with his neck.
            Lift = new(Hop: -1),
            Behind = [Post],
            Parts = [Mound],
        },
        Face = new()
        {
            X = 0,
            Y = 146,
            Slide = 14,
            Drop = 10,
            EyeGap = 46,
            EyeWidth = 22,
            EyeHeight = 29,
            Lid = Hex("#8CC45A"),
            RestingEyes = Eyes.Sleepy,
            RestingMouth = Mouth.Smirk,
            MouthY = 46,
            MouthSize = .85f,
            Iris = Hex("#3F9A6A"),
            Cheek = Hex("#FF9A5E"),
            CheekGap = 78,
            CheekY = 30,
        },
        Hands = new(Hex("#E6F3A0"), Hex("#8CC25A")),
    };

    /// <summary>
    /// No move here sets Hop; Up and Hey rise through Stretch alone, at .2 and .24. The right hand
    /// is a fist at x 166 to 182, close to the post's 166, except in Right, where the Lean of 1.9
    /// carries the post over and the hand goes to 258. Keep that hand in step with Lean when
    /// changing a pose, or it lets go of the post.
    /// </summary>
    public static readonly Character Character = new()
    {
        Id = "jack",
        Name = "Mossy Jack",
        Role = Role.Opponent,
        Figure = Figure,
        LeavesTheGround = false,
        Bounce = new(Lean: .35f, Squash: .04f),
        Badge = new(Moss, Hex("#4A5AB0"), Hex("#2A2C70"))
        {
            Reach = 172,
            X = 42,
            Y = 2,
            PopWidth = 0,
            Winning = new() { Eyes = Eyes.Happy, Mouth = Mouth.Beam },
        },
        Moves = new()
        {
            [Move.Idle] = new()
            {
                Lean = -.12f,
                Sway = .2f,
                FlameSway = .3f,
                LeftHand = new(-206, 84, -30, Grip.Mitt),
                RightHand = new(178, 58, 0, Grip.Fist),
            },
            [Move.Left] = new()
            {
                Lean = -1.2f,
                Stretch = .16f,
                Turn = -1,
                Sway = .9f,
                FlameSway = 1,
                Mouth = Mouth.Ah,
                LeftHand = new(-276, 40, -70, Grip.Open),
                RightHand = new(166, 50, -10, Grip.Fist),
            },
            [Move.Down] = new()
            {
                Stretch = -.24f,
                Nod = .8f,
                Sway = -.2f,
                Mouth = Mouth.Whistle,
                LeftHand = new(-196, 100, -110, Grip.Mitt),
                RightHand = new(176, 70, 0, Grip.Fist),
            },
            [Move.Up] = new()
            {
                Stretch = .2f,
                Nod = -.8f,
                Sway = .2f,
                FlameSway = -.3f,
                Mouth = Mouth.Howl,
                LeftHand = new(-196, -120, -14, Grip.Open),
                RightHand = new(182, 20, 0, Grip.Fist),
            },
            [Move.Right] = new()
            {
                Lean = 1.9f,
                Turn = 1,
                Sway = -.9f,
                FlameSway = -1,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Grin,
                LeftHand = new(-44, 30, -50, Grip.Open),
                RightHand = new(258, 4, 20, Grip.Fist),
            },
            [Move.Miss] = new()
            {
                Lean = -.35f,
                Stretch = -.2f,
                Sway = -.7f,
                FlameSway = 1.2f,
                Flame = 0,
                Dim = 1,
                Eyes = Eyes.Shut,
                Mouth = Mouth.Frown,
                LeftHand = new(-180, 160, -120, Grip.Mitt),
                RightHand = new(172, 70, 0, Grip.Fist),
            },
            [Move.Hey] = new()
            {
                Lean = .3f,
                Stretch = .24f,
                Sway = .8f,
                FlameSway = .6f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
                LeftHand = new(-216, -10, -40, Grip.Open),
                RightHand = new(182, 34, 4, Grip.Fist),
            },
        },
    };
}
