/*
 * Paints a white star over a round glow, both sized from half the box's width.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>A white star in its own light.</summary>
public sealed record Spark : PaperPiece
{
    protected override Margins Margins => new(50);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float radius = box.Width / 2;
        // Drawn first to lie under the star: a box 40 wide gives a glow of 48.
        canvas.Glow(box.MidX, box.MidY, radius * 2.4f, Palette.Glow, .9f);
        using var star = Shapes.Star(radius, .5f, 4, .16f).At(box.MidX, box.MidY);
        canvas.Sheet(star, SKColors.White, SKColors.White, lift: 3, shadow: .5f, lip: 0);
    }
}
