/*
 * Draws a half-transparent oval of night colour that fills its box, blurred at the edge; the
 * margins leave room for the blur.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The shadow at somebody's feet.</summary>
internal sealed record Footing : PaperPiece
{
    protected override Margins Margins => new(20);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var shade = Paints.Fill(Palette.Night0.Opacity(.5f)).Blur(9);
        canvas.DrawOval(box.MidX, box.MidY, box.Width / 2, box.Height / 2, shade);
    }
}
