/*
 * Draws the domed cover of a dish from back to front: the copper dome, the light on it, then neck
 * and knob. Coordinates are those that DishPiece sets up, with x = 0 in the middle and 300 units
 * from top to bottom.
 */
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Food;

/// <summary>Copper, with the fire of the oven in it.</summary>
internal sealed record Cover : DishPiece
{
    protected override void Cut(SKCanvas canvas)
    {
        using var dome = Shapes.Svg(
            "M -136,236 C -136,130 -78,62 0,62 C 78,62 136,130 136,236 C 96,256 -96,256 -136,236 Z"
        );
        using (
            var copper = Paints.Linear(
                -136,
                100,
                136,
                220,
                [
                    Palette.Hex("#FFE0A0"),
                    Palette.Hex("#F79A4A"),
                    Palette.Hex("#C8503C"),
                    Palette.Hex("#8A2F56"),
                ],
                [0, 0.34f, 0.72f, 1]
            )
        )
            canvas.Sheet(dome, copper, 10, 0.45f, 0.5f);
        // Keeps the light within the dome's outline: the band runs from -142 to 142, while the
        // dome ends at 136 on either side.
        canvas.Inside(
            dome,
            () =>
            {
                using var band = Shapes.Rope("M -142,206 C -90,232 90,232 142,206", 12);
                canvas.Fill(band, Palette.Glow.Opacity(0.55f));
                using var shine = Shapes.Rope("M -96,190 C -92,138 -64,104 -34,92", 17);
                canvas.Fill(shine, SKColors.White.Opacity(0.75f));
                using var dot = Shapes.Circle(-2, 86, 8);
                canvas.Fill(dot, SKColors.White.Opacity(0.75f));
            }
        );
        // Reaches down to 70, past the dome's top at 62, so no gap opens there. The knob ends at
        // 53 and has to be drawn later to cover the neck's upper end.
        using (var neck = Shapes.Between(-11, 42, 11, 70, 5))
            canvas.Sheet(neck, "#F2A63A", "#B4622A", lift: 3, lip: 0);
        using var knob = Shapes.Circle(0, 32, 21);
        canvas.Sheet(knob, "#FFE9A8", "#E4873A", lift: 5, lip: 0.6f);
    }
}
