/*
 * Builds one opponent as still data: cut-paper parts are gathered into limbs, the limbs and a face
 * into a Figure, and the Figure with its table of poses into the public Character. Nothing is
 * drawn here; poses give values such as Flourish and Stretch, and the limbs carry weights that
 * turn those into movement. Static fields are filled from top to bottom, so a part must stand
 * above the limb that lists it, and Figure above Character, or a null would be captured.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>A coach lamp of noble birth. Stiff as iron, but his roof does the acting.</summary>
public static class BaronGloam
{
    /// <summary>
    /// Kept above the parts because they read these while being built. Read too early, a colour
    /// would still be the default SKColor, which is fully transparent.
    /// </summary>
    private static readonly SKColor Violet = Hex("#6B43B8"),
        Night = Hex("#3F2380"),
        Gold = Hex("#FFD36B"),
        GoldDark = Hex("#D8792E"),
        Lead = Hex("#146A8C"),
        Light = Hex("#C9FFE9");

    /// <summary>
    /// The side panes and the seams share an inner edge, from 100 out at the top to 72 at the
    /// bottom, so move them together. The panes run out to 160, past the widest glass at about 144,
    /// so that no bare strip is left at the rim.
    /// </summary>
    private static readonly Part Glass = new(
        Svg(
            "M -134,-92 L 134,-92 C 142,-92 146,-84 144,-74 L 104,128 C 101,140 94,146 84,146 C 30,152 -30,152 -84,146 C -94,146 -101,140 -104,128 L -144,-74 C -146,-84 -142,-92 -134,-92 Z"
        ),
        new Lit(0, 22, 190, Hex("#F2FFE6"), Hex("#B8F7DA"), Hex("#55D3C0"), Hex("#2A93A8")),
        new Patch(
            Svg(
                "M -160,-100 L -100,-100 L -72,170 L -160,170 Z M 160,-100 L 100,-100 L 72,170 L 160,170 Z"
            ),
            new Flat(Lead.Opacity(.36f))
        ),
        new Seam(Svg("M -100,-100 L -72,170 M 100,-100 L 72,170"), Lead.Opacity(.8f), 6),
        new Shade(Hex("#0D4672").Opacity(.36f), -18, -14),
        new Gleam(Svg("M -120,-40 L -108,18 M -103,44 L -103,45"), 13, .8f)
    );

    /// <summary>
    /// Comes after Glass in Parts to cover the join: in the middle its top edge is at about 145,
    /// while the glass reaches down to about 150.
    /// </summary>
    private static readonly Part Foot = new(
        Svg(
            "M -92,138 C -30,148 30,148 92,138 C 100,148 92,166 80,168 C 28,174 -28,174 -80,168 C -92,166 -100,148 -92,138 Z"
        ),
        new Flat(Violet),
        new Shade(Night, -16, -8)
    );

    /// <summary>
    /// Given to the face as its Beard and not to the body's Parts. It ends at about 66, which is
    /// why MouthY is as low as 78. Both halves are written out, so a change to one needs its mirror
    /// in the other.
    /// </summary>
    private static readonly Part Moustache = new(
        Svg(
            "M 0,36 C 12,24 40,24 54,38 C 62,46 76,44 78,30 C 96,46 82,70 58,66 C 36,64 14,58 0,50 C -14,58 -36,64 -58,66 C -82,70 -96,46 -78,30 C -76,44 -62,46 -54,38 C -40,24 -12,24 0,36 Z"
        ),
        new Flat(Violet),
        new Shade(Hex("#46288C"), -6, -8)
    );

    /// <summary>Its three sides continue the three panes below, which is what makes it a roof and not a hat.</summary>
    private static readonly Part Eaves = new(
        Svg(
            "M -172,-22 L -58,-108 C -30,-116 30,-116 58,-108 L 172,-22 C 182,-12 180,2 166,6 L 104,20 C 40,26 -40,26 -104,20 L -166,6 C -180,2 -182,-12 -172,-22 Z"
        ),
        new Flat(Hex("#7E55D0")),
        new Patch(Svg("M -38,-120 L -104,30 L -220,30 L -220,-120 Z"), new Flat(Hex("#9B74E6"))),
        new Patch(Svg("M 38,-120 L 104,30 L 220,30 L 220,-120 Z"), new Flat(Hex("#5733A4"))),
        new Seam(Svg("M -38,-120 L -104,30 M 38,-120 L 104,30"), Night.Opacity(.8f), 7),
        new Seam(Svg("M -186,-10 L -104,7 C -40,13 40,13 104,7 L 186,-10"), Gold, 12),
        new Gleam(Svg("M -128,-36 L -92,-64 M -74,-78 L -73,-79"), 11, .5f)
    );

    /// <summary>
    /// Its foot at -96 is tucked under the eaves, whose top edge is near -114. The slots end at
    /// -118 so that they stay in sight.
    /// </summary>
    private static readonly Part Chimney = new(
        Svg("M -42,-96 L -42,-150 L 42,-150 L 42,-96 Z"),
        new Flat(Violet),
        new Seam(Svg("M -20,-134 L -20,-118 M 0,-134 L 0,-118 M 20,-134 L 20,-118"), Light, 10),
        new Shade(Night, -12, 0)
    );
    /// <summary>
    /// Its lower edge, at -146 by the corners, laps over the chimney top at -150 and closes the
    /// gap.
    /// </summary>
    private static readonly Part Cowl = new(
        Svg("M -62,-146 C -58,-190 58,-190 62,-146 C 30,-138 -30,-138 -62,-146 Z"),
        new Fall(-184, -140, Hex("#9B74E6"), Violet),
        new Shade(Night.Opacity(.7f), -12, -8)
    );
    /// <summary>
    /// Rope makes a band of the curve. Both ends stop at -172, inside the cowl, which is listed
    /// later and hides them.
    /// </summary>
    private static readonly Part Ring = new(
        Rope("M -22,-172 C -44,-236 44,-236 22,-172", 13),
        new Flat(Gold),
        new Shade(GoldDark, -4, -4)
    )
    {
        Line = false,
    };

    /// <summary>
    /// Parts run from back to front, each hiding the raw end of the one before. Flourish tips the
    /// roof by 11 for each unit, so Move.Hey with 2 gives 22. Stretch lifts it by 270, so Move.Up
    /// with .14 gives 37.8 and Move.Down with -.15 gives -40.5.
    /// </summary>
    private static readonly Limb Roof = new()
    {
        Y = -92,
        Turn = new(Flourish: 11),
        Lift = new(Stretch: 270),
        Behind = [Trim.Wisp(0, -176)],
        Parts = [Ring, Chimney, Cowl, Eaves],
    };

    /// <summary>
    /// Roof goes in Front so that its eaves cover the top of the glass: they hang to about 20 below
    /// the roof's own origin at -92, which is -72, while the glass starts at -92.
    /// </summary>
    private static readonly Figure Figure = new()
    {
        Body = new()
        {
            Root = 150,
            Curl = new(Lean: .0019f),
            Stretch = 1,
            Thin = .55f,
            Halo = new(Teal),
            CarriesFace = true,
            Behind = [Trim.Tassel(0, 164, Hex("#8E62DA"), Hex("#51309A"), Gold)],
            Parts = [Glass, Foot],
            Front = [Roof],
        },
        Face = new()
        {
            X = 0,
            Y = 8,
            Slide = 14,
            Drop = 10,
            EyeGap = 42,
            EyeY = -6,
            EyeWidth = 23,
            EyeHeight = 31,
            RestingEyes = Eyes.Angry,
            RestingMouth = Mouth.Smirk,
            MouthY = 78,
            MouthSize = .95f,
            Iris = Hex("#2C9A8C"),
            Cheek = Hex("#2E9EC0"),
            CheekGap = 76,
            CheekY = 26,
            Beard = [Moustache],
        },
        Hands = new(Hex("#CFF9E4"), Hex("#5FC7BE")),
    };

    /// <summary>
    /// Hands are placed by x, y and angle, and a matching pair flips the sign of x and of the
    /// angle, as in Move.Up with -190, -96, -16 and 190, -96, 16. Move.Left and Move.Miss both use
    /// a Flourish of -1, so the roof tips the same way in both.
    /// </summary>
    public static readonly Character Character = new()
    {
        Id = "baron",
        Name = "Baron Gloam",
        Role = Role.Opponent,
        Figure = Figure,
        Bounce = new(Lean: .08f, Squash: .025f, Flourish: .35f),
        Badge = new(Teal, Hex("#7B3F8F"), Hex("#3E1F6A"))
        {
            Reach = 186,
            Y = 10,
            PopWidth = 1.3f,
            PopFrom = .47f,
            Winning = new()
            {
                Eyes = Eyes.Happy,
                Mouth = Mouth.Fang,
                FlameSway = .2f,
            },
            Beaten = new()
            {
                Eyes = Eyes.Sad,
                Mouth = Mouth.Frown,
                Dim = 1,
                Flame = 0,
            },
        },
        Moves = new()
        {
            [Move.Idle] = new()
            {
                Sway = .25f,
                LeftHand = new(-152, 104, -20, Grip.Fist),
                RightHand = new(118, 60, -46, Grip.Fist, .9f),
            },
            [Move.Left] = new()
            {
                Lean = -.5f,
                Turn = -1,
                Sway = .9f,
                Flourish = -1,
                Mouth = Mouth.Fang,
                LeftHand = new(-214, 6, -84, Grip.Point),
                RightHand = new(122, 104, 24, Grip.Fist),
            },
            [Move.Down] = new()
            {
                Stretch = -.15f,
                Nod = .8f,
                Sway = -.1f,
                Mouth = Mouth.Oo,
                LeftHand = new(-168, -8, 14, Grip.Mitt),
                RightHand = new(168, -8, -14, Grip.Mitt),
            },
            [Move.Up] = new()
            {
                Stretch = .14f,
                Nod = -1,
                Sway = .1f,
                Mouth = Mouth.Howl,
                LeftHand = new(-190, -96, -16, Grip.Open),
                RightHand = new(190, -96, 16, Grip.Open),
            },
            [Move.Right] = new()
            {
                Lean = .95f,
                Turn = 1,
                Nod = .4f,
                Sway = -1,
                Flourish = .2f,
                Eyes = Eyes.Happy,
                Mouth = Mouth.Ee,
                LeftHand = new(-84, 138, 50, Grip.Fist, .9f),
                RightHand = new(212, 84, 112, Grip.Open),
            },
            [Move.Miss] = new()
            {
                Stretch = -.12f,
                Lean = .2f,
                Sway = .5f,
                Flourish = -1,
                Flame = 0,
                Dim = 1,
                Eyes = Eyes.Shut,
                Mouth = Mouth.Frown,
                LeftHand = new(-158, -10, 16, Grip.Fist),
                RightHand = new(140, 84, -10, Grip.Fist),
            },
            [Move.Hey] = new()
            {
                Stretch = .06f,
                Lean = -.3f,
                Hop = 20,
                Sway = .5f,
                Flourish = 2,
                Mouth = Mouth.Grin,
                LeftHand = new(-150, 96, -14, Grip.Fist),
                RightHand = new(182, -132, -10, Grip.Mitt),
            },
        },
    };
}
