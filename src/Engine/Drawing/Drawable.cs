using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>
/// Something that is seen. Everything seen by the same camera shares one order: sorting layer, then sorting order, then
/// the place in the tree; the last is on top.
/// </summary>
public abstract class Drawable : Component
{
    public int sortingLayer;
    public int sortingOrder;

    /// <summary>The space it takes in the world. What is outside a camera's view is not drawn; null is always drawn.</summary>
    public virtual Bounds? WorldBounds => null;

    /// <summary>
    /// Draws the thing. The canvas is in the object's own space, in units, y upwards: <see cref="CanvasDrawing"/> has what
    /// draws pictures the right way up there.
    /// </summary>
    protected internal abstract void Draw(SKCanvas canvas);

    internal override void OnJoined() => World.Renderer.Join(this);

    internal override void OnLeft() => World.Renderer.Leave(this);
}
