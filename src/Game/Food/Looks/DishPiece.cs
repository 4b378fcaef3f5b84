using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Food;

/// <summary>A part of a dish. All parts lie on each other, drawn 300 high, with the plate's middle 62 above the lower edge.</summary>
internal abstract record DishPiece : PaperPiece
{
    public static readonly Vector2 Size = new(202, 178);

    /// <summary>From the lower edge to where somebody stands on the plate, in units of the canvas.</summary>
    public const float Standing = 36;

    /// <summary>Where the plate's middle is.</summary>
    public const float Floor = 238;
    private const float Height = 300;

    protected override Margins Margins => new(50);

    protected sealed override void Cut(SKCanvas canvas, SKRect box)
    {
        canvas.Translate(box.MidX, box.Top);
        canvas.Scale(box.Height / Height);
        Cut(canvas);
    }

    /// <summary>Around the middle of the upper edge.</summary>
    protected abstract void Cut(SKCanvas canvas);
}
