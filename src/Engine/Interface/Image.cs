using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// A sprite stretched over its rectangle; one with a border keeps its corners as they are. Without a sprite it is a plain
/// area of its colour, or nothing at all where it would keep the sprite's shape.
/// </summary>
public sealed class Image : Graphic, ISpriteHolder
{
    [Setting]
    public Sprite? Sprite
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>What the sprite is seen through, if it has no border. The colour is its tint then.</summary>
    public Material material = Material.Plain;

    /// <summary>Show the whole sprite in its own shape, in the middle of the rectangle.</summary>
    public bool keepsShape;

    /// <summary>From which side it fills.</summary>
    public FillFrom fillFrom;

    /// <summary>How much of it is seen, from 0 to 1.</summary>
    public float fillAmount = 1;

    private MaterialPaint? materialPaint;

    /// <summary>The rectangle with whatever of the sprite lies outside it, such as a shadow.</summary>
    public override Bounds? WorldBounds
    {
        get
        {
            var area = Rectangle.Area;
            if (Sprite is { } sprite && sprite.Outset != default)
                area = area.Without(sprite.Outset * -sprite.InterfaceScale);
            return area.Placed(Transform.World);
        }
    }

    public override float PreferredWidth => OwnSize.X;

    /// <summary>The size at which one unit shows as many pixels as the sprite is made for.</summary>
    private Vector2 OwnSize =>
        Sprite is { Border: var border } sprite && border == default
            ? sprite.Area.Size * sprite.InterfaceScale
            : default;

    public override float PreferredHeight(float width) => OwnSize.Y;

    /// <summary>Gives the rectangle the sprite's own size.</summary>
    public void TakeOwnSize() => Rectangle.Size = OwnSize;

    private protected override void Paint(SKCanvas canvas, SKColorF tint)
    {
        if (fillAmount <= 0)
            return;
        var area = Rectangle.Area;
        if (fillAmount < 1)
            canvas.ClipFilled(area, fillFrom, fillAmount);
        if (Sprite is { } sprite)
            Paint(canvas, sprite, keepsShape ? Inside(area, sprite) : area, tint);
        else if (!keepsShape)
            canvas.DrawArea(area, tint);
    }

    private void Paint(SKCanvas canvas, Sprite sprite, in Bounds area, SKColorF tint)
    {
        if (material.Shader.IsPlain)
        {
            canvas.DrawStretched(sprite, area, tint);
            return;
        }
        var scale = area.Size / sprite.Bounds.Size;
        canvas.Save();
        canvas.Translate(area.Min.X, area.Min.Y);
        canvas.Scale(scale.X, scale.Y);
        canvas.Translate(-sprite.Bounds.Min.X, -sprite.Bounds.Min.Y);
        materialPaint ??= new MaterialPaint();
        materialPaint.Draw(canvas, sprite, tint, material, World.Clock.TimeInScene);
        canvas.Restore();
    }

    private static Bounds Inside(in Bounds area, Sprite sprite)
    {
        var size = sprite.Area.Size;
        return Bounds.Around(
            area.Center,
            size * MathF.Min(area.Width / size.X, area.Height / size.Y)
        );
    }
}
