using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Interface;

/// <summary>A picture or a text on a rectangle. It is drawn in the order of its canvas.</summary>
public abstract class Graphic : Drawable, IContent, ITinted
{
    /// <summary>Multiplies the colours; its alpha makes it see-through.</summary>
    public SKColorF color = new(1, 1, 1);

    /// <summary>Hold back presses from what lies behind. Controls do that anyway.</summary>
    public bool holdsPresses;

    /// <summary>How far from its rectangle it is drawn.</summary>
    internal Vector2 Shift { get; set; }

    public Rectangle Rectangle => Transform.Rectangle!;
    public override Bounds? WorldBounds => Rectangle.WorldBounds;
    public abstract float PreferredWidth { get; }

    SKColorF ITinted.Color
    {
        get => color;
        set => color = value;
    }

    public abstract float PreferredHeight(float width);

    internal override (int Layer, int Order) Sorting =>
        Space is Canvas canvas ? (canvas.sortingLayer, canvas.sortingOrder) : base.Sorting;

    internal override void AttachTo(GameObject owner)
    {
        base.AttachTo(owner);
        owner.GetOrAdd<Rectangle>();
    }

    /// <summary>For settings that change how much room the content takes.</summary>
    private protected void Change<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value))
            return;
        setting = value;
        OnChanged();
        if (IsAttached)
            Rectangle.ContentChanged();
    }

    private protected virtual void OnChanged() { }

    /// <summary>What fades in with a new scene is painted behind the curtain, and not when it moves.</summary>
    private protected bool IsSeen(float alpha) =>
        alpha > 0 || Clock.IsSceneNew || World.Renderer.Curtain != null;

    /// <summary>Whether the coming frame shows anything of it on the screen.</summary>
    private protected bool IsInSight =>
        Space is { IsOnScreen: true }
        && World.Renderer.IsOnScreen(WorldBounds)
        && IsSeen(Alpha)
        && !ClipArea.Hides(this);

    /// <summary>How much is left of it under everything above it.</summary>
    private protected float Alpha => color.Alpha * AlphaGroup.Above(GameObject);

    /// <summary>Draws in the rectangle's own space, y upwards.</summary>
    /// <param name="tint">The own colour, faded as everything above it is.</param>
    private protected abstract void Paint(SKCanvas canvas, SKColorF tint);

    protected internal sealed override void Draw(SKCanvas canvas)
    {
        float alpha = Alpha;
        if (!IsSeen(alpha) || !ClipArea.Clip(canvas, this))
            return;
        canvas.Translate(Shift.X, Shift.Y);
        Paint(canvas, color.WithAlpha(alpha));
    }
}
