/*
 * Builds the girlfriend "skerry" as static data, from coloured shapes through limbs and a figure
 * to the public Character with its poses. Two limbs make up the figure: the lighthouse, which
 * carries the face, beams and gull, and the rock in front of its foot. The poses drive the extras
 * by number: Flourish swings the beams, and Slip shrinks them and brings out the gull. Field
 * initialisers run from top to bottom, so parts must precede the limbs that list them. The one
 * helper method, which makes a beam for either side, is called while the body is being built.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>
/// A girlfriend from the end of the pier: a lighthouse with a concertina, beams for pigtails. There is always a gull.
/// </summary>
public static class Skerry
{
    /// <summary>
    /// Several of these are read by Beam as well as by the parts. A method may stand anywhere in
    /// the class, but Beam runs inside the initialiser of Body, so Ray, GoldDark, Coral and
    /// CoralDark must be set before that point. Amber and Outline are not declared here; they come
    /// in through the static imports.
    /// </summary>
    private static readonly SKColor Navy = Hex("#3560C8"),
        NavyDark = Hex("#223A8C"),
        Cream = Hex("#FFF6E4"),
        Gold = Hex("#FFD36B"),
        GoldDark = Hex("#D8792E"),
        Coral = Hex("#FF6F61"),
        CoralDark = Hex("#B03258"),
        Ray = Hex("#FFF6B0");

    /// <summary>Her head: the room behind the lamp's glass.</summary>
    private static readonly Part Glass = new(
        Svg(
            "M -104,-104 C -40,-112 40,-112 104,-104 C 130,-64 132,16 108,72 C 40,84 -40,84 -108,72 C -132,16 -130,-64 -104,-104 Z"
        ),
        new Lit(0, -4, 158, Hex("#FFFFF2"), Hex("#FFF8C4"), Hex("#FFE07A"), Hex("#F5A94A")),
        new Rib(
            Svg("M -70,-112 C -96,-50 -96,20 -76,84 M 70,-112 C 96,-50 96,20 76,84"),
            GoldDark.Opacity(.8f),
            6
        ),
        new Shade(Hex("#C8582E").Opacity(.34f), -16, -12),
        new Gleam(Svg("M -108,-44 C -110,-24 -110,-10 -108,6 M -104,30 L -104,31"), 12)
    );

    /// <summary>
    /// The navy bands are drawn much wider than the tower, to x 160 on both sides and down to y
    /// 300, while the tower ends at 126 and 258. They rely on a patch being kept within the outline
    /// of its part, which lets the tower's slanting sides be redrawn without fitting the bands
    /// again. The top edge at y 80 overlaps the glass above, and the gallery hides the join.
    /// </summary>
    private static readonly Part Tower = new(
        Svg(
            "M -84,80 C -30,90 30,90 84,80 C 90,150 102,206 126,258 C 60,276 -60,276 -126,258 C -102,206 -90,150 -84,80 Z"
        ),
        new Flat(Cream),
        new Patch(
            Svg(
                "M -160,128 C -60,146 60,146 160,128 L 160,168 C 60,188 -60,188 -160,168 Z M -160,208 C -60,230 60,230 160,208 L 160,300 L -160,300 Z"
            ),
            new Flat(Navy)
        ),
        new Shade(NavyDark.Opacity(.42f), -20, -8)
    );

    /// <summary>The gallery around the lamp, worn as a collar.</summary>
    private static readonly Part Gallery = new(
        Union(
            Svg(
                "M -142,62 C -50,82 50,82 142,62 C 154,62 158,76 150,84 C 128,102 104,112 84,116 C 30,126 -30,126 -84,116 C -104,112 -128,102 -150,84 C -158,76 -154,62 -142,62 Z"
            ),
            Capsule(-146, 68, -146, 40, 7),
            Capsule(146, 68, 146, 40, 7),
            Circle(-146, 34, 13),
            Circle(146, 34, 13)
        ),
        new Flat(Coral),
        new Seam(Svg("M -156,76 C -60,102 60,102 156,76"), Cream, 7),
        new Shade(CoralDark.Opacity(.8f), -14, -8)
    );

    /// <summary>
    /// The pane covers x -19 to 19 and y 190 to 242, and the corner radius of 18 almost equals half
    /// its width, which makes the top and bottom nearly round. The seam is the glazing bar: its
    /// cross at y 218 lies close to the middle, 216, and its ends reach the frame or just pass it.
    /// Move the three shapes of numbers together.
    /// </summary>
    private static readonly Part Window = new(
        RoundRect(-19, 190, 38, 52, 18),
        new Fall(190, 240, Ray, Hex("#FFC94E")),
        new Seam(Svg("M 0,190 L 0,244 M -20,218 L 20,218"), GoldDark, 5)
    );

    /// <summary>Her hair is light, like the rest of it that the wind takes.</summary>
    private static readonly Part Fringe = new(
        Svg(
            "M -112,-92 C -50,-104 50,-104 112,-92 C 122,-64 124,-40 120,-14 C 108,-40 88,-56 60,-60 C 34,-64 10,-72 -10,-90 C -26,-66 -58,-52 -90,-42 C -104,-38 -114,-28 -120,-12 C -124,-40 -122,-64 -112,-92 Z"
        ),
        new Fall(-100, -14, Hex("#FFC94E"), Hex("#FFE07A"), Ray),
        new Shade(GoldDark.Opacity(.4f), -10, -7),
        new Gleam(Svg("M -92,-60 C -84,-64 -76,-68 -68,-72"), 9, .8f)
    );

    private static readonly Part Roof = new(
        Svg(
            "M -134,-84 C -116,-92 -110,-104 -100,-124 C -80,-166 -42,-192 0,-194 C 42,-192 80,-166 100,-124 C 110,-104 116,-92 134,-84 C 144,-76 136,-66 122,-68 C 44,-88 -44,-88 -122,-68 C -136,-66 -144,-76 -134,-84 Z"
        ),
        new Fall(-200, -70, Hex("#6E98F0"), Navy),
        new Seam(
            Svg("M -6,-204 C -26,-160 -42,-126 -50,-80 M 6,-204 C 26,-160 42,-126 50,-80"),
            NavyDark.Opacity(.55f),
            6
        ),
        new Seam(Svg("M -144,-80 C -44,-104 44,-104 144,-80"), Cream, 8),
        new Shade(NavyDark.Opacity(.75f), -16, -12),
        new Gleam(Svg("M -84,-122 C -76,-140 -64,-154 -48,-164"), 12, .6f)
    );

    /// <summary>
    /// The circle reaches up to y -226 and the rod starts at -220, so the two overlap and the union
    /// gives one outline with one shade across it. The circle's lower edge, at -186, falls below
    /// the tip of the roof at -194. The roof is listed later in Body and covers that part, which
    /// seats the ball on it.
    /// </summary>
    private static readonly Part Ball = new(
        Union(Circle(0, -206, 20), Capsule(0, -220, 0, -250, 5)),
        new Flat(Gold),
        new Shade(GoldDark, -5, -6)
    );

    /// <summary>Beams do what they like with the wind, and go out with her.</summary>
    private static Limb Beam(int side) =>
        new()
        {
            X = 126 * side,
            Y = -18,
            Rest = 128 * side,
            Turn = new(Flourish: -52 * side, FlameSway: 9, Sway: 7),
            Curl = new(FlameSway: .0016f, Slip: .006f * side),
            Grow = new(Flourish: .12f, Slip: -.5f),
            Halo = new(Ray, .5f, 22),
            Parts =
            [
                new(
                    Svg("M -13,4 L -56,-158 C -36,-178 36,-178 56,-158 L 13,4 Z"),
                    new Fall(-170, 0, Hex("#FFE07A"), Ray, Hex("#FFFFFF")),
                    new Patch(
                        Svg("M 0,0 L -22,-190 L 22,-190 Z"),
                        new Flat(Hex("#FFFFFF").Opacity(.75f))
                    ),
                    new Shade(GoldDark.Opacity(.35f), -8, 0)
                ),
                new(RoundRect(-23, -16, 46, 24, 10), new Flat(Coral), new Shade(CoralDark, -7, -5)),
            ],
        };

    /// <summary>It comes for the wrong notes.</summary>
    private static readonly Limb Gull = new()
    {
        Y = -224,
        Scale = 0,
        Grow = new(Slip: 1.08f),
        Turn = new(Sway: 6),
        Outline = Puppet.HeavyLine * .75f,
        Parts =
        [
            new(Union(Capsule(-12, -8, -12, 8, 4), Capsule(10, -8, 10, 8, 4)), new Flat(Coral))
            {
                // Switched off for the two legs here and for the eye further down, while the
                // gull's body, wing and beak keep the default. The legs come first in the list so
                // that the body covers their upper ends.
                Line = false,
            },
            new(
                Svg(
                    "M 78,-34 C 58,-62 26,-58 4,-60 C -2,-96 -52,-104 -60,-68 C -62,-40 -52,-6 -6,-4 C 30,-2 50,-14 78,-34 Z"
                ),
                new Flat(Hex("#FFFFFF")),
                new Shade(Hex("#A8B4E0"), -8, -8)
            ),
            new(
                Svg("M 86,-38 C 58,-56 28,-54 6,-48 C 8,-24 44,-14 86,-38 Z"),
                new Flat(Hex("#93A2D8")),
                new Shade(NavyDark.Opacity(.5f), -6, -5)
            ),
            new(Svg("M -52,-76 L -92,-62 C -94,-54 -88,-50 -82,-51 L -54,-56 Z"), new Flat(Amber)),
            new(Circle(-36, -72, 5.5f), new Flat(Outline)) { Line = false },
        ],
    };

    /// <summary>
    /// Root equals the y of the tower's foot corners, 258, so change both together. The beams point
    /// up as drawn, and Rest turns them 128 outwards and down like pigtails. The side of -1 or 1
    /// mirrors that and the Flourish swing: at Flourish 1 the right beam comes to 128 - 52 = 76 and
    /// the left to -76, before any sway. The sway weights have no side, so both beams swing the
    /// same way. The gull has Scale 0 and grows by Slip alone, which is 1 in Move.Miss and unset in
    /// the other poses.
    /// </summary>
    private static readonly Limb Body = new()
    {
        Root = 258,
        Curl = new(Lean: .0011f),
        Stretch = .64f,
        Thin = .45f,
        Halo = new(Ray, .6f),
        CarriesFace = true,
        Behind = [Beam(-1), Beam(1), Trim.Wisp(0, -210), Gull],
        Parts = [Glass, Fringe, Tower, Window, Gallery, Ball, Roof],
    };

    /// <summary>
    /// Lift weighs Hop by -1, so the 30 in Move.Hey becomes -30, which cancels the hop and leaves
    /// the rock in place while she jumps. Y = 48 puts its lower corners at 298 and its top near
    /// 240, above the tower's foot at 258, so the foot stays hidden behind it. A higher hop would
    /// need a check that the foot doesn't show.
    /// </summary>
    private static readonly Limb Rock = new()
    {
        Y = 48,
        Lift = new(Hop: -1),
        Parts =
        [
            new(
                Svg(
                    "M -172,250 C -176,222 -150,204 -120,206 C -104,188 -62,188 -44,200 C -16,188 28,188 46,200 C 72,186 106,190 122,206 C 152,204 178,224 172,250 C 100,264 -100,264 -172,250 Z"
                ),
                new Fall(190, 262, Hex("#7FDCE8"), Hex("#3C8FD0"), Hex("#2C55A8")),
                new Seam(
                    Svg(
                        "M -150,226 C -126,214 -108,218 -96,228 C -78,212 -52,212 -36,226 C -14,212 16,212 34,226 C 54,212 80,214 96,228 C 112,216 134,216 150,228"
                    ),
                    Hex("#F4FFFF"),
                    9
                ),
                new Shade(NavyDark.Opacity(.5f), -14, -8)
            ),
        ],
    };

    /// <summary>The ends of her concertina.</summary>
    private static readonly Part[] Plate =
    [
        new(
            RoundPolygon(9, (-24, -42), (24, -42), (46, 0), (24, 42), (-24, 42), (-46, 0)),
            new Fall(-42, 42, Hex("#FFE39A"), Hex("#EE9C48")),
            new Shade(GoldDark.Opacity(.7f), -8, -8)
        ),
    ];

    /// <summary>
    /// The outer limb has no shapes of its own; it only holds the lighthouse and the rock side by
    /// side, so the rock doesn't lean or stretch with her. The rock is listed second to lie on top.
    /// The face's Y of -18 is in the space of the lighthouse limb and falls near the middle of the
    /// glass, which runs from -104 to 72. Held takes the plate drawn for the hands, and Bellows the
    /// colours and size of the folds.
    /// </summary>
    private static readonly Figure Figure = new()
    {
        Body = new() { Front = [Body, Rock] },
        Face = new()
        {
            X = 0,
            Y = -18,
            Slide = 15,
            Drop = 9,
            EyeGap = 46,
            EyeWidth = 22,
            EyeHeight = 31,
            Lashes = true,
            MouthY = 40,
            MouthSize = .88f,
            Iris = Hex("#3C78D0"),
            Cheek = Hex("#FF7A66"),
            CheekGap = 78,
            CheekY = 28,
            BrowY = 46,
            BrowLength = 13,
            BrowWidth = 8,
        },
        Hands = new(Hex("#FFF3CE"), Hex("#EFB070"))
        {
            Held = Plate,
            Bellows = new(Hex("#FF8C78"), Hex("#C83A5C"), Hex("#8E2450"), 70),
        },
    };

    /// <summary>
    /// This Held is a function from pose to pose, unlike the Held of Hands, which is a list of
    /// parts. It works through "with" expressions, so the pose in Moves stays as it was. In
    /// Move.Left the hands go from -252 and 34 to -290.24 and 46.08, and the gap from 286 to
    /// 336.32. That widening needs the left hand's X negative and the right's positive, as in each
    /// pose below; a hand across the middle would be pushed by the 8 against its own scaling.
    /// Flourish rises by .35, so Move.Down's -.25 turns into .1.
    /// </summary>
    public static readonly Character Character = new()
    {
        Id = "skerry",
        Name = "Skerry",
        Role = Role.Girlfriend,
        Figure = Figure,
        Bounce = new(Lean: .22f, Squash: .05f, Flourish: .12f),
        Size = 1.2f,
        LeavesTheGround = false,
        // The longer the note, the longer the concertina.
        Held = pose =>
            pose with
            {
                Lean = pose.Lean * 1.1f,
                Flourish = pose.Flourish + .35f,
                LeftHand = pose.LeftHand with { X = pose.LeftHand.X * 1.12f - 8 },
                RightHand = pose.RightHand with { X = pose.RightHand.X * 1.12f + 8 },
            },
        Badge = new(Hex("#FFE27A"), Hex("#4A9AD0"), Hex("#2C4A9E"))
        {
            Reach = 168,
            Y = 34,
            PopWidth = 1.05f,
            PopFrom = .3f,
            Winning = new()
            {
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
                Flourish = .3f,
            },
            Beaten = new()
            {
                Eyes = Eyes.Shut,
                Mouth = Mouth.Frown,
                Flame = 0,
                Dim = 1,
            },
        },
        Moves = new()
        {
            [Move.Idle] = new()
            {
                Sway = .25f,
                FlameSway = .2f,
                LeftHand = new(-100, 168, -8, Grip.Mitt),
                RightHand = new(100, 168, 8, Grip.Mitt),
            },
            [Move.Left] = new()
            {
                Lean = -1,
                Turn = -1,
                Sway = .8f,
                FlameSway = .8f,
                Flourish = .5f,
                Mouth = Mouth.Mew,
                LeftHand = new(-252, 52, -50, Grip.Mitt),
                RightHand = new(34, 180, 10, Grip.Mitt),
            },
            [Move.Down] = new()
            {
                Stretch = -.15f,
                Nod = .9f,
                Flourish = -.25f,
                Flame = .8f,
                Eyes = Eyes.Calm,
                Mouth = Mouth.Oo,
                LeftHand = new(-62, 186, -4, Grip.Mitt),
                RightHand = new(62, 186, 4, Grip.Mitt),
            },
            [Move.Up] = new()
            {
                Stretch = .1f,
                Nod = -.9f,
                Flourish = .8f,
                Mouth = Mouth.Oh,
                LeftHand = new(-158, -206, -46, Grip.Mitt),
                RightHand = new(158, -206, 46, Grip.Mitt),
                Brows = true,
                BrowLift = 8,
            },
            [Move.Right] = new()
            {
                Lean = 1,
                Turn = 1,
                Sway = -.8f,
                FlameSway = -.8f,
                Flourish = .5f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
                LeftHand = new(-34, 180, -10, Grip.Mitt),
                RightHand = new(252, 52, 50, Grip.Mitt),
            },
            [Move.Miss] = new()
            {
                Lean = -.2f,
                Stretch = -.05f,
                Nod = -.7f,
                Slip = 1,
                Flame = 0,
                Dim = 1,
                Eyes = Eyes.Half,
                Mouth = Mouth.Frown,
                LeftHand = new(-150, 198, -30, Grip.Mitt),
                RightHand = new(150, 198, 30, Grip.Mitt),
            },
            [Move.Hey] = new()
            {
                Lean = .3f,
                Hop = 30,
                Sway = -.6f,
                FlameSway = -.5f,
                Flourish = 1,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Grin,
                LeftHand = new(-216, 60, -40, Grip.Mitt),
                RightHand = new(216, 40, 40, Grip.Mitt),
            },
            [Move.DanceLeft] = new()
            {
                Lean = -.35f,
                Turn = -.4f,
                Nod = .5f,
                Stretch = -.06f,
                Flourish = -.1f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Cat,
                LeftHand = new(-74, 172, -10, Grip.Mitt),
                RightHand = new(58, 188, 6, Grip.Mitt),
            },
            [Move.DanceRight] = new()
            {
                Lean = .35f,
                Turn = .4f,
                Nod = .2f,
                Stretch = .02f,
                Flourish = .4f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Cat,
                LeftHand = new(-162, 160, -22, Grip.Mitt),
                RightHand = new(178, 134, 28, Grip.Mitt),
            },
        },
    };
}
