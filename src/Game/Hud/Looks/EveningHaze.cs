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
        using var above = Paints.Vertical(box.Top, box.MidY, clear, dark);
        using var below = Paints.Vertical(box.MidY, box.Bottom, dark, clear);
        canvas.DrawRect(new(box.Left, box.Top, box.Right, box.MidY), above);
        canvas.DrawRect(new(box.Left, box.MidY, box.Right, box.Bottom), below);
    }
}
