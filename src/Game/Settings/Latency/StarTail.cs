/*
 * Fills a rounded triangle, as high as its box at the left and pointed at the right, with the
 * light colour of its lane.
 */
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Settings;

/// <summary>What a falling star leaves behind, from its head at the left.</summary>
internal sealed record StarTail(int Lane) : PaperPiece
{
    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var tail = Shapes.RoundPolygon(
            6,
            (box.Left, box.Top),
            (box.Right, box.MidY),
            (box.Left, box.Bottom)
        );
        var colour = Palette.LaneLight[Lane];
        // The same colour at both ends, so that only the opacity falls, from three quarters to
        // nothing.
        SKColor[] steps = [colour.Opacity(.75f), colour.Opacity(0)];
        using var light = Paints.Linear(box.Left, 0, box.Right, 0, steps);
        canvas.DrawPath(tail, light);
    }
}
