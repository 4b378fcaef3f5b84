/*
 * Builds one opponent as still data, with a small picture show inside it. A pose in Moves names a
 * picture by number and opens the light with Flourish or Slip; the Light limb holds one silhouette
 * for each number, made by Thrown, and the one that matches is the one meant to show. Body, face
 * and hands are put together in Figure, and Character adds the poses and the change made while a
 * note is held. Static fields are filled from top to bottom, so colours and shapes must stand
 * above the limbs that use them.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>
/// A rival from out of town: a magic lantern who throws a monster for every note. One of his slides is of a duckling, and it
/// always slips in when he misses.
/// </summary>
public static class DoctorUmber
{
    /// <summary>
    /// These numbers tie a pose to its silhouette: the same constant goes to Thrown and to the
    /// Picture of a move, here Move.Left. They start at 1 and must differ, or two shadows would
    /// answer to one pose.
    /// </summary>
    private const int Bat = 1;
    /// <summary>
    /// Thrown in Move.Down.
    /// </summary>
    private const int Spider = 2;
    /// <summary>
    /// Thrown in Move.Up.
    /// </summary>
    private const int Wolf = 3;
    /// <summary>
    /// Thrown in Move.Right.
    /// </summary>
    private const int Ghost = 4;
    /// <summary>
    /// Thrown in Move.Hey; not to be confused with Mouth.Grin, which is a face.
    /// </summary>
    private const int Grin = 5;
    /// <summary>
    /// Thrown in Move.Miss, where Slip and not Flourish opens the light.
    /// </summary>
    private const int Duck = 6;

    /// <summary>
    /// The lacquer and brass tones are used as runs from light to dark; Shadow is the single flat
    /// colour of the thrown pictures.
    /// </summary>
    private static readonly SKColor Lacquer = Hex("#4C2F78"),
        LacquerDark = Hex("#2C1A54"),
        LacquerLight = Hex("#7650A8"),
        Brass = Hex("#F2B84E"),
        BrassLight = Hex("#FFE39A"),
        BrassDark = Hex("#A8502E"),
        Shadow = Hex("#38134A");

    /// <summary>
    /// Its radius of 110 is 6 more than the hole in Case, so the edge is tucked under and no gap
    /// shows.
    /// </summary>
    private static readonly Part Lens = new(
        Circle(0, 16, 110),
        new Lit(0, 20, 132, Hex("#FFFBE0"), Hex("#FFE894"), Hex("#FF9E48"), Hex("#D8324E")),
        new Shade(Hex("#7A1440").Opacity(.4f), -14, -12),
        new Gleam(Svg("M -86,-8 C -80,-30 -70,-42 -56,-52 M -88,16 L -88,17"), 12)
    );

    /// <summary>
    /// The hole is cut right through, which lets the Lens listed before it be seen. It shares its
    /// centre, 0, 16, with Lens and Rim, so all three must move together.
    /// </summary>
    private static readonly Part Case = new(
        Svg(
                "M -98,-116 C -40,-124 40,-124 98,-116 C 118,-118 144,-134 160,-158 C 172,-166 178,-156 176,-144 C 170,-96 156,-20 142,118 C 140,134 130,144 112,145 C 40,150 -40,150 -112,145 C -130,144 -140,134 -142,118 C -156,-20 -170,-96 -176,-144 C -178,-156 -172,-166 -160,-158 C -144,-134 -118,-118 -98,-116 Z"
            )
            .Without(Circle(0, 16, 104)),
        new Fall(-124, 146, LacquerLight, Lacquer, LacquerDark),
        new Seam(
            Svg(
                "M -140,-100 L -140,-99 M 140,-100 L 140,-99 M -120,122 L -120,123 M 120,122 L 120,123"
            ),
            BrassLight,
            13
        ),
        new Shade(Hex("#1C0F3C").Opacity(.6f), -18, -12),
        new Gleam(Svg("M -146,-62 L -138,6"), 8, .5f)
    );

    /// <summary>
    /// The inner radius equals that of the hole in Case, so the ring hides the cut edge and covers
    /// 20 of the lacquer around it.
    /// </summary>
    private static readonly Part Rim = new(
        Ring(0, 16, 124, 104),
        new Fall(-110, 140, BrassLight, Brass, BrassDark)
    );

    /// <summary>
    /// Only the position depends on side; the drawing is the same for both feet and is not
    /// mirrored. Its top, at 134, is hidden by the case, which reaches to about 145.
    /// </summary>
    private static Limb Claw(int side) =>
        new()
        {
            X = 92 * side,
            Y = 142,
            Parts =
            [
                new(
                    Svg(
                        "M -30,-8 L 30,-8 C 36,8 40,20 40,32 C 32,36 26,30 24,22 C 20,34 12,40 4,38 C -2,38 -6,32 -6,24 C -12,36 -22,40 -30,36 C -38,28 -34,8 -30,-8 Z"
                    ),
                    new Fall(-8, 38, BrassLight, Brass, BrassDark)
                ),
            ],
        };

    /// <summary>A chimney, worn like the hat of a showman.</summary>
    private static readonly Limb Hat = new()
    {
        X = 62,
        Y = -114,
        Rest = 9,
        Scale = .94f,
        Turn = new(Flourish: 7, Sway: -4),
        Lift = new(Stretch: 190, Slip: 26),
        Curl = new(FlameSway: .001f),
        Behind = [Trim.Wisp(0, -140)],
        Parts =
        [
            new(
                Svg(
                    "M -44,4 L -50,-112 L -60,-146 L -30,-128 L 0,-150 L 30,-128 L 60,-146 L 50,-112 L 44,4 Z"
                ),
                new Fall(-150, 0, LacquerLight, Lacquer, LacquerDark),
                new Patch(Svg("M -70,-34 L 70,-34 L 70,-8 L -70,-8 Z"), new Flat(Hex("#D8324E"))),
                new Seam(
                    Svg("M -24,-104 L -24,-60 M 0,-104 L 0,-60 M 24,-104 L 24,-60"),
                    Hex("#FFB05A"),
                    9
                ),
                new Shade(Hex("#1C0F3C").Opacity(.6f), -14, -4)
            ),
            new(
                RoundRect(-86, -12, 172, 26, 13),
                new Flat(Lacquer),
                new Shade(LacquerDark, -10, -6)
            ),
        ],
    };

    /// <summary>Runs through him from side to side and changes the picture.</summary>
    private static readonly Limb Slide = new()
    {
        Y = -64,
        Rest = 90,
        Front =
        [
            new()
            {
                // Lift moves a limb along its parent's upright, so the parent is turned by 90 to
                // make that run sideways, and this -90 turns the drawing level again. A Lean of 1
                // shifts it by 34. The trailing end then stands at 206 - 34 = 172, still clear of
                // the case, which is about 165 wide on each side here; a larger weight would pull
                // it inside.
                Rest = -90,
                Lift = new(Lean: 34, Slip: 20),
                Parts =
                [
                    new(
                        RoundRect(-206, -32, 412, 64, 12),
                        new Fall(-32, 32, Hex("#E0A060"), Hex("#9C5038")),
                        new Patch(Circle(-177, 0, 19), new Flat(BrassLight)),
                        new Patch(Circle(177, 0, 19), new Flat(BrassLight)),
                        new Shade(Hex("#5E2438").Opacity(.5f), -8, -8)
                    ),
                ],
            },
        ],
    };

    /// <summary>
    /// A bare silhouette: no outline, no line, one flat colour. It hangs in Light, so it grows and
    /// shrinks with the light. Sway and FlameSway add up in its turn: Move.Left has .8 of each,
    /// which gives 4 + 3.2 = 7.2, and Move.Right the same the other way.
    /// </summary>
    private static Limb Thrown(int picture, SKPath shape) =>
        new()
        {
            Y = -14,
            Picture = picture,
            Turn = new(Sway: 5, FlameSway: 4),
            Outline = 0,
            Parts = [new(shape, new Flat(Shadow)) { Line = false }],
        };

    /// <summary>
    /// Joins a half to its mirror image about x = 0. The half should reach a little past the
    /// middle, as the bat does with -1, so that the two overlap and leave no hairline.
    /// </summary>
    private static SKPath Both(string half) => Union(Svg(half), Svg(half).Mirrored());

    /// <summary>
    /// The eyes are cut after the halves are joined and are holes, so the light shines through
    /// them.
    /// </summary>
    private static readonly SKPath BatShape = Both(
            "M -1,-46 L 10,-40 L 20,-66 L 27,-36 C 52,-58 86,-62 116,-40 C 96,-34 88,-20 86,2 C 70,-10 54,-4 48,16 C 36,6 20,10 0,38 L -1,38 Z"
        )
        .Without(Oval(-11, -24, 5, 7), Oval(11, -24, 5, 7));

    /// <summary>
    /// The thread starts at -128, which Thrown's offset of -14 takes to -142. That is beyond the
    /// light's radius of 132, so it seems to come down from outside.
    /// </summary>
    private static readonly SKPath SpiderShape = Union(
            Capsule(0, -128, 0, -40, 2.5f),
            Oval(0, -12, 34, 38),
            Circle(0, 26, 21),
            Rope(
                "M -20,-6 C -50,-40 -66,-50 -80,-6 M -20,4 C -60,-10 -84,-6 -92,36 M -14,16 C -46,14 -62,26 -64,58 M -24,-22 C -46,-62 -58,-76 -84,-62 M 20,-6 C 50,-40 66,-50 80,-6 M 20,4 C 60,-10 84,-6 92,36 M 14,16 C 46,14 62,26 64,58 M 24,-22 C 46,-62 58,-76 84,-62",
                10
            )
        )
        .Without(Circle(-8, 28, 5), Circle(8, 28, 5));

    /// <summary>
    /// One outline with the jagged jaw in it, looking left. Its far lower corner, 96, 96, lands at
    /// 96, 82 in the light, about 126 from the middle and so just inside 132.
    /// </summary>
    private static readonly SKPath WolfShape = Svg(
            "M 96,96 C 100,36 92,-8 62,-38 L 66,-92 L 34,-62 L 22,-100 L 4,-60 C -20,-62 -48,-78 -82,-104 C -94,-110 -102,-100 -96,-90 L -84,-74 L -72,-78 L -68,-64 L -56,-68 L -50,-52 L -38,-50 C -46,-40 -52,-34 -60,-30 L -66,-42 L -74,-26 L -84,-36 L -88,-20 C -94,-8 -86,0 -74,0 C -52,2 -38,4 -26,12 C -20,40 -30,70 -44,96 Z"
        )
        .Without(Svg("M 26,-34 L -4,-40 L 10,-20 Z"));

    /// <summary>
    /// Both sides are written out in one closed outline, so a change on one side has to be repeated
    /// with the sign of x flipped.
    /// </summary>
    private static readonly SKPath GhostShape = Svg(
            "M 0,-104 C 44,-104 56,-66 56,-34 C 74,-40 88,-56 96,-70 C 108,-50 92,-10 58,6 C 60,34 70,50 84,62 C 56,72 44,56 34,64 C 22,78 8,76 0,64 C -8,76 -22,78 -34,64 C -44,56 -56,72 -84,62 C -70,50 -60,34 -58,6 C -92,-10 -108,-50 -96,-70 C -88,-56 -74,-40 -56,-34 C -56,-66 -44,-104 0,-104 Z"
        )
        .Without(Oval(-20, -52, 9, 14), Oval(20, -52, 9, 14), Oval(0, -16, 12, 17));

    /// <summary>
    /// The horns start just inside the head, with base points about 85 and 80 from its centre
    /// against a radius of 86, so the union fuses them. Eyes and mouth are cut from the finished
    /// whole.
    /// </summary>
    private static readonly SKPath GrinShape = Union(
            Circle(0, 4, 86),
            Svg("M -78,-30 C -104,-60 -100,-92 -84,-108 C -80,-80 -60,-64 -34,-68 Z"),
            Svg("M 78,-30 C 104,-60 100,-92 84,-108 C 80,-80 60,-64 34,-68 Z")
        )
        .Without(
            Svg("M -52,-36 L -12,-18 L -46,-6 Z"),
            Svg("M 52,-36 L 12,-18 L 46,-6 Z"),
            Svg(
                "M -62,10 L -44,22 L -34,8 L -18,26 L 0,10 L 18,26 L 34,8 L 44,22 L 62,10 C 56,42 30,52 0,52 C -30,52 -56,42 -62,10 Z"
            )
        );

    /// <summary>He was small himself once.</summary>
    private static readonly SKPath DuckShape = Union(
            Circle(-20, -40, 36),
            Svg("M -50,-46 L -88,-38 C -94,-30 -84,-24 -76,-24 L -46,-24 Z"),
            Svg("M -34,-10 C 10,-10 40,14 84,-22 C 92,30 62,62 10,62 C -36,62 -62,34 -34,-10 Z"),
            Rope("M -22,-70 C -20,-86 -10,-92 0,-90 M -14,-70 C -8,-80 2,-82 8,-78", 6)
        )
        .Without(Circle(-30, -48, 6), Rope("M 6,18 C 22,34 44,28 54,14", 6));

    /// <summary>The light he throws, behind him, so that his shadows loom.</summary>
    private static readonly Limb Light = new()
    {
        X = -72,
        Y = -164,
        Scale = 0,
        Grow = new(Flourish: 1, Slip: 1),
        Halo = new(Hex("#FFC45A"), .7f, 30),
        Parts =
        [
            new(
                Circle(0, 0, 132),
                new Lit(
                    0,
                    -10,
                    140,
                    Hex("#FFFFEE"),
                    Hex("#FFF3B4"),
                    Hex("#FFC95A"),
                    Hex("#F58A40")
                ),
                new Seam(Circle(0, 0, 118), Hex("#FFFBE0").Opacity(.6f), 5)
            ),
        ],
        Front =
        [
            Thrown(Bat, BatShape),
            Thrown(Spider, SpiderShape),
            Thrown(Wolf, WolfShape),
            Thrown(Ghost, GhostShape),
            Thrown(Grin, GrinShape),
            Thrown(Duck, DuckShape),
        ],
    };

    /// <summary>
    /// Behind runs from back to front: Light comes first so that hat, slide and claws stand before
    /// it. Slide is there too, so that the case hides its middle and it seems to pass through.
    /// Parts must stay in the order Lens, Case, Rim, as each covers the edge of the one before.
    /// </summary>
    private static readonly Figure Figure = new()
    {
        Body = new()
        {
            Root = 146,
            Curl = new(Lean: .0016f),
            Stretch = 1,
            Thin = .5f,
            Halo = new(Hex("#FF8A4A"), .6f),
            CarriesFace = true,
            Behind = [Light, Hat, Slide, Claw(-1), Claw(1)],
            Parts = [Lens, Case, Rim],
        },
        Face = new()
        {
            X = 0,
            Y = 8,
            Slide = 15,
            Drop = 9,
            EyeGap = 44,
            EyeWidth = 23,
            EyeHeight = 32,
            RestingEyes = Eyes.Angry,
            RestingMouth = Mouth.Smirk,
            MouthY = 46,
            MouthSize = .9f,
            Iris = Hex("#C0284A"),
            Lid = Hex("#FF9E48"),
            Cheek = Hex("#F0484E"),
            CheekGap = 76,
            CheekY = 30,
            BrowY = 46,
        },
        Hands = new(Hex("#FFF6E6"), Hex("#C8A8C0")),
    };

    /// <summary>
    /// Light has a Scale of 0 and grows by Flourish plus Slip, so a pose with a Picture needs one
    /// of them to be seen. Move.Miss uses a Slip of .9, which also shifts the slide and pushes up
    /// the hat, while Move.Idle sets neither. Held works on a copy and keeps the Picture: for
    /// Move.Left, Lean goes from -1 to -1.1, Flourish from 1 to 1.18 and Sway from .8 to 1.6, so
    /// the shadow gets larger and tilts further.
    /// </summary>
    public static readonly Character Character = new()
    {
        Id = "umber",
        Name = "Doctor Umber",
        Role = Role.Opponent,
        Figure = Figure,
        Bounce = new(Lean: .26f, Squash: .05f, Loose: .8f),
        Size = 1.04f,
        Badge = new(Hex("#A97BF5"), Hex("#FF9A52"), Hex("#B42C56"))
        {
            Reach = 204,
            Y = 34,
            PopWidth = 1.1f,
            PopFrom = .36f,
            Winning = new() { Eyes = Eyes.Angry, Mouth = Mouth.Fang },
            Beaten = new()
            {
                Eyes = Eyes.Sad,
                Mouth = Mouth.Wobble,
                Flame = 0,
                Dim = 1,
            },
        },
        // His monsters grow for as long as he is let.
        Held = pose =>
            pose with
            {
                Lean = pose.Lean * 1.1f,
                Flourish = pose.Flourish * 1.18f,
                Sway = pose.Sway + .8f,
            },
        Moves = new()
        {
            [Move.Idle] = new()
            {
                Sway = .25f,
                FlameSway = .2f,
                LeftHand = new(-52, 128, 50, Grip.Point, .92f),
                RightHand = new(52, 128, -50, Grip.Point, .92f),
            },
            [Move.Left] = new()
            {
                Lean = -1,
                Turn = -1,
                Sway = .8f,
                FlameSway = .8f,
                Flourish = 1,
                Picture = Bat,
                Mouth = Mouth.Fang,
                LeftHand = new(-226, -6, -70, Grip.Open),
                RightHand = new(172, 90, 40, Grip.Fist),
            },
            [Move.Down] = new()
            {
                Stretch = -.17f,
                Nod = .9f,
                Flourish = 1,
                Picture = Spider,
                Eyes = Eyes.Half,
                Mouth = Mouth.Oo,
                LeftHand = new(-196, 74, -150, Grip.Open),
                RightHand = new(196, 74, 150, Grip.Open),
            },
            [Move.Up] = new()
            {
                Stretch = .08f,
                Nod = -.9f,
                Flourish = 1.04f,
                Picture = Wolf,
                Mouth = Mouth.Howl,
                LeftHand = new(-214, -88, -30, Grip.Open),
                RightHand = new(206, -88, 30, Grip.Open),
            },
            [Move.Right] = new()
            {
                Lean = 1,
                Turn = 1,
                Sway = -.8f,
                FlameSway = -.8f,
                Flourish = 1,
                Picture = Ghost,
                Mouth = Mouth.Ee,
                LeftHand = new(-172, 90, -40, Grip.Fist),
                RightHand = new(226, -6, 70, Grip.Open),
            },
            [Move.Miss] = new()
            {
                Lean = .25f,
                Stretch = -.05f,
                Slip = .9f,
                Picture = Duck,
                Flame = 0,
                Dim = .82f,
                Eyes = Eyes.Sad,
                Mouth = Mouth.Wobble,
                LeftHand = new(-190, -166, 26, Grip.Open),
                RightHand = new(192, -70, 30, Grip.Open),
            },
            [Move.Hey] = new()
            {
                Lean = -.3f,
                Hop = 20,
                Flourish = 1.1f,
                Sway = .5f,
                FlameSway = .4f,
                Picture = Grin,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Yell,
                LeftHand = new(-216, -40, -50, Grip.Open),
                RightHand = new(216, -40, 50, Grip.Open),
            },
        },
    };
}
