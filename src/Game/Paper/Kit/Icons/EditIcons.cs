/*
 * Cuts the outlines of the editing icons by joining simple shapes and taking others away from
 * them. IconShapes.Cut asks the families in turn, so null here hands the icon on to PlaceIcons.
 * Download and Upload share one tray and turn the same arrow either way.
 */
using SkiaSharp;
using static Lanternfall.Game.Paper.IconParts;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Game.Paper;

internal static class EditIcons
{
    /// <summary>
    /// The pencil of Edit is built upright and then turned by 45 degrees as a whole, so its parts
    /// stay in line. Its tip starts at y 17, inside the shaft that ends at 19, which lets the union
    /// close without a seam.
    /// </summary>
    public static SKPath? Cut(Icon icon) =>
        icon switch
        {
            Icon.Undo => Union(
                Rope("M -16,-16 L 12,-16 C 46,-16 46,34 12,34 L -18,34", 13),
                RoundPolygon(6, (-14, -44), (-47, -16), (-14, 12))
            ),
            Icon.Edit => Union(
                    RoundRect(-12, -50, 24, 14, 5),
                    RoundRect(-12, -29, 24, 48, 1),
                    RoundPolygon(4, (-12, 17), (12, 17), (0, 46))
                )
                .At(0, 0, 1, 45),
            Icon.Bin => Union(
                RoundRect(-39, -33, 78, 12, 6),
                RoundRect(-15, -45, 30, 20, 7),
                RoundPolygon(9, (-33, -14), (33, -14), (27, 45), (-27, 45))
                    .Without(Capsule(-10, 1, -8, 29, 3.4f), Capsule(10, 1, 8, 29, 3.4f))
            ),
            Icon.Plus => Plus(0, 0, 24, 9),
            Icon.Minus => Capsule(-24, 0, 24, 0, 9),
            Icon.Check => Line(18, (-31, 2), (-10, 23), (31, -21)),
            Icon.Download => Union(ArrowUp().At(0, -12, .92f, 180), Tray()),
            Icon.Upload => Union(ArrowUp().At(0, -8, .92f), Tray()),
            Icon.Palette => Svg(
                    "M 0,-42 C 28,-42 48,-24 48,-2 C 48,16 34,19 22,17 C 8,14 3,24 9,32 C 14,40 4,43 -4,42 C -30,40 -48,22 -48,0 C -48,-24 -28,-42 0,-42 Z"
                )
                .Without(
                    Circle(-27, -1, 7.5f),
                    Circle(-13, -22, 7.5f),
                    Circle(12, -23, 7.5f),
                    Circle(29, -6, 7.5f)
                ),
            _ => null,
        };

    /// <summary>
    /// A stroke 12 wide reaches 6 to each side of its points, so the floor at y 40 fills 34 to 46.
    /// Arrows set above it have to end before 34 to stay apart.
    /// </summary>
    private static SKPath Tray() => Line(12, (-40, 20), (-40, 40), (40, 40), (40, 20));
}
