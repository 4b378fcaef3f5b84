using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>Draws a sprite through a material's shader and keeps what that needs for as long as nothing changes.</summary>
internal sealed class MaterialPaint
{
    private readonly SKPaint paint = new();
    private Look look;

    /// <summary>The canvas is in units, y upwards, around the sprite's pivot.</summary>
    public void Draw(SKCanvas canvas, Sprite sprite, SKColorF tint, Material material, double time)
    {
        var image = sprite.Picture.Image;
        var next = new Look(
            image,
            sprite.Area,
            material,
            material.Version,
            tint,
            material.Shader.FollowsTime ? time : 0
        );
        if (next != look)
        {
            look = next;
            paint.Shader?.Dispose();
            paint.Shader = material.Paint(image, sprite.Area, tint, time);
            Tints.Apply(paint, material.Shader.TintsItself ? new SKColorF(1, 1, 1) : tint);
            paint.BlendMode = material.Blend;
        }
        canvas.Translate(sprite.Bounds.Min.X, sprite.Bounds.Min.Y);
        canvas.Scale(1 / sprite.PixelsPerUnit);
        canvas.DrawRect(0, 0, sprite.Area.Width, sprite.Area.Height, paint);
    }

    private readonly record struct Look(
        SKImage Image,
        Bounds Area,
        Material Material,
        int Version,
        SKColorF Tint,
        double Time
    );
}
