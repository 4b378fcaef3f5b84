using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Dusk over the left part of a picture, so that words can be read on it.</summary>
internal sealed record Shade : PaperPiece
{
    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var dusk = Paints.Linear(
            box.Left,
            box.Top,
            box.Left + box.Width * .72f,
            box.Top + box.Height * .3f,
            [Palette.Night0.Opacity(.78f), Palette.Night0.Opacity(.5f), Palette.Night0.Opacity(0)]
        );
        canvas.DrawRect(box, dusk);
    }
}
