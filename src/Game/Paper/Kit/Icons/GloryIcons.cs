/*
 * Cuts the outlines of the icons for prizes and ranks, and gives null for an icon of another
 * family so that IconShapes.Cut goes on to PeopleIcons. Heart, Flame and Moon aren't drawn here:
 * they are the note shapes 1, 2 and 0, made smaller to fit the box. Whoever changes those notes
 * changes these icons as well.
 */
using SkiaSharp;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Game.Paper;

internal static class GloryIcons
{
    /// <summary>
    /// The ribbon of Medal loses a circle of 40 around the middle of the disc, whose own radius is
    /// 34, so a gap of 6 stays between them. Both circles must move together. The three bars of
    /// Rank start at different heights but all end at y 42.
    /// </summary>
    public static SKPath? Cut(Icon icon) =>
        icon switch
        {
            Icon.Cup => Union(
                Svg("M -28,-40 L 28,-40 C 28,-6 18,12 0,12 C -18,12 -28,-6 -28,-40 Z"),
                RoundRect(-6, 6, 12, 22, 3),
                RoundRect(-22, 24, 44, 14, 6),
                Ring(-30, -22, 16, 8),
                Ring(30, -22, 16, 8)
            ),
            Icon.Crown => Union(
                RoundPolygon(
                    5,
                    (-41, -20),
                    (-19, 2),
                    (0, -32),
                    (19, 2),
                    (41, -20),
                    (33, 22),
                    (-33, 22)
                ),
                RoundRect(-33, 29, 66, 12, 6),
                Circle(0, -36, 8),
                Circle(-42, -22, 8),
                Circle(42, -22, 8)
            ),
            Icon.Rank => Union(
                RoundRect(-14, -12, 28, 54, 5),
                RoundRect(-48, 6, 28, 36, 5),
                RoundRect(20, 18, 28, 24, 5),
                Star(16, .54f, 5, .2f).At(0, -31)
            ),
            Icon.Medal => Union(
                RoundPolygon(
                        5,
                        (-41, -48),
                        (-17, -48),
                        (0, -24),
                        (17, -48),
                        (41, -48),
                        (12, 0),
                        (-12, 0)
                    )
                    .Without(Circle(0, 14, 40)),
                Circle(0, 14, 34).Without(Star(19, .54f, 5, .2f).At(0, 15))
            ),
            Icon.Star => Star(46, .54f, 5, .28f),
            Icon.Heart => NoteShapes.Of(1).At(0, 0, .56f),
            Icon.Flame => NoteShapes.Of(2).At(0, 2, .59f),
            Icon.Moon => NoteShapes.Of(0).At(0, 0, .6f),
            _ => null,
        };
}
