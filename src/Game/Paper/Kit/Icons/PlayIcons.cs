/*
 * Cuts the outlines of the icons for playing and its controls, all within one switch.
 * IconShapes.Cut asks here after WayIcons, and null sends it on to MusicIcons. Parts that belong
 * together overlap a little so that the union makes them one piece, as where the arrowheads of
 * Shuffle start 4 before its ropes end.
 */
using SkiaSharp;
using static Lanternfall.Game.Paper.IconParts;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Game.Paper;

internal static class PlayIcons
{
    /// <summary>
    /// The arc of Replay starts at the right and sweeps 268 degrees clockwise, so it stops just
    /// short of the top, at about (-1, -28). The arrowhead sits there at the same height and points
    /// onwards. FullScreen draws only the upper left corner and turns it for the others.
    /// </summary>
    public static SKPath? Cut(Icon icon) =>
        icon switch
        {
            Icon.Play => RoundPolygon(13, (-26, -38), (42, 0), (-26, 38)),
            Icon.Pause => Union(RoundRect(-31, -36, 23, 72, 9), RoundRect(8, -36, 23, 72, 9)),
            Icon.Replay => Union(
                Arc(0, 4, 32, 0, 268, 14),
                RoundPolygon(6, (-4, -54), (32, -28), (-4, -2))
            ),
            Icon.Next => Union(
                RoundPolygon(11, (-36, -34), (20, 0), (-36, 34)),
                RoundRect(20, -34, 15, 68, 7)
            ),
            Icon.Skip => Union(
                RoundPolygon(10, (-44, -32), (4, 0), (-44, 32)),
                RoundPolygon(10, (2, -32), (50, 0), (2, 32))
            ),
            Icon.Shuffle => Union(
                Rope(
                    "M -42,-22 L -24,-22 C -4,-22 -2,22 18,22 L 26,22 M -42,22 L -24,22 C -4,22 -2,-22 18,-22 L 26,-22",
                    11
                ),
                RoundPolygon(5, (22, -40), (49, -22), (22, -4)),
                RoundPolygon(5, (22, 4), (49, 22), (22, 40))
            ),
            Icon.Speed => Union(
                Arc(0, 10, 37, 160, 220, 13),
                Capsule(0, 10, 17, -14, 6),
                Circle(0, 10, 10)
            ),
            Icon.Rise => Union(
                RoundRect(-42, -46, 84, 13, 6),
                RoundPolygon(9, (0, -26), (36, 12), (-36, 12)),
                RoundRect(-13, 4, 26, 40, 9)
            ),
            Icon.FullScreen => FourTimes(Line(13, (-15, -37), (-37, -37), (-37, -15))),
            _ => null,
        };
}
