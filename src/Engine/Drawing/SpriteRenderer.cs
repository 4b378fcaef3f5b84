using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>Shows a sprite at the object's place.</summary>
public sealed class SpriteRenderer : Drawable
{
    public Sprite? sprite;

    /// <summary>Multiplies the sprite's colours; its alpha makes it see-through.</summary>
    public SKColorF color = new(1, 1, 1);

    public bool flipX;
    public bool flipY;

    /// <summary>The space it takes in the world; the object's position without a sprite.</summary>
    public override Bounds? WorldBounds => (sprite?.Bounds ?? default).Placed(Transform.World);

    protected internal override void Draw(SKCanvas canvas)
    {
        if (sprite == null)
            return;
        canvas.Scale(flipX ? -1 : 1, flipY ? -1 : 1);
        canvas.DrawSprite(sprite, color);
    }
}
