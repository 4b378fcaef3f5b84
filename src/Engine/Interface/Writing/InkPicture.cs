using SkiaSharp;

namespace Lanternfall.Engine.Interface.Writing;

/// <summary>
/// A text with a look, painted once and shown as a picture: soft edges and rims would cost too much in every frame.
/// </summary>
internal sealed class InkPicture : IDisposable
{
    // While a text grows or shrinks, the picture that is there serves between these scales.
    private const float LeastShrunk = 0.4f;
    private const float MostGrown = 1.4f;

    private readonly SKPaint faded = new();
    private SKImage? image;
    private SKRect area;
    private float paintedAt;
    private SKColorF paintedIn;
    private float lastScale;

    /// <summary>Makes the next drawing paint it again.</summary>
    public void Forget()
    {
        image?.Dispose();
        image = null;
    }

    public void Draw(SKCanvas canvas, Ink ink, SKColorF color, TextLook look)
    {
        var matrix = canvas.TotalMatrix;
        float scale = new Vector2(matrix.ScaleX, matrix.SkewY).Length();
        if (scale == 0 || ink.Runs.Count == 0)
            return;
        var opaque = color.WithAlpha(1);
        if (image == null || opaque != paintedIn || IsWorn(scale))
            Paint(ink, opaque, look, scale);
        lastScale = scale;
        Show(canvas, matrix, color.Alpha);
    }

    public void Dispose()
    {
        Forget();
        faded.Dispose();
    }

    private bool IsWorn(float scale)
    {
        float grown = scale / paintedAt;
        bool isSettled = scale == lastScale;
        return grown != 1 && (isSettled || grown is < LeastShrunk or > MostGrown);
    }

    private void Paint(Ink ink, SKColorF color, TextLook look, float scale)
    {
        Forget();
        (paintedAt, paintedIn) = (scale, color);
        area = Measure(ink, look);
        var size = new SKSizeI(
            (int)MathF.Ceiling(area.Width * scale),
            (int)MathF.Ceiling(area.Height * scale)
        );
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        if (surface == null)
            return;
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-area.Left, -area.Top);
        Pen.Draw(surface.Canvas, ink, color, look);
        image = surface.Snapshot();
    }

    private void Show(SKCanvas canvas, in SKMatrix matrix, float alpha)
    {
        if (image == null)
            return;
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(1 / paintedAt);
        if (matrix is { SkewX: 0, SkewY: 0 } && paintedAt == lastScale)
            StandOnPixels(canvas);
        faded.ColorF = new SKColorF(0, 0, 0, alpha);
        canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear), faded);
        canvas.Restore();
    }

    /// <summary>Pixel on pixel nothing is blurred.</summary>
    private static void StandOnPixels(SKCanvas canvas)
    {
        var matrix = canvas.TotalMatrix;
        matrix.TransX = MathF.Round(matrix.TransX);
        matrix.TransY = MathF.Round(matrix.TransY);
        canvas.SetMatrix(matrix);
    }

    private static SKRect Measure(Ink ink, TextLook look)
    {
        var bounds = SKRect.Empty;
        foreach (var run in ink.Runs)
            bounds = bounds.IsEmpty ? run.Blob.Bounds : SKRect.Union(bounds, run.Blob.Bounds);
        float reach = 0.1f;
        foreach (var layer in look.Behind)
        {
            float shift = MathF.Max(MathF.Abs(layer.Down), MathF.Abs(layer.Right));
            reach = MathF.Max(reach, layer.Thickness / 2 + layer.Blur * 3 + shift);
        }
        bounds.Inflate(reach * ink.Size, reach * ink.Size);
        return bounds;
    }
}
