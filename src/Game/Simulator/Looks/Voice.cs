/*
 * Draws four pairs of arcs around the middle of the box, each pair wider, thinner and fainter than
 * the one before, in the light colour of the lane.
 */
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Simulator;

/// <summary>What is sung spreads in rings, in the colour of its note.</summary>
internal sealed record Voice(int Lane) : PaperPiece
{
    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float radius = box.Width / 2;
        for (int i = 0; i < 4; i++)
        {
            // From 0.55 to 0.97 of the radius: in a box 560 wide the last ring has radius 271.6
            // and a stroke of 6, so it stays inside.
            float size = radius * (0.55f + i * 0.14f);
            using var ring = Paints.Stroke(
                Palette.LaneLight[Lane].Opacity(0.7f - i * 0.17f),
                15 - i * 3
            );
            // Each arc sweeps 76 degrees, -38 to 38 on the right and 142 to 218 on the left, which
            // leaves top and bottom open.
            foreach (int start in new[] { -38, 142 })
                canvas.DrawArc(
                    new SKRect(box.MidX - size, box.MidY - size, box.MidX + size, box.MidY + size),
                    start,
                    76,
                    false,
                    ring
                );
        }
    }
}
