/*
 * Draws short lilac dashes along the middle of its box.
 */
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Settings;

/// <summary>A dotted line: as far as something may go.</summary>
internal sealed record Stitches : PaperPiece
{
    private const float Step = 36;

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        // The first dash is centred half a step in, so they stand at 18, 54, 90 and so on.
        for (float x = box.Left + Step / 2; x < box.Right; x += Step)
            using (var stitch = Shapes.Capsule(x - 7, box.MidY, x + 7, box.MidY, 2.5f))
                canvas.Fill(stitch, Palette.Lilac.Opacity(.45f));
    }
}
