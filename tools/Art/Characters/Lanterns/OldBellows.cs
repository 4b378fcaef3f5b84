/*
 * Draws a concertina-like lantern and sets out its poses for the public Character. The pleated
 * body is computed rather than drawn by hand: FoldY gives the height of each fold, Zigzag turns
 * those heights into the outline and Creases into the lines across it, so the two always agree.
 * Plates close both ends, a bell sits on top, and a mirrored pair of whiskers frames the mouth.
 * Figure gathers the pieces, and since static fields are filled in order of text, it has to follow
 * all of them.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>A folding railway lantern, out of breath since the last century.</summary>
public static class OldBellows
{
    /// <summary>
    /// Plate and Whisker read these too, but run only when Figure is initialised, so it is enough
    /// that the colours stay above the fields.
    /// </summary>
    private static readonly SKColor Brass = Hex("#F6BC48"),
        BrassDark = Hex("#B4632C"),
        Navy = Hex("#3A4FA8"),
        NavyDark = Hex("#232C74"),
        Snow = Hex("#FFF8F0"),
        Crease = Hex("#A0213F");

    /// <summary>
    /// The number of outward peaks. Each fold takes two steps, out and in, hence the FoldCount * 2
    /// in the code below.
    /// </summary>
    private const int FoldCount = 5;
    /// <summary>
    /// The ends of the pleats, each tucked under a plate: the upper plate covers -140 to -104 and
    /// the lower one 112 to 148. Moving either end past its plate would open a gap.
    /// </summary>
    const float Top = -112,
        Bottom = 122;

    /// <summary>
    /// Height of step i, from 0 at Top to 10 at Bottom, in steps of 23.4: step 1 is -88.6 and step
    /// 5 is 5. The float product comes before the division, so nothing is lost to whole-number
    /// rounding.
    /// </summary>
    private static float FoldY(int i) => Top + (Bottom - Top) * i / (FoldCount * 2);

    /// <summary>
    /// Builds the closed outline of the pleats from half-widths at the outward and inward folds.
    /// </summary>
    private static SKPath Zigzag(float peak, float valley)
    {
        // Eleven points down the right side. Even steps are valleys, so both ends are narrow; at
        // 120 they stay within the plates' half-width of 130.
        var right = Enumerable
            .Range(0, FoldCount * 2 + 1)
            .Select(i => (x: i % 2 == 0 ? valley : peak, y: FoldY(i)))
            .ToArray();
        // The left side is the right one mirrored and taken from bottom to top. Without Reverse
        // the outline would jump back to the top and cross itself.
        return RoundPolygon(11, [.. right, .. right.Reverse().Select(q => (-q.x, q.y))]);
    }

    /// <summary>
    /// Gives one line across the body at each inner fold, as a single path so that one Rib can draw
    /// them all.
    /// </summary>
    private static SKPath Creases(float half)
    {
        using var all = new SKPathBuilder();
        // Steps 0 and 10 are left out because the plates cover them. The control points lie 9
        // units lower than the ends, so each line sags by 6.75 in the middle and the body looks
        // round.
        for (int i = 1; i < FoldCount * 2; i++)
            all.AddPath(
                Svg(
                    $"M {-half},{FoldY(i)} C {-half * .5f},{FoldY(i) + 9} {half * .5f},{FoldY(i) + 9} {half},{FoldY(i)}"
                )
            );
        // Detach hands the finished path over to the caller, so it outlives the builder disposed
        // here.
        return all.Detach();
    }

    /// <summary>
    /// The creases reach 160, 2 units beyond the peaks at 158, so they run right up to the edge at
    /// the widest folds and past it at the valleys.
    /// </summary>
    private static readonly Part Pleats = new(
        Zigzag(158, 120),
        new Lit(0, 10, 182, Hex("#FFF3C8"), Hex("#FFCB86"), Hex("#F0604A"), Hex("#B42245")),
        new Rib(Creases(160), Crease.Opacity(.9f), 6),
        new Shade(Hex("#6E0F3C").Opacity(.36f), -18, -10)
    );

    /// <summary>
    /// Makes an end plate whose top is at y. The gradient and the brass line are worked out from y,
    /// so a plate can be moved by changing the argument alone.
    /// </summary>
    private static Part Plate(float y) =>
        new(
            RoundRect(-130, y, 260, 36, 15),
            new Fall(y, y + 36, Navy, NavyDark),
            new Seam(Svg($"M -134,{y + 10} L 134,{y + 10}"), Brass, 6),
            new Shade(NavyDark, -10, -6)
        );

    /// <summary>
    /// The rim ends at about y -136 + 10 = -126, below the upper plate's top at -140. Being in
    /// Behind, it is covered there by the plate. It tilts by Flourish only, so a move can ring it
    /// without moving the body.
    /// </summary>
    private static readonly Limb Bell = new()
    {
        Y = -136,
        Turn = new(Flourish: 12),
        Parts =
        [
            new(RoundRect(-11, -84, 22, 30, 10), new Flat(Brass)),
            new(
                Svg("M -74,4 C -78,-78 78,-78 74,4 C 40,12 -40,12 -74,4 Z"),
                new Fall(-60, 8, Hex("#FFE08A"), Brass, Hex("#E58B34")),
                new Shade(BrassDark.Opacity(.55f), -16, -8),
                new Gleam(Svg("M -48,-16 C -44,-32 -36,-40 -26,-44"), 11)
            ),
        ],
    };

    private static readonly SKPath Tuft = Svg(
        "M -30,-26 C -8,-40 14,-32 20,-18 C 40,-20 52,-2 42,10 C 56,20 54,40 38,42 C 36,58 12,64 2,52 C -14,60 -32,48 -28,32 C -18,20 -18,-8 -30,-26 Z"
    );

    /// <summary>
    /// Side is -1 or 1. Tuft is drawn for the right, so the left whisker needs the mirrored path as
    /// well as the negative X; otherwise its curls would point inwards.
    /// </summary>
    private static Limb Whisker(int side) =>
        new()
        {
            X = 84 * side,
            Y = 40,
            Scale = .92f,
            Turn = new(Sway: 7),
            Outline = Puppet.HeavyLine * .5f,
            Parts =
            [
                new(side > 0 ? Tuft : Tuft.Mirrored(), new Fall(-40, 60, Snow, Hex("#DCC9EE"))),
            ],
        };

    /// <summary>
    /// Body here is the bellows itself, so stretching it works the pleats and carries plates, bell
    /// and face along. Wisp comes before Bell in the list, at y -206, level with the knob on top.
    /// The brows are a shape of their own, and the moves set only their lift and tilt.
    /// </summary>
    private static readonly Figure Figure = new()
    {
        Body = new()
        {
            Root = 140,
            Curl = new(Lean: .0027f),
            Stretch = 1,
            Thin = .14f,
            Halo = new(Hex("#FF7A5A")),
            CarriesFace = true,
            Behind =
            [
                Trim.Tassel(0, 150, Hex("#F6BC48"), Hex("#C46A2C"), Hex("#3A4FA8")),
                Trim.Wisp(0, -206),
                Bell,
            ],
            Parts = [Pleats, Plate(112), Plate(-140)],
            Front = [Whisker(-1), Whisker(1)],
        },
        Face = new()
        {
            X = 0,
            Y = -10,
            Slide = 14,
            Drop = 10,
            EyeGap = 42,
            EyeWidth = 18,
            EyeHeight = 24,
            MouthY = 48,
            MouthSize = .9f,
            Iris = Hex("#9A3A5C"),
            Cheek = Hex("#FF5A4E"),
            CheekGap = 64,
            CheekY = 24,
            BrowY = 34,
            Brow = new(
                Svg("M -34,8 C -36,-14 -6,-22 14,-14 C 32,-14 42,2 32,12 C 10,2 -14,4 -34,8 Z"),
                new Fall(-20, 12, Snow, Hex("#DCC9EE"))
            ),
        },
        Hands = new(Hex("#FFF8F0"), Hex("#C9B4E4")),
    };

    /// <summary>
    /// Stretch does most of the acting: Down goes to -.4 and Up to .38, and the hands go with it,
    /// to y 2 and -226. Flourish tilts the bell by 12 for each unit, so -1 in Left gives -12 and 2
    /// in Miss gives 24. Left and Right are mirrored in body and hands but not in mouth or brows,
    /// so edit their poses as a pair.
    /// </summary>
    public static readonly Character Character = new()
    {
        Id = "bellows",
        Name = "Old Bellows",
        Role = Role.Opponent,
        Figure = Figure,
        Bounce = new(Lean: .18f, Squash: .18f, Loose: .9f),
        Badge = new(Hex("#F0604A"), Hex("#3F55B8"), Hex("#2A2C80"))
        {
            Reach = 180,
            PopWidth = .84f,
            PopFrom = .47f,
            Winning = new()
            {
                Eyes = Eyes.Happy,
                Mouth = Mouth.Grin,
                BrowLift = 6,
            },
        },
        Moves = new()
        {
            [Move.Idle] = new()
            {
                Lean = -.08f,
                Sway = .2f,
                LeftHand = new(-164, 128, -20, Grip.Fist),
                RightHand = new(206, 10, 16, Grip.Point),
                BrowLift = 4,
            },
            [Move.Left] = new()
            {
                Lean = -1.1f,
                Stretch = .1f,
                Turn = -1,
                Sway = .9f,
                Flourish = -1,
                Mouth = Mouth.Yell,
                BrowLift = 8,
                LeftHand = new(-236, -72, -40, Grip.Fist),
                RightHand = new(160, 134, 20, Grip.Fist),
            },
            [Move.Down] = new()
            {
                Stretch = -.4f,
                Nod = .5f,
                Sway = -.2f,
                Eyes = Eyes.Calm,
                Mouth = Mouth.Whistle,
                LeftHand = new(-172, 2, 8, Grip.Mitt),
                RightHand = new(172, 2, -8, Grip.Mitt),
            },
            [Move.Up] = new()
            {
                Stretch = .38f,
                Nod = -.6f,
                Sway = .2f,
                Mouth = Mouth.Howl,
                BrowLift = 14,
                LeftHand = new(-150, -226, -10, Grip.Fist),
                RightHand = new(150, -226, 10, Grip.Fist),
            },
            [Move.Right] = new()
            {
                Lean = 1.1f,
                Stretch = .1f,
                Turn = 1,
                Sway = -.9f,
                Flourish = 1,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Ee,
                BrowLift = 4,
                LeftHand = new(-160, 134, -20, Grip.Fist),
                RightHand = new(236, -72, 40, Grip.Fist),
            },
            [Move.Miss] = new()
            {
                Lean = .5f,
                Stretch = -.26f,
                Sway = -.6f,
                Flourish = 2,
                Flame = 0,
                Dim = 1,
                Eyes = Eyes.Shut,
                Mouth = Mouth.Wobble,
                BrowTilt = -12,
                LeftHand = new(-168, 112, -30, Grip.Mitt),
                RightHand = new(176, 112, 30, Grip.Mitt),
            },
            [Move.Hey] = new()
            {
                Lean = .2f,
                Stretch = .16f,
                Hop = 24,
                Sway = -.5f,
                Flourish = -1.4f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
                BrowLift = 10,
                LeftHand = new(-168, 116, -20, Grip.Fist),
                RightHand = new(176, -170, 10, Grip.Open),
            },
        },
    };
}
