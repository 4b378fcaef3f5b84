/*
 * Paints beams around the middle of the box with a single radial light, which reaches zero opacity
 * at the beams' own radius, so that they end without an edge.
 */
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Beams of light around something that was won. They fade outwards.</summary>
internal sealed record Sunbeams(SKColor Colour, int Count = 12) : PaperPiece
{
    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float radius = box.Width / 2;
        using var beams = Beams.Around(Count, radius).At(box.MidX, box.MidY);
        SKColor[] steps = [Colour.Opacity(.75f), Colour.Opacity(.32f), Colour.Opacity(0)];
        using var light = Paints.Radial(box.MidX, box.MidY, radius, steps, [0, .5f, 1]);
        canvas.DrawPath(beams, light);
    }
}
