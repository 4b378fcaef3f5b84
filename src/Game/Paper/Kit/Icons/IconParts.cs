/*
 * Builds the strokes and repeated parts that the icon families share, on top of Scissors and
 * Shapes. Each method gives back a filled outline, so the results can be joined or cut out like
 * any other shape.
 */
using SkiaSharp;
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Game.Paper;

/// <summary>What several icons are made of.</summary>
internal static class IconParts
{
    /// <summary>
    /// Half of a stroke falls outside the edge, so its width is twice the growth. Cutting a grown
    /// shape out of a neighbour leaves an even gap around the first.
    /// </summary>
    public static SKPath Grown(SKPath shape, float by) => Union(shape, Rope(shape, by * 2));

    public static SKPath Line(float width, params (float x, float y)[] points) =>
        Rope(
            Build(b =>
            {
                // At least one point is needed: an empty list fails here.
                b.MoveTo(points[0].x, points[0].y);
                foreach (var (x, y) in points.Skip(1))
                    b.LineTo(x, y);
            }),
            width
        );

    /// <summary>
    /// Angles are in degrees, from the right and clockwise, so 180 with a sweep of 180 goes over
    /// the top.
    /// </summary>
    public static SKPath Arc(
        float x,
        float y,
        float radius,
        float from,
        float sweep,
        float width
    ) =>
        Rope(
            Build(b =>
                b.AddArc(new SKRect(x - radius, y - radius, x + radius, y + radius), from, sweep)
            ),
            width
        );

    public static SKPath Plus(float x, float y, float reach, float radius) =>
        Union(
            Capsule(x - reach, y, x + reach, y, radius),
            Capsule(x, y - reach, x, y + reach, radius)
        );

    /// <summary>
    /// The x is the middle of the first square: 3, -22, 22 puts them at -22, 0 and 22.
    /// </summary>
    public static SKPath Row(int count, float x, float step, float y, float size) =>
        Union(
            Enumerable
                .Range(0, count)
                .Select(i =>
                    RoundRect(x + i * step - size / 2, y - size / 2, size, size, size * .3f)
                )
                .ToArray()
        );

    public static SKPath FourTimes(SKPath corner) =>
        Union(corner, corner.At(0, 0, 1, 90), corner.At(0, 0, 1, 180), corner.At(0, 0, 1, 270));

    public static SKPath ArrowUp() =>
        Union(RoundPolygon(8, (0, -44), (27, -12), (-27, -12)), Capsule(0, -14, 0, 36, 8));
}
