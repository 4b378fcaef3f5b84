using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Shooting;

/// <summary>The dark over the lanes, deeper towards the edges.</summary>
internal sealed record Blackness : PaperPiece
{
    /// <summary>How far some light reaches.</summary>
    private const float Light = 800;

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var dark = Paints.Radial(
            box.MidX,
            box.MidY + 180,
            Light,
            [
                Palette.Night0.Opacity(0.3f),
                Palette.Night0.Opacity(0.55f),
                Palette.Night0.Opacity(0.88f),
            ]
        );
        canvas.DrawRect(box, dark);
    }
}
