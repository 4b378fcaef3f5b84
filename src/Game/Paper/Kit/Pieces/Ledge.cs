/*
 * Draws a strip with a cut upper edge that throws its shadow upwards, over what lies above it.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The upper edge of the neighbours' news. Lists go away under it.</summary>
internal sealed record Ledge : PaperPiece
{
    protected override Margins Margins => new(0, 0, 0, 40);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        // Drawn 20 too wide on each side and 40 too deep, so that its other edges fall outside the
        // clip.
        using var edge = Shapes.Between(box.Left - 20, box.Top, box.Right + 20, box.Bottom + 40, 0);
        using var ground = Paints.Vertical(
            box.Top,
            box.Bottom,
            Palette.Hex("#2A2069"),
            Palette.Night1
        );
        canvas.Save();
        // Open only above, by the 40 that Margins keeps for the shadow.
        canvas.ClipRect(new(box.Left, box.Top - 40, box.Right, box.Bottom));
        canvas.Sheet(edge, ground, lift: -8, shadow: .6f, lip: .22f);
        canvas.Restore();
    }
}
