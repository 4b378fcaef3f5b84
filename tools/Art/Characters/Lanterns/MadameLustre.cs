/*
 * Describes a hanging opponent as fixed data: paper parts make up Body, Figure hangs Body from a
 * pivot far above, and Character adds the poses. Candle and Drop build the named limbs that
 * repeat. The parts are cut to overlap, and their order in Body hides the joins, so sizes and
 * order must be changed together. Lean swings the whole figure, while Sway and FlameSway move the
 * drops and flames on their own. Static fields fill in written order, so keep each one below those
 * it uses.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>The opera's chandelier. Hangs from the ceiling, so she swings where others lean.</summary>
public static class MadameLustre
{
    /// <summary>
    /// Read by the parts and by the two helpers while the fields below are being filled, so they
    /// must come first.
    /// </summary>
    private static readonly SKColor Gold = Hex("#FFCB5C"),
        GoldDark = Hex("#C9642E"),
        Rouge = Hex("#E0348C"),
        Velvet = Hex("#7A1F86"),
        Crystal = Hex("#FFE9FA");

    /// <summary>
    /// The dish spans -6 to 12 about y, so at -92 it runs from -98 to -80 and its foot slips behind
    /// Hoop, whose top is at -82. At x 150 it ends at 176, just within the hoop's 178.
    /// </summary>
    private static Limb Candle(string name, float x, float y) =>
        new()
        {
            Name = name,
            X = x,
            Y = y,
            Outline = Puppet.HeavyLine * .8f,
            Behind =
            [
                new()
                {
                    // Both candles use this name, so only the parent's name tells the flames
                    // apart. The flame's foot comes to -46 + 6 = -40, below the candle's top at
                    // -50, and being in Behind it is covered by the wax.
                    Name = "flame",
                    Y = -46,
                    IsFlame = true,
                    Curl = new(FlameSway: .01f),
                    Halo = new(Amber, .7f, 16),
                    Outline = Puppet.HeavyLine * .8f,
                    Parts =
                    [
                        new(
                            Svg(
                                "M 0,6 C -20,4 -24,-18 -14,-34 C -6,-46 -2,-56 2,-70 C 12,-50 24,-36 20,-14 C 18,0 12,6 0,6 Z"
                            ),
                            new Fall(-66, 4, Hex("#FF9A3E"), Hex("#FFF3B8"))
                        ),
                    ],
                },
            ],
            Parts =
            [
                new(
                    RoundRect(-13, -50, 26, 54, 8),
                    new Flat(Hex("#FFF4E4")),
                    new Shade(Hex("#E3A6C8"), -6, 0)
                ),
                new(
                    RoundRect(-26, -6, 52, 18, 9),
                    new Flat(Gold),
                    new Shade(GoldDark.Opacity(.7f), -8, -5)
                ),
            ],
        };

    /// <summary>
    /// The limb's origin is the top of the link, so the drop swings from there: 20 × Sway gives 16
    /// in Left and 24 in Miss. Scale shrinks the link and crystal together, so at .8 the 90 units
    /// become 72.
    /// </summary>
    private static Limb Drop(string name, float x, float y, float scale) =>
        new()
        {
            Name = name,
            X = x,
            Y = y,
            Scale = scale,
            Turn = new(Sway: 20),
            Outline = Puppet.HeavyLine * .8f,
            Parts =
            [
                new(Capsule(0, 0, 0, 14, 4), new Flat(Gold)) { Line = false },
                new(
                    Svg(
                        "M 0,12 C 6,30 26,44 26,64 C 26,82 14,90 0,90 C -14,90 -26,82 -26,64 C -26,44 -6,30 0,12 Z"
                    ),
                    new Fall(16, 90, SKColors.White, Hex("#FF9FDC")),
                    new Shade(Hex("#B04CC8").Opacity(.6f), -7, -8)
                ),
            ],
        };

    /// <summary>
    /// The ribs all run to (0, 150), the lowest point of the outline, so move them with it. The
    /// flat top at -52 is hidden by Hoop.
    /// </summary>
    private static readonly Part Bowl = new(
        Svg("M -134,-52 L 134,-52 C 146,40 88,132 0,150 C -88,132 -146,40 -134,-52 Z"),
        new Lit(0, 14, 178, Hex("#FFF4F0"), Hex("#FFC4E4"), Hex("#EE5FB6"), Hex("#9A2C9E")),
        new Rib(
            Svg(
                "M -70,-52 C -80,30 -50,100 0,150 M 70,-52 C 80,30 50,100 0,150 M -112,-52 C -124,30 -80,110 0,150 M 112,-52 C 124,30 80,110 0,150"
            ),
            Hex("#8A2494").Opacity(.7f),
            6
        ),
        new Shade(Velvet.Opacity(.4f), -18, -14),
        new Gleam(Svg("M -112,-4 C -108,20 -102,34 -94,48 M -82,68 L -82,69"), 12, .8f)
    );

    /// <summary>
    /// Ends at -62, 10 units short of the bowl's top at -52. Hoop covers -82 to -38 and bridges
    /// that gap, while Crown hides the flat top at -214.
    /// </summary>
    private static readonly Part Hair = new(
        Svg("M -112,-62 C -70,-96 -44,-150 -36,-214 L 36,-214 C 44,-150 70,-96 112,-62 Z"),
        new Fall(-214, -60, SKColors.White, Crystal, Hex("#F3A4E0")),
        new Seam(
            Svg("M -12,-214 C -16,-150 -28,-100 -46,-60 M 12,-214 C 16,-150 28,-100 46,-60"),
            Hex("#D86CC8"),
            6
        ),
        new Shade(Hex("#A84CC0").Opacity(.45f), -14, -6)
    );

    /// <summary>
    /// Comes last in Body's Parts because it hides the edges of both Bowl and Hair. The five studs
    /// are strokes .1 long and 18 wide, so they show as dots.
    /// </summary>
    private static readonly Part Hoop = new(
        RoundRect(-178, -82, 356, 44, 20),
        new Fall(-82, -38, Hex("#FFE59A"), Gold, Hex("#F0953A")),
        new Shade(GoldDark.Opacity(.5f), -10, -8),
        new Seam(
            Svg(
                "M -120,-60 L -120,-59.9 M -60,-60 L -60,-59.9 M 0,-60 L 0,-59.9 M 60,-60 L 60,-59.9 M 120,-60 L 120,-59.9"
            ),
            Rouge,
            18
        )
    );

    /// <summary>
    /// Its base is 46 wide to either side against 36 for the top of Hair, so it overhangs and
    /// covers that edge.
    /// </summary>
    private static readonly Part Crown = new(
        Svg(
            "M -46,-208 L -56,-252 C -44,-246 -34,-244 -26,-234 L 0,-270 L 26,-234 C 34,-244 44,-246 56,-252 L 46,-208 C 20,-200 -20,-200 -46,-208 Z"
        ),
        new Fall(-270, -204, Hex("#FFE59A"), Gold),
        new Shade(GoldDark.Opacity(.6f), -10, -6)
    );
    /// <summary>
    /// Union makes the stem and ring one shape, so the shade follows them as a whole. The stem
    /// starts at -250, below the crown's middle point at -270, and is drawn earlier so the crown
    /// hides its foot.
    /// </summary>
    private static readonly Part Hook = new(
        Union(Capsule(0, -250, 0, -276, 7), Ring(0, -298, 25, 12)),
        new Flat(Gold),
        new Shade(GoldDark.Opacity(.7f), -5, -4)
    )
    {
        Line = false,
    };

    /// <summary>
    /// Far above the ring at -298, which makes a wide swing: 12 degrees moves the face, 450 units
    /// below, about 94 sideways.
    /// </summary>
    private const float Ceiling = -440;
    /// <summary>
    /// Parts run from back to front, and Hoop has to stay last. Root is at -60, behind the hoop,
    /// not at the foot. The side drops go in Front to hang over the hoop, the middle one in Behind
    /// so the bowl covers its link.
    /// </summary>
    private static readonly Limb Body = new()
    {
        Name = "body",
        Stretch = 1,
        Thin = .5f,
        Root = -60,
        CarriesFace = true,
        Halo = new(Hex("#FF6AC0"), .6f),
        Behind =
        [
            Drop("drop", 0, 142, 1),
            Candle("left-candle", -150, -92),
            Candle("right-candle", 150, -92),
        ],
        Parts = [Bowl, Hook, Hair, Crown, Hoop],
        Front = [Drop("left-drop", -164, -44, .8f), Drop("right-drop", 164, -44, .8f)],
    };

    /// <summary>
    /// The weight is negative because the body hangs below its pivot: Right has Lean 1, which gives
    /// -12 degrees and carries her to the right. A pivot at the foot would need the opposite sign.
    /// Renaming the copy to "swing" leaves the inner limb as "body".
    /// </summary>
    private static readonly Figure Figure = new()
    {
        Body = Trim.Pivot(Ceiling, new(Lean: -12), Body) with { Name = "swing" },
        Face = new()
        {
            X = 0,
            Y = 10,
            Slide = 14,
            Drop = 9,
            EyeGap = 45,
            EyeWidth = 22,
            EyeHeight = 30,
            Lashes = true,
            Lid = Hex("#C85AD0"),
            Lipstick = Rouge,
            RestingEyes = Eyes.Half,
            RestingMouth = Mouth.Pout,
            MouthY = 46,
            MouthSize = .8f,
            Iris = Hex("#9A4CD0"),
            Cheek = Hex("#FF4F8E"),
            CheekGap = 78,
            CheekY = 28,
            BrowY = 44,
            BrowLength = 14,
            BrowWidth = 7,
        },
        Hands = new(Hex("#FFE0F2"), Hex("#E080C0")),
    };

    /// <summary>
    /// Down and Miss use a negative Hop, so she sinks below her resting height, by 44 in Down. Lean
    /// and Sway have opposite signs in Left and Right, so the drops do not simply repeat the swing.
    /// Flame is 0 in Miss and highest, at 1.4, in Up.
    /// </summary>
    public static readonly Character Character = new()
    {
        Id = "lustre",
        Name = "Madame Lustre",
        Role = Role.Opponent,
        Figure = Figure,
        Bounce = new(Lean: .3f, Squash: .02f),
        IsJointed = true,
        Badge = new(Hex("#F070BE"), Hex("#7B3F9F"), Hex("#3E1F6A"))
        {
            Reach = 190,
            PopWidth = 1.04f,
            PopFrom = .1f,
            Winning = new() { Eyes = Eyes.Happy, Mouth = Mouth.Beam },
        },
        Moves = new()
        {
            [Move.Idle] = new()
            {
                Lean = -.12f,
                Sway = .3f,
                FlameSway = .1f,
                LeftHand = new(-98, 96, 40, Grip.Mitt),
                RightHand = new(214, 26, 44, Grip.Open),
            },
            [Move.Left] = new()
            {
                Lean = -1,
                Turn = -1,
                Sway = .8f,
                FlameSway = .9f,
                Mouth = Mouth.Howl,
                LeftHand = new(-258, 30, -76, Grip.Open),
                RightHand = new(40, 116, -30, Grip.Mitt),
            },
            [Move.Down] = new()
            {
                Hop = -44,
                Stretch = -.12f,
                Nod = .8f,
                Sway = -.1f,
                Flame = .7f,
                Eyes = Eyes.Calm,
                Mouth = Mouth.Oo,
                LeftHand = new(-48, 118, 64, Grip.Mitt),
                RightHand = new(48, 118, -64, Grip.Mitt),
            },
            [Move.Up] = new()
            {
                Hop = 34,
                Stretch = .14f,
                Nod = -.9f,
                Sway = .2f,
                Flame = 1.4f,
                Eyes = Eyes.Calm,
                Mouth = Mouth.Oh,
                LeftHand = new(-214, -20, -50, Grip.Open),
                RightHand = new(214, -20, 50, Grip.Open),
            },
            [Move.Right] = new()
            {
                Lean = 1,
                Turn = 1,
                Sway = -.8f,
                FlameSway = -.9f,
                Mouth = Mouth.Grin,
                LeftHand = new(-40, 116, 30, Grip.Mitt),
                RightHand = new(258, 30, 76, Grip.Open),
            },
            [Move.Miss] = new()
            {
                Lean = .4f,
                Hop = -20,
                Sway = 1.2f,
                Flame = 0,
                Dim = 1,
                Eyes = Eyes.Shut,
                Mouth = Mouth.Cry,
                LeftHand = new(-176, 12, 30, Grip.Mitt),
                RightHand = new(184, 30, -14, Grip.Mitt),
            },
            [Move.Hey] = new()
            {
                Lean = -.35f,
                Hop = 20,
                Sway = -.9f,
                FlameSway = .7f,
                Flame = 1.3f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
                LeftHand = new(-206, 76, -40, Grip.Mitt),
                RightHand = new(196, -130, 12, Grip.Open),
            },
        },
    };
}
