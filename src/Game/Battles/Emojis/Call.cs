/*
 * Draws the bubble in which a called emoji appears. Sheet and tip are united into one outline
 * before they are painted, so that no edge or shadow shows between them.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Battles;

/// <summary>A round sheet with a tip that points down to who speaks.</summary>
internal sealed record Call : PaperPiece
{
    private const float Tip = 16;

    protected override Margins Margins => new(40);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float bottom = box.Bottom - Tip;
        // The triangle begins 8 above the sheet's lower edge, so that the two overlap. In a box
        // from 0 to 100 the sheet ends at 84, and the tip runs from 76 to 106.
        using var sheet = Scissors.Union(
            Shapes.Between(box.Left, box.Top, box.Right, bottom, 60),
            Shapes.RoundPolygon(
                5,
                (box.MidX - 22, bottom - 8),
                (box.MidX + 22, bottom - 8),
                (box.MidX, box.Bottom + 6)
            )
        );
        canvas.Sheet(sheet, Palette.Paper, Palette.PaperLow, lift: 8, shadow: .5f, lip: .7f);
    }
}
