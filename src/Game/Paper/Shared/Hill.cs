/*
 * Draws a wavy ground as one sheet. Its sides and its bottom lie beyond the box, so that only the
 * crest at the top is seen as an edge.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The ground of night at which a stage or a list ends, and on which everything below it lies.</summary>
internal sealed record Hill : PaperPiece
{
    protected override Margins Margins => new(0, 0, 0, 60);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        var (left, right, top) = (box.Left - 20, box.Right + 20, box.Top);
        float width = box.Width;
        using var hill = Shapes.Build(b =>
        {
            b.MoveTo(left, box.Bottom + 40);
            b.LineTo(left, top + 18);
            // The curves meet at .58 of the width. Their handles there run on in nearly the same
            // direction, so no corner shows at the joint.
            b.CubicTo(width * .2f, top - 14, width * .36f, top + 26, width * .58f, top + 10);
            b.CubicTo(width * .78f, top - 6, width * .88f, top + 2, right, top + 20);
            b.LineTo(right, box.Bottom + 40);
            b.Close();
        });
        using var ground = Paints.Vertical(top, box.Bottom, Palette.Hex("#2A2069"), Palette.Night1);
        canvas.Sheet(hill, ground, lift: -10, shadow: .6f, lip: .22f);
    }
}
