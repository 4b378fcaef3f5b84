/*
 * Draws a half-clear amber cord through the middle of its box, then hangs glowing lamps over it at
 * even steps.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Shooting;

/// <summary>A string of small lamps across the lanes: what comes down to it is due.</summary>
internal sealed record LampLine : PaperPiece
{
    private const float Step = 45;

    protected override Margins Margins => new(0, 30);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using (var cord = Paints.Stroke(Palette.Amber.Opacity(0.5f), 4))
            canvas.DrawLine(box.Left, box.MidY, box.Right, box.MidY, cord);
        // Starts half a step in: a box 1300 wide gets 29 lamps, the first 22.5 and the last 1282.5
        // from its left edge.
        for (float x = box.Left + Step / 2; x < box.Right; x += Step)
        {
            canvas.Glow(x, box.MidY, 24, Palette.Amber, 0.8f);
            using var lamp = Shapes.Circle(x, box.MidY, 5.5f);
            canvas.Fill(lamp, Palette.Glow);
        }
    }
}
