using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Brushes and pens. Whoever asks for one disposes of it.</summary>
public static class Paints
{
    public static SKPaint Fill(SKColor colour) => new() { Color = colour, IsAntialias = true };

    /// <summary>A pen with round ends and corners.</summary>
    public static SKPaint Stroke(SKColor colour, float width) =>
        new()
        {
            Color = colour,
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };

    /// <summary>Colours at equal distances from top to bottom.</summary>
    public static SKPaint Vertical(float top, float bottom, params SKColor[] colours) =>
        Linear(0, top, 0, bottom, colours);

    /// <summary>
    /// Stops are shares of the way from the first point to the second; without them the colours stand at equal
    /// distances.
    /// </summary>
    public static SKPaint Linear(
        float x0,
        float y0,
        float x1,
        float y1,
        SKColor[] colours,
        float[]? stops = null
    ) =>
        Shaded(
            SKShader.CreateLinearGradient(
                new(x0, y0),
                new(x1, y1),
                colours,
                stops,
                SKShaderTileMode.Clamp
            )
        );

    /// <summary>Stops are shares of the radius.</summary>
    public static SKPaint Radial(
        float x,
        float y,
        float radius,
        SKColor[] colours,
        float[]? stops = null
    ) =>
        Shaded(
            SKShader.CreateRadialGradient(new(x, y), radius, colours, stops, SKShaderTileMode.Clamp)
        );

    /// <summary>Softens the edge of whatever is painted; sigma is about half the width of the soft edge.</summary>
    public static SKPaint Blur(this SKPaint paint, float sigma)
    {
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, sigma);
        return paint;
    }

    public static SKPaint Blend(this SKPaint paint, SKBlendMode mode)
    {
        paint.BlendMode = mode;
        return paint;
    }

    /// <summary>Lets a filled shape grow fatter on all sides, by half of the given width on each.</summary>
    public static SKPaint Thicker(this SKPaint paint, float width)
    {
        if (width <= 0)
            return paint;
        paint.Style = SKPaintStyle.StrokeAndFill;
        paint.StrokeWidth = width;
        paint.StrokeJoin = SKStrokeJoin.Round;
        return paint;
    }

    private static SKPaint Shaded(SKShader shader) => new() { Shader = shader, IsAntialias = true };
}
