/*
 * Draws a thumb in white from two outlines that are joined into one, scaled to the width of its
 * box and turned over for a thumb down.
 */
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Selection;

/// <summary>A hand with its thumb up or down, in the colour of who shows it.</summary>
internal sealed record Thumb(bool IsUp) : PaperPiece
{
    private const string Cuff =
        "M -34,-4 H -18 V 36 H -34 C -39,36 -42,33 -42,28 V 4 C -42,-1 -39,-4 -34,-4 Z";
    private const string Hand =
        "M -10,-2 C 0,-11 6,-22 8,-37 C 9,-45 22,-44 24,-33 C 25,-25 23,-17 20,-10 H 34 "
        + "C 42,-10 46,-3 44,4 L 36,28 C 34,33 31,36 25,36 H 0 C -6,36 -10,33 -10,27 Z";

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var thumb = Scissors.Union(Shapes.Svg(Cuff), Shapes.Svg(Hand));
        float scale = box.Width / 92;
        // The scale applies before the move, so the outlines' origin lands in the middle of the
        // box. A negative height swaps top and bottom only, and the cuff stays on the left.
        var place = SKMatrix
            .CreateTranslation(box.MidX, box.MidY)
            .PreConcat(SKMatrix.CreateScale(scale, IsUp ? scale : -scale));
        using var placed = thumb.Transformed(place);
        canvas.Fill(placed, SKColors.White);
    }
}
