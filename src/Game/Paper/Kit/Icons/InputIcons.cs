/*
 * Cuts the outlines of the icons for devices, touch and pictures. An icon of another family gives
 * null, and IconShapes.Cut then tries EditIcons. Where something lies inside a hole, as in Camera,
 * Picture and Eye, the hole is cut first and the inner shape joined afterwards, or it would be cut
 * away too.
 */
using SkiaSharp;
using static Lanternfall.Game.Paper.IconParts;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Game.Paper;

internal static class InputIcons
{
    /// <summary>
    /// The cuts in Mouse reach past its body on purpose, so that they open its edge: the level one
    /// runs from -40 to 40 where the body ends at 29, and the upright one starts at y -60, above
    /// its top at -46. They overlap between y -12 and -10, which parts the two buttons from each
    /// other and from the rest. In Camera a hole of 21 around a lens of 13 leaves a ring of 8
    /// empty, and Eye does the same with 20 and 12.
    /// </summary>
    public static SKPath? Cut(Icon icon) =>
        icon switch
        {
            Icon.Keyboard => RoundRect(-48, -32, 96, 64, 14)
                .Without(
                    Row(4, -33, 22, -20, 11),
                    Row(4, -33, 22, -2, 11),
                    RoundRect(-24, 15, 48, 8, 4)
                ),
            Icon.GamePad => Svg(
                    "M -25,-28 L 25,-28 C 43,-28 49,2 49,20 C 49,40 30,42 22,26 C 18,18 14,16 8,16 L -8,16 C -14,16 -18,18 -22,26 C -30,42 -49,40 -49,20 C -49,2 -43,-28 -25,-28 Z"
                )
                .Without(Plus(-22, -6, 9, 3.6f), Circle(15, -1, 5.5f), Circle(28, -12, 5.5f)),
            Icon.Touch => Union(
                Capsule(-6, -16, -6, 10, 9),
                RoundRect(-15, 4, 46, 40, 17),
                Capsule(-26, 14, -6, 30, 8),
                Arc(-6, -18, 24, 190, 160, 8)
            ),
            Icon.Vibration => Union(
                RoundRect(-19, -42, 38, 84, 10).Without(RoundRect(-10, -30, 20, 50, 4)),
                Line(8, (-31, -20), (-37, -7), (-31, 6), (-37, 19)),
                Line(8, (37, -20), (31, -7), (37, 6), (31, 19))
            ),
            Icon.Mouse => RoundRect(-29, -46, 58, 92, 29)
                .Without(RoundRect(-4, -60, 8, 50, 0), RoundRect(-40, -12, 80, 7, 0)),
            Icon.Camera => Union(
                Union(RoundRect(-46, -26, 92, 64, 15), RoundRect(-21, -40, 42, 26, 9))
                    .Without(Circle(0, 5, 21)),
                Circle(0, 5, 13)
            ),
            Icon.Picture => Union(
                RoundRect(-46, -39, 92, 78, 15).Without(RoundRect(-36, -29, 72, 58, 6)),
                RoundPolygon(4, (-30, 23), (-8, -10), (4, 6), (12, -3), (30, 23)),
                Circle(18, -15, 7)
            ),
            Icon.Eye => Union(
                Svg("M -49,0 C -28,-38 28,-38 49,0 C 28,38 -28,38 -49,0 Z")
                    .Without(Circle(0, 0, 20)),
                Circle(0, 0, 12)
            ),
            Icon.Exit => Union(
                Line(12, (4, -36), (-34, -36), (-34, 36), (4, 36)),
                Capsule(-10, 0, 20, 0, 6.5f),
                RoundPolygon(6, (16, -23), (46, 0), (16, 23))
            ),
            _ => null,
        };
}
