/*
 * Holds the drawing of each mouth, built once and handed out by key to MouthPainter. Closed mouths
 * are open paths with IsOpen off, because they are only stroked; the others are closed paths that
 * can be filled and clipped to. Teeth and tongues are drawn larger than the opening and rely on
 * that clipping, so they may overlap the lips freely.
 */
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters;

/// <summary>The shape of every mouth, its middle at 0, 0.</summary>
public static class Mouths
{
    /// <summary>
    /// Shared by several mouths and 120 wide, more than any of them, so that its ends never show.
    /// Its lower edge hangs to 3.5 in the middle; Ah and Yell move it up by 6 and 8 to uncover more
    /// of the throat. It must stand above the table, which would otherwise read it as null.
    /// </summary>
    private static readonly SKPath UpperRow = Svg(
        "M -60,-40 L 60,-40 L 60,-4 C 14,6 -14,6 -60,-4 Z"
    );

    /// <summary>
    /// A tongue is centred on or near the lower lip, so only its upper part shows: in Grin the lip
    /// ends at 36 and the tongue spans 20 to 52, of which 16 units remain. In Ee the teeth fill the
    /// whole opening and the bite parts them into two rows. Raspberry has the tongue's outline in
    /// the lip shape itself, and its bite is the groove down the middle. A new Mouth value needs an
    /// entry here before a pose may use it.
    /// </summary>
    private static readonly Dictionary<Mouth, Lips> All = new()
    {
        [Mouth.Closed] = new(Svg("M -22,-4 C -12,12 12,12 22,-4"), IsOpen: false),
        [Mouth.Cat] = new(Svg("M -26,-4 C -22,12 -4,12 0,-2 C 4,12 22,12 26,-4"), IsOpen: false),
        [Mouth.Smirk] = new(Svg("M -26,4 C -8,14 16,10 28,-8"), IsOpen: false),
        [Mouth.Frown] = new(Svg("M -24,10 C -12,-8 12,-8 24,10"), IsOpen: false),
        [Mouth.Wobble] = new(
            Svg("M -34,8 C -28,-8 -18,-8 -12,4 C -6,16 4,14 9,2 C 14,-9 24,-8 34,6"),
            IsOpen: false
        ),
        [Mouth.Smile] = new(
            Svg("M -21,-7 C -10,-2 10,-2 21,-7 C 21,12 11,20 0,20 C -11,20 -21,12 -21,-7 Z")
        )
        {
            Tongue = Oval(0, 20, 14, 10),
        },
        [Mouth.Chuckle] = new(
            Svg("M -30,-9 C -12,-3 12,-3 30,-9 C 30,15 16,28 0,28 C -16,28 -30,15 -30,-9 Z")
        )
        {
            Teeth = UpperRow,
            Tongue = Oval(0, 29, 18, 12),
        },
        [Mouth.Pout] = new(
            Svg("M -27,0 C -18,-13 -7,-14 0,-7 C 7,-14 18,-13 27,0 C 16,17 -16,17 -27,0 Z")
        )
        {
            Bite = Svg("M -27,0 C -12,5 12,5 27,0"),
            ArePressed = true,
        },
        [Mouth.Grin] = new(
            Svg("M -38,-14 C -14,-6 14,-6 38,-14 C 40,18 20,36 0,36 C -20,36 -40,18 -38,-14 Z")
        )
        {
            Teeth = UpperRow,
            Tongue = Oval(0, 36, 22, 16),
        },
        [Mouth.Ah] = new(
            Svg("M -36,-16 C -12,-24 22,-22 34,-12 C 42,16 20,42 -6,42 C -32,42 -46,12 -36,-16 Z")
        )
        {
            Teeth = UpperRow.At(0, -6),
            Tongue = Oval(-6, 42, 24, 18),
        },
        [Mouth.Ee] = new(
            Svg(
                "M -46,-14 C -16,-4 16,-4 46,-14 C 54,-6 50,18 34,24 C 14,31 -14,31 -34,24 C -50,18 -54,-6 -46,-14 Z"
            )
        )
        {
            Teeth = RoundRect(-60, -20, 120, 60, 2),
            Bite = Svg("M -47,7 C -16,14 16,14 47,7"),
        },
        [Mouth.Oh] = new(
            Svg(
                "M 0,-26 C 20,-26 26,-6 26,12 C 26,36 14,48 0,48 C -14,48 -26,36 -26,12 C -26,-6 -20,-26 0,-26 Z"
            )
        )
        {
            Tongue = Oval(0, 48, 19, 18),
        },
        [Mouth.Oo] = new(
            Svg(
                "M 0,-12 C 12,-12 17,-4 17,6 C 17,17 10,24 0,24 C -10,24 -17,17 -17,6 C -17,-4 -12,-12 0,-12 Z"
            )
        ),
        [Mouth.Cry] = new(
            Svg("M -34,20 C -34,-16 -18,-22 0,-22 C 18,-22 34,-16 34,20 C 14,12 -14,12 -34,20 Z")
        )
        {
            Tongue = Oval(0, 20, 18, 12),
        },
        [Mouth.Howl] = new(
            Svg("M 4,-28 C 26,-28 34,-2 30,24 C 26,46 -22,48 -28,26 C -34,0 -18,-28 4,-28 Z")
        )
        {
            Tongue = Oval(0, 44, 20, 16),
        },
        [Mouth.Yell] = new(
            Svg(
                "M -42,-18 C -14,-26 14,-26 42,-18 C 50,-12 42,30 32,38 C 12,46 -12,46 -32,38 C -42,30 -50,-12 -42,-18 Z"
            )
        )
        {
            Teeth = UpperRow.At(0, -8),
            Tongue = Oval(0, 42, 24, 15),
        },
        [Mouth.Mew] = new(
            Svg(
                "M -40,-8 C -30,-18 -12,-18 0,-6 C 12,-18 30,-18 40,-8 C 42,14 22,32 0,32 C -22,32 -42,14 -40,-8 Z"
            )
        )
        {
            Tongue = Oval(0, 32, 20, 14),
        },
        [Mouth.Beam] = new(
            Svg("M -38,-12 C -14,-4 14,-4 38,-12 C 42,20 20,38 0,38 C -20,38 -42,20 -38,-12 Z")
        )
        {
            Tongue = Oval(0, 38, 24, 17),
        },
        [Mouth.Whistle] = new(
            Svg(
                "M 12,-9 C 23,-9 27,-1 27,7 C 27,16 21,22 12,22 C 3,22 -3,16 -3,7 C -3,-1 1,-9 12,-9 Z"
            )
        ),
        [Mouth.Fang] = new(
            Svg("M -38,-10 C -14,-14 14,-14 38,-10 C 40,20 20,34 0,34 C -20,34 -40,20 -38,-10 Z")
        )
        {
            Teeth = Union(Svg("M -28,-16 L -10,-16 L -18,8 Z"), Svg("M 28,-16 L 10,-16 L 18,8 Z")),
            Tongue = Oval(0, 34, 22, 14),
        },
        [Mouth.Raspberry] = new(
            Svg(
                "M -34,-6 C -16,3 14,3 34,-8 C 32,4 27,10 21,12 L 22,30 C 22,50 -12,50 -11,30 L -11,13 C -22,12 -31,5 -34,-6 Z"
            )
        )
        {
            Tongue = RoundRect(-16, 8, 42, 44, 14),
            Bite = Svg("M 5,18 L 5,32"),
        },
    };

    /// <summary>
    /// Throws KeyNotFoundException for a mouth without an entry. Every call returns the same shared
    /// object, so callers must neither change nor dispose its paths.
    /// </summary>
    public static Lips Of(Mouth mouth) => All[mouth];
}
