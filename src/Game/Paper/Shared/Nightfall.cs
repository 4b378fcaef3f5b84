using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Lets a picture end softly in the night below it.</summary>
public sealed record Nightfall : PaperPiece
{
    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var night = Paints.Vertical(
            box.Top,
            box.Bottom,
            Palette.Night1.Opacity(0),
            Palette.Night1
        );
        canvas.DrawRect(box, night);
    }
}
