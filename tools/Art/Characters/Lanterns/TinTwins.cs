/*
 * Builds a pair of cans as static data: a copper one and a tin one, each with a lid, a face and
 * one hand, joined by a cord. Body puts a can, its lid and a smoke outlet together, Short and
 * Figure each add a face and a hand, and Character adds the poses. Short hangs on Figure as its
 * Partner, and each move likewise nests a Partner pose for it. Static fields are filled in the
 * order they are written, so colours, metals, Cord, Short, Figure and Character must keep that
 * order.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>Two tins on one string. What one does, the other does upside down.</summary>
public static class TinTwins
{
    /// <summary>
    /// Soot is the dark opening of a can and Light the glow inside it. SKColor is a struct, so a
    /// figure built above this field would take on the transparent default colour without any
    /// error.
    /// </summary>
    private static readonly SKColor Gold = Hex("#FFD36B"),
        Light = Hex("#FFF0B8"),
        Soot = Hex("#6E1F4A");

    /// <summary>
    /// White, Pale, Main and Edge run from the middle of the light outwards in Can. They have to
    /// stay four there, because PartPainter sets its own stops only for a wash of four colours.
    /// Dark appears only thinned, as shade.
    /// </summary>
    private sealed record Metal(
        SKColor White,
        SKColor Pale,
        SKColor Main,
        SKColor Edge,
        SKColor Dark
    );

    /// <summary>
    /// Both list their colours from lightest to darkest. All five values share one type, so two
    /// swapped by mistake would still compile and only show as a ring of wrong brightness in the
    /// glow.
    /// </summary>
    private static readonly Metal Copper =
            new(Hex("#FFF6DC"), Hex("#FFD9A4"), Hex("#F4915A"), Hex("#C24E4C"), Hex("#8E2A4A")),
        Tin = new(Hex("#FFFDF0"), Hex("#DCE4FF"), Hex("#97A8EA"), Hex("#5868BC"), Hex("#37357E"));

    /// <summary>The lid hangs on by a thread and claps along.</summary>
    private static Limb Lid(Metal m, float x, float y, float radius, float rest) =>
        new()
        {
            X = x,
            Y = y,
            Rest = rest,
            Turn = new(Flourish: -rest),
            Parts =
            [
                new(
                    Saw(radius),
                    new Fall(-radius, radius * .2f, m.Pale, m.Main),
                    new Seam(Oval(0, -radius * .46f, radius * .7f, radius * .3f), m.Edge, 6),
                    new Shade(m.Dark.Opacity(.4f), -9, -7)
                ),
            ],
        };

    /// <summary>A jagged disc, seen at a slant and standing on its edge.</summary>
    private static SKPath Saw(float radius) =>
        Star(radius, .87f, 14, .07f)
            .Transformed(SKMatrix.CreateScale(1, .5f))
            .At(0, -radius * .46f);

    /// <summary>
    /// Builds a can upwards from y 0, with half as half its width. The bottom line starts at -10 on
    /// the sides and sags to 9.5 in the middle, since a curve with both handles 26 lower drops by
    /// three quarters of that. The rim comes second, so that it covers the open upper edge of the
    /// wall. In the rim, Light lies over Soot but 6 units lower and smaller, which leaves a dark
    /// crescent at the back. The gleam's second stroke is one unit long and 11 wide, a mere dot.
    /// </summary>
    private static Part[] Can(Metal m, float half, float height) =>
        [
            new(
                Svg(
                    $"M {-half},{-height} L {-half},-10 C {-half},16 {half},16 {half},-10 L {half},{-height} C {half},{-height + 26} {-half},{-height + 26} {-half},{-height} Z"
                ),
                new Lit(0, -height * .52f, half * 1.7f, m.White, m.Pale, m.Main, m.Edge),
                new Seam(
                    Svg(
                        $"M {-half},-30 C {-half * .5f},-10 {half * .5f},-10 {half},-30 M {-half},{-height + 24} C {-half * .5f},{-height + 46} {half * .5f},{-height + 46} {half},{-height + 24}"
                    ),
                    m.Edge,
                    6
                ),
                new Shade(m.Dark.Opacity(.36f), -16, -8),
                new Gleam(
                    Svg(
                        $"M {-half + 18},{-height + 64} L {-half + 18},{-height + 96} M {-half + 18},{-height + 118} L {-half + 18},{-height + 119}"
                    ),
                    11
                )
            ),
            new(
                Oval(0, -height, half + 3, 20),
                new Flat(m.Pale),
                new Patch(Oval(0, -height + 2, half - 10, 12), new Flat(Soot)),
                new Patch(Oval(0, -height + 8, half - 18, 9), new Flat(Light))
            ),
        ];

    /// <summary>
    /// Root stays at 0, so a can bends and stretches from its base while its top moves most. At a
    /// Lean of 1 the copper can, 268 high, curls by .0021 * 268 = .56 radians, about 32 degrees;
    /// the tin one, 172 high, by about 21. The wisp sits at the height of the rim, where smoke
    /// rises once a pose sets Flame to 0. The lid is carried behind, so the can covers its lower
    /// edge.
    /// </summary>
    private static Limb Body(Metal m, float x, float half, float height, Limb lid) =>
        new()
        {
            X = x,
            Y = 118,
            Curl = new(Lean: .0021f),
            Stretch = 1,
            Thin = .5f,
            Halo = new(m.Main),
            CarriesFace = true,
            Behind = [Trim.Wisp(0, -height), lid],
            Parts = Can(m, half, height),
        };

    /// <summary>
    /// Runs from the middle of one can to the middle of the other and sags below both: halfway it
    /// passes x -6, y 151, while the cans end near y 127. The tassel of Figure hangs from that
    /// point, so both must move together. Line is off, which leaves only the outline of the limb
    /// around it.
    /// </summary>
    private static readonly Part Cord = new(
        Rope("M -98,40 C -98,196 84,196 92,-10", 9),
        new Flat(Gold)
    )
    {
        Line = false,
    };

    /// <summary>
    /// The tin twin, right of the middle. Its lid is hinged 4 units above the rim and rests at 30
    /// degrees; a Flourish of .6 pulls it back by 18 of them. The two separate teeth, 12 units
    /// apart, replace the usual row, but only in mouths that have teeth, such as Grin, Yell and Ee.
    /// Cat stands in wherever a pose asks for Smile. Only the right hand exists, so poses place
    /// this twin by RightHand.
    /// </summary>
    private static readonly Figure Short = new()
    {
        Body = Body(Tin, 88, 90, 172, Lid(Tin, 44, -176, 84, 30)),
        Face = new()
        {
            X = 0,
            Y = -102,
            Slide = 10,
            EyeGap = 37,
            EyeWidth = 21,
            EyeHeight = 23,
            MouthY = 36,
            MouthSize = .82f,
            RestingMouth = Mouth.Cat,
            Iris = Hex("#5A6AD0"),
            Cheek = Hex("#FF7F9D"),
            CheekGap = 60,
            CheekY = 22,
            BrowY = 36,
            BrowLength = 12,
            BrowWidth = 8,
            Teeth = Union(RoundRect(-26, -44, 20, 50, 4), RoundRect(6, -44, 20, 50, 4)),
        },
        Hands = new(Hex("#DCE4FF"), Hex("#8496E0")) { Left = false },
    };

    /// <summary>
    /// The copper twin, which also carries what the two share. The outer body holds only the cord,
    /// with the tassel behind it and the can in front, so the can hides the cord's left end.
    /// CarriesFace is set on the inner can, not on the outer body, so the face bends with the
    /// copper. The lid mirrors that of the other twin: it rests at -30 and is pulled the other way.
    /// </summary>
    private static readonly Figure Figure = new()
    {
        Body = new()
        {
            Behind = [Trim.Tassel(-6, 160, Hex("#F4915A"), Hex("#A83A4C"), Gold, .8f)],
            Parts = [Cord],
            Outline = Puppet.HeavyLine * .7f,
            Front = [Body(Copper, -92, 72, 268, Lid(Copper, -34, -272, 68, -30))],
        },
        Face = new()
        {
            X = 0,
            Y = -172,
            Slide = 9,
            EyeGap = 30,
            EyeWidth = 18,
            EyeHeight = 28,
            MouthY = 40,
            MouthSize = .74f,
            Iris = Hex("#B8484C"),
            Cheek = Hex("#FF6A5E"),
            CheekGap = 46,
            CheekY = 26,
            BrowY = 42,
            BrowLength = 10,
            BrowWidth = 8,
        },
        Hands = new(Hex("#FFD9A4"), Hex("#EE8A56")) { Right = false },
        Partner = Short,
    };

    /// <summary>
    /// The outer values of a pose move the copper twin, the nested ones the tin twin. Idle turns
    /// them towards each other with .9 and -.8, while Left and Right turn both the same way, so
    /// that the pair still points in one direction. Down and Up give them opposite stretches, such
    /// as -.36 against .22. Down also sets Flourish to 1, whose pull of 30 degrees cancels the
    /// copper lid's rest of -30 and claps it shut. Miss needs Flame 0 and Dim 1 on both levels, or
    /// one twin would stay alight.
    /// </summary>
    public static readonly Character Character = new()
    {
        Id = "twins",
        Name = "The Tin Twins",
        Role = Role.Opponent,
        Figure = Figure,
        Bounce = new(Lean: .2f, Squash: .1f, Hop: 14),
        Badge = new(Hex("#97A9F7"), Hex("#5C6AC8"), Hex("#33307E"))
        {
            Reach = 230,
            X = -6,
            Y = 34,
            PopWidth = 1.05f,
            PopFrom = .2f,
            Winning = new()
            {
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
                Partner = new() { Eyes = Eyes.Happy, Mouth = Mouth.Grin },
            },
        },
        Moves = new()
        {
            [Move.Idle] = new()
            {
                Lean = .1f,
                Turn = .9f,
                Nod = .8f,
                Sway = .2f,
                LeftHand = new(-190, 56, -14, Grip.Fist),
                Partner = new()
                {
                    Lean = .1f,
                    Turn = -.8f,
                    Nod = -.7f,
                    RightHand = new(214, 56, 40, Grip.Mitt),
                },
            },
            [Move.Left] = new()
            {
                Lean = -1,
                Turn = -1,
                Sway = .8f,
                Flourish = .5f,
                Mouth = Mouth.Howl,
                LeftHand = new(-224, -30, -70, Grip.Open),
                Partner = new()
                {
                    Lean = -.8f,
                    Turn = -1,
                    Hop = 46,
                    Eyes = Eyes.Happy,
                    Mouth = Mouth.Mew,
                    RightHand = new(190, -20, 10, Grip.Fist),
                },
            },
            [Move.Down] = new()
            {
                Stretch = -.36f,
                Nod = 1,
                Flourish = 1,
                Eyes = Eyes.Calm,
                Mouth = Mouth.Oo,
                LeftHand = new(-204, 92, -150, Grip.Mitt),
                Partner = new()
                {
                    Stretch = .22f,
                    Nod = 1,
                    Eyes = Eyes.Open,
                    Mouth = Mouth.Whistle,
                    RightHand = new(196, 40, 40, Grip.Mitt),
                },
            },
            [Move.Up] = new()
            {
                Stretch = .16f,
                Nod = -1,
                Mouth = Mouth.Oh,
                LeftHand = new(-206, -70, -30, Grip.Open),
                Partner = new()
                {
                    Stretch = -.14f,
                    Hop = 96,
                    Nod = -1,
                    Flourish = .6f,
                    Eyes = Eyes.Happy,
                    Mouth = Mouth.Yell,
                    RightHand = new(226, -10, 40, Grip.Open),
                },
            },
            [Move.Right] = new()
            {
                Lean = .8f,
                Turn = 1,
                Hop = 40,
                Sway = -.9f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Beam,
                LeftHand = new(-170, 10, -10, Grip.Fist),
                Partner = new()
                {
                    Lean = 1.3f,
                    Turn = 1,
                    Stretch = -.1f,
                    Flourish = .6f,
                    Mouth = Mouth.Ee,
                    RightHand = new(236, 26, 76, Grip.Open),
                },
            },
            [Move.Miss] = new()
            {
                Lean = .75f,
                Sway = .4f,
                Flame = 0,
                Dim = 1,
                Eyes = Eyes.Shut,
                Mouth = Mouth.Wobble,
                LeftHand = new(-186, 84, -20, Grip.Fist),
                Partner = new()
                {
                    Lean = -.7f,
                    Flame = 0,
                    Dim = 1,
                    Eyes = Eyes.Sad,
                    Mouth = Mouth.Frown,
                    RightHand = new(196, 88, 20, Grip.Fist),
                },
            },
            [Move.Hey] = new()
            {
                Lean = -.5f,
                Hop = 30,
                Sway = .6f,
                Flourish = -.6f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Mew,
                LeftHand = new(-234, -24, -50, Grip.Open),
                Partner = new()
                {
                    Lean = .6f,
                    Hop = 30,
                    Flourish = -.6f,
                    Eyes = Eyes.Happy,
                    Mouth = Mouth.Grin,
                    RightHand = new(240, 6, 50, Grip.Open),
                },
            },
        },
    };
}
