/*
 * Makes the outlines of icons for settings, help and the state of the device, in the same space
 * around (0, 0) as the other icon sets. Signs such as the question mark are cut out of a solid
 * ground and show what is behind them. Cut picks the shape by a switch and hands the two
 * overlapping language tiles to Language.
 */
using SkiaSharp;
using static Lanternfall.Game.Paper.IconParts;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Game.Paper;

internal static class SystemIcons
{
    /// <summary>
    /// Null means that the icon is not drawn here. In the globe, one oval less a smaller one leaves
    /// a thin band, and that band is what is cut out as the meridian.
    /// </summary>
    public static SKPath? Cut(Icon icon) =>
        icon switch
        {
            Icon.Gear => Star(46, .74f, 8, .2f).Without(Circle(0, 0, 15)),
            Icon.Help => Circle(0, 0, 45)
                .Without(
                    Rope("M -14,-11 C -14,-31 15,-31 14,-12 C 13,-1 0,-1 0,10", 11),
                    Circle(0, 25, 6.5f)
                ),
            Icon.Info => Circle(0, 0, 45).Without(RoundRect(-6, -8, 12, 35, 6), Circle(0, -22, 7)),
            Icon.Warning => RoundPolygon(17, (0, -53), (54, 41), (-54, 41))
                .Without(RoundRect(-6, -20, 12, 31, 6), Circle(0, 23, 7)),
            Icon.Language => Language(),
            Icon.Globe => Circle(0, 0, 44)
                .Without(
                    RoundRect(-60, -21, 120, 6.5f, 0),
                    RoundRect(-60, 15, 120, 6.5f, 0),
                    Oval(0, 0, 21, 47).Without(Oval(0, 0, 14.5f, 44))
                ),
            Icon.Signal => Union(
                Arc(0, 34, 66, 226, 88, 12),
                Arc(0, 34, 40, 226, 88, 12),
                Circle(0, 28, 11)
            ),
            Icon.Cloud => Union(
                RoundRect(-47, -4, 94, 38, 19),
                Circle(-18, -6, 20),
                Circle(12, -12, 28)
            ),
            Icon.Display => Union(
                RoundRect(-46, -42, 92, 66, 13).Without(RoundRect(-35, -31, 70, 44, 5)),
                Star(17, .4f, 4, .14f).At(0, -9),
                RoundRect(-24, 31, 48, 12, 6)
            ),
            _ => null,
        };

    private static SKPath Language()
    {
        // This tile covers -48 to 8 across and -46 to 10 down; the next begins at (-8, -10), so
        // their corners overlap by 16 by 20.
        var latin = RoundRect(-48, -46, 56, 56, 14)
            .Without(Rope("M -32,-4 L -20,-33 L -8,-4 M -27,-13 L -13,-13", 7));
        var chinese = RoundRect(-8, -10, 56, 56, 14)
            .Without(
                Rope(
                    "M 20,-1 L 20,3 M 5,9 L 35,9 M 29,10 C 26,22 17,31 6,35 M 11,10 C 14,22 23,31 34,35",
                    6.5f
                )
            );
        // The first tile, grown by 6, is taken out of the second, so it seems to lie in front with
        // a gap of 6 around it. A plain tile is grown and not latin, so that the letter's cuts
        // have no part in the gap.
        return Union(latin, chinese.Without(Grown(RoundRect(-48, -46, 56, 56, 14), 6)));
    }
}
