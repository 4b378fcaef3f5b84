using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The sheet at the lower edge of the screen, which throws its shadow upwards.</summary>
public sealed record Shelf : PaperPiece
{
    private const float Radius = 54;
    private const float Lip = 3;
    private const float Below = 90;

    /// <summary>For a row that lies on it.</summary>
    /// <param name="beyond">How far the shelf goes on at both sides.</param>
    /// <param name="rise">How far the row stands out above it.</param>
    internal static RowGround Under(float beyond, float rise) =>
        new(
            Palette.Paper,
            Palette.PaperLow,
            new(beyond, Below / Unit, beyond, -rise - Lip / Unit),
            Radius / Unit
        );

    protected override Margins Margins => new(50, 0, 50, 60);

    protected override float? Ends(float height) => Radius * 2 + 90;

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var shelf = Shapes.Between(box.Left, box.Top, box.Right, box.Bottom + Below, Radius);
        canvas.Sheet(shelf, Palette.Paper, Palette.PaperLow, lift: -12, shadow: .6f, lip: .8f);
    }
}
