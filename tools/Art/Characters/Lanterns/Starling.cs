/*
 * Builds the player "starling" as static data: two five-pointed stars, one turning behind the
 * other, with two paper streamers and a face. Initialisers run from top to bottom, so the back
 * star comes before the body that lists it, and the body before the figure and the public
 * Character. Two methods serve them, one making a streamer and one drawing the crease lines that
 * both stars share. The poses then steer it all by numbers, above all Flourish, which spins the
 * back star.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>A folded star from somebody's window, with a second one behind it that turns. Fell down once, and liked the view.</summary>
public static class Starling
{
    /// <summary>
    /// Sea and Navy colour the back star, Deep the creases of the front one, and Gold both the
    /// front star and the right streamer. Amber and Berry come from the imported palette.
    /// </summary>
    private static readonly SKColor Gold = Hex("#FFC93C"),
        Deep = Hex("#E8742E"),
        Sea = Hex("#2E9FC4"),
        Navy = Hex("#1F4E8C");

    /// <summary>
    /// Sizes both stars and their creases, so they grow together. The plaster, gleam and streamers
    /// use fixed numbers and would have to be moved by hand.
    /// </summary>
    private const float Reach = 168;

    /// <summary>
    /// Five points lie 72 degrees apart, so Rest = 36 shows this star's points in the notches of
    /// the front one. Flourish is weighed by 72: at 1, as in Move.Up, it turns by exactly one
    /// point, from 36 to 108, and ends up looking as it did at rest. Other values, such as the .6
    /// of Move.Right, stop between points.
    /// </summary>
    private static readonly Limb Rays = new()
    {
        Name = "rays",
        Rest = 36,
        Turn = new(Lean: 22, Flourish: 72, Sway: 8),
        Halo = new(Hex("#7FE6F0"), .4f, 20),
        Parts =
        [
            new(
                Star(Reach * 1.02f, .56f, 5, .13f),
                new Lit(0, 0, Reach, Hex("#E4FFFB"), Hex("#7FE0E6"), Sea),
                new Seam(Folds(Reach), Navy.Opacity(.5f), 5),
                new Shade(Navy.Opacity(.4f), -12, -10)
            ),
        ],
    };

    /// <summary>Paper strips, as a comet has them.</summary>
    private static Limb Streamer(string name, float x, SKColor light, SKColor dark, float rest) =>
        new()
        {
            Name = name,
            X = x,
            Y = 92,
            Rest = rest,
            Turn = new(Sway: 16, Lean: -8),
            Outline = Puppet.HeavyLine * .75f,
            Parts =
            [
                new(
                    Svg(
                        "M -13,0 L 13,0 C 16,34 4,62 15,104 L 0,92 L -15,108 C -22,66 -8,36 -13,0 Z"
                    ),
                    new Fall(0, 104, light, dark),
                    new Shade(Mix(dark, Outline, .35f).Opacity(.5f), -5, 0)
                ),
            ],
        };

    /// <summary>
    /// The streamers are listed before the rays and so lie behind them. The plaster is drawn around
    /// zero, then set at (101, -40) and turned by 38. Its two dots are strokes only .1 long, placed
    /// evenly about that same centre, so they must move with it.
    /// </summary>
    private static readonly Limb Body = new()
    {
        Name = "body",
        Root = 130,
        Stretch = 1,
        Thin = .5f,
        Turn = new(Lean: 13),
        CarriesFace = true,
        Halo = new(Amber, .6f),
        Behind =
        [
            Streamer("left-streamer", -40, Hex("#FF9DB0"), Berry, 14),
            Streamer("right-streamer", 40, Hex("#FFF3C9"), Gold, -14),
            Rays,
        ],
        Parts =
        [
            new(
                Star(Reach, .62f, 5, .16f),
                new Lit(0, 12, 170, Hex("#FFFDE6"), Hex("#FFF0A6"), Gold, Hex("#F7963A")),
                new Rib(Folds(Reach), Deep.Opacity(.7f), 5.5f),
                new Shade(Hex("#D84E2C").Opacity(.3f), -16, -14),
                new Patch(
                    Scissors.At(RoundRect(-27, -11, 54, 22, 10), 101, -40, 1, 38),
                    new Flat(Hex("#FFD9C4"))
                ),
                new Seam(Svg("M 96,-44 L 96.1,-44 M 106,-36 L 106.1,-36"), Hex("#D98A70"), 5),
                new Gleam(Svg("M -14,-118 C -20,-100 -26,-88 -32,-78 M -118,-32 L -117,-32"), 12)
            ),
        ],
    };

    /// <summary>
    /// The right-hand Body is the limb above, used directly as the root since nothing stands apart
    /// from the star.
    /// </summary>
    private static readonly Figure Figure = new()
    {
        Body = Body,
        Face = new()
        {
            X = 0,
            Y = 4,
            Slide = 15,
            Drop = 9,
            EyeGap = 43,
            EyeWidth = 21,
            EyeHeight = 30,
            MouthY = 42,
            MouthSize = .88f,
            Iris = Hex("#2F7FB8"),
            Cheek = Hex("#FF7A5E"),
            CheekGap = 74,
            CheekY = 27,
            BrowY = 43,
            BrowLength = 14,
            BrowWidth = 8,
        },
        Hands = new(Hex("#FFE28A"), Hex("#F2A03C")),
    };

    /// <summary>
    /// Starling sets IsJointed, and its limbs have names, each different; keep the two together.
    /// Move.Idle gives no hands, so they stay at the defaults there, while the other moves place
    /// both. In Move.Down the hand angles 196 and 164 are mirror images about 180.
    /// </summary>
    public static readonly Character Character = new()
    {
        Id = "starling",
        Name = "Starling",
        Role = Role.Player,
        Figure = Figure,
        Size = .88f,
        Bounce = new(Lean: .25f, Squash: .04f, Flourish: .12f),
        IsJointed = true,
        Badge = new(Hex("#7FE0E6"), Hex("#3F7FC4"), Hex("#233A86"))
        {
            Reach = 178,
            PopWidth = .5f,
            PopFrom = .3f,
            Winning = new()
            {
                Eyes = Eyes.Happy,
                Mouth = Mouth.Grin,
                Flourish = .5f,
            },
            Beaten = new()
            {
                Eyes = Eyes.Shut,
                Mouth = Mouth.Wobble,
                Dim = 1,
                Flourish = -.2f,
            },
        },
        Moves = new()
        {
            [Move.Idle] = new() { Sway = .2f },
            [Move.Left] = new()
            {
                Lean = -1,
                Turn = -1,
                Sway = .9f,
                Flourish = -.6f,
                Mouth = Mouth.Ah,
                LeftHand = new(-222, -30, -62, Grip.Open),
                RightHand = new(126, 96, 30, Grip.Fist),
            },
            [Move.Down] = new()
            {
                Stretch = -.16f,
                Nod = 1,
                Flourish = .25f,
                Eyes = Eyes.Calm,
                Mouth = Mouth.Oo,
                LeftHand = new(-178, 122, 196, Grip.Open),
                RightHand = new(178, 122, 164, Grip.Open),
            },
            [Move.Up] = new()
            {
                Stretch = .13f,
                Hop = 22,
                Nod = -1,
                Flourish = 1,
                Mouth = Mouth.Oh,
                LeftHand = new(-182, -124, -24, Grip.Open),
                RightHand = new(182, -124, 24, Grip.Open),
            },
            [Move.Right] = new()
            {
                Lean = 1,
                Turn = 1,
                Sway = -.9f,
                Flourish = .6f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Ee,
                LeftHand = new(-126, 96, -30, Grip.Fist),
                RightHand = new(222, -30, 62, Grip.Open),
            },
            [Move.Miss] = new()
            {
                Lean = .9f,
                Stretch = -.1f,
                Sway = 1.3f,
                Flourish = -.35f,
                Dim = 1,
                Eyes = Eyes.Shut,
                Mouth = Mouth.Wobble,
                LeftHand = new(-140, 40, 20, Grip.Fist),
                RightHand = new(170, 60, -20, Grip.Fist),
            },
            [Move.Hey] = new()
            {
                Lean = .3f,
                Turn = .3f,
                Stretch = .06f,
                Hop = 30,
                Sway = -.6f,
                Flourish = 1.2f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Grin,
                LeftHand = new(-160, 80, -20, Grip.Fist),
                RightHand = new(190, -136, 16, Grip.Open),
            },
        },
    };

    /// <summary>From the middle to every point and every notch.</summary>
    private static SKPath Folds(float reach) =>
        Build(path =>
        {
            // Ten lines serve five points and five notches, so the count and the angle step must
            // both change if the stars get another number of points. Each line starts again from
            // the middle, which keeps the creases separate.
            for (int i = 0; i < 10; i++)
            {
                // Steps of 36 degrees, clockwise from the top because y grows downwards. With a
                // reach of 168, step 0 ends at (0, -168), a point, and step 1 near (98.7, -135.9),
                // beyond a notch, since the lines are all of full length.
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 5);
                path.MoveTo(0, 0);
                path.LineTo(sin * reach, -cos * reach);
            }
        });
}
