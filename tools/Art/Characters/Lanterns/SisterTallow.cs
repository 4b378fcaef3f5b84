/*
 * Builds the opponent "tallow" as static data: cut shapes with fills become parts, parts become
 * limbs, limbs a figure, and the public Character joins that figure to a pose for each move. The
 * work is done by field initialisers, which C# runs from top to bottom, so a field must stay below
 * the ones it reads. The dish is the root of the figure, the candle stands in front of it, and the
 * flame hangs from the candle, so whatever bends the candle carries the flame along.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>A bedside candle in an enamel dish. Sings lullabies and melts into every note.</summary>
public static class SisterTallow
{
    /// <summary>
    /// Kept above the parts because their initialisers read these colours; a part moved higher
    /// would take a colour that is still at its default.
    /// </summary>
    private static readonly SKColor Enamel = Hex("#3F6FE2"),
        EnamelDark = Hex("#2240A0"),
        Wax = Hex("#FFFDF4"),
        Gold = Hex("#FFD36B"),
        Dusk = Hex("#9A78C8");

    /// <summary>
    /// Drawn around its own foot: the path runs from y 10 up to -128, and Y = -250 sets that foot
    /// at -240, inside the wax pool. Curl weighs FlameSway by .0062, so the 1.1 of Move.Left gives
    /// .00682 and Move.Right the same the other way.
    /// </summary>
    private static readonly Limb Flame = new()
    {
        X = 2,
        Y = -250,
        IsFlame = true,
        Curl = new(FlameSway: .0062f),
        Halo = new(Hex("#7FC0FF"), .6f, 22),
        Parts =
        [
            new(
                Svg(
                    "M 0,10 C -36,8 -48,-26 -30,-60 C -18,-84 -6,-100 0,-128 C 18,-100 44,-72 42,-34 C 40,-6 26,10 0,10 Z"
                ),
                new Fall(-120, 8, Hex("#4FA3F7"), Hex("#9FD8FF")),
                new Patch(
                    Svg(
                        "M 2,12 C -20,10 -26,-12 -16,-34 C -10,-48 -2,-58 2,-74 C 12,-56 26,-40 24,-18 C 22,2 16,12 2,12 Z"
                    ),
                    new Fall(-70, 8, Hex("#FFE9A0"), Hex("#FFFBE6"))
                )
            ),
        ],
    };

    /// <summary>
    /// The glow is centred at (0, -118), almost on the face at (4, -116). Its radius of 170
    /// outreaches the top corners, about 154 away, so the last colour is not quite reached there.
    /// </summary>
    private static readonly Part Candle = new(
        Svg(
            "M -94,-6 C -96,-80 -92,-180 -88,-244 C -50,-226 50,-226 88,-244 C 92,-180 96,-80 94,-6 C 40,10 -40,10 -94,-6 Z"
        ),
        new Lit(0, -118, 170, Hex("#FFFDF0"), Hex("#FFF0C4"), Hex("#FBD0A4"), Hex("#DC94A0")),
        new Shade(Hex("#8A4C94").Opacity(.32f), -18, -12)
    );

    /// <summary>Wax that ran down on both sides and set there like a nun's veil.</summary>
    private static readonly Part Veil = new(
        Svg(
            "M -90,-246 C -98,-200 -110,-130 -110,-62 C -110,-32 -78,-32 -78,-62 C -78,-84 -80,-112 -72,-138 C -68,-152 -56,-152 -52,-162 C -46,-176 -34,-180 -22,-180 C -8,-180 -8,-160 4,-160 C 16,-160 16,-180 28,-182 C 46,-182 60,-170 66,-152 C 74,-130 76,-118 76,-102 C 76,-74 108,-74 108,-104 C 108,-150 98,-200 90,-246 Z"
        ),
        new Fall(-250, -40, Wax, Wax, Hex("#E6D2F2")),
        new Shade(Dusk.Opacity(.42f), -12, -8),
        new Gleam(Svg("M -78,-196 C -82,-176 -86,-160 -88,-144 M -91,-120 L -91,-119"), 11)
    );

    /// <summary>
    /// Hides the candle's top edge, which sags from -244 at the corners to about -230 in the
    /// middle. The oval covers -267 to -225 and is 92 wide to each side against the candle's 88.
    /// </summary>
    private static readonly Part Pool = new(
        Oval(0, -246, 92, 21),
        new Flat(Wax),
        new Shade(Dusk.Opacity(.35f), -10, -5),
        new Patch(Oval(0, -245, 66, 12), new Flat(Hex("#FFD58A")))
    );

    /// <summary>
    /// Y = 124 lowers the candle, whose foot corners are at -6, to 118, inside the dish's dark
    /// well. Parts go from back to front: the veil over the candle, then the pool over the top of
    /// both.
    /// </summary>
    private static readonly Limb Body = new()
    {
        Y = 124,
        Curl = new(Lean: .0032f),
        Stretch = 1,
        Thin = .5f,
        CarriesFace = true,
        Halo = new(Hex("#FFD9A0"), .5f),
        Parts = [Candle, Veil, Pool],
        Front = [Flame],
    };

    /// <summary>
    /// Both ends of the rope meet the dish's right edge, and the dish is listed after the ring, so
    /// it covers the joins.
    /// </summary>
    private static readonly Part Ring = new(
        Rope("M 170,116 C 176,74 236,70 238,108 C 240,142 198,148 178,130", 17),
        new Flat(Enamel)
    )
    {
        Line = false,
    };

    /// <summary>
    /// The order of the patches matters: the dark well spans y 86 to 134, and the spilt wax must
    /// come after it or be hidden. The pale seam dips to about 137, just below the well, and so
    /// reads as the front rim.
    /// </summary>
    private static readonly Part Dish = new(
        Svg(
            "M -184,108 C -184,78 184,78 184,108 C 180,144 136,168 98,170 C 40,176 -40,176 -98,170 C -136,168 -180,144 -184,108 Z"
        ),
        new Flat(Enamel),
        new Shade(EnamelDark.Opacity(.8f), -16, -12),
        new Patch(Oval(0, 110, 170, 24), new Flat(EnamelDark)),
        new Patch(
            Svg(
                "M -126,116 C -132,100 -92,96 0,96 C 92,96 138,100 130,118 C 116,132 60,126 34,130 C 0,136 -20,126 -52,130 C -90,132 -120,130 -126,116 Z"
            ),
            new Flat(Hex("#FFEFD2"))
        ),
        new Seam(Svg("M -177,110 C -170,146 170,146 177,110"), Hex("#F3F6FF"), 8)
    );

    /// <summary>
    /// In these initialisers a name left of the equals sign is a property, while the Body inside
    /// the brackets is the candle limb above. The face goes with that limb through CarriesFace, so
    /// its Y of -116 is measured in the candle's space, about half way up.
    /// </summary>
    private static readonly Figure Figure = new()
    {
        Body = new()
        {
            Behind = [Trim.Tassel(214, 140, Hex("#6F95F2"), Hex("#2E4FB8"), Gold, .74f)],
            Parts = [Ring, Dish],
            Front = [Body],
        },
        Face = new()
        {
            X = 4,
            Y = -116,
            Slide = 12,
            Drop = 12,
            EyeGap = 38,
            EyeWidth = 20,
            EyeHeight = 27,
            Lid = Hex("#F6C9A8"),
            RestingEyes = Eyes.Sleepy,
            RestingMouth = Mouth.Closed,
            MouthY = 38,
            MouthSize = .8f,
            Iris = Hex("#4C78D8"),
            Cheek = Hex("#FF7F86"),
            CheekGap = 58,
            CheekY = 26,
            BrowY = 42,
            BrowLength = 11,
            BrowWidth = 7,
        },
        Hands = new(Hex("#FFF3D8"), Hex("#D9A6B4")),
    };

    /// <summary>
    /// Each pose starts from a fresh object, so a value left out takes the type's default and not
    /// the one in Move.Idle. Left and Right mirror each other in lean, turn, sways and hands:
    /// (-206, 4, -96) on the left hand becomes (206, 4, 96) on the right. Sway has the opposite
    /// sign to Lean in both, so change them as a pair. Move.Miss alone sets Flame to 0.
    /// </summary>
    public static readonly Character Character = new()
    {
        Id = "tallow",
        Name = "Sister Tallow",
        Role = Role.Opponent,
        Figure = Figure,
        Bounce = new(Lean: .34f, Squash: .1f, Loose: .9f),
        Badge = new(Hex("#6F95F2"), Hex("#3F55B8"), Hex("#2A2C80"))
        {
            Reach = 150,
            PopWidth = .7f,
            Winning = new() { Eyes = Eyes.Happy, Mouth = Mouth.Beam },
        },
        Moves = new()
        {
            [Move.Idle] = new()
            {
                Lean = .08f,
                Sway = .3f,
                FlameSway = .2f,
                LeftHand = new(-24, 110, 22, Grip.Mitt, .84f),
                RightHand = new(30, 110, -22, Grip.Mitt, .84f),
            },
            [Move.Left] = new()
            {
                Lean = -1,
                Turn = -1,
                Sway = .8f,
                FlameSway = 1.1f,
                Eyes = Eyes.Calm,
                Mouth = Mouth.Howl,
                LeftHand = new(-206, 4, -96, Grip.Mitt),
                RightHand = new(74, 96, -74, Grip.Mitt),
            },
            [Move.Down] = new()
            {
                Stretch = -.4f,
                Nod = .5f,
                Sway = -.1f,
                Flame = .7f,
                Eyes = Eyes.Calm,
                Mouth = Mouth.Oo,
                LeftHand = new(-150, 86, -110, Grip.Mitt),
                RightHand = new(150, 86, 110, Grip.Mitt),
            },
            [Move.Up] = new()
            {
                Stretch = .26f,
                Nod = -.8f,
                Flame = 1.1f,
                Sway = .2f,
                Mouth = Mouth.Oh,
                LeftHand = new(-30, 108, 24, Grip.Mitt, .86f),
                RightHand = new(34, 108, -24, Grip.Mitt, .86f),
                Brows = true,
                BrowLift = 8,
            },
            [Move.Right] = new()
            {
                Lean = 1,
                Turn = 1,
                Sway = -.8f,
                FlameSway = -1.1f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
                LeftHand = new(-74, 96, 74, Grip.Mitt),
                RightHand = new(206, 4, 96, Grip.Mitt),
            },
            [Move.Miss] = new()
            {
                Lean = -.7f,
                Stretch = -.24f,
                Sway = -.6f,
                Flame = 0,
                Dim = 1,
                Eyes = Eyes.Shut,
                Mouth = Mouth.Wobble,
                LeftHand = new(-120, 96, -130, Grip.Mitt),
                RightHand = new(118, 96, 130, Grip.Mitt),
            },
            [Move.Hey] = new()
            {
                Lean = .2f,
                Stretch = .1f,
                Hop = 30,
                Sway = -.7f,
                Flame = 1.2f,
                FlameSway = -.5f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Grin,
                LeftHand = new(-148, -40, -30, Grip.Open),
                RightHand = new(156, -40, 30, Grip.Open),
            },
        },
    };
}
