/*
 * Builds one player character as still data: parts and limbs make a body, the body and a face make
 * a Figure, and the Figure with its poses makes the public Character. Ear and Wheel are methods
 * because each is needed twice, with side as -1 for the left and 1 for the right. They read the
 * colours when Body is built, and static fields are filled from top to bottom, so the order is
 * colours, parts, Body, Figure, Character.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>Another player: a paper hare on wheels, made to be pulled along and quite unable to stand still.</summary>
public static class Bobbin
{
    /// <summary>
    /// Fold is for the creases in ears and globe, and is thinned with Opacity at each use so that
    /// the paper shows through.
    /// </summary>
    private static readonly SKColor Coral = Hex("#FF6F61"),
        CoralDark = Hex("#B8345A"),
        Gold = Hex("#FFD36B"),
        Sky = Hex("#8CC4FF"),
        Deep = Hex("#4A78D8"),
        Fold = Hex("#3E62C4");

    /// <summary>Long strips of folded paper: they stream behind him and fall over when he sulks.</summary>
    private static Limb Ear(int side) =>
        new()
        {
            X = 76 * side,
            Y = -78,
            Rest = 17 * side,
            Turn = new(Flourish: 62 * side),
            Curl = new(FlameSway: .0058f),
            Parts =
            [
                new(
                    Svg(
                        "M -30,16 C -50,-50 -48,-140 -16,-182 C -6,-194 10,-194 18,-182 C 48,-140 50,-50 30,16 Z"
                    ),
                    new Fall(-180, 10, Hex("#C4E2FF"), Hex("#F4FAFF")),
                    new Patch(
                        Svg(
                            "M -13,0 C -26,-50 -24,-110 -6,-144 C 0,-154 6,-152 10,-144 C 26,-110 26,-50 13,0 Z"
                        ),
                        new Fall(-140, 0, Hex("#FF7F72"), Hex("#FFB4A0"))
                    ),
                    new Seam(
                        Svg(
                            "M -50,-64 C -20,-56 20,-56 50,-64 M -50,-112 C -20,-104 20,-104 50,-112"
                        ),
                        Fold.Opacity(.35f),
                        5
                    ),
                    new Shade(Deep.Opacity(.34f), -9, -6)
                ),
            ],
        };

    /// <summary>
    /// Its foot is at about -114, 8 below its origin at -122. The cap spans about -130 to -93 and
    /// is drawn over it, so the flame seems to rise out of the cap. Poses set Flame between 0, for
    /// out, and 1.25 in Move.Up.
    /// </summary>
    private static readonly Limb Flame = new()
    {
        Y = -122,
        IsFlame = true,
        Curl = new(FlameSway: .007f),
        Halo = new(Sky, .5f, 20),
        Parts =
        [
            new(
                Svg(
                    "M 0,8 C -26,6 -34,-18 -22,-38 C -12,-52 -4,-60 2,-80 C 16,-58 32,-44 30,-20 C 28,0 18,8 0,8 Z"
                ),
                new Fall(-76, 6, Hex("#FF7A5E"), Hex("#FFE9A0"))
            ),
        ],
    };

    /// <summary>
    /// The weight on Lean is not multiplied by side, so both wheels roll the same way: a Lean of 1
    /// turns them by 110 and the .2 of Move.Idle by 22. Three lines through the middle make six
    /// spokes, 60 degrees apart, and the gold hub covers their crossing. The spokes reach 46, just
    /// past the rim at 42.
    /// </summary>
    private static Limb Wheel(int side) =>
        new()
        {
            X = 88 * side,
            Y = 132,
            Turn = new(Lean: 110),
            Parts =
            [
                new(
                    Circle(0, 0, 42),
                    new Flat(Coral),
                    new Seam(
                        Svg("M -46,0 L 46,0 M -23,-40 L 23,40 M 23,-40 L -23,40"),
                        CoralDark,
                        7
                    ),
                    new Patch(Circle(0, 0, 16), new Flat(Gold))
                ),
            ],
        };

    /// <summary>
    /// The ribs start above the globe and end below it, at -110 and 130 against -106 and 118, so
    /// that they cross the whole of it without loose ends.
    /// </summary>
    private static readonly Part Globe = new(
        Svg(
            "M 0,-106 C 82,-106 152,-52 152,18 C 152,88 88,118 0,118 C -88,118 -152,88 -152,18 C -152,-52 -82,-106 0,-106 Z"
        ),
        new Lit(0, 26, 176, Hex("#FFFEF2"), Hex("#F0F7FF"), Hex("#B4D6FF"), Hex("#5D8DE6")),
        new Rib(
            Svg("M -56,-110 C -130,-40 -130,60 -56,130 M 56,-110 C 130,-40 130,60 56,130"),
            Fold.Opacity(.75f),
            5.5f
        ),
        new Shade(Hex("#2C49B4").Opacity(.32f), -20, -16),
        new Gleam(Svg("M -120,-18 C -112,-44 -100,-60 -82,-72 M -124,10 L -124,11"))
    );

    /// <summary>
    /// Listed after Globe because it covers the crown: its lower edge is near -93 and the globe
    /// begins at -106.
    /// </summary>
    private static readonly Part Cap = new(
        Svg(
            "M -42,-126 C -14,-131 14,-131 42,-126 C 52,-122 54,-106 50,-98 C 16,-91 -16,-91 -50,-98 C -54,-106 -52,-122 -42,-126 Z"
        ),
        new Flat(Coral),
        new Shade(CoralDark, -12, -9),
        new Seam(Svg("M -54,-106 C -16,-98 16,-98 54,-106"), Gold, 6)
    );

    /// <summary>
    /// Ears and flame are Behind so that the globe and cap hide their roots, and the wheels are in
    /// Front so that they overlap the globe's lower edge. The ears mirror their Rest and Turn but
    /// not their Curl, so FlameSway bends both the same way, as wind would, while Flourish spreads
    /// them apart.
    /// </summary>
    private static readonly Limb Body = new()
    {
        Root = 126,
        Curl = new(Lean: .0008f),
        Stretch = 1,
        Thin = .6f,
        Halo = new(Sky, .6f),
        CarriesFace = true,
        Behind = [Trim.Tassel(0, 118, Coral, CoralDark, Gold, .9f), Ear(-1), Ear(1), Flame],
        Parts = [Globe, Cap],
        Front = [Wheel(-1), Wheel(1)],
    };

    /// <summary>
    /// Pivot wraps the whole of Body, so a Lean tips ears, face and wheels together, by 13 for each
    /// unit, on top of the slight curl Body has of its own. The teeth are two strips, from -17 to
    /// -1 and from 1 to 17, which leaves a gap of 2 in the middle.
    /// </summary>
    private static readonly Figure Figure = new()
    {
        Body = Trim.Pivot(150, new(Lean: 13), Body),
        Face = new()
        {
            X = 0,
            Y = 6,
            Slide = 26,
            Drop = 14,
            EyeGap = 54,
            EyeWidth = 24,
            EyeHeight = 32,
            MouthY = 40,
            RestingMouth = Mouth.Chuckle,
            Iris = Hex("#4A78D8"),
            Cheek = Hex("#FF7F86"),
            CheekGap = 94,
            CheekY = 32,
            BrowY = 48,
            Teeth = Union(RoundRect(-17, -44, 16, 50, 4), RoundRect(1, -44, 16, 50, 4)),
        },
        Hands = new(Hex("#F0F7FF"), Hex("#8CB4F0")),
    };

    /// <summary>
    /// Flourish works the ears, from a rest of 17 with 62 for each unit. Move.Miss has 1.5, so 17 +
    /// 93 = 110 and they hang below level. Move.Up has -.16, so 17 - 9.9 leaves about 7 and they
    /// stand nearly straight. Keep this in mind when changing a pose: a small step in Flourish is a
    /// large swing of the ears.
    /// </summary>
    public static readonly Character Character = new()
    {
        Id = "bobbin",
        Name = "Bobbin",
        Role = Role.Player,
        Figure = Figure,
        Bounce = new(Lean: .3f, Hop: 16),
        Badge = new(Sky, Hex("#5F6FD8"), Hex("#33349A"))
        {
            Reach = 176,
            PopWidth = 1.05f,
            PopFrom = .45f,
            Winning = new() { Eyes = Eyes.Happy, Mouth = Mouth.Grin },
            Beaten = new()
            {
                Eyes = Eyes.Shut,
                Mouth = Mouth.Wobble,
                Flourish = -.25f,
                FlameSway = 1,
                Flame = 0,
                Dim = 1,
            },
        },
        Moves = new()
        {
            [Move.Idle] = new()
            {
                Lean = .2f,
                Sway = .2f,
                FlameSway = -.2f,
                LeftHand = new(-170, 66, -20, Grip.Fist),
                RightHand = new(200, 2, 34, Grip.Open),
            },
            [Move.Left] = new()
            {
                Lean = -1,
                Turn = -1,
                Sway = 1,
                FlameSway = 1,
                Mouth = Mouth.Mew,
                LeftHand = new(-228, 36, -90, Grip.Fist),
                RightHand = new(152, -20, 70, Grip.Open),
                Brows = true,
            },
            [Move.Down] = new()
            {
                Stretch = -.2f,
                Nod = 1,
                Flourish = .9f,
                Flame = .7f,
                Mouth = Mouth.Oo,
                LeftHand = new(-176, 60, -120, Grip.Open),
                RightHand = new(176, 60, 120, Grip.Open),
            },
            [Move.Up] = new()
            {
                Stretch = .14f,
                Hop = 48,
                Nod = -1,
                Flourish = -.16f,
                Flame = 1.25f,
                Mouth = Mouth.Ah,
                LeftHand = new(-196, -52, -50, Grip.Open),
                RightHand = new(196, -52, 50, Grip.Open),
                Brows = true,
                BrowLift = 10,
            },
            [Move.Right] = new()
            {
                Lean = 1,
                Turn = 1,
                Sway = -1,
                FlameSway = -1,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Grin,
                LeftHand = new(-152, -20, -70, Grip.Open),
                RightHand = new(228, 36, 90, Grip.Fist),
            },
            [Move.Miss] = new()
            {
                Lean = .3f,
                Sway = .6f,
                Flourish = 1.5f,
                Flame = 0,
                Dim = 1,
                Eyes = Eyes.Shut,
                Mouth = Mouth.Wobble,
                LeftHand = new(-160, 62, 0, Grip.Fist),
                RightHand = new(166, 66, 0, Grip.Fist),
            },
            [Move.Hey] = new()
            {
                Lean = -.7f,
                Hop = 26,
                Sway = .8f,
                FlameSway = .6f,
                Flourish = .2f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Yell,
                LeftHand = new(-196, 40, -30, Grip.Fist),
                RightHand = new(170, -130, 10, Grip.Open),
            },
        },
    };
}
