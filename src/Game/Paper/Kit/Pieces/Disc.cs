using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A flat round patch of one colour, given by who shows it.</summary>
public sealed record Disc : PaperPiece
{
    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var disc = Shapes.Circle(box.MidX, box.MidY, box.Width / 2);
        canvas.Fill(disc, SKColors.White);
    }
}
