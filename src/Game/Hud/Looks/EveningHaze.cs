using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>Hides the line at which a list ends before a picture: it is darkest there.</summary>
internal sealed record EveningHaze : PaperPiece
{
    public const float Height = 100;

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        var (dark, clear) = (Palette.Night1, Palette.Night1.Opacity(0));
        using var haze = Paints.Vertical(box.Top, box.Bottom, clear, dark, clear);
        canvas.DrawRect(box, haze);
    }
}
