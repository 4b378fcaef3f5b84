/*
 * Describes a jar-shaped player as fixed data, from paper shapes through limbs to one public
 * Character. Small methods make the repeated pieces, wings, feelers, fireflies and sparks, and
 * most take a side or an angle to place each copy. Body gathers them round the jar, Figure wraps
 * Body in two pivots, and Character adds the poses. Flourish opens the wings and lets the
 * fireflies out, while Slip turns the jar over. Static fields fill in written order, so each must
 * stay below the fields it uses.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>
/// A tender player: a jam jar in which fireflies have moved in. They come out when he sings. Loses his head by standing on it.
/// </summary>
public static class Jam
{
    /// <summary>
    /// Shared between pieces, so a change spreads: Lemon colours both the feeler bulbs and the
    /// firefly halos, and Berry the lid's ribbon and dots as well as the mark on the tag. Keep them
    /// above the fields that read them.
    /// </summary>
    private static readonly SKColor Lemon = Hex("#EEFF7E"),
        Aqua = Hex("#8FE3DC"),
        Deep = Hex("#3D56C0"),
        Cloth = Hex("#FFF1DA"),
        Berry = Hex("#F0688C"),
        BerryDark = Hex("#A83A78"),
        Wing = Hex("#D8FBFF");

    /// <summary>A jar of night, with light in it.</summary>
    private static readonly Part Glass = new(
        Svg(
            "M -84,-132 L 84,-132 C 92,-132 94,-122 92,-114 L 88,-98 C 122,-82 142,-56 142,-14 L 142,72 C 142,118 112,134 80,136 C 28,140 -28,140 -80,136 C -112,134 -142,118 -142,72 L -142,-14 C -142,-56 -122,-82 -88,-98 L -92,-114 C -94,-122 -92,-132 -84,-132 Z"
        ),
        new Fall(-100, 136, Hex("#E9FDFF"), Hex("#A8E6F4"), Hex("#6CB4E8")),
        new Patch(
            Svg(
                "M -72,-92 C -24,-84 24,-84 72,-92 C 108,-76 126,-52 126,-12 L 126,66 C 126,104 102,116 74,118 C 26,122 -26,122 -74,118 C -102,116 -126,104 -126,66 L -126,-12 C -126,-52 -108,-76 -72,-92 Z"
            ),
            new Lit(0, 32, 158, Hex("#FFFFF0"), Hex("#F6FF9E"), Hex("#74D8C4"), Hex("#2F55C4"))
        ),
        Spark(-108, -28, 8),
        Spark(104, -44, 7),
        Spark(-62, -66, 6),
        Spark(70, -74, 5),
        Spark(114, 84, 7),
        new Shade(Hex("#22389E").Opacity(.4f), -20, -14),
        new Gleam(Svg("M -118,-8 L -118,44 M -117,70 L -117,71"), 13),
        new Gleam(Svg("M 116,-12 L 116,14"), 7, .5f)
    );

    /// <summary>
    /// Glass can call this from above because it is a method; a static field in this place would
    /// still be unset. Glass lists the sparks after its lit patch, so they lie on top. Keep them
    /// inside that patch, whose sides are at -126 and 126: the one at 114 with size 7 reaches 121.
    /// </summary>
    private static Patch Spark(float x, float y, float size) =>
        new(Circle(x, y, size), new Flat(Hex("#FFFFD0")));

    /// <summary>Hangs from the string.</summary>
    private static readonly Limb Tag = new()
    {
        X = 72,
        Y = -14,
        Rest = -16,
        Turn = new(Sway: 26, Slip: 170),
        Outline = Puppet.HeavyLine * .75f,
        Parts =
        [
            new(Rope("M 0,0 L 4,22", 6), new Flat(BerryDark)) { Line = false },
            new(
                RoundPolygon(6, (4, 14), (24, 28), (24, 66), (-16, 66), (-16, 28)),
                new Flat(Paper),
                new Patch(Circle(4, 46, 11), new Flat(Berry)),
                new Shade(Hex("#D8A880"), -6, -5)
            ),
        ],
    };

    /// <summary>Tied over the rim. It jumps like the lid of a kettle.</summary>
    private static readonly Limb Lid = new()
    {
        Y = -108,
        Turn = new(Flourish: 9, Sway: 5),
        Lift = new(Stretch: 190),
        Parts =
        [
            new(
                Svg(
                    "M -88,-22 C -84,-52 -44,-62 0,-62 C 44,-62 84,-52 88,-22 C 106,-8 116,10 118,24 C 104,38 92,24 82,32 C 70,42 58,26 46,34 C 34,44 22,28 10,36 C 2,40 -4,40 -10,36 C -22,28 -34,44 -46,34 C -58,26 -70,42 -82,32 C -92,24 -104,38 -118,24 C -116,10 -106,-8 -88,-22 Z"
                ),
                new Flat(Cloth),
                new Seam(
                    Svg(
                        "M -56,-38 L -56,-37 M -18,-46 L -18,-45 M 22,-46 L 22,-45 M 60,-38 L 60,-37 M -92,12 L -92,13 M -56,18 L -56,19 M -18,20 L -18,21 M 22,20 L 22,21 M 60,18 L 60,19 M 94,12 L 94,13"
                    ),
                    Berry,
                    17
                ),
                new Shade(BerryDark.Opacity(.4f), -14, -10)
            ),
            new(
                Svg(
                    "M -90,-28 C -30,-14 30,-14 90,-28 C 98,-24 98,-10 92,-6 C 30,8 -30,8 -92,-6 C -98,-10 -98,-24 -90,-28 Z"
                ),
                new Flat(Berry),
                new Shade(BerryDark, -12, -6)
            ),
        ],
        Front = [Tag],
    };

    /// <summary>
    /// The wing is drawn pointing up, and nearly all its points are fractions of length, so one
    /// drawing serves both sizes while the root stays at y 10. Side mirrors the place, Rest and
    /// most of the turn, but not the outline or the FlameSway flutter. For the right wing at 104,
    /// Up has Flourish 1 and Hop 34, so it turns by -20 - 10.2 and rises to about 74; Miss, with
    /// Slip .92, adds 22 and lets it droop to about 126.
    /// </summary>
    private static Limb WingOf(int side, float angle, float length) =>
        new()
        {
            X = 96 * side,
            Y = -6,
            Rest = angle * side,
            Turn = new(Flourish: -20 * side, Hop: -.3f * side, Slip: 24 * side, FlameSway: 6),
            Parts =
            [
                new(
                    Svg(
                        $"M 0,10 C {-length * .34f},{-length * .2f} {-length * .4f},{-length * .86f} {-length * .06f},{-length} C {length * .32f},{-length * .98f} {length * .36f},{-length * .3f} 0,10 Z"
                    ),
                    new Fall(-length, 0, Hex("#F6FFFF"), Wing, Aqua),
                    new Seam(
                        Svg(
                            $"M 0,0 C {-length * .06f},{-length * .4f} {-length * .04f},{-length * .6f} 0,{-length * .84f} M {length * .02f},{-length * .36f} L {length * .2f},{-length * .62f} M {-length * .04f},{-length * .3f} L {-length * .22f},{-length * .56f}"
                        ),
                        Hex("#5FB2D8"),
                        5
                    ),
                    new Shade(Hex("#5A8FE0").Opacity(.4f), -8, -8)
                ),
            ],
        };

    /// <summary>
    /// The root lies behind the lid, since Body puts feelers in Behind and the cloth reaches up to
    /// -108 - 62 = -170. The stalk bends outward with side and ends at (18, -58) on the right,
    /// inside the bulb centred on (20, -68) with radius 17, so no gap shows. The bulb's light is
    /// shifted by -4 on both sides, unmirrored, to come from one direction. Slip shrinks the
    /// feeler: at .92 in Miss, Grow takes off .41.
    /// </summary>
    private static Limb Feeler(int side) =>
        new()
        {
            X = 34 * side,
            Y = -160,
            Rest = 16 * side,
            Turn = new(FlameSway: 8),
            Curl = new(FlameSway: .006f, Flourish: .005f * side, Slip: .01f * side),
            Grow = new(Slip: -.45f),
            Outline = Puppet.HeavyLine * .7f,
            Parts =
            [
                new(
                    Rope($"M 0,14 C {-4 * side},-18 {2 * side},-40 {18 * side},-58", 9),
                    new Flat(Deep)
                )
                {
                    // Off for the thin stalk, as for the string of Tag; the bulb keeps the
                    // default.
                    Line = false,
                },
                new(
                    Circle(20 * side, -68, 17),
                    new Lit(20 * side - 4, -72, 20, Hex("#FFFFF0"), Lemon, Hex("#B4DC4A"))
                ),
            ],
        };

    /// <summary>Sits in the light of the jar, unseen, until it is let out.</summary>
    private static Limb Firefly(float angle, float far, float size) =>
        new()
        {
            Y = -10,
            Rest = angle,
            Turn = new(FlameSway: 5),
            Scale = 0,
            Grow = new(Flourish: 1),
            Front =
            [
                new()
                {
                    // The outer limb turns by angle and this one turns back by the same amount, so
                    // the firefly is carried out along a slant yet stays upright. For 40 and 256
                    // it lands about 165 to the side and 196 up from the outer limb. That limb's
                    // scale grows from 0 with Flourish and acts on distance and size alike: at .7,
                    // in Left, the fly is at 179 of its 256.
                    Y = -far,
                    Rest = -angle,
                    Scale = size,
                    Halo = new(Lemon, .8f, 16),
                    Outline = Puppet.HeavyLine * .5f,
                    Parts =
                    [
                        new(Oval(0, 0, 17, 10).At(-17, -14, degrees: 34), new Flat(Wing)),
                        new(Oval(0, 0, 17, 10).At(17, -14, degrees: -34), new Flat(Wing)),
                        new(Circle(0, -14, 10), new Flat(Deep)),
                        new(
                            Oval(0, 7, 18, 20),
                            new Lit(0, 8, 22, Hex("#FFFFFF"), Hex("#FBFFB0"), Hex("#D6F04E"))
                        ),
                    ],
                },
            ],
        };

    /// <summary>
    /// Order in Behind is depth: fireflies first, so the wings and feelers pass in front of them
    /// and the jar hides them all at rest. Lid stands in Front to cover the rim, and its Lift
    /// follows Stretch: .13 in Up raises it by .13 × 190, about 25.
    /// </summary>
    private static readonly Limb Body = new()
    {
        Root = 128,
        Stretch = 1,
        Thin = .6f,
        Curl = new(Lean: .0009f),
        Halo = new(Hex("#DDFF8A"), .6f),
        CarriesFace = true,
        Behind =
        [
            Firefly(-40, 256, 1.5f),
            Firefly(-14, 290, 1.35f),
            Firefly(14, 290, 1.6f),
            Firefly(40, 256, 1.4f),
            WingOf(-1, 104, 132),
            WingOf(1, 104, 132),
            WingOf(-1, 58, 184),
            WingOf(1, 58, 184),
            Feeler(-1),
            Feeler(1),
        ],
        Parts = [Glass],
        Front = [Lid],
    };

    /// <summary>
    /// The inner pivot turns the jar about y -20 by 180 × Slip, so Miss at .92 gives about 166
    /// degrees, nearly upside down. The outer one leans it about its foot at 130. Wisp is attached
    /// to the outer limb, so it leans with the jar but is not turned over. Tag has its own Slip
    /// weight of 170, adding about 156, which brings it close to a full turn and leaves it hanging
    /// downward. Each with works on a copy, so Body itself is unchanged.
    /// </summary>
    private static readonly Figure Figure = new()
    {
        Body = Trim.Pivot(
            130,
            new(Lean: 9),
            Trim.Pivot(-20, new(Slip: 180), Body) with
            {
                Lift = new(Slip: 28),
            }
        ) with
        {
            Behind = [Trim.Wisp(50, -316)],
        },
        Face = new()
        {
            X = 0,
            Y = 24,
            Slide = 22,
            Drop = 12,
            EyeGap = 52,
            EyeWidth = 24,
            EyeHeight = 33,
            MouthY = 38,
            MouthSize = .84f,
            RestingMouth = Mouth.Closed,
            Iris = Hex("#5B55C8"),
            Cheek = Hex("#FF86A0"),
            CheekGap = 90,
            CheekY = 32,
            BrowY = 48,
            BrowLength = 13,
            BrowWidth = 8,
        },
        Hands = new(Hex("#F2FFD0"), Hex("#8CCFA8")),
    };

    /// <summary>
    /// Held makes sure the fireflies are out: Flourish is raised to at least .4 and then gains .2,
    /// so Down goes from -.3 to .6 and Up from 1 to 1.2. FlameSway gains .4 whatever its sign, so
    /// Left goes from .9 to 1.3 but Right from -.9 to -.5. In Miss, Slip does the main work, as it
    /// drives the jar, tag, wings and feelers together.
    /// </summary>
    public static readonly Character Character = new()
    {
        Id = "jam",
        Name = "Jam",
        Role = Role.Player,
        Figure = Figure,
        Bounce = new(Lean: .3f, Squash: .05f, Hop: 10, Loose: .8f),
        Size = 1.2f,
        Held = pose =>
            pose with
            {
                Lean = pose.Lean * 1.1f,
                Hop = pose.Hop + 12,
                Flourish = Math.Max(pose.Flourish, .4f) + .2f,
                FlameSway = pose.FlameSway + .4f,
            },
        Badge = new(Hex("#D4F268"), Hex("#3F7FC0"), Hex("#2A3A92"))
        {
            Reach = 168,
            Y = 20,
            PopWidth = .74f,
            PopFrom = .3f,
            Winning = new() { Eyes = Eyes.Happy, Mouth = Mouth.Beam },
        },
        Moves = new()
        {
            [Move.Idle] = new()
            {
                Lean = -.08f,
                Sway = .2f,
                FlameSway = .2f,
                LeftHand = new(-46, 112, 34, Grip.Mitt, .86f),
                RightHand = new(46, 112, -34, Grip.Mitt, .86f),
            },
            [Move.Left] = new()
            {
                Lean = -1,
                Turn = -1,
                Sway = .8f,
                FlameSway = .9f,
                Flourish = .7f,
                Mouth = Mouth.Mew,
                LeftHand = new(-226, 26, -76, Grip.Open),
                RightHand = new(76, 108, -40, Grip.Mitt, .9f),
                Brows = true,
                BrowTilt = 10,
                BrowLift = 2,
            },
            [Move.Down] = new()
            {
                Stretch = -.17f,
                Nod = .9f,
                Flourish = -.3f,
                Eyes = Eyes.Calm,
                Mouth = Mouth.Oo,
                LeftHand = new(-64, 116, 40, Grip.Mitt, .9f),
                RightHand = new(64, 116, -40, Grip.Mitt, .9f),
            },
            [Move.Up] = new()
            {
                Stretch = .13f,
                Hop = 34,
                Nod = -.9f,
                Flourish = 1,
                Mouth = Mouth.Oh,
                LeftHand = new(-190, -24, -40, Grip.Open),
                RightHand = new(190, -24, 40, Grip.Open),
                Brows = true,
                BrowTilt = 12,
                BrowLift = 8,
            },
            [Move.Right] = new()
            {
                Lean = 1,
                Turn = 1,
                Sway = -.8f,
                FlameSway = -.9f,
                Flourish = .7f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Chuckle,
                LeftHand = new(-76, 108, 40, Grip.Mitt, .9f),
                RightHand = new(226, 26, 76, Grip.Open),
            },
            [Move.Miss] = new()
            {
                Slip = .92f,
                Sway = .6f,
                Flame = 0,
                Dim = 1,
                Eyes = Eyes.Shut,
                Mouth = Mouth.Wobble,
                LeftHand = new(-176, 112, -100, Grip.Open),
                RightHand = new(176, 112, 100, Grip.Open),
            },
            [Move.Hey] = new()
            {
                Lean = .3f,
                Turn = .2f,
                Hop = 44,
                Flourish = .85f,
                FlameSway = -.4f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
                LeftHand = new(-150, 66, -10, Grip.Mitt),
                RightHand = new(188, -92, 20, Grip.Open),
            },
        },
    };
}
