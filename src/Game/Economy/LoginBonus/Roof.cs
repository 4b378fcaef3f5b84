/*
 * Draws a roof with a chimney as paper sheets, from back to front: chimney, cap, roof and then the
 * tiles on it.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Economy;

/// <summary>The roof of a house, with a chimney.</summary>
internal sealed record Roof : PaperPiece
{
    private const float Slope = 120;

    protected override Margins Margins => new(40, 60, 40, 70);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float x = box.Right - 250;
        // It reaches 60 below the roof's upper edge, so the roof, drawn later, hides its foot.
        using var chimney = Shapes.Between(x, box.Top - 58, x + 74, box.Top + 60, 10);
        canvas.Sheet(chimney, "#B46A9E", "#7C4388", lift: 6);
        using var cap = Shapes.Between(x - 10, box.Top - 66, x + 84, box.Top - 44, 10);
        canvas.Sheet(cap, "#D98AB4", "#A85B96", lift: 5);
        // The upper edge is shorter by Slope at each end: a box 604 wide has one of 364.
        using var roof = Shapes.RoundPolygon(
            26,
            (box.Left + Slope, box.Top),
            (box.Right - Slope, box.Top),
            (box.Right, box.Bottom),
            (box.Left, box.Bottom)
        );
        canvas.Sheet(roof, "#9A6BD8", "#5B3A9E", lift: 14, shadow: .6f, lip: .4f);
        canvas.Inside(roof, () => RoofTiles.Draw(canvas, box));
    }
}
