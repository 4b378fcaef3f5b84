/*
 * Draws a flower-shaped river lantern holding cymbals, and lists its poses in the public
 * Character. Petal makes each petal from an angle and a size, and Body stacks them behind and in
 * front of Bud, the round head that bears the face, all on a floating Pad. Figure wraps Body in a
 * pivot, so that the whole boat rocks while Bud also bends a little by itself. The moves open and
 * close the flower through Flourish. Fields must stay below those they use, because they are
 * initialised in order of text.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>
/// Another girlfriend: a river lantern. Rocks like a boat, opens and closes with the beat, marks it with finger
/// cymbals.
/// </summary>
public static class Posy
{
    /// <summary>
    /// Petal reads Lilac and Violet each time it is called from Body's initialiser, so these have
    /// to be set before Body is.
    /// </summary>
    private static readonly SKColor Lilac = Hex("#B79CFF"),
        Violet = Hex("#6E52D6"),
        Leaf = Hex("#4CC48A"),
        LeafDark = Hex("#1F7F78"),
        Gold = Hex("#FFD36B"),
        GoldDark = Hex("#D8792E");

    /// <summary>Petals spread around the foot of the flower, the outer ones furthest.</summary>
    private static Limb Petal(float angle, float y, float length, float half) =>
        new()
        {
            Y = y,
            Rest = angle,
            Turn = new(Flourish: angle * .4f, FlameSway: 4),
            Parts =
            [
                new(
                    Svg(
                        $"M 0,10 C {-half},{-length * .1f} {-half * .95f},{-length * .62f} 0,{-length} C {half * .95f},{-length * .62f} {half},{-length * .1f} 0,10 Z"
                    ),
                    new Fall(-length, 0, Lilac, Hex("#EFE6FF"), Hex("#FFF6EA")),
                    new Seam(
                        Svg($"M 0,{-length * .84f} L 0,{-length * .5f}"),
                        Violet.Opacity(.45f),
                        5
                    ),
                    new Shade(Violet.Opacity(.4f), -10, -8)
                ),
            ],
        };

    /// <summary>
    /// The base lies at y -98 + 8 = -90, below the top of the bud at -108. Since Bud keeps the
    /// flame in Behind, the lowest 18 units are hidden and the flame seems to rise from inside.
    /// </summary>
    private static readonly Limb Flame = new()
    {
        Y = -98,
        IsFlame = true,
        Curl = new(FlameSway: .006f),
        Halo = new(Amber, .5f, 20),
        Parts =
        [
            new(
                Svg(
                    "M 0,8 C -30,6 -38,-20 -24,-44 C -12,-62 -4,-72 2,-94 C 16,-70 36,-50 34,-24 C 32,-2 20,8 0,8 Z"
                ),
                new Fall(-90, 6, Hex("#FF9A4E"), Hex("#FFF3B8"))
            ),
        ],
    };

    /// <summary>Two young petals still lie over her head like a parted fringe.</summary>
    private static readonly Part Fringe = new(
        Svg(
            "M 0,-112 C 78,-112 122,-62 122,-6 C 118,-24 104,-38 88,-44 C 60,-52 22,-62 0,-88 C -22,-62 -60,-52 -88,-44 C -104,-38 -118,-24 -122,-6 C -122,-62 -78,-112 0,-112 Z"
        ),
        new Fall(-110, -10, Lilac, Hex("#D8C4FF"), Hex("#F6ECFF")),
        new Shade(Violet.Opacity(.4f), -12, -10),
        new Gleam(Svg("M -78,-66 C -68,-80 -56,-88 -42,-93"), 11, .7f)
    );

    /// <summary>
    /// Root is 100, just above the bottom of the bud at 104, so stretching works from the foot and
    /// the bud stays seated among the petals. Fringe follows the glowing globe in Parts because it
    /// lies over the forehead; its outline goes 2 to 4 units beyond the globe, so no pale edge
    /// shows around it.
    /// </summary>
    private static readonly Limb Bud = new()
    {
        Root = 100,
        Stretch = 1,
        Thin = .6f,
        Curl = new(Lean: .001f),
        CarriesFace = true,
        Behind = [Flame],
        Parts =
        [
            new(
                Svg(
                    "M 0,-108 C 76,-108 120,-56 120,2 C 120,66 70,104 0,104 C -70,104 -120,66 -120,2 C -120,-56 -76,-108 0,-108 Z"
                ),
                new Lit(0, 14, 150, Hex("#FFFFF2"), Hex("#FFF8D6"), Hex("#FFE6AE"), Hex("#F2B49A")),
                new Shade(Hex("#B2508C").Opacity(.3f), -16, -12)
            ),
            Fringe,
        ],
    };

    /// <summary>
    /// The rim is at y 128, with the upper edge arching to about 105 and the underside reaching
    /// 170. The petals are rooted at 104 to 138, so their feet rest on the pad.
    /// </summary>
    private static readonly Part Pad = new(
        Svg(
            "M -178,128 C -178,98 178,98 178,128 C 178,158 106,170 0,170 C -106,170 -178,158 -178,128 Z"
        ),
        new Fall(100, 168, Hex("#8CE6A8"), Leaf, LeafDark),
        new Shade(LeafDark.Opacity(.5f), -12, -9)
    );

    /// <summary>
    /// Order matters in Front: six long petals, then Bud, then five short ones that cover its lower
    /// edge. Petals come in pairs with opposite angles, apart from the single one at 0. Petal opens
    /// each by .4 of its resting angle for a Flourish of 1, so 66 gains 26.4, 20 gains 8 and the
    /// middle one stays put. The half argument sets the curve's control points, not the true width:
    /// 66 gives a petal about 48 wide on each side.
    /// </summary>
    private static readonly Limb Body = new()
    {
        Halo = new(Lilac, .4f),
        Behind = [Trim.Tassel(0, 162, Hex("#8CE6A8"), LeafDark, Gold, .9f)],
        Parts = [Pad],
        Front =
        [
            Petal(-66, 116, 226, 58),
            Petal(66, 116, 226, 58),
            Petal(-42, 108, 262, 64),
            Petal(42, 108, 262, 64),
            Petal(-20, 104, 290, 66),
            Petal(20, 104, 290, 66),
            Bud,
            Petal(-80, 130, 150, 46),
            Petal(80, 130, 150, 46),
            Petal(-46, 134, 92, 40),
            Petal(46, 134, 92, 40),
            Petal(0, 138, 62, 38),
        ],
    };

    /// <summary>
    /// The disc is centred 42 units above the grip and has a radius of 35, so it stands clear of
    /// the hand by 7. The inner ring is 2 units higher than the disc, which makes its boss look
    /// raised. Both hands get this one drawing through Held.
    /// </summary>
    private static readonly Part[] Cymbal =
    [
        new(
            Circle(2, -42, 35),
            new Fall(-66, -4, Hex("#FFEBA8"), Hex("#F7B03C")),
            new Shade(GoldDark.Opacity(.6f), -7, -7),
            new Seam(Circle(2, -44, 15), GoldDark, 5)
        ),
    ];

    /// <summary>
    /// The pivot is at y 160, near the underside of Pad, and takes the Lean of 12. Body itself has
    /// no Turn, so the rocking comes from this wrapper alone, and pad, petals and head tip together
    /// about the waterline. Replacing the wrapper with plain Body would leave only the bud's slight
    /// bend. The face is placed in Bud's coordinates, close to the middle of the globe.
    /// </summary>
    private static readonly Figure Figure = new()
    {
        Body = Trim.Pivot(160, new(Lean: 12), Body),
        Face = new()
        {
            X = 0,
            Y = -6,
            Slide = 16,
            Drop = 10,
            EyeGap = 46,
            EyeWidth = 21,
            EyeHeight = 29,
            Lashes = true,
            MouthY = 34,
            MouthSize = .78f,
            Iris = Hex("#6E62D8"),
            Cheek = Hex("#FF7F86"),
            CheekGap = 76,
            CheekY = 26,
            BrowY = 44,
            BrowLength = 12,
            BrowWidth = 7,
        },
        Hands = new(Hex("#FFEFD0"), Hex("#F0A888")) { Held = Cymbal },
    };

    /// <summary>
    /// Flourish is the openness of the flower, from -.6 in the badge to .75 in Miss. At those
    /// values a petal resting at 66 stands at about 50 and 86. The three badge poses each set -.6
    /// themselves; one without it would spread the petals, up to 290 long, far beyond the badge's
    /// Reach of 170. Left and Right mirror each other in body and hands. The dance moves do not:
    /// the cymbals meet low at y 172 in DanceLeft, and overhead at -184 and -178 in DanceRight,
    /// with angles of 60 and -60 turning them to face each other.
    /// </summary>
    public static readonly Character Character = new()
    {
        Id = "posy",
        Name = "Posy",
        Role = Role.Girlfriend,
        Figure = Figure,
        Bounce = new(Lean: .3f, Squash: .03f, Flourish: .25f),
        Badge = new(Lilac, Hex("#4A6AC8"), Hex("#2A2F8A"))
        {
            Reach = 170,
            Y = 26,
            PopWidth = .98f,
            PopFrom = .2f,
            Ordinary = new() { Flourish = -.6f, FlameSway = .15f },
            Winning = new()
            {
                Flourish = -.6f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
            },
            Beaten = new()
            {
                Eyes = Eyes.Shut,
                Mouth = Mouth.Wobble,
                Flourish = -.6f,
                Flame = 0,
                Dim = 1,
            },
        },
        Moves = new()
        {
            [Move.Idle] = new()
            {
                Lean = -.12f,
                Sway = .2f,
                FlameSway = .15f,
                LeftHand = new(-188, 84, -24, Grip.Mitt),
                RightHand = new(188, 84, 24, Grip.Mitt),
            },
            [Move.Left] = new()
            {
                Lean = -1,
                Turn = -1,
                Sway = .9f,
                FlameSway = .9f,
                Flourish = .2f,
                Mouth = Mouth.Mew,
                LeftHand = new(-236, 34, -60, Grip.Mitt),
                RightHand = new(150, 44, 10, Grip.Mitt),
            },
            [Move.Down] = new()
            {
                Stretch = -.14f,
                Nod = .8f,
                Flourish = -.34f,
                Flame = .7f,
                Eyes = Eyes.Calm,
                Mouth = Mouth.Oo,
                LeftHand = new(-134, 124, -70, Grip.Mitt),
                RightHand = new(134, 124, 70, Grip.Mitt),
            },
            [Move.Up] = new()
            {
                Stretch = .08f,
                Hop = 24,
                Nod = -.9f,
                Flourish = .5f,
                Flame = 1.25f,
                Mouth = Mouth.Oh,
                LeftHand = new(-112, -176, 50, Grip.Mitt),
                RightHand = new(112, -176, -50, Grip.Mitt),
                Brows = true,
                BrowLift = 8,
            },
            [Move.Right] = new()
            {
                Lean = 1,
                Turn = 1,
                Sway = -.9f,
                FlameSway = -.9f,
                Flourish = .2f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
                LeftHand = new(-150, 44, -10, Grip.Mitt),
                RightHand = new(236, 34, 60, Grip.Mitt),
            },
            [Move.Miss] = new()
            {
                Lean = -.4f,
                Stretch = -.06f,
                Sway = -.7f,
                Flourish = .75f,
                Flame = 0,
                Dim = 1,
                Eyes = Eyes.Shut,
                Mouth = Mouth.Cry,
                LeftHand = new(-196, 122, -110, Grip.Mitt),
                RightHand = new(186, 128, 110, Grip.Mitt),
            },
            [Move.Hey] = new()
            {
                Lean = .3f,
                Hop = 36,
                Sway = -.6f,
                Flourish = .45f,
                FlameSway = -.5f,
                Flame = 1.15f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Grin,
                LeftHand = new(-206, -60, -36, Grip.Mitt),
                RightHand = new(206, -76, 36, Grip.Mitt),
            },
            [Move.DanceLeft] = new()
            {
                Lean = -.6f,
                Turn = -.5f,
                Nod = .5f,
                Flourish = -.5f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
                LeftHand = new(-84, 172, 60, Grip.Mitt),
                RightHand = new(36, 172, -60, Grip.Mitt),
            },
            [Move.DanceRight] = new()
            {
                Lean = .5f,
                Turn = .4f,
                Nod = -.6f,
                Flourish = .4f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
                LeftHand = new(-40, -184, 60, Grip.Mitt),
                RightHand = new(92, -178, -60, Grip.Mitt),
            },
        },
    };
}
