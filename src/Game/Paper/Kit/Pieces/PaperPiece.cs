using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>
/// A piece of the interface cut from paper. All lengths in a piece are those of the paper tools, 1080 to the width of the
/// screen, where a canvas has 640 units.
/// </summary>
public abstract record PaperPiece : Artwork
{
    /// <summary>How many of them make a unit of the canvas.</summary>
    public const float Unit = 1080f / 640;

    public sealed override Margins Reach => Margins * (1 / Unit);

    /// <summary>The room that shadow and light need around it.</summary>
    protected virtual Margins Margins => default;

    public sealed override float? WidthOfEnds(float height) => Ends(height * Unit) / Unit;

    /// <summary>The width that both of its ends need; none when it cannot be stretched between them.</summary>
    protected virtual float? Ends(float height) => null;

    protected sealed override void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Scale(1 / Unit);
        Cut(canvas, SKRect.Create(size.X * Unit, size.Y * Unit));
    }

    protected abstract void Cut(SKCanvas canvas, SKRect box);
}
