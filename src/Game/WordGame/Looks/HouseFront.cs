/*
 * Paints the front of the house as stacked sheets of paper, each covering what was drawn before it
 * where they overlap. The order therefore matters: wall, roof and gable come first, then the rope
 * and beams that hide their edges, and the lamps last. Widths follow the box, while the heights of
 * roof, gable and chimneys are fixed numbers. The clock, the windows and their letters are not
 * painted here but laid over it by WordGameLook.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.WordGame;

/// <summary>A house of paper: a gable for the clock, and below the eaves room for a row of windows.</summary>
internal sealed record HouseFront : PaperPiece
{
    /// <summary>
    /// A height on the canvas, not a distance from the top of the box: wall, roof, gable, upper
    /// beam and lamps all hang on it and move together.
    /// </summary>
    private const float Eaves = 330;

    protected override Margins Margins => new(60);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float x = box.MidX;
        var (left, right, bottom) = (box.Left + 14, box.Right - 14, box.Bottom);
        foreach (int side in new[] { -1, 1 })
            using (
                var chimney = Shapes.Between(x + side * 300 - 34, 96, x + side * 300 + 34, 240, 8)
            )
                canvas.Sheet(chimney, "#C8604A", "#7A2F56", lift: 5, shadow: 0.4f, lip: 0.4f);
        using (var wall = Shapes.Between(left + 8, Eaves - 20, right - 8, bottom - 20, 14))
            canvas.Sheet(wall, "#C9688E", "#7E4A96", lift: 12, shadow: 0.6f, lip: 0);
        using (
            var roof = Shapes.RoundPolygon(
                26,
                (left - 8, Eaves + 12),
                (left + 130, 166),
                (right - 130, 166),
                (right + 8, Eaves + 12)
            )
        )
        {
            canvas.Sheet(roof, "#6B50B2", "#33257A", lift: 12, shadow: 0.6f, lip: 0.35f);
            canvas.Inside(roof, () => RoofTiles.Draw(canvas, roof.TightBounds));
        }
        using (
            var gable = Shapes.RoundPolygon(
                20,
                (x - 214, Eaves + 12),
                (x, 26),
                (x + 214, Eaves + 12)
            )
        )
            canvas.Sheet(gable, "#F08A8E", "#B4588E", lift: 10, shadow: 0.5f, lip: 0);
        // Follows both slopes of the gable just outside its edge, so it has to come after the
        // gable to cover the cut.
        using (
            var edge = Shapes.Rope($"M {x - 226},{Eaves + 8} L {x},22 L {x + 226},{Eaves + 8}", 32)
        )
            canvas.Sheet(edge, "#7A5CC4", "#3A2A86", lift: 8, shadow: 0.5f, lip: 0.35f);
        // The upper beam spans 331 to 357 and hides where roof and gable end, at 342; the lower
        // one covers the foot of the wall, 20 above the bottom.
        foreach (float y in new[] { Eaves + 14, bottom - 30 })
            using (var beam = Shapes.Between(left - 4, y - 13, right + 4, y + 13, 13))
                canvas.Sheet(
                    beam,
                    Palette.AmberLight,
                    Palette.Hex("#E4873A"),
                    lift: 8,
                    shadow: 0.5f,
                    lip: 0.5f
                );
        // In a box 612 wide this gives 13 lamps, the last one 8 short of the right end.
        for (float lamp = left + 24; lamp < right; lamp += 46)
        {
            canvas.Glow(lamp, Eaves + 14, 20, Palette.Glow, 0.8f);
            using var bulb = Shapes.Circle(lamp, Eaves + 14, 5);
            canvas.Fill(bulb, SKColors.White);
        }
    }
}
