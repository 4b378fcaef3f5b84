/*
 * Draws one sprite, mirrored and tinted, in one of two ways: with a plain shader the painter gets
 * the sprite itself, with any other it gets this whole object, and the canvas overload paints with
 * the material.
 */
using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>Shows a sprite at the object's place.</summary>
public sealed class SpriteRenderer : Drawable, ISpriteHolder, ITinted
{
    public Sprite? sprite;

    /// <summary>Multiplies the sprite's colours; its alpha makes it see-through.</summary>
    public SKColorF color = new(1, 1, 1);

    public bool flipX;
    public bool flipY;
    public Material material = Material.Plain;
    public MaskInteraction maskInteraction;

    private MaterialPaint? materialPaint;

    /// <summary>The space it takes in the world; the object's position when it shows nothing.</summary>
    public Bounds Bounds => (sprite?.Bounds ?? default).Placed(Flip * Transform.World);

    public override Bounds? WorldBounds => Bounds;

    Sprite? ISpriteHolder.Sprite
    {
        get => sprite;
        set => sprite = value;
    }

    SKColorF ITinted.Color
    {
        get => color;
        set => color = value;
    }

    internal override MaskInteraction Masking => maskInteraction;

    /// <summary>
    /// Applied before the placement, so it mirrors about the pivot: with flipX, a sprite from -0.2
    /// to 0.8 covers -0.8 to 0.2.
    /// </summary>
    private Matrix3x2 Flip => Matrix3x2.CreateScale(flipX ? -1 : 1, flipY ? -1 : 1);

    internal override void Draw(Painter painter, in Matrix3x2 placement)
    {
        if (sprite == null || color.Alpha <= 0)
            return;
        // The second way passes the placement unflipped, since the canvas overload flips by
        // itself; flipping twice would cancel out.
        if (material.Shader.IsPlain)
            painter.Draw(sprite, Flip * placement, color, material.Blend);
        else
            painter.DrawAlone(this, placement);
    }

    protected internal override void Draw(SKCanvas canvas)
    {
        canvas.Place(Flip);
        materialPaint ??= new MaterialPaint();
        // Relies on the painter overload having returned early for a null sprite.
        materialPaint.Draw(canvas, sprite!, color, material, World.Clock.TimeInScene);
    }
}
