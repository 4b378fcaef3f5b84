using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Light behind something that is worth looking at.</summary>
internal sealed record Halo(SKColor Colour, float Strength = .8f) : PaperPiece
{
    protected override void Cut(SKCanvas canvas, SKRect box) =>
        canvas.Glow(box.MidX, box.MidY, box.Width / 2, Colour, Strength);
}
