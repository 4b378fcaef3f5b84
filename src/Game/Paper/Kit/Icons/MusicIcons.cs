/*
 * Cuts the outlines of the icons for notes, instruments and sound, or gives null so that
 * IconShapes.Cut moves on to RichesIcons. Sound and Mute start from the same speaker and differ
 * only in what stands to its right. The drum has a method of its own because its body is cut to
 * fit its skin.
 */
using SkiaSharp;
using static Lanternfall.Game.Paper.IconParts;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Game.Paper;

internal static class MusicIcons
{
    /// <summary>
    /// The arcs lie evenly around a direction: -42 with a sweep of 84 ends at 42, around the right,
    /// and 8 with 164 ends at 172, around straight down. Change the start and the sweep together to
    /// keep them even.
    /// </summary>
    public static SKPath? Cut(Icon icon) =>
        icon switch
        {
            Icon.Note => Union(
                Oval(-22, 28, 17, 14),
                Oval(26, 20, 17, 14),
                RoundRect(-13, -34, 9, 62, 4),
                RoundRect(34, -42, 9, 62, 4),
                RoundPolygon(4, (-13, -34), (43, -44), (43, -24), (-13, -14))
            ),
            Icon.Tune => Union(
                Oval(-8, 30, 20, 16),
                RoundRect(2, -46, 10, 76, 4),
                Svg("M 4,-46 L 12,-46 C 16,-24 42,-20 33,12 C 29,-6 18,-10 4,-12 Z")
            ),
            Icon.Mic => Union(
                RoundRect(-17, -46, 34, 54, 17),
                Arc(0, -10, 31, 8, 164, 10),
                RoundRect(-5, 20, 10, 20, 4),
                RoundRect(-20, 35, 40, 11, 5)
            ),
            Icon.Headphones => Union(
                Arc(0, -2, 36, 180, 180, 12),
                RoundRect(-47, -4, 25, 44, 11),
                RoundRect(22, -4, 25, 44, 11)
            ),
            Icon.Drum => Drum(),
            Icon.Mallets => Union(
                Capsule(-34, 36, 26, -26, 5.5f),
                Capsule(34, 36, -26, -26, 5.5f),
                Circle(28, -28, 17),
                Circle(-28, -28, 17)
            ),
            Icon.Sound => Union(
                Speaker(),
                Arc(-6, 0, 24, -42, 84, 10),
                Arc(-6, 0, 44, -42, 84, 10)
            ),
            Icon.Mute => Union(
                Speaker(),
                Capsule(17, -13, 43, 13, 6.5f),
                Capsule(43, -13, 17, 13, 6.5f)
            ),
            _ => null,
        };

    /// <summary>
    /// It ends at x -6 and leaves the right half free for the waves or the cross.
    /// </summary>
    private static SKPath Speaker() =>
        RoundPolygon(7, (-48, -15), (-30, -15), (-6, -36), (-6, 36), (-30, 15), (-48, 15));

    private static SKPath Drum()
    {
        var skin = Oval(0, -22, 44, 17);
        var body = Svg("M -44,-22 L -38,26 C -36,46 36,46 38,26 L 44,-22 Z");
        // The middle one hangs 5 lower than the others, to follow the round bottom of the body.
        var jewels = Union(
            RoundPolygon(2, (0, 8), (9, 21), (0, 34), (-9, 21)),
            RoundPolygon(2, (-22, 3), (-14, 15), (-22, 27), (-30, 15)),
            RoundPolygon(2, (22, 3), (30, 15), (22, 27), (14, 15))
        );
        // The body begins at y -22, behind the skin. Taking away the skin grown by 6 removes that
        // part and leaves a gap of 6 below the rim, so the two still read apart in one colour.
        return Union(skin, body.Without(Grown(skin, 6), jewels));
    }
}
