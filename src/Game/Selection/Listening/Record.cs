/*
 * Builds the disc from back to front: the dark sheet, its grooves, the light across them, the
 * amber label and last the shade at the rim of the hole. Each layer lies on those before it, so
 * the order of the calls matters. Only the outer radius follows the box; hole and label keep their
 * size.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Selection;

/// <summary>A record with room for a picture in its middle.</summary>
internal sealed record Record : PaperPiece
{
    private const float Window = 136;

    protected override Margins Margins => new(90);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float radius = box.Width / 2;
        var (x, y) = (box.MidX, box.MidY);
        using var disc = Shapes.Ring(x, y, radius, Window);
        using var fill = Skin.Night.Paint(box);
        canvas.Sheet(disc, fill, lift: 14, shadow: .6f, lip: .4f);
        // Starts at 180, which is 14 past the label's edge, and ends 12 before the rim. A radius
        // of 300 gives seven circles, from 180 to 282; one of 192 or less gives none.
        for (float ring = Window + 44; ring < radius - 12; ring += 17)
            using (var groove = Shapes.Circle(x, y, ring))
                canvas.Stroke(groove, Palette.Night0.Opacity(.4f), 3);
        canvas.Inside(disc, () => Shine(canvas, x, y, radius));
        using var label = Shapes.Ring(x, y, Window + 30, Window);
        canvas.Sheet(label, Palette.AmberLight, Palette.Amber, lift: 4, shadow: .4f, lip: .6f);
        using var window = Shapes.Circle(x, y, Window);
        canvas.InnerShadow(window, Palette.Night0.Opacity(.5f), 9, 6);
    }

    /// <summary>Light on two opposite sides, as grooves throw it back.</summary>
    private static void Shine(SKCanvas canvas, float x, float y, float radius)
    {
        // The far corners lie beyond the rim, so this has to be drawn through Inside. The beam of
        // -1 is that of 1 turned half around the middle.
        foreach (int side in new[] { -1, 1 })
            using (
                var beam = Shapes.RoundPolygon(
                    2,
                    (x, y),
                    (x + side * radius * 1.1f, y - side * radius * .9f),
                    (x + side * radius * 1.2f, y - side * radius * .3f)
                )
            )
            using (var light = Paints.Fill(SKColors.White.Opacity(.13f)).Blur(10))
                canvas.DrawPath(beam, light);
    }
}
