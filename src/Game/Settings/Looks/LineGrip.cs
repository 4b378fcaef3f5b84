/*
 * Draws the grip from back to front: a glow, a paper disc as wide as the box, three short bars on
 * it, and an arrow above and below.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Settings;

/// <summary>A paper disc on the line, between two arrows that point away from it.</summary>
internal sealed record LineGrip : PaperPiece
{
    /// <summary>
    /// Leaves room for what is drawn past the box, such as the glow, whose radius is the full width
    /// of the box.
    /// </summary>
    protected override Margins Margins => new(40);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float radius = box.Width / 2;
        canvas.Glow(box.MidX, box.MidY, radius * 2, Palette.Amber, .7f);
        using var disc = Shapes.Circle(box.MidX, box.MidY, radius);
        using var fill = Skin.Paper.Paint(box);
        canvas.Sheet(disc, fill, lift: 7, shadow: .5f, lip: .6f);
        for (int bar = -1; bar <= 1; bar++)
        {
            float y = box.MidY + bar * 13;
            using var line = Shapes.Capsule(box.MidX - 15, y, box.MidX + 15, y, 3.5f);
            canvas.Fill(line, Palette.Quiet);
        }
        foreach (int side in new[] { -1, 1 })
        {
            // The arrows lie outside the disc only if the box is clearly higher than wide. In a
            // box of 100 by 200 the tips are 92 from the middle and their bases 58, while the disc
            // ends at 50.
            float tip = box.MidY + side * box.Height * .46f;
            using var arrow = Shapes.RoundPolygon(
                7,
                (box.MidX - 25, tip - side * 34),
                (box.MidX, tip),
                (box.MidX + 25, tip - side * 34)
            );
            canvas.Sheet(arrow, Palette.Glow, Palette.AmberLight, lift: 4, shadow: .5f);
        }
    }
}
