/*
 * Paints two glows about the middle of a box, the narrower one second so that it lies over the
 * amber.
 */
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Selection;

/// <summary>The light around a lantern.</summary>
internal sealed record RoadLight : PaperPiece
{
    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        canvas.Glow(box.MidX, box.MidY, box.Width / 2, Palette.Amber, .8f);
        canvas.Glow(box.MidX, box.MidY, box.Width * .36f, Palette.Glow, .9f);
    }
}
