/*
 * Paints in an order that makes the cords seem threaded: first the cords, then the sheet over
 * their lower ends, then a hole in the cord's colour where each one ends.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A sheet of paper that hangs on two cords.</summary>
public sealed record Sign : PaperPiece
{
    private const float CordLength = 60;
    private const float Inset = 44;
    private static readonly SKColor Cord = Palette.Hex("#120B2C");

    /// <summary>
    /// The cords begin CordLength above the box, so the margin there has to be as large as they are
    /// long.
    /// </summary>
    protected override Margins Margins => new(40, 40, 40, CordLength);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float[] holes = [box.Left + Inset, box.Right - Inset];
        foreach (float x in holes)
            using (var cord = Shapes.Capsule(x, box.Top - CordLength, x, box.Top + 12, 2))
                canvas.Fill(cord, Cord);
        using (var sheet = Shapes.RoundRect(box, 26))
            canvas.Sheet(sheet, Palette.Paper, Palette.PaperLow, lift: 8, lip: .7f);
        foreach (float x in holes)
            using (var hole = Shapes.Circle(x, box.Top + 13, 5))
                canvas.Fill(hole, Cord);
    }
}
