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

    /// <summary>What it is sorted by. Pictures and text of the interface go by their canvas.</summary>
    internal virtual (int Layer, int Order) Sorting => (sortingLayer, sortingOrder);

    /// <summary>The space it takes in the world. What is outside a camera's view is not drawn; null is always drawn.</summary>
    public virtual Bounds? WorldBounds => null;

    /// <summary>Its sorting as of the last frame, and its place behind equals.</summary>
    internal (int Layer, int Order) SortedBy { get; set; }
    internal int PlaceInTree { get; set; }
    internal int PlaceInList { get; set; }
    internal bool WasDrawn { get; set; }

    /// <summary>The nearest one above it that says whether it lies on the screen.</summary>
    internal IScreenSpace? Space { get; set; }

    internal virtual MaskInteraction Masking => MaskInteraction.None;

    /// <summary>
    /// It draws in the pixels of the screen, from the upper left corner downwards, wherever its object is. A window may show
    /// that corner somewhere else than in its own.
    /// </summary>
    protected internal virtual bool IsInPixels => false;

    /// <summary>
    /// Draws the thing. The canvas is in the object's own space, in units, y upwards: <see cref="CanvasDrawing"/> has what
    /// draws pictures the right way up there.
    /// </summary>
    protected internal virtual void Draw(SKCanvas canvas) { }

    /// <param name="placement">Leads from the object's own space to the canvas.</param>
    internal virtual void Draw(Painter painter, in Matrix3x2 placement) =>
        painter.DrawAlone(this, placement);

    internal override void OnJoined() => World.Renderer.Order.Join(this);

    internal override void OnLeft() => World.Renderer.Order.Leave(this);
}
