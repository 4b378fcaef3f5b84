using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The sheet at the lower edge of the screen, which throws its shadow upwards.</summary>
public sealed record Shelf : PaperPiece
{
    private const float Radius = 54;

    protected override Margins Margins => new(50, 0, 50, 60);

    protected override float? Ends(float height) => Radius * 2 + 90;

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var shelf = Shapes.Between(box.Left, box.Top, box.Right, box.Bottom + 90, Radius);
        canvas.Sheet(shelf, Palette.Paper, Palette.PaperLow, lift: -12, shadow: .6f, lip: .8f);
    }
}
