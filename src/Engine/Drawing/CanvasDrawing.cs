using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>Draws on a canvas whose y grows upwards.</summary>
public static class CanvasDrawing
{
    [ThreadStatic]
    private static SKPaint? shared;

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
    ) => canvas.DrawStretched(sprite.Picture.Image, sprite.Source, target, tint);

    /// <summary>A sprite seen through a material, for what is painted once and kept.</summary>
    public static void DrawSprite(
        this SKCanvas canvas,
        Sprite sprite,
        SKColorF tint,
        Material material
    ) => new MaterialPaint().Draw(canvas, sprite, tint, material, time: 0);

    /// <summary>A whole picture stretched over a rectangle.</summary>
    public static void DrawPicture(
        this SKCanvas canvas,
        Picture picture,
        in Bounds target,
        SKColorF tint
    ) =>
        canvas.DrawStretched(
            picture.Image,
            new SKRect(0, 0, picture.Width, picture.Height),
            target,
            tint
        );

    /// <summary>Draws a part of an image in its own size, its upper left corner on 0, 0 of the placement.</summary>
    internal static void DrawPart(
        this SKCanvas canvas,
        SKImage image,
        SKRect source,
        in Matrix3x2 placement,
        SKColorF tint,
        in SKSamplingOptions sampling,
        SKBlendMode blend
    )
    {
        var paint = shared ??= new SKPaint();
        Tints.Apply(paint, tint);
        paint.BlendMode = blend;
        canvas.Save();
        canvas.Place(placement);
        canvas.DrawImage(
            image,
            source,
            new SKRect(0, 0, source.Width, source.Height),
            sampling,
            paint
        );
        canvas.Restore();
    }

    internal static SKMatrix ToSkia(this in Matrix3x2 matrix) =>
        new(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1);

    internal static Matrix3x2 ToPlacement(this in SKMatrix matrix) =>
        new(matrix.ScaleX, matrix.SkewY, matrix.SkewX, matrix.ScaleY, matrix.TransX, matrix.TransY);

    private static void DrawStretched(
        this SKCanvas canvas,
        SKImage image,
        SKRect source,
        in Bounds target,
        SKColorF tint
    )
    {
        var placement = new Matrix3x2(
            target.Width / source.Width,
            0,
            0,
            -target.Height / source.Height,
            target.Min.X,
            target.Max.Y
        );
        var sampling = Sampling.For(source, placement * canvas.TotalMatrix.ToPlacement());
        canvas.DrawPart(image, source, placement, tint, sampling, SKBlendMode.SrcOver);
    }
}
