/*
 * Unites a rounded label and a small triangle below it into one outline, so that the lip and the
 * shadow run around both.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A dark label with a tip that points downwards.</summary>
public sealed record Tag : PaperPiece
{
    private const float Tip = 14;

    protected override Margins Margins => new(24);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        // The tip is taken out of the box's own height. Its triangle begins 4 above the label's
        // lower edge, so that the two overlap.
        float bottom = box.Bottom - Tip;
        using var tag = Scissors.Union(
            Shapes.Between(box.Left, box.Top, box.Right, bottom, 16),
            Shapes.RoundPolygon(
                3,
                (box.MidX - 11, bottom - 4),
                (box.MidX + 11, bottom - 4),
                (box.MidX, box.Bottom)
            )
        );
        using var fill = Skin.Night.Paint(box);
        canvas.Sheet(tag, fill, lift: 5, shadow: .36f, lip: .45f, shade: Palette.PaperShadow);
    }
}
