using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>Draws on a canvas whose y grows upwards.</summary>
public static class CanvasDrawing
{
    private static readonly SKSamplingOptions Smooth = new(
        SKFilterMode.Linear,
        SKMipmapMode.Linear
    );

    /// <summary>Places what is drawn from now on, before what the canvas already does.</summary>
    public static void Place(this SKCanvas canvas, in Matrix3x2 placement) =>
        canvas.Concat(placement.ToSkia());

    /// <summary>A sprite in its own size, its pivot on 0, 0.</summary>
    public static void DrawSprite(this SKCanvas canvas, Sprite sprite, SKColorF tint) =>
        canvas.DrawSprite(sprite, sprite.Bounds, tint);

    /// <summary>A sprite stretched over a rectangle.</summary>
    public static void DrawSprite(
        this SKCanvas canvas,
        Sprite sprite,
        in Bounds target,
        SKColorF tint
    ) => Draw(canvas, sprite.Picture.Image, sprite.Source, target, tint);

    /// <summary>A whole picture stretched over a rectangle.</summary>
    public static void DrawPicture(
        this SKCanvas canvas,
        Picture picture,
        in Bounds target,
        SKColorF tint
    ) => Draw(canvas, picture.Image, new SKRect(0, 0, picture.Width, picture.Height), target, tint);

    internal static SKMatrix ToSkia(this in Matrix3x2 matrix) =>
        new(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1);

    private static void Draw(
        SKCanvas canvas,
        SKImage image,
        SKRect source,
        in Bounds target,
        SKColorF tint
    )
    {
        using var paint = new SKPaint();
        paint.ColorFilter = SKColorFilter.CreateBlendMode((SKColor)tint, SKBlendMode.Modulate);
        canvas.Save();
        canvas.Translate(target.Min.X, target.Max.Y);
        canvas.Scale(1, -1);
        canvas.DrawImage(
            image,
            source,
            new SKRect(0, 0, target.Width, target.Height),
            Smooth,
            paint
        );
        canvas.Restore();
    }
}
