/*
 * Strokes a path through the points and builds it again only when they differ from those of the
 * last build. Width and colour go to the paint at each drawing and need no new path.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>A line through points, with round ends and corners.</summary>
public sealed class LineRenderer : Drawable
{
    /// <summary>In the object's own space.</summary>
    public Vector2[] points = [];
    public float width = 0.1f;
    public SKColorF color = new(1, 1, 1);

    private readonly SKPaint paint = new()
    {
        IsStroke = true,
        IsAntialias = true,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };
    private Vector2[] drawn = [];
    private SKPath path = new();

    protected internal override void Draw(SKCanvas canvas)
    {
        // Compares the contents, so a point changed inside the same array is noticed too.
        if (!points.AsSpan().SequenceEqual(drawn))
            Follow();
        paint.StrokeWidth = width;
        paint.ColorF = color;
        canvas.DrawPath(path, paint);
    }

    private void Follow()
    {
        // Must be a copy: the same array would always equal itself.
        drawn = [.. points];
        using var builder = new SKPathBuilder();
        builder.AddPoly(MemoryMarshal.Cast<Vector2, SKPoint>(points), close: false);
        path.Dispose();
        path = builder.Detach();
    }
}
