/*
 * Paints a table from back to front: a scalloped cloth over the lower half of the box, then an
 * oval top that hides the cloth's upper edge, then light on the top.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A round table top with a fringe.</summary>
internal sealed record RoundTable : PaperPiece
{
    protected override Margins Margins => new(60);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using (
            var cloth = Shapes.Scallops(box.Left + 16, box.MidY, box.Right - 16, box.Bottom, 9, 26)
        )
            canvas.Sheet(cloth, "#C2416A", "#7D2461", lift: 14, shadow: 0.6f, lip: 0);
        using (var top = Shapes.Oval(box.MidX, box.MidY, box.Width / 2, box.Height / 2))
            canvas.Sheet(top, Palette.AmberLight, Palette.Hex("#E4873A"), lift: 6, lip: 0.5f);
        // Smaller than the top and raised by 4: in a box 200 high, 28 stay bare behind it and 36
        // in front.
        using var light = Shapes.Oval(box.MidX, box.MidY - 4, box.Width * 0.4f, box.Height * 0.34f);
        canvas.Fill(light, Palette.Glow.Opacity(0.5f));
    }
}
