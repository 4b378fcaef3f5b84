/*
 * Paints a text with its layers into an image at the canvas's pixel scale and shows that image
 * until the ink, colour or scale makes it stale. Draw decides whether Paint must run, then Show
 * places the result; PaintAhead fills it earlier if there is none. The text's alpha stays out of
 * the image, so fading needs no new painting.
 */
using SkiaSharp;

namespace Lanternfall.Engine.Interface.Writing;

/// <summary>
/// A text with a look, painted once and shown as a picture: soft edges and rims would cost too much in every frame.
/// </summary>
internal sealed class InkPicture(Label label) : IDisposable
{
    private readonly SKPaint faded = new();
    private SKImage? image;
    private SKRect area;
    /// <summary>
    /// Pixels per unit in the image, 0 until the first painting. Forget leaves it, so changed text
    /// is painted again at the same scale unless that is worn.
    /// </summary>
    private float paintedAt;
    private SKColorF paintedIn;
    private float lastScale;

    public bool IsThere => image != null;

    /// <summary>Makes the next drawing paint it again.</summary>
    public void Forget()
    {
        image?.Dispose();
        image = null;
    }

    public void Draw(SKCanvas canvas, Ink ink, SKColorF color, TextLook look)
    {
        float scale = Sharpness.ScaleOf(canvas);
        if (scale == 0 || ink.Runs.Count == 0)
            return;
        var opaque = color.WithAlpha(1);
        bool isWorn = paintedAt == 0 || Sharpness.IsWorn(paintedAt, lastScale, scale);
        // A number that changes in a jump would need new letters for each size that it has on its way.
        if (image == null || opaque != paintedIn || isWorn)
            Paint(ink, opaque, look, isWorn ? Sharpness.ScaleAtRest(label, canvas) : paintedAt);
        lastScale = scale;
        Show(canvas, color.Alpha);
    }

    public void PaintAhead(Ink ink, SKColorF color, TextLook look, float scale)
    {
        if (image == null && scale > 0 && ink.Runs.Count > 0)
            Paint(ink, color.WithAlpha(1), look, scale);
    }

    public void Dispose()
    {
        Forget();
        faded.Dispose();
    }

    private void Paint(Ink ink, SKColorF color, TextLook look, float scale)
    {
        Forget();
        (paintedAt, paintedIn) = (scale, color);
        area = ink.Measure(look.Behind);
        // Rounded up so that no edge is cut off: 100.2 units at scale 2 take 201 pixels.
        var size = new SKSizeI(
            (int)MathF.Ceiling(area.Width * scale),
            (int)MathF.Ceiling(area.Height * scale)
        );
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        // The image stays null, so the next Draw tries again.
        if (surface == null)
            return;
        // Stamps are placed in pixels, so only the other way scales the canvas.
        if (ink.Letters.Count > 0)
            LetterStamps.Draw(surface.Canvas, ink, color, look, area.Location, scale);
        else
        {
            surface.Canvas.Scale(scale);
            surface.Canvas.Translate(-area.Left, -area.Top);
            Pen.Draw(surface.Canvas, ink, color, look);
        }
        image = surface.Snapshot();
    }

    private void Show(SKCanvas canvas, float alpha)
    {
        if (image == null)
            return;
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(1 / paintedAt);
        if (paintedAt == lastScale)
            Sharpness.StandOnPixels(canvas);
        // Only the alpha matters for an image; it fades letters and layers as one.
        faded.ColorF = new SKColorF(0, 0, 0, alpha);
        canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear), faded);
        canvas.Restore();
    }
}
