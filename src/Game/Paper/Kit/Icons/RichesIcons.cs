/*
 * Makes the outlines of icons for goods and rewards, drawn around (0, 0) and reaching about 50
 * units from it. A shape starts as one solid or a union of them, and details such as the ring in
 * the coin are cut out of it. They are therefore holes that show what lies behind, not a second
 * colour. Cut chooses the shape and leaves only the gift, which needs named parts, to a method of
 * its own.
 */
using SkiaSharp;
using static Lanternfall.Game.Paper.IconParts;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Game.Paper;

internal static class RichesIcons
{
    /// <summary>
    /// Answers null for an icon that has no drawing here, so a caller has to check before it uses
    /// the path.
    /// </summary>
    public static SKPath? Cut(Icon icon) =>
        icon switch
        {
            Icon.Bag => Union(
                    RoundPolygon(12, (-34, -14), (34, -14), (42, 42), (-42, 42)),
                    Oval(0, -18, 20, 24)
                )
                .Without(Oval(0, -18, 11, 16)),
            Icon.Coin => Circle(0, 0, 45)
                .Without(Ring(0, 0, 37, 31), NoteShapes.Of(2).At(0, 0, .25f)),
            Icon.Gem => RoundPolygon(7, (-28, -38), (28, -38), (48, -10), (0, 44), (-48, -10))
                .Without(Line(6, (-60, -10), (60, -10)), Line(6, (-17, -10), (0, 52), (17, -10))),
            Icon.Ticket => RoundRect(-48, -29, 96, 58, 10)
                .Without(
                    Circle(18, -30, 9),
                    Circle(18, 30, 9),
                    Circle(18, -9, 3.6f),
                    Circle(18, 9, 3.6f),
                    Star(16, .54f, 5, .2f).At(-16, 1)
                )
                .At(0, 0, 1, -14),
            Icon.Energy => RoundPolygon(
                7,
                (-10, -49),
                (24, -49),
                (11, -15),
                (38, -15),
                (-17, 51),
                (-5, 10),
                (-32, 10)
            ),
            Icon.Gift => Gift(),
            Icon.Ad => Union(
                RoundRect(-46, -40, 92, 62, 14)
                    .Without(RoundPolygon(6, (-11, -27), (18, -9), (-11, 9))),
                RoundRect(-24, 30, 48, 12, 6)
            ),
            Icon.Tag => RoundPolygon(11, (-44, -44), (-2, -44), (46, 4), (4, 46), (-44, -2))
                .Without(Circle(-22, -22, 9)),
            _ => null,
        };

    private static SKPath Gift()
    {
        // The lid ends at y = 1 and the box begins at 7, so a gap of 6 parts them.
        var lid = RoundRect(-45, -20, 90, 21, 7);
        var box = RoundRect(-38, 7, 76, 37, 8);
        // Whole rings reach down to -15.5, into the lid that begins at -20. The last cut removes
        // all of the bow below -22, which leaves a gap of 2.
        var bow = Union(Ring(0, 0, 16.5f, 7.5f).At(-14, -32), Ring(0, 0, 16.5f, 7.5f).At(14, -32));
        return Union(
            Union(lid, box)
                .Without(RoundRect(-11, -30, 5.5f, 90, 0), RoundRect(5.5f, -30, 5.5f, 90, 0)),
            bow.Without(RoundRect(-60, -22, 120, 40, 0))
        );
    }
}
