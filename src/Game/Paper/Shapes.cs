using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Everything that makes a path. y grows downwards, as on the canvas.</summary>
public static class Shapes
{
    /// <summary>A path in the notation of SVG.</summary>
    public static SKPath Svg(string data) =>
        SKPath.ParseSvgPathData(data) ?? throw new ArgumentException("Bad path: " + data);

    public static SKPath Svg(SvgData data) => Svg(data.ToString());

    public static SKPath Build(Action<SKPathBuilder> draw)
    {
        using var builder = new SKPathBuilder();
        draw(builder);
        return builder.Detach();
    }

    public static SKPath RoundRect(float x, float y, float width, float height, float radius) =>
        RoundRect(SKRect.Create(x, y, width, height), radius);

    public static SKPath RoundRect(SKRect box, float radius) =>
        Build(b => b.AddRoundRect(box, radius, radius, SKPathDirection.Clockwise));

    public static SKPath Pill(SKRect box) => RoundRect(box, box.Height / 2);

    /// <summary>A box given by its edges instead of its size.</summary>
    public static SKPath Between(
        float left,
        float top,
        float right,
        float bottom,
        float radius = 0
    ) => RoundRect(new SKRect(left, top, right, bottom), radius);

    public static SKPath Circle(float x, float y, float radius) =>
        Build(b => b.AddCircle(x, y, radius, SKPathDirection.Clockwise));

    public static SKPath Oval(float x, float y, float radiusX, float radiusY) =>
        Build(b =>
            b.AddOval(
                new SKRect(x - radiusX, y - radiusY, x + radiusX, y + radiusY),
                SKPathDirection.Clockwise
            )
        );

    public static SKPath Ring(float x, float y, float outer, float inner) =>
        Circle(x, y, outer).Without(Circle(x, y, inner));

    public static SKPath RoundPolygon(float radius, params (float x, float y)[] corners) =>
        Build(b =>
        {
            for (int i = 0; i < corners.Length; i++)
            {
                var corner = corners[i];
                var start = Towards(
                    corner,
                    corners[(i + corners.Length - 1) % corners.Length],
                    radius
                );
                var end = Towards(corner, corners[(i + 1) % corners.Length], radius);
                if (i == 0)
                    b.MoveTo(start);
                else
                    b.LineTo(start);
                b.QuadTo(new SKPoint(corner.x, corner.y), end);
            }
            b.Close();
        });

    /// <summary>A star around 0, 0 with one point upwards.</summary>
    /// <param name="inner">How deep the notches go, as a share of the radius.</param>
    /// <param name="round">How soft all corners are, as a share of the radius.</param>
    public static SKPath Star(
        float radius,
        float inner = .56f,
        int points = 5,
        float round = .22f,
        float turn = 0
    )
    {
        var corners = new (float, float)[points * 2];
        for (int i = 0; i < corners.Length; i++)
        {
            float angle = (turn - 90 + i * 180f / points) * MathF.PI / 180;
            float reach = i % 2 == 0 ? radius : radius * inner;
            corners[i] = (MathF.Cos(angle) * reach, MathF.Sin(angle) * reach);
        }
        return RoundPolygon(radius * round, corners);
    }

    /// <summary>A strip whose lower edge hangs in bows: awnings, eaves, valances.</summary>
    public static SKPath Scallops(
        float left,
        float top,
        float right,
        float bottom,
        int bows,
        float sag
    ) =>
        Build(b =>
        {
            float width = (right - left) / bows;
            b.MoveTo(left, top);
            b.LineTo(left, bottom);
            for (int i = 0; i < bows; i++)
            {
                float x = left + width * i;
                b.CubicTo(
                    x + width * .12f,
                    bottom + sag,
                    x + width * .88f,
                    bottom + sag,
                    x + width,
                    bottom
                );
            }
            b.LineTo(right, top);
            b.Close();
        });

    /// <summary>A sheet with a soft scalloped opening: the frames of a paper light box.</summary>
    public static SKPath Frame(
        SKRect all,
        float x,
        float y,
        float radiusX,
        float radiusY,
        int bows,
        float bulge,
        float turn
    )
    {
        SKPoint On(float angle, float reach) =>
            new(x + MathF.Cos(angle) * radiusX * reach, y + MathF.Sin(angle) * radiusY * reach);
        var opening = Build(path =>
        {
            for (int i = 0; i < bows; i++)
            {
                float from = turn + i * MathF.Tau / bows,
                    to = turn + (i + 1) * MathF.Tau / bows;
                float uneven = 1 + bulge * (.5f + .5f * MathF.Sin(i * 2.4f));
                if (i == 0)
                    path.MoveTo(On(from, 1));
                path.QuadTo(On((from + to) / 2, 1 + bulge + uneven * .12f), On(to, 1));
            }
            path.Close();
        });
        return Build(path => path.AddRect(all, SKPathDirection.Clockwise)).Without(opening);
    }

    /// <summary>A line as an area, which can be filled, shaded and outlined.</summary>
    public static SKPath Rope(SKPath line, float width)
    {
        using var pen = Paints.Stroke(SKColors.Black, width);
        return pen.GetFillPath(line)!;
    }

    public static SKPath Rope(string line, float width) => Rope(Svg(line), width);

    public static SKPath Rope(SvgData line, float width) => Rope(Svg(line), width);

    /// <summary>A straight rope; radius is half its width.</summary>
    public static SKPath Capsule(float x0, float y0, float x1, float y1, float radius) =>
        Rope(
            Build(b =>
            {
                b.MoveTo(x0, y0);
                // A line without length has no area, so a dot needs a trace of it.
                b.LineTo(x1 + .01f, y1);
            }),
            radius * 2
        );

    private static SKPoint Towards((float x, float y) from, (float x, float y) to, float distance)
    {
        float length = MathF.Sqrt(
            (to.x - from.x) * (to.x - from.x) + (to.y - from.y) * (to.y - from.y)
        );
        float share = MathF.Min(distance, length * .48f) / length;
        return new(from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);
    }
}
