/*
 * Makes the outlines of icons for moving about the screens and handling lists, around (0, 0) like
 * the other sets. Most are strokes with a given thickness; the arrows all come from the single
 * ArrowUp, which is placed, scaled and turned.
 */
using SkiaSharp;
using static Lanternfall.Game.Paper.IconParts;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Game.Paper;

internal static class WayIcons
{
    /// <summary>
    /// Null means that the icon is not drawn here. The last number of At turns the arrow in
    /// degrees, clockwise since y grows downwards: 90 makes up into right, -90 into left. Sort sets
    /// two arrows at .9 of their size 42 apart, the second upside down.
    /// </summary>
    public static SKPath? Cut(Icon icon) =>
        icon switch
        {
            Icon.Home => Union(
                    RoundPolygon(10, (0, -44), (46, -2), (-46, -2)),
                    RoundRect(-32, -14, 64, 54, 10)
                )
                .Without(RoundRect(-10, 10, 20, 40, 9)),
            Icon.Back => Line(18, (14, -30), (-16, 0), (14, 30)),
            Icon.Forward => Line(18, (-14, -30), (16, 0), (-14, 30)),
            Icon.Close => Union(Capsule(-25, -25, 25, 25, 9), Capsule(25, -25, -25, 25, 9)),
            Icon.Menu => Union(
                Capsule(-32, -25, 32, -25, 7.5f),
                Capsule(-32, 0, 32, 0, 7.5f),
                Capsule(-32, 25, 32, 25, 7.5f)
            ),
            Icon.Search => Union(Ring(-8, -8, 32, 20), Capsule(18, 18, 36, 36, 8)),
            Icon.Sliders => Union(
                Capsule(-34, -18, 34, -18, 5),
                Capsule(-34, 18, 34, 18, 5),
                Circle(12, -18, 13),
                Circle(-12, 18, 13)
            ),
            Icon.Left => ArrowUp().At(0, 0, 1, -90),
            Icon.Down => ArrowUp().At(0, 0, 1, 180),
            Icon.Up => ArrowUp(),
            Icon.Right => ArrowUp().At(0, 0, 1, 90),
            Icon.Sort => Union(ArrowUp().At(-21, 0, .9f), ArrowUp().At(21, 0, .9f, 180)),
            _ => null,
        };
}
