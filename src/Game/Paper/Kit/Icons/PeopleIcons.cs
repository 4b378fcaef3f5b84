/*
 * Cuts the outlines of the icons for people and for what they send each other, and gives null for
 * others so that IconShapes.Cut tries SystemIcons. One bust serves User, Friends and Invite. As an
 * icon is a single flat outline, what stands behind is cut back around what stands in front, which
 * shows the depth.
 */
using SkiaSharp;
using static Lanternfall.Game.Paper.IconParts;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Game.Paper;

internal static class PeopleIcons
{
    /// <summary>
    /// In Friends and Invite the front bust is built twice, once to be seen and once grown as a
    /// cutter, so both calls need the same place. The clapper of Bell is a circle that loses all
    /// above y 33, which keeps it clear of the rim.
    /// </summary>
    public static SKPath? Cut(Icon icon) =>
        icon switch
        {
            Icon.Character => LanternFace(),
            Icon.User => Bust(0, 0),
            Icon.Friends => Union(Bust(-13, 2), Bust(22, -2, .86f).Without(Grown(Bust(-13, 2), 7))),
            Icon.Invite => Union(
                Bust(-13, 2),
                Plus(28, -22, 15, 6.5f).Without(Grown(Bust(-13, 2), 6))
            ),
            Icon.Chat => Union(
                    RoundRect(-45, -40, 90, 64, 25),
                    RoundPolygon(5, (-26, 12), (-27, 45), (8, 18))
                )
                .Without(Circle(-20, -8, 6.5f), Circle(0, -8, 6.5f), Circle(20, -8, 6.5f)),
            Icon.Bell => Union(
                Circle(0, -41, 7),
                Svg(
                    "M 0,-40 C 23,-40 30,-22 31,-2 C 32,11 40,17 41,23 C 41,28 -41,28 -41,23 C -40,17 -32,11 -31,-2 C -30,-22 -23,-40 0,-40 Z"
                ),
                Circle(0, 31, 14).Without(RoundRect(-20, 10, 40, 23, 0))
            ),
            Icon.Share => Union(
                Circle(-28, 0, 15),
                Circle(26, -29, 15),
                Circle(26, 29, 15),
                Capsule(-28, 0, 26, -29, 4.5f),
                Capsule(-28, 0, 26, 29, 4.5f)
            ),
            Icon.Link => Link(),
            _ => null,
        };

    /// <summary>
    /// The head ends at y -2 and the shoulders begin at 5, a gap of 7 that shrinks with the scale.
    /// </summary>
    private static SKPath Bust(float x, float y, float scale = 1) =>
        Union(
                Circle(0, -21, 19),
                Svg("M -33,40 C -36,14 -20,5 0,5 C 20,5 36,14 33,40 C 32,44 -32,44 -33,40 Z")
            )
            .At(x, y, scale);

    private static SKPath LanternFace()
    {
        var flame = Svg(
            "M -20,-32 C -32,-38 -31,-45 -25,-51 C -22,-46 -18,-43 -12,-42 C -10,-48 -4,-52 3,-57 C 4,-51 12,-48 14,-41 C 19,-43 23,-46 25,-51 C 32,-45 32,-38 20,-32 Z"
        );
        var face = Union(
            Oval(-16, 10, 7.5f, 10.5f),
            Oval(16, 10, 7.5f, 10.5f),
            Rope("M -8,27 C -4,32 4,32 8,27", 6.5f)
        );
        // The face is cut from the finished body, since the parts joined there overlap and could
        // fill its holes. The piece on top stays apart: it ends at y -32, and the body starts at
        // -26.
        return Union(
            flame,
            Union(
                    Oval(0, 12, 48, 34),
                    RoundRect(-24, -26, 48, 20, 5),
                    RoundRect(-20, 36, 40, 14, 5)
                )
                .Without(face)
        );
    }

    private static SKPath Link()
    {
        // The second cut takes off all from x -7 on, so the ring stays open towards the middle.
        var half = RoundRect(-49, -19, 56, 38, 19)
            .Without(RoundRect(-37, -7, 60, 14, 7), RoundRect(-7, -30, 40, 60, 0));
        // The halves end at -7 and 7. The bar between them is 12 thick in an opening of 14, so it
        // keeps 1 free on either side.
        return Union(half, half.Mirrored(), Capsule(-17, 0, 17, 0, 6)).At(0, 0, 1, -42);
    }
}
