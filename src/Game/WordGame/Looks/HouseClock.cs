/*
 * Paints a round paper clock from back to front: a glow, a rim, an amber arc for the share of time
 * left, and a pale face over the middle.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.WordGame;

/// <summary>Its ring of light shows how much of the time is left.</summary>
internal sealed record HouseClock(float Left) : PaperPiece
{
    protected override Margins Margins => new(60);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float radius = box.Width / 2;
        canvas.Glow(box.MidX, box.MidY, radius * 1.7f, Palette.Amber, 0.8f);
        using (var rim = Shapes.Circle(box.MidX, box.MidY, radius))
            canvas.Sheet(rim, "#7A3A6E", "#4A2470", lift: 7, shadow: 0.5f, lip: 0.4f);
        var ring = box;
        ring.Inflate(-13, -13);
        // Angles count clockwise from three o'clock, so -90 starts at the top: a Left of 0.25
        // sweeps 90 degrees and ends at three, and 0 leaves the rim bare.
        using (var left = Paints.Stroke(Palette.Amber, 14))
            canvas.DrawArc(ring, -90, 360 * Left, false, left);
        using var face = Shapes.Circle(box.MidX, box.MidY, radius - 25);
        canvas.Sheet(face, Palette.Glow, Palette.Hex("#FFE2A8"), lift: 3, shadow: 0.4f, lip: 0);
    }
}
