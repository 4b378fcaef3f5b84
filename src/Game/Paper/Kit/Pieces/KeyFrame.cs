/*
 * Draws a glowing line along the edge of the box and leaves the inside empty, so it can lie over
 * what it marks.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A line of light around something, on any ground.</summary>
internal sealed record KeyFrame : PaperPiece
{
    private const float Width = 7;
    private const float MostRound = 46;

    protected override Margins Margins => new(22);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var frame = Shapes.RoundRect(box, MathF.Min(MostRound, box.Height / 2));
        using (var glow = Paints.Stroke(Palette.Hex("#FF8A3A").Opacity(.9f), Width * 1.6f).Blur(9))
            canvas.DrawPath(frame, glow);
        // The dark line is 13 wide and the bright one over it 7, so 3 of dark stay visible on each
        // side.
        canvas.Stroke(frame, Palette.Night0, Width + 6);
        canvas.Stroke(frame, Palette.Hex("#FFB43A"), Width);
    }
}
