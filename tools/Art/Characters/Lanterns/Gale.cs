/*
 * Builds one flying player as fixed data: paper shapes form limbs, limbs form a figure, and the
 * figure goes into a public Character with its poses. Nothing is drawn here; static initialisers
 * fill the fields once and call Gore, Lens and Ballast as they run. Limbs carry weights such as
 * Sway, Lean and Slip, and the poses in Moves set values under the same names. Initialisers run in
 * written order, so colours stay above parts, parts above limbs, and Figure above Character.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>A player who flies: a sky lantern with a basket, goggles and no idea of danger. Limp when the air goes out.</summary>
public static class Gale
{
    /// <summary>
    /// These stay above the fields that read them, directly or through a helper. An initialiser
    /// that ran earlier would see a default SKColor, which is fully transparent, and no error would
    /// tell.
    /// </summary>
    private static readonly SKColor Crimson = Hex("#E8304F"),
        Wine = Hex("#9C1A4C"),
        Gold = Hex("#FFD36B"),
        GoldDark = Hex("#C8702E"),
        Sea = Hex("#21B5B8"),
        SeaDark = Hex("#12697F"),
        Wicker = Hex("#C98245"),
        WickerDark = Hex("#7C4130");

    /// <summary>A sheet of the balloon, between two lines from the crown to the mouth.</summary>
    private static Patch Gore(float from, float to, params SKColor[] colours) =>
        new(
            Svg(
                $"M 0,-200 C {from * .8f},-196 {from},-112 {from},-34 C {from},34 {from * .74f},84 {from * .4f},130 L {to * .4f},130 C {to * .74f},84 {to},34 {to},-34 C {to},-112 {to * .8f},-196 0,-200 Z"
            ),
            new Lit(0, -10, 190, colours)
        );

    /// <summary>
    /// Light to dark, with Crimson third. A params call passes this very array, not a copy, to both
    /// calls of Gore, so treat it as read-only.
    /// </summary>
    private static readonly SKColor[] Red =
    [
        Hex("#FF8A6A"),
        Hex("#FF5A5C"),
        Crimson,
        Hex("#B81F4E"),
    ];

    /// <summary>
    /// Layers go on in order: pale paper, two red sheets, seams over their edges, shade, gleam. The
    /// seam path repeats the curves of Gore in rounded numbers: for the line at 92, .8 × 92 = 73.6
    /// is written as 74 and .4 × 92 = 36.8 as 37. Move a sheet and the seams must be worked out
    /// again, or they part from the red.
    /// </summary>
    private static readonly Part Balloon = new(
        Svg(
            "M 0,-186 C 98,-186 168,-122 168,-34 C 168,34 122,82 70,124 L -70,124 C -122,82 -168,34 -168,-34 C -168,-122 -98,-186 0,-186 Z"
        ),
        new Lit(0, -6, 180, Hex("#FFFDE8"), Hex("#FFF0BE"), Hex("#FFD08A"), Hex("#F7A05E")),
        Gore(-146, -92, Red),
        Gore(92, 146, Red),
        new Seam(
            Svg(
                "M 0,-200 C -74,-196 -92,-112 -92,-34 C -92,34 -68,84 -37,130 M 0,-200 C 74,-196 92,-112 92,-34 C 92,34 68,84 37,130 M 0,-200 C -117,-196 -146,-112 -146,-34 C -146,34 -108,84 -58,130 M 0,-200 C 117,-196 146,-112 146,-34 C 146,34 108,84 58,130"
            ),
            Wine.Opacity(.55f),
            5
        ),
        new Shade(Wine.Opacity(.36f), -22, -16),
        new Gleam(Svg("M -142,-52 C -138,-84 -126,-106 -110,-122 M -143,-22 L -143,-21"), 14)
    );

    /// <summary>
    /// The strap comes first so the lenses lie over it. Each lens is 35 wide to either side, so
    /// centres at -34 and 34 make them overlap by 2.
    /// </summary>
    private static readonly Part[] Goggles =
    [
        new(
            Svg("M -126,-112 C -60,-142 60,-142 126,-112 L 132,-90 C 60,-118 -60,-118 -132,-90 Z"),
            new Flat(WickerDark),
            new Seam(Svg("M -130,-98 C -60,-127 60,-127 130,-98"), Wicker, 4) { Dash = [9, 9] }
        ),
        Lens(-34),
        Lens(34),
    ];

    /// <summary>
    /// The height is fixed, and the gradients are tied to it: the rim spans -153 to -95 and its
    /// Fall -154 to -94, so moving the lens up or down means shifting both Falls. The gleam is not
    /// mirrored, which keeps the light on the same side of both lenses.
    /// </summary>
    private static Part Lens(float x) =>
        new(
            Oval(x, -124, 35, 29),
            new Fall(-154, -94, Gold, GoldDark),
            new Patch(Oval(x, -124, 24, 19), new Fall(-144, -104, Hex("#BDF4FF"), Sea, SeaDark)),
            new Seam(Oval(x, -124, 24, 19), Outline, 5),
            new Gleam(Svg($"M {x - 12},-126 L {x - 2},-136"), 7)
        );

    /// <summary>
    /// The flag sits in the pole's Front and so follows it. The pole's foot lands at -184 + 4 =
    /// -180, below the balloon's top at -186, and Figure hides it by placing the limb behind.
    /// </summary>
    private static readonly Limb Pennant = new()
    {
        Y = -184,
        Turn = new(FlameSway: 7),
        Outline = Puppet.HeavyLine * .8f,
        Front =
        [
            new()
            {
                // Drawn standing up, from 0 to -78, then laid on its side by Rest. Its base
                // reaches 20 either way, so once turned it covers -82 to -42 and meets the pole's
                // tip at -82.
                X = 3,
                Y = -62,
                Rest = 90,
                Curl = new(FlameSway: .012f),
                Outline = Puppet.HeavyLine * .8f,
                Parts =
                [
                    new(
                        Svg("M -20,0 L -17,-78 L 2,-60 L 21,-78 L 20,0 Z"),
                        new Fall(-78, 0, Hex("#7DE3DC"), Sea),
                        new Shade(SeaDark.Opacity(.6f), -6, -4)
                    ),
                ],
            },
        ],
        Parts = [new(Capsule(0, 4, 0, -82, 5), new Flat(Gold))],
    };

    /// <summary>
    /// Pass -1 or 1: side mirrors the place only. The turn is not mirrored, so both bags swing the
    /// same way: Left, with Sway 1 and Lean -1, gives 18 - 8 = 10, and Right gives -10.
    /// </summary>
    private static Limb Ballast(int side) =>
        new()
        {
            X = 54 * side,
            Y = 66,
            Turn = new(Sway: 18, Lean: 8),
            Outline = Puppet.HeavyLine * .7f,
            Parts =
            [
                new(
                    Svg(
                        "M -7,-4 L 7,-4 C 20,12 24,38 12,44 C 4,48 -4,48 -12,44 C -24,38 -20,12 -7,-4 Z"
                    ),
                    new Fall(0, 46, Hex("#FFE7B8"), Hex("#E0A468")),
                    new Seam(Svg("M -12,4 L 12,4"), Crimson, 6)
                ),
            ],
        };

    /// <summary>
    /// Basket keeps this behind its ropes and rim, which cover the foot of the flame. With the
    /// basket at 134, the tip is at 134 + 62 - 80 = 116, just inside the balloon's mouth at 124.
    /// </summary>
    private static readonly Limb Burner = new()
    {
        Y = 62,
        IsFlame = true,
        Curl = new(FlameSway: .008f),
        Halo = new(Amber, .6f, 20),
        Outline = Puppet.HeavyLine * .8f,
        Parts =
        [
            new(
                Svg(
                    "M 0,6 C -26,4 -34,-16 -22,-36 C -12,-52 -4,-60 0,-80 C 12,-60 24,-50 28,-32 C 32,-12 22,6 0,6 Z"
                ),
                new Fall(-76, 4, Hex("#F4572F"), Hex("#FFB03E"), Hex("#FFF3B8"))
            ),
        ],
    };

    /// <summary>Hangs on four ropes and swings after her.</summary>
    private static readonly Limb Basket = new()
    {
        Y = 134,
        Turn = new(Lean: 15, Sway: -6, Slip: 4),
        Behind = [Burner],
        Parts =
        [
            new(Capsule(-52, -8, -44, 66, 4), new Flat(Gold)) { Line = false },
            new(Capsule(52, -8, 44, 66, 4), new Flat(Gold)) { Line = false },
            new(
                Svg(
                    "M -56,62 L 56,62 L 47,122 C 44,130 38,132 30,132 L -30,132 C -38,132 -44,130 -47,122 Z"
                ),
                new Fall(62, 132, Hex("#E9A860"), Wicker),
                new Seam(
                    Svg(
                        "M -60,84 L 60,84 M -60,106 L 60,106 M -28,62 L -24,134 M 0,62 L 0,134 M 28,62 L 24,134"
                    ),
                    WickerDark.Opacity(.6f),
                    4.5f
                ),
                new Shade(WickerDark.Opacity(.55f), -12, -6)
            ),
            new(RoundRect(-62, 54, 124, 17, 8), new Flat(Gold), new Shade(GoldDark, -8, -5)),
        ],
        Front = [Ballast(-1), Ballast(1)],
    };

    /// <summary>
    /// Drawn hanging straight down, then swung out to the left by Rest. Figure lists Scarf after
    /// this limb so that the band covers the cut edge at the top.
    /// </summary>
    private static readonly Limb ScarfEnds = new()
    {
        X = -58,
        Y = 132,
        Rest = 62,
        Turn = new(Sway: 14),
        Curl = new(Sway: .008f),
        Outline = Puppet.HeavyLine * .8f,
        Parts =
        [
            new(
                Svg(
                    "M -13,0 L 13,0 C 20,34 22,66 26,98 L 8,92 L -4,102 L -20,94 C -18,62 -16,34 -13,0 Z"
                ),
                new Fall(0, 100, Sea, Hex("#7DE3DC")),
                new Seam(Svg("M -22,74 C -6,80 10,78 28,74"), Paper, 7),
                new Shade(SeaDark.Opacity(.6f), -7, -3)
            ),
        ],
    };

    /// <summary>
    /// Hides the join of balloon and basket: the band starts at 110, above the mouth at 124 and the
    /// rope ends at 134 - 8 = 126. It is a Part, so Figure wraps it in a bare limb to put it in
    /// Front.
    /// </summary>
    private static readonly Part Scarf = new(
        Svg(
            "M -78,110 C -30,124 30,124 78,110 C 90,116 90,142 78,148 C 30,160 -30,160 -78,148 C -90,142 -90,116 -78,110 Z"
        ),
        new Fall(110, 156, Hex("#5ED8D4"), Sea),
        new Seam(Svg("M -30,112 L -38,160 M 24,114 L 34,160"), Paper.Opacity(.85f), 8),
        new Shade(SeaDark.Opacity(.65f), -12, -8)
    );

    /// <summary>All the air, at once.</summary>
    private static readonly Limb Pfft = new()
    {
        Y = -196,
        Scale = 0,
        Grow = new(Slip: 1),
        Outline = Puppet.HeavyLine * .7f,
        Parts =
        [
            new(
                Svg(
                    "M -10,-6 C -34,-10 -40,-36 -24,-46 C -34,-70 -6,-86 8,-74 C 24,-90 50,-74 42,-52 C 56,-34 38,-12 18,-18 C 12,-4 -2,-2 -10,-6 Z"
                ),
                new Flat(Paper),
                new Shade(Lilac, -6, -6)
            ),
        ],
    };

    /// <summary>
    /// Basket turns by 15 × Lean - 6 × Sway. Left has Lean -1 and Sway 1, which add up to -21; give
    /// a side move the same sign for both and they work against each other. Pfft starts at Scale 0
    /// and grows with Slip, so it shows in Miss, where Slip is 1.
    /// </summary>
    private static readonly Figure Figure = new()
    {
        Body = new()
        {
            Root = 126,
            Curl = new(Lean: .0016f, Slip: .0031f),
            Stretch = 1,
            Thin = .5f,
            Halo = new(Hex("#FF8F6A"), .6f),
            CarriesFace = true,
            Behind = [Basket, Pennant, Pfft],
            Parts = [Balloon, .. Goggles],
            Front = [ScarfEnds, new() { Parts = [Scarf] }],
        },
        Face = new()
        {
            X = 0,
            Y = -12,
            Slide = 18,
            Drop = 10,
            EyeGap = 50,
            EyeWidth = 24,
            EyeHeight = 34,
            MouthY = 48,
            MouthSize = 1.05f,
            RestingMouth = Mouth.Smirk,
            Iris = Hex("#B8325E"),
            Cheek = Hex("#FF6A5E"),
            CheekGap = 88,
            CheekY = 34,
            BrowY = 50,
            BrowLength = 17,
            BrowWidth = 11,
        },
        Hands = new(Hex("#E9A860"), Hex("#9C5A38")),
    };

    /// <summary>
    /// Held returns a changed copy and leaves the pose in Moves alone. Its Max lifts a weak flame
    /// to 1 before scaling, so Down goes from .6 to 1.7 and Up from 1.5 to 2.55. Beaten repeats the
    /// face, Flame and Dim of Miss but sets no Slip, the value that grows the puff and bends the
    /// body.
    /// </summary>
    public static readonly Character Character = new()
    {
        Id = "gale",
        Name = "Gale",
        Role = Role.Player,
        Figure = Figure,
        Bounce = new(Lean: .34f, Squash: .05f, Hop: 22, Loose: .9f),
        Size = 1.1f,
        Badge = new(Hex("#FF5A6E"), Hex("#2F8FB8"), Hex("#1F4A92"))
        {
            Reach = 184,
            Y = 48,
            PopWidth = .5f,
            PopFrom = .62f,
            Winning = new()
            {
                Eyes = Eyes.Happy,
                Mouth = Mouth.Grin,
                Brows = true,
                BrowLift = 4,
            },
            Beaten = new()
            {
                Eyes = Eyes.Shut,
                Mouth = Mouth.Raspberry,
                Flame = 0,
                Dim = 1,
            },
        },
        // She burns until she hangs in the air.
        Held = pose =>
            pose with
            {
                Lean = pose.Lean * 1.1f,
                Hop = pose.Hop + 34,
                Flame = Math.Max(pose.Flame, 1) * 1.7f,
            },
        Moves = new()
        {
            [Move.Idle] = new()
            {
                Sway = .3f,
                FlameSway = .25f,
                Brows = true,
                BrowTilt = -12,
                BrowLift = 2,
                LeftHand = new(-182, 96, -30, Grip.Fist),
                RightHand = new(182, 96, 30, Grip.Fist),
            },
            [Move.Left] = new()
            {
                Lean = -1,
                Turn = -1,
                Hop = 12,
                Sway = 1,
                FlameSway = 1,
                Mouth = Mouth.Yell,
                LeftHand = new(-236, -46, -70, Grip.Point),
                RightHand = new(150, 96, 30, Grip.Fist),
                Brows = true,
                BrowTilt = -12,
            },
            [Move.Down] = new()
            {
                Stretch = -.2f,
                Nod = 1,
                Flame = .6f,
                Eyes = Eyes.Angry,
                Mouth = Mouth.Ee,
                LeftHand = new(-196, 62, -20, Grip.Fist),
                RightHand = new(196, 62, 20, Grip.Fist),
            },
            [Move.Up] = new()
            {
                Stretch = .12f,
                Hop = 64,
                Nod = -.8f,
                Flame = 1.5f,
                Mouth = Mouth.Ah,
                LeftHand = new(-196, -104, -30, Grip.Fist),
                RightHand = new(196, -104, 30, Grip.Fist),
                Brows = true,
                BrowLift = 8,
            },
            [Move.Right] = new()
            {
                Lean = 1,
                Turn = 1,
                Hop = 12,
                Sway = -1,
                FlameSway = -1,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
                LeftHand = new(-150, 96, -30, Grip.Fist),
                RightHand = new(236, -46, 70, Grip.Point),
                Brows = true,
                BrowLift = 5,
            },
            [Move.Miss] = new()
            {
                Slip = 1,
                Stretch = -.3f,
                Sway = -.5f,
                Flame = 0,
                Dim = 1,
                Eyes = Eyes.Shut,
                Mouth = Mouth.Raspberry,
                LeftHand = new(-84, 206, -20, Grip.Fist),
                RightHand = new(84, 206, 20, Grip.Fist),
            },
            [Move.Hey] = new()
            {
                Lean = -.4f,
                Turn = .3f,
                Hop = 40,
                Sway = .7f,
                FlameSway = .6f,
                Flame = 1.3f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Grin,
                LeftHand = new(-186, 40, -30, Grip.Fist),
                RightHand = new(152, -150, -34, Grip.Open),
                Brows = true,
                BrowLift = 6,
            },
        },
    };
}
