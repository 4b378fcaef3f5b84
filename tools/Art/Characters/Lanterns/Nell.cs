/*
 * Assembles a bell-shaped lamp with a flame, two small side lamps, a drum and mallets, and pairs
 * it with poses in the public Character. Flame, Yoke, Bell and Cap make up Body, while Barrel,
 * Hoop and Skin make up Drum. Figure sets Body and Drum side by side, so the bell can bend,
 * stretch and leap without taking the drum along. Lamp and Diamond are helpers that run during
 * static initialisation, so the fields must keep their order, with the colours first and Character
 * last.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>The girlfriend: a bell-shaped lamp who keeps the beat on a drum. Swings like a bell.</summary>
public static class Nell
{
    /// <summary>
    /// Lamp reads Gold and Bead when Yoke is initialised, so these must stay above Yoke as well as
    /// above the shapes that name them directly.
    /// </summary>
    private static readonly SKColor Violet = Hex("#8E5AD0"),
        Gold = Hex("#FFD36B"),
        Lace = Hex("#FFE3B0"),
        Crease = Hex("#D63F7C"),
        Bead = Hex("#7C4BC0");

    /// <summary>
    /// The base lies at y -130 + 6 = -124, inside the height of Cap (about -142 to -100), so the
    /// cap hides where the flame begins. The inner Patch is a smaller tongue with a paler gradient,
    /// which gives the flame its hot core.
    /// </summary>
    private static readonly Limb Flame = new()
    {
        Y = -130,
        IsFlame = true,
        Curl = new(FlameSway: .005f),
        Halo = new(Rose, .5f, 20),
        Parts =
        [
            new(
                Svg(
                    "M -34,6 C -56,-18 -46,-46 -22,-58 C -2,-68 6,-82 0,-104 C 28,-92 44,-66 38,-44 C 46,-28 44,-8 32,6 Z"
                ),
                new Fall(-100, 6, Hex("#F0508A"), Hex("#FF9AA0")),
                new Patch(
                    Svg(
                        "M -18,8 C -30,-10 -24,-26 -8,-34 C 4,-40 12,-48 14,-60 C 26,-46 26,-34 22,-26 C 26,-14 24,-2 18,8 Z"
                    ),
                    new Fall(-60, 6, Hex("#FFD0A8"), Hex("#FFF4D8"))
                )
            ),
        ],
    };

    /// <summary>
    /// Makes one hanging lamp, with side -1 for left and 1 for right. Only X and Rest depend on
    /// side: the left one gets -142 and 2, the right one 142 and -2, while the sway is the same for
    /// both, so they swing together rather than mirrored. The drawing itself is used unflipped. The
    /// hook starts at y -4, the height of the yoke's tips.
    /// </summary>
    private static Limb Lamp(int side) =>
        new()
        {
            X = 142 * side,
            Rest = -2 * side,
            Turn = new(Sway: 16),
            Outline = Puppet.HeavyLine * .75f,
            Parts =
            [
                new(RoundRect(-3.5f, -4, 7, 26, 3), new Flat(Gold)) { Line = false },
                new(
                    Oval(0, 48, 30, 27),
                    new Lit(-4, 46, 34, Hex("#FFF7D2"), Hex("#FFD066"), Hex("#F79A3A")),
                    new Shade(Hex("#D9552F").Opacity(.35f), -7, -6)
                ),
                new(RoundRect(-14, 16, 28, 12, 5), new Flat(Bead)),
                new(RoundRect(-11, 70, 22, 10, 4), new Flat(Bead)),
            ],
        };

    /// <summary>
    /// The rope runs from (-142,-4) to (142,-4), and Lamp uses the same 142 for its X. Change both
    /// together or the lamps hang beside the tips. The middle of the rope, at y -136 in Body,
    /// passes behind Cap.
    /// </summary>
    private static readonly Limb Yoke = new()
    {
        Y = -130,
        Outline = Puppet.HeavyLine * .8f,
        Front = [Lamp(-1), Lamp(1)],
        Parts =
        [
            new(
                Rope("M -142,-4 C -120,-34 -60,-30 0,-6 C 60,-30 120,-34 142,-4", 11),
                new Flat(Gold)
            )
            {
                Line = false,
            },
        ],
    };

    /// <summary>
    /// The hem band and its lace line are drawn out to x 220 although the bell ends at 176, so
    /// their side ends fall beyond the outline. The lace curve runs 2 units above the band's upper
    /// edge and is 6 wide, so it covers that edge. The five beads are strokes only .1 long: their
    /// size comes from the width of 15, not from the path.
    /// </summary>
    private static readonly Part Bell = new(
        Svg(
            "M -54,-112 C -18,-116 18,-116 54,-112 C 104,-104 126,-58 126,-8 C 126,40 140,74 176,102 C 168,138 126,146 106,122 C 94,152 48,156 35,130 C 22,158 -22,158 -35,130 C -48,156 -94,152 -106,122 C -126,146 -168,138 -176,102 C -140,74 -126,40 -126,-8 C -126,-58 -104,-104 -54,-112 Z"
        ),
        new Lit(0, 14, 182, Hex("#FFF3E2"), Hex("#FFD6CF"), Hex("#FF9DB2"), Hex("#EF5F8F")),
        new Patch(
            Svg("M -220,84 C -120,112 120,112 220,84 L 220,190 L -220,190 Z"),
            new Flat(Hex("#E14C86").Opacity(.85f))
        ),
        new Seam(Svg("M -220,82 C -120,110 120,110 220,82"), Lace, 6),
        new Seam(
            Svg(
                "M -138,118 L -138,118.1 M -70,130 L -70,130.1 M 0,134 L 0,134.1 M 70,130 L 70,130.1 M 138,118 L 138,118.1"
            ),
            Lace,
            15
        ),
        new Rib(
            Svg("M -26,-116 C -84,-70 -92,0 -104,92 M 26,-116 C 84,-70 92,0 104,92"),
            Crease.Opacity(.6f)
        ),
        new Shade(Hex("#B22C70").Opacity(.34f), -20, -16),
        new Gleam(Svg("M -102,-36 C -96,-58 -84,-74 -68,-84 M -104,-8 L -104,-7"))
    );

    /// <summary>
    /// Reaches down to about y -100, over the top of the bell at -112 to -115, so no gap shows
    /// between the two.
    /// </summary>
    private static readonly Part Cap = new(
        Svg(
            "M -50,-138 C -16,-143 16,-143 50,-138 C 62,-134 66,-116 62,-106 C 20,-98 -20,-98 -62,-106 C -66,-116 -62,-134 -50,-138 Z"
        ),
        new Flat(Violet),
        new Shade(Hex("#5A318F"), -14, -10),
        new Seam(Svg("M -66,-115 C -20,-106 20,-106 66,-115"), Gold, 7)
    );

    /// <summary>
    /// The origin is the grip: the shaft goes 22 below it and 78 above. The head, centred at -88
    /// with a half-height of 18, overlaps the shaft's end by 8 units. Hand angles in the moves
    /// therefore aim the head, which points up at 0 and down near 180.
    /// </summary>
    private static readonly Part[] Mallet =
    [
        new(Capsule(0, 22, 0, -78, 6), new Flat(Hex("#F6C27A"))),
        new(Oval(0, -88, 20, 18), new Flat(Hex("#FFF0D0")), new Shade(Hex("#F0A35A"), -6, -6)),
    ];

    /// <summary>
    /// Root, Curl and Stretch here act on the bell and what hangs from it, not on Drum, which is
    /// its sibling in Figure. The tassel, flame and yoke are in Behind so that Bell and Cap cover
    /// the places where they are attached.
    /// </summary>
    private static readonly Limb Body = new()
    {
        Root = 126,
        Curl = new(Lean: .0019f),
        Stretch = 1,
        Thin = .6f,
        Halo = new(Rose),
        CarriesFace = true,
        Behind = [Trim.Tassel(0, 138, Gold, Hex("#F0913C"), Bead, .92f), Flame, Yoke],
        Parts = [Bell, Cap],
    };

    /// <summary>
    /// The second argument of Range is a count, so the places are -2, -1, 0, 1 and 2. Joining the
    /// diamonds into one path lets a single gradient run across the whole row; it goes from 10 to
    /// 80, close to the diamonds' own extent of 8 to 78.
    /// </summary>
    private static readonly Part Barrel = new(
        Svg(
            "M -138,-26 C -146,30 -132,78 -112,92 C -50,116 50,116 112,92 C 132,78 146,30 138,-26 Z"
        ),
        new Fall(-30, 110, Hex("#E2506A"), Hex("#A82A5E")),
        new Patch(
            Union(Enumerable.Range(-2, 5).Select(Diamond).ToArray()),
            new Fall(10, 80, AmberLight, Hex("#F2A04A"))
        ),
        new Shade(Hex("#6E1648").Opacity(.5f), -16, -6)
    );

    /// <summary>
    /// The gradient ends are the oval's own top and bottom, -26 - 40 = -66 and -26 + 40 = 14.
    /// Adjust them if the oval changes.
    /// </summary>
    private static readonly Part Hoop = new(
        Oval(0, -26, 146, 40),
        new Fall(-66, 14, Hex("#FFDF94"), Hex("#EE9C48"))
    );

    /// <summary>
    /// Lies wholly inside Hoop and is centred 5 units higher. That leaves a rim of 7 units at the
    /// back (-66 to -59) and 17 at the front (-3 to 14), which makes the drum look tilted towards
    /// the viewer.
    /// </summary>
    private static readonly Part Skin = new(
        Oval(0, -31, 126, 28),
        new Lit(0, -30, 140, Hex("#FFFDF0"), Hex("#FFE0A2")),
        new Seam(Oval(0, -31, 62, 14), Amber.Opacity(.5f), 4)
    )
    {
        Line = false,
    };

    /// <summary>Stays on the ground when she leaps.</summary>
    private static readonly Limb Drum = new()
    {
        Y = 284,
        Scale = 1.39f,
        Lift = new(Hop: -1),
        Outline = Puppet.HeavyLine * .72f,
        Parts = [Barrel, Hoop, Skin],
    };

    /// <summary>
    /// Gives one diamond of the barrel's row, 44 wide and 60 high, for a place counted from the
    /// middle.
    /// </summary>
    private static SKPath Diamond(int place)
    {
        // Places -2 to 2 give x from -116 to 116. With a half-width of 22 the row reaches 138, the
        // half-width of the barrel at its top, so a wider step would push the outer diamonds off
        // the side.
        float x = place * 58;
        // Raises the diamonds by 5 for each step from the middle: y is 48 at place 0, 43 at 1 and
        // 38 at 2. The row sags in the centre and so follows the round front of the drum.
        float y = 48 - Math.Abs(place) * 5;
        return RoundPolygon(5, (x, y - 30), (x + 22, y), (x, y + 30), (x - 22, y));
    }

    /// <summary>
    /// In the initialiser the first Body is the figure's property, while the one in the list is the
    /// static field above. Drum comes after it, in front of the bell's hem. The face is placed in
    /// the coordinates of the bell, which is the limb marked CarriesFace.
    /// </summary>
    private static readonly Figure Figure = new()
    {
        Body = new() { Front = [Body, Drum] },
        Face = new()
        {
            X = 0,
            Y = 6,
            Slide = 16,
            Drop = 12,
            EyeGap = 46,
            EyeWidth = 22,
            EyeHeight = 31,
            Lashes = true,
            MouthY = 40,
            MouthSize = .92f,
            Iris = Hex("#9A4FB8"),
            Cheek = Hex("#FF4F7E"),
            CheekGap = 82,
            CheekY = 28,
            BrowY = 48,
            BrowLength = 13,
            BrowWidth = 8,
        },
        Hands = new(Hex("#FFC9CF"), Hex("#F07A9C")) { Held = Mallet },
    };

    /// <summary>
    /// Left and Right have mirrored bodies, as do the two dance moves: Lean, Turn and the sways
    /// change sign, and the hands swap sides with x and angle negated. Change such a pair together.
    /// In Down and the dances, angles beyond 180 tip a mallet over onto the drum. The right hand at
    /// (160,130) and 214 puts its head near (111,203), at the upper edge of the skin. BrowLift and
    /// BrowTilt are set only together with Brows = true.
    /// </summary>
    public static readonly Character Character = new()
    {
        Id = "nell",
        Name = "Nell",
        Role = Role.Girlfriend,
        Figure = Figure,
        Bounce = new(Lean: .2f, Squash: .05f),
        Size = 1.16f,
        LeavesTheGround = false,
        Badge = new(Rose, Hex("#6F62D6"), Hex("#3A2F92"))
        {
            Reach = 150,
            PopWidth = 1.1f,
            PopFrom = .14f,
            Winning = new()
            {
                Eyes = Eyes.Happy,
                Mouth = Mouth.Grin,
                Flame = 1.2f,
                FlameSway = .2f,
                Brows = true,
                BrowLift = 4,
            },
            Beaten = new()
            {
                Eyes = Eyes.Shut,
                Mouth = Mouth.Cry,
                Flame = 0,
                Dim = 1,
                Brows = true,
                BrowTilt = -14,
            },
        },
        Moves = new()
        {
            [Move.Idle] = new()
            {
                Sway = .3f,
                FlameSway = .3f,
                Mouth = Mouth.Cat,
                LeftHand = new(-190, 72, -22, Grip.Mitt),
                RightHand = new(190, 72, 22, Grip.Mitt),
            },
            [Move.Left] = new()
            {
                Lean = -.95f,
                Turn = -1,
                Sway = 1,
                FlameSway = .8f,
                Mouth = Mouth.Beam,
                LeftHand = new(-216, -16, -74, Grip.Mitt),
                RightHand = new(150, 124, -66, Grip.Mitt),
                Brows = true,
                BrowLift = 4,
            },
            [Move.Down] = new()
            {
                Stretch = -.17f,
                Nod = .9f,
                Sway = -.2f,
                Flame = .8f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Oo,
                LeftHand = new(-160, 130, -214, Grip.Mitt),
                RightHand = new(160, 130, 214, Grip.Mitt),
            },
            [Move.Up] = new()
            {
                Stretch = .15f,
                Nod = -.9f,
                Sway = .1f,
                Flame = 1.3f,
                Mouth = Mouth.Oh,
                LeftHand = new(-128, -168, 34, Grip.Mitt),
                RightHand = new(128, -168, -34, Grip.Mitt),
                Brows = true,
                BrowLift = 10,
            },
            [Move.Right] = new()
            {
                Lean = .95f,
                Turn = 1,
                Sway = -1,
                FlameSway = -.8f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Grin,
                LeftHand = new(-150, 124, 66, Grip.Mitt),
                RightHand = new(216, -16, 74, Grip.Mitt),
            },
            [Move.Miss] = new()
            {
                Lean = .3f,
                Stretch = -.06f,
                Sway = .7f,
                Flame = 0,
                Dim = 1,
                Eyes = Eyes.Shut,
                Mouth = Mouth.Cry,
                LeftHand = new(-168, 118, -156, Grip.Mitt),
                RightHand = new(142, -44, -8, Grip.Mitt),
                Brows = true,
                BrowTilt = -14,
            },
            [Move.Hey] = new()
            {
                Lean = -.25f,
                Stretch = .06f,
                Hop = 34,
                Sway = .6f,
                FlameSway = .5f,
                Flame = 1.15f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Mew,
                LeftHand = new(-176, -128, -18, Grip.Mitt),
                RightHand = new(176, -128, 18, Grip.Mitt),
            },
            [Move.DanceLeft] = new()
            {
                Lean = -.3f,
                Stretch = -.08f,
                Nod = .5f,
                Turn = -.3f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
                LeftHand = new(-176, 134, -222, Grip.Mitt),
                RightHand = new(190, -20, 26, Grip.Mitt),
            },
            [Move.DanceRight] = new()
            {
                Lean = .3f,
                Stretch = -.08f,
                Nod = .5f,
                Turn = .3f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
                LeftHand = new(-190, -20, -26, Grip.Mitt),
                RightHand = new(176, 134, 222, Grip.Mitt),
            },
        },
    };
}
