/*
 * Paints the layers behind a text in their order, then the letters over them, all with one paint
 * per thread. The ink has already placed each run, so its blob is drawn at 0, 0. Thicken sets fill
 * and stroke before every run, while shader and mask filter are cleared after use because the
 * paint outlives them.
 */
using SkiaSharp;

namespace Lanternfall.Engine.Interface.Writing;

/// <summary>Draws the ink of texts on a canvas whose y grows downwards.</summary>
internal static class Pen
{
    private const float BoldThickness = 0.045f;

    [ThreadStatic]
    private static SKPaint? shared;

    private static SKPaint Shared =>
        shared ??= new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    public static void Draw(SKCanvas canvas, Ink ink, SKColorF color, TextLook? look = null)
    {
        if (look != null)
            foreach (var layer in look.Behind)
                DrawBehind(canvas, ink, layer);
        DrawFront(canvas, ink, color, look);
    }

    /// <summary>The letters themselves.</summary>
    public static void DrawFront(SKCanvas canvas, Ink ink, SKColorF color, TextLook? look)
    {
        var paint = Shared;
        foreach (var run in ink.Runs)
        {
            // A run's own colour fades with the text: its alpha of 0.5 in a text at 0.5 gives
            // 0.25.
            paint.ColorF = run.Style.Color is { } own
                ? own.WithAlpha(own.Alpha * color.Alpha)
                : color;
            Thicken(paint, run, ink.Size, 0);
            using var gradient = look?.Gradient is { } colors ? Shade(run, colors) : null;
            paint.Shader = gradient;
            canvas.DrawText(run.Blob, 0, 0, paint);
        }
        paint.Shader = null;
    }

    public static void DrawBehind(SKCanvas canvas, Ink ink, TextLayer layer)
    {
        var paint = Shared;
        using var blur =
            layer.Blur > 0
                ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, layer.Blur * ink.Size)
                : null;
        paint.MaskFilter = blur;
        // Taken without the text's alpha; InkPicture fades the finished image instead.
        paint.ColorF = layer.Color;
        canvas.Save();
        canvas.Translate(layer.Right * ink.Size, layer.Down * ink.Size);
        foreach (var run in ink.Runs)
        {
            Thicken(paint, run, ink.Size, layer.Thickness);
            canvas.DrawText(run.Blob, 0, 0, paint);
        }
        canvas.Restore();
        paint.MaskFilter = null;
    }

    private static void Thicken(SKPaint paint, in InkRun run, float size, float extra)
    {
        float thickness = run.Face.Thicken + (run.Style.IsBold ? BoldThickness : 0) + extra;
        paint.Style = thickness > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        // Half of the stroke lies outside the outline: 0.1 at size 40 and scale 1 is 4 units wide
        // and adds 2 on each side.
        paint.StrokeWidth = thickness * size * run.Style.Scale;
    }

    /// <summary>
    /// Goes from the top of the capitals down to their line; parts of letters beyond that keep the
    /// end colours.
    /// </summary>
    private static SKShader Shade(in InkRun run, (SKColorF Top, SKColorF Bottom) colors) =>
        SKShader.CreateLinearGradient(
            new SKPoint(0, run.Y - run.Capitals),
            new SKPoint(0, run.Y),
            [colors.Top, colors.Bottom],
            null,
            SKShaderTileMode.Clamp
        );
}
