/*
 * Builds the player's lantern as static data, from single parts up to the finished character.
 * Globe, Foot and Cap share one outline as the parts of the body, while the flame and the tassel
 * are limbs of their own behind it and swing by themselves. Character then lists a pose for each
 * move, which drives all of them through their pulls. Static fields are filled from top to bottom,
 * so each piece has to stand above the one that uses it.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>The player's lantern: a round paper globe with a flame for hair. Eager, all arms.</summary>
public static class Wick
{
    /// <summary>
    /// Used by the parts further down, so these have to come first: a part built earlier would
    /// silently get a transparent colour.
    /// </summary>
    private static readonly SKColor Red = Hex("#E5484D"),
        Gold = Hex("#FFD36B"),
        Seal = Hex("#FF8560"),
        Thread = Hex("#FFE2A8"),
        Crease = Hex("#E9722A");

    /// <summary>
    /// The base ends 8 units below the joint, at -130 on the body, where the cap in front hides it.
    /// The tip stands 144 above the joint, so a FlameSway of .9 curls it by .0052 * .9 * 144 = .67
    /// radians, about 39 degrees. The inner flame reaches down to 10 and is cut off at the edge of
    /// the outer one.
    /// </summary>
    private static readonly Limb Flame = new()
    {
        Y = -138,
        IsFlame = true,
        Curl = new(FlameSway: .0052f),
        Halo = new(Amber, .55f, 22),
        Parts =
        [
            new(
                Svg(
                    "M -50,8 C -84,-16 -86,-54 -72,-92 C -64,-76 -51,-65 -37,-58 C -36,-94 -6,-112 12,-144 C 16,-112 36,-98 40,-62 C 52,-68 61,-77 68,-91 C 82,-56 80,-16 50,8 Z"
                ),
                new Fall(-130, 8, Hex("#F4572F"), Hex("#FF9A2E")),
                new Patch(
                    Svg(
                        "M -30,10 C -52,-8 -54,-32 -47,-54 C -40,-42 -31,-34 -22,-30 C -21,-54 -3,-68 8,-90 C 11,-68 24,-56 27,-32 C 34,-36 40,-42 44,-51 C 54,-30 51,-8 32,10 Z"
                    ),
                    new Fall(-84, 6, Hex("#FFD24F"), Hex("#FFF6C4"))
                )
            ),
        ],
    };

    /// <summary>
    /// The ribs run out to 170 on both sides, past the globe's widest 162, and are cut at its edge,
    /// so they meet the outline without a gap. They fade around the face, which PartPainter looks
    /// up in Figure. Marks are drawn in the order given: the stitches must follow the patch they
    /// hold, and the gleam lies over everything.
    /// </summary>
    private static readonly Part Globe = new(
        Svg(
            "M -62,-116 C -20,-120 20,-120 62,-116 C 124,-104 162,-52 162,10 C 162,74 120,116 60,124 C 20,128 -20,128 -60,124 C -120,116 -162,74 -162,10 C -162,-52 -124,-104 -62,-116 Z"
        ),
        new Lit(0, 28, 186, Hex("#FFF7D2"), Hex("#FFE89E"), Hex("#FFC24F"), Hex("#F98F30")),
        new Rib(
            Svg(
                "M -170,-74 C -80,-90 80,-90 170,-74 M -170,-30 C -80,-39 80,-39 170,-30 M -170,18 C -80,20 80,20 170,18 M -170,64 C -80,78 80,78 170,64 M -170,100 C -80,120 80,120 170,100"
            ),
            Crease.Opacity(.75f),
            5.5f
        ),
        new Shade(Hex("#D84E2C").Opacity(.34f), -22, -18),
        new Patch(RoundPolygon(9, (66, -108), (114, -86), (95, -43), (47, -65)), new Flat(Seal)),
        new Seam(RoundPolygon(5, (71, -96), (102, -82), (90, -55), (59, -69)), Thread, 4.5f)
        {
            // Stitches of 9 with gaps of 10. SeamBrush starts 3 units into the pattern, so the
            // first stitch is only 6 long. The lengths must come in pairs.
            Dash = [9, 10],
        },
        new Gleam(Svg("M -132,-24 C -124,-52 -110,-70 -92,-82 M -136,6 L -136,7"), 15)
    );

    /// <summary>
    /// Its upper edge starts at 116, above the globe's lowest point at 127, so the two overlap and
    /// no gap can open between them.
    /// </summary>
    private static readonly Part Foot = new(
        Svg(
            "M -66,116 C -22,126 22,126 66,116 C 72,126 66,142 56,144 C 20,149 -20,149 -56,144 C -66,142 -72,126 -66,116 Z"
        ),
        new Flat(Hex("#D63F4C")),
        new Shade(Hex("#93234A"), -16, -7)
    );

    /// <summary>
    /// Overlaps the globe's top, which lies near -119, by reaching down to about -102. The gold
    /// band runs to 76 on each side, just beyond the cap, and is trimmed there.
    /// </summary>
    private static readonly Part Cap = new(
        Svg(
            "M -60,-146 C -20,-152 20,-152 60,-146 C 72,-143 78,-122 74,-110 C 24,-100 -24,-100 -74,-110 C -78,-122 -72,-143 -60,-146 Z"
        ),
        new Flat(Red),
        new Shade(Hex("#A32A4B"), -16, -10),
        new Seam(Svg("M -76,-120 C -24,-110 24,-110 76,-120"), Gold, 7)
    );

    /// <summary>
    /// Root lies at the seam of globe and foot, so the lantern leans and stretches from its foot:
    /// at a Lean of 1 the 276 units up to the cap curl by .58 radians, about 33 degrees. The order
    /// of Parts matters, as foot and cap must cover the edges of the globe. X and Y of the face
    /// also place the clear spot in the ribs, so moving the face moves that too.
    /// </summary>
    private static readonly Figure Figure = new()
    {
        Body = new()
        {
            Root = 126,
            Curl = new(Lean: .0021f),
            Stretch = 1,
            Thin = .62f,
            Halo = new(Amber, .62f),
            CarriesFace = true,
            Behind = [Trim.Tassel(0, 140, Hex("#F0524F"), Hex("#B62550"), Gold), Flame],
            Parts = [Globe, Foot, Cap],
        },
        Face = new()
        {
            X = 0,
            Y = 22,
            Slide = 30,
            Drop = 15,
            EyeGap = 54,
            EyeWidth = 24,
            EyeHeight = 34,
            MouthY = 44,
            MouthSize = 1.05f,
            Iris = Hex("#A8455F"),
            Cheek = Hex("#FF6A5E"),
            CheekGap = 96,
            CheekY = 30,
            BrowY = 50,
            BrowLength = 17,
            BrowWidth = 10,
        },
        Hands = new(Hex("#FFD98C"), Hex("#F2963E")),
    };

    /// <summary>
    /// Left and Right are mirror images in their hands, lean and sway. Sway and FlameSway there
    /// have the opposite sign of Lean, so tassel and flame trail behind the body. Flame scales the
    /// height of the fire, from .8 in Down to 1.25 in Up. Miss and the Beaten badge set it to 0,
    /// which leaves smoke, and set Dim to 1, which turns the colours cold; one without the other
    /// would show a lit lantern with no fire or a cold one burning.
    /// </summary>
    public static readonly Character Character = new()
    {
        Id = "wick",
        Name = "Wick",
        Role = Role.Player,
        Figure = Figure,
        Bounce = new(Lean: .3f, Squash: .09f, Loose: .9f),
        Badge = new(Amber, Hex("#8A55C8"), Hex("#4A2F92"))
        {
            Reach = 172,
            PopWidth = .545f,
            PopFrom = .34f,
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
                Mouth = Mouth.Wobble,
                Flame = 0,
                Dim = 1,
                Brows = true,
                BrowTilt = -14,
            },
        },
        Moves = new()
        {
            [Move.Idle] = new() { Sway = .25f, FlameSway = .25f },
            [Move.Left] = new()
            {
                Lean = -1,
                Turn = -1,
                Sway = .9f,
                FlameSway = .9f,
                Mouth = Mouth.Ah,
                LeftHand = new(-218, -34, -62, Grip.Open),
                RightHand = new(120, 84, 30, Grip.Fist),
                Brows = true,
                BrowLift = 6,
            },
            [Move.Down] = new()
            {
                Stretch = -.2f,
                Nod = 1.1f,
                Sway = -.1f,
                Flame = .8f,
                Eyes = Eyes.Calm,
                Mouth = Mouth.Oo,
                LeftHand = new(-188, 118, 196, Grip.Open),
                RightHand = new(188, 118, 164, Grip.Open),
                Brows = true,
                BrowLift = -2,
            },
            [Move.Up] = new()
            {
                Stretch = .17f,
                Nod = -1,
                Sway = .1f,
                Flame = 1.25f,
                Mouth = Mouth.Oh,
                LeftHand = new(-168, -128, -24, Grip.Open),
                RightHand = new(168, -128, 24, Grip.Open),
                Brows = true,
                BrowLift = 12,
            },
            [Move.Right] = new()
            {
                Lean = 1,
                Turn = 1,
                Sway = -.9f,
                FlameSway = -.9f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Ee,
                LeftHand = new(-120, 84, -30, Grip.Fist),
                RightHand = new(218, -34, 62, Grip.Open),
                Brows = true,
                BrowLift = 4,
            },
            [Move.Miss] = new()
            {
                Lean = -.28f,
                Stretch = -.08f,
                Sway = -.5f,
                Flame = 0,
                Dim = 1,
                Eyes = Eyes.Shut,
                Mouth = Mouth.Wobble,
                LeftHand = new(-150, 6, 20, Grip.Fist),
                RightHand = new(150, 6, -20, Grip.Fist),
                Brows = true,
                BrowTilt = -14,
                BrowLift = 6,
            },
            [Move.Hey] = new()
            {
                Lean = .35f,
                Turn = .3f,
                Stretch = .08f,
                Hop = 26,
                Sway = -.6f,
                Flame = 1.15f,
                FlameSway = -.4f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Grin,
                LeftHand = new(-150, 70, -20, Grip.Fist),
                RightHand = new(178, -140, 16, Grip.Open),
                Brows = true,
                BrowLift = 8,
            },
        },
    };
}
