/*
 * Cuts the outlines of the icons for time and places, and of the lantern and the lock.
 * IconShapes.Cut goes on to GameIcons when this gives null. Shapes with two like sides, the book
 * and the curtains of the stage, are drawn once on the left and mirrored across x 0, so a change
 * to one side reaches the other.
 */
using SkiaSharp;
using static Lanternfall.Game.Paper.IconParts;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Game.Paper;

internal static class PlaceIcons
{
    /// <summary>
    /// Bars from -60 to 60 are wider than the shapes they cut, so they part Calendar and Lantern
    /// from edge to edge instead of leaving slots. The hoop of Lock is open at its foot, which
    /// doesn't show because the body covers it from y -8 down.
    /// </summary>
    public static SKPath? Cut(Icon icon) =>
        icon switch
        {
            Icon.Clock => Circle(0, 0, 45).Without(Line(9, (0, -25), (0, 2), (18, 13))),
            Icon.Calendar => Union(
                    RoundRect(-43, -36, 86, 78, 14),
                    RoundRect(-27, -47, 11, 20, 5),
                    RoundRect(16, -47, 11, 20, 5)
                )
                .Without(
                    RoundRect(-60, -17, 120, 6, 0),
                    Row(3, -22, 22, 3, 11),
                    Row(3, -22, 22, 22, 11)
                ),
            Icon.Map => Union(
                RoundPolygon(6, (-48, -30), (-19, -42), (-19, 30), (-48, 42)),
                RoundPolygon(5, (-13, -42), (13, -30), (13, 42), (-13, 30)),
                RoundPolygon(6, (19, -30), (48, -42), (48, 30), (19, 42))
            ),
            Icon.Flag => Union(
                RoundRect(-38, -47, 11, 94, 5),
                Svg(
                    "M -21,-40 C -6,-48 6,-30 22,-36 C 30,-39 36,-42 42,-40 C 46,-38 44,-34 44,-30 L 44,4 C 44,8 42,10 38,11 C 22,15 10,1 -6,5 C -12,7 -17,9 -21,11 Z"
                )
            ),
            Icon.Stage => Stage(),
            Icon.Book => Union(BookPage(), BookPage().Mirrored()),
            Icon.Lantern => Union(
                Oval(0, -6, 38, 30)
                    .Without(
                        RoundRect(-60, -19, 120, 6.5f, 0),
                        RoundRect(-60, -3, 120, 6.5f, 0),
                        RoundRect(-60, 10, 120, 6.5f, 0)
                    ),
                RoundRect(-17, -46, 34, 12, 6),
                RoundRect(-15, 21, 30, 10, 5),
                RoundRect(-3, 28, 6, 10, 2),
                RoundPolygon(3, (-5, 34), (5, 34), (10, 52), (-10, 52))
            ),
            Icon.Lock => Union(
                RoundRect(-30, -8, 60, 48, 13),
                RoundRect(-21, -42, 42, 60, 21).Without(RoundRect(-10, -31, 20, 50, 10))
            ),
            _ => null,
        };

    /// <summary>
    /// The inner edge keeps 5 away from the middle, so the mirrored pages leave a spine 10 wide.
    /// </summary>
    private static SKPath BookPage() =>
        Svg(
            "M -5,-25 C -14,-35 -32,-37 -44,-33 C -47,-32 -48,-30 -48,-27 L -48,22 C -48,26 -46,27 -42,27 C -28,26 -14,29 -5,38 Z"
        );

    private static SKPath Stage()
    {
        // The circles hang from the beam as scallops and reach down to y -17.5. The curtains start
        // at -12, which leaves 5.5 between them.
        var valance = Union(
            RoundRect(-47, -44, 94, 16, 6),
            Circle(-35, -29, 11.5f),
            Circle(-12, -29, 11.5f),
            Circle(12, -29, 11.5f),
            Circle(35, -29, 11.5f)
        );
        // Only the left curtain, gathered towards the outside. It must stay left of x 0, or it
        // would run into its mirrored twin.
        var curtain = Svg("M -46,-12 L -20,-12 C -20,6 -28,20 -42,24 C -45,25 -46,23 -46,20 Z");
        return Union(valance, curtain, curtain.Mirrored(), RoundRect(-47, 32, 94, 13, 6));
    }
}
