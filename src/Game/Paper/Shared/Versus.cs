/*
 * Paints a radial light over the whole box, then faint dark beams and a glow around the same
 * middle. A dusk comes last, so that it covers the beams too and the lower edge ends in plain
 * Night1.
 */
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Two sides meet in one light. It ends in the night below.</summary>
internal sealed record Versus : PaperPiece
{
    private static readonly SKColor[] Night =
    [
        Palette.Hex("#FF9A5A"),
        Palette.Hex("#C2508A"),
        Palette.Hex("#5B3A9E"),
        Palette.Night1,
    ];

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float radius = box.Width * .85f;
        using var night = Paints.Radial(box.MidX, box.MidY, radius, Night, [0, .26f, .6f, 1]);
        canvas.DrawRect(box, night);
        using var beams = Beams.Around(14, 2600).At(box.MidX, box.MidY);
        canvas.Fill(beams, Palette.Night0.Opacity(.2f));
        canvas.Glow(box.MidX, box.MidY, 420, Palette.Glow, .9f);
        // In a box 1000 high the dusk takes the lowest 340. It begins at zero opacity, which
        // leaves no line there.
        float low = box.Bottom - box.Height * .34f;
        using var dusk = Paints.Vertical(
            low,
            box.Bottom,
            Palette.Night1.Opacity(0),
            Palette.Night1
        );
        canvas.DrawRect(new SKRect(box.Left, low, box.Right, box.Bottom), dusk);
    }
}
