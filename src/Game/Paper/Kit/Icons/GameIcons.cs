/*
 * Cuts the outlines of the side games, and of the open lock and the key. IconShapes.Cut asks this
 * family last, so an icon that gets null here too ends in its ArgumentException. Holes are taken
 * out before a shape is turned, which keeps the spots of the dice and the bow of the key in place
 * on their bodies.
 */
using SkiaSharp;
using static Lanternfall.Game.Paper.IconParts;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Game.Paper;

internal static class GameIcons
{
    /// <summary>
    /// The shackle of Unlock is a hoop whose right leg runs from x 10 to 21. The last rectangle
    /// cuts it away from y -18 down to 12, but the body begins at -2 and covers the rest, so the
    /// gap one sees is 16 high.
    /// </summary>
    public static SKPath? Cut(Icon icon) =>
        icon switch
        {
            Icon.Dice => RoundRect(-39, -39, 78, 78, 19)
                .Without(Circle(0, 0, 7.5f), FourTimes(Circle(-19, -19, 7.5f)))
                .At(0, 0, 1, 12),
            Icon.Puzzle => Union(
                    RoundRect(-40, -22, 62, 62, 9),
                    Circle(-9, -29, 13),
                    Circle(29, 9, 13)
                )
                .Without(Circle(-9, 35, 12), Circle(-35, 9, 12)),
            Icon.Blaster => Blaster(),
            Icon.Ball => Circle(0, 0, 45)
                .Without(
                    Rope(
                        "M -36,-36 C -8,-16 -8,16 -36,36 M 36,-36 C 8,-16 8,16 36,36 M 0,-50 L 0,50",
                        6
                    )
                ),
            Icon.Cake => Union(
                Circle(0, -39, 9),
                Svg(
                    "M -38,2 C -48,-10 -36,-22 -27,-20 C -24,-32 -10,-35 0,-27 C 10,-35 24,-32 27,-20 C 36,-22 48,-10 38,2 Z"
                ),
                RoundPolygon(8, (-35, 9), (35, 9), (26, 46), (-26, 46))
                    .Without(Capsule(-12, 8, -9, 50, 3.2f), Capsule(12, 8, 9, 50, 3.2f))
            ),
            Icon.Target => Union(Ring(0, 0, 45, 33), Ring(0, 0, 25.5f, 14.5f)),
            Icon.Unlock => Union(
                RoundRect(-30, -2, 60, 44, 13),
                RoundRect(-21, -48, 42, 66, 21)
                    .Without(RoundRect(-10, -37, 20, 60, 10), RoundRect(6, -18, 20, 30, 0))
            ),
            Icon.Key => Union(
                    Ring(-22, 0, 24.5f, 11.5f),
                    RoundRect(-4, -6, 50, 12, 5),
                    RoundRect(16, 0, 11, 20, 4),
                    RoundRect(35, 0, 11, 24, 4)
                )
                .At(0, 0, 1, -42),
            _ => null,
        };

    /// <summary>A toy with the mouth of a trumpet.</summary>
    private static SKPath Blaster()
    {
        // Each part reaches into the next, by 7 at x 8 to 15 and by 8 at x 22 to 30, so that they
        // join into one piece.
        var body = Union(
            RoundRect(-47, -35, 62, 38, 18),
            RoundRect(8, -25, 22, 18, 2),
            RoundPolygon(6, (22, -22), (47, -40), (47, 8), (22, -10))
        );
        // Its top at y -12 lies inside the barrel, which goes down to 3.
        var grip = RoundPolygon(10, (-42, -12), (-10, -12), (-14, 44), (-46, 44));
        // The star is cut out after the union because it lies across both barrel and grip. Cut
        // from the barrel alone, its lower part would be filled again by the grip.
        return Union(body, grip, Arc(0, 5, 14, -20, 170, 8))
            .Without(Star(14, .54f, 5, .2f).At(-20, -15));
    }
}
