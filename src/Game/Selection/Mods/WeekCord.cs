/*
 * Draws one cord as a single path, stroked once when unlit and twice when lit.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Selection;

/// <summary>Leads from a week to one that follows it, straight or around those between them.</summary>
internal sealed record WeekCord(bool IsBent, bool IsLit) : PaperPiece
{
    protected override Margins Margins => new(30);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float left = box.Left + 6;
        // A Bézier curve stops short of its control points: in a box from 0 to 70, far is 91 but
        // the bend reaches only 69.75.
        float far = box.Right * 1.3f;
        using var way = Shapes.Build(line =>
        {
            line.MoveTo(left, box.Top);
            if (IsBent)
                line.CubicTo(far, box.Top + 20, far, box.Bottom - 20, left, box.Bottom);
            else
                line.LineTo(left, box.Bottom);
        });
        // Drawn first, so the glow lies beneath the cord.
        if (IsLit)
            using (var light = Paints.Stroke(Palette.Amber.Opacity(.7f), 14).Blur(8))
                canvas.DrawPath(way, light);
        canvas.Stroke(way, IsLit ? Palette.AmberLight : Palette.Violet, 8);
    }
}
