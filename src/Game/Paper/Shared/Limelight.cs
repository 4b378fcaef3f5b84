using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Light of one colour behind somebody who stands in a window of paper.</summary>
internal sealed record Limelight(Skin Skin) : PaperPiece
{
    /// <summary>Clear, so that its edge is smooth where it hangs askew.</summary>
    protected override Margins Margins => new(4);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using var window = Shapes.RoundRect(box, 34);
        using var beams = Beams.Around(12, box.Width + box.Height).At(box.MidX, box.MidY);
        canvas.Sheet(window, Skin.Top, Skin.Bottom, shadow: 0, lip: 0);
        canvas.Inside(
            window,
            () =>
            {
                canvas.Fill(beams, Skin.Top.Opacity(.4f));
                canvas.Glow(box.MidX, box.MidY, box.Width * .6f, Palette.Glow, .6f);
            }
        );
        canvas.InnerShadow(window, Skin.Bottom, 16, 10);
    }
}
