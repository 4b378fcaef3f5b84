using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Dusk over the left part of a picture, so that words can be read on it.</summary>
internal sealed record Shade : PaperPiece
{
    private static readonly SKColor[] Dusk =
    [
        Palette.Night0.Opacity(.82f),
        Palette.Night0.Opacity(.68f),
        Palette.Night0.Opacity(.38f),
        Palette.Night0.Opacity(0),
    ];

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var dusk = Paints.Linear(
            box.Left,
            box.Top,
            box.Left + box.Width * .85f,
            box.Top + box.Height * .3f,
            Dusk
        );
        canvas.DrawRect(box, dusk);
    }
}
