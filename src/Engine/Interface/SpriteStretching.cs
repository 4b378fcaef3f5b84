/*
 * Draws sprites and plain areas on a canvas. A sprite without a border goes over its area as a
 * whole, and one with a border as a lattice. Lattices and plain areas share one paint per thread,
 * which Paint tints anew for each draw, so what it returns holds until the next call.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Engine.Interface;

/// <summary>Draws sprites over rectangles. The canvas has y upwards.</summary>
internal static class SpriteStretching
{
    [ThreadStatic]
    private static SKPaint? paint;

    /// <summary>Corners keep their size and sides their thickness; what is outset lies outside the area.</summary>
    public static void DrawStretched(
        this SKCanvas canvas,
        Sprite sprite,
        in Bounds area,
        SKColorF color
    )
    {
        float scale = sprite.InterfaceScale;
        var outset = sprite.Outset;
        if (sprite.Border == default)
        {
            canvas.DrawSprite(sprite, area.Without(outset * -scale), color);
            return;
        }
        canvas.Save();
        // From here on one unit is one pixel of the picture and y goes down, so at a scale of 0.5
        // a corner of 10 covers 5.
        canvas.Translate(area.Min.X, area.Max.Y);
        canvas.Scale(scale, -scale);
        var target = new SKRect(
            -outset.Left,
            -outset.Top,
            area.Width / scale + outset.Right,
            area.Height / scale + outset.Bottom
        );
        canvas.DrawImageLattice(
            sprite.Picture.Image,
            sprite.Parts,
            target,
            SKFilterMode.Linear,
            Paint(color)
        );
        canvas.Restore();
    }

    public static void DrawArea(this SKCanvas canvas, in Bounds area, SKColorF color)
    {
        // White takes the place of the tint that the last draw left.
        var paint = Paint(new SKColorF(1, 1, 1));
        paint.ColorF = color;
        canvas.DrawRect(area.Min.X, area.Min.Y, area.Width, area.Height, paint);
    }

    private static SKPaint Paint(SKColorF tint)
    {
        paint ??= new SKPaint { IsAntialias = true };
        Tints.Apply(paint, tint);
        return paint;
    }
}
