/*
 * Paints five dishes and pairs each picture with the colour by which a rival is matched to it. All
 * hands every drawing method to Make, which sets up the canvas, lays a glow and lets the method
 * draw on top. The methods share one space: x is 0 in the middle, y grows downwards, and 300 units
 * fill the height. Within a dish the order of drawing is the order of depth, so moving a step
 * changes what covers what.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Food;

/// <summary>What the rivals of the town turn into, each in his own colours.</summary>
internal static class Treats
{
    /// <summary>Of a picture, which shows what a dish would have at its place.</summary>
    private const int Width = 480;
    /// <summary>
    /// Sets the scale too: 420 over 300 gives 1.4, so 480 pixels of width leave about 171 units on
    /// either side of the middle.
    /// </summary>
    private const int Height = 420;

    public static List<Food> All() =>
        [
            Make("#F070BE", CutCupcake),
            Make("#3CC5B4", CutJelly),
            Make("#57B04E", CutDumplings),
            Make("#6F95F2", CutPie),
            Make("#F0604A", CutApple),
        ];

    /// <summary>
    /// Health stays 0 here; it is filled in when a stage brings the food. The colour is only
    /// compared with that of a rival, so it need not occur in the picture.
    /// </summary>
    private static Food Make(string color, Action<SKCanvas> cut)
    {
        var picture = Picture.Paint(
            Width,
            Height,
            canvas =>
            {
                // Moved before it is scaled, so the shift is in pixels: the point (0, 160) lands
                // at (240, 224).
                canvas.Translate(Width / 2f, 0);
                canvas.Scale(Height / 300f);
                canvas.Glow(0, 160, 150, Palette.Amber, 0.5f);
                cut(canvas);
            }
        );
        return new Food { foodImage = new Sprite(picture), color = Palette.Hex(color) };
    }

    private static void CutCupcake(SKCanvas canvas)
    {
        // Drawn first because its foot at 80 has to vanish behind the top layer of cream, which
        // begins at 82 - 27 = 55.
        using (var candle = Shapes.Between(-9, 22, 9, 80, 6))
            canvas.Sheet(candle, "#8FD9FF", "#3A8FD8", lift: 3, lip: 0.5f);
        canvas.Glow(0, 6, 50, Palette.Amber, 0.9f);
        using (var flame = NoteShapes.Of(2).At(0, 4, 0.24f))
            canvas.Sheet(flame, Palette.Glow, Palette.Amber, lift: 0, shadow: 0, lip: 0);
        using (var cup = Shapes.RoundPolygon(12, (-78, 150), (78, 150), (58, 244), (-58, 244)))
        {
            canvas.Sheet(cup, "#FF9FB8", "#C2416A", lift: 8, shadow: 0.45f, lip: 0);
            canvas.Inside(
                cup,
                () =>
                {
                    // Seven folds, 24 apart above and 18 below, so they lean inwards like the
                    // sides of the cup. They run from 140 to 250, past the cup's 150 to 244, and
                    // count on Inside to trim them.
                    for (int i = -3; i <= 3; i++)
                        using (var fold = Shapes.Capsule(i * 24, 140, i * 18, 250, 3))
                            canvas.Fill(fold, Palette.BerryDark.Opacity(0.35f));
                }
            );
        }
        // From the widest and lowest layer to the smallest, each lying over the one before. The
        // lowest spans 119 to 173 and so hides the rim of the cup at 150.
        foreach (var (y, half) in new[] { (146f, 92f), (112, 70), (82, 42) })
            using (var cream = Shapes.Oval(0, y, half, 27))
                canvas.Sheet(cream, "#FFFDF4", "#F6D9C0", lift: 5, shadow: 0.3f, lip: 0.6f);
        // The third number is an index into the lane colours, so it has to stay within that
        // palette.
        foreach (
            var (x, y, lane) in new[]
            {
                (-52, 140, 0),
                (-14, 152, 2),
                (34, 144, 3),
                (20, 108, 1),
                (-32, 106, 3),
            }
        )
            using (var sugar = Shapes.Circle(x, y, 6))
                canvas.Fill(sugar, Palette.Lane[lane]);
    }

    private static void CutJelly(SKCanvas canvas)
    {
        using var jelly = Shapes.Svg(
            "M -96,240 C -104,190 -74,150 -62,112 C -54,84 54,84 62,112 C 74,150 104,190 96,240 C 60,252 -60,252 -96,240 Z"
        );
        canvas.Sheet(jelly, "#9CF0DC", "#1F9A98", lift: 8, shadow: 0.4f, lip: 0.7f);
        canvas.Inside(
            jelly,
            () =>
            {
                // Reaches from 204 down past the foot of the jelly and beyond its sides, so that
                // inside the outline it shows as a darker base with a curved top.
                using var low = Shapes.Oval(0, 250, 110, 46);
                canvas.Fill(low, Palette.Hex("#0F7480").Opacity(0.5f));
                using var shine = Shapes.Rope("M -62,206 C -64,170 -46,146 -40,124", 13);
                canvas.Fill(shine, SKColors.White.Opacity(0.75f));
            }
        );
        // Comes after the jelly, since its brim, at 104 and below, covers the top of the body.
        using (
            var hat = Shapes.Svg(
                "M -76,104 C -30,96 -22,58 0,44 C 22,58 30,96 76,104 C 40,122 -40,122 -76,104 Z"
            )
        )
            canvas.Sheet(hat, "#A98AE8", "#5B3FA8", lift: 5, shadow: 0.4f, lip: 0.5f);
        // Spans 21 to 51 and so sits over the tip of the hat at 44.
        using var berry = Shapes.Circle(0, 36, 15);
        canvas.Sheet(berry, Palette.Rose, Palette.Berry, lift: 3, lip: 0.7f);
    }

    private static void CutDumplings(SKCanvas canvas)
    {
        // The one at the back comes first; the two in front, 54 lower, overlap it.
        foreach (var (x, y, size) in new[] { (0, 142, 62f), (-64, 196, 66f), (62, 196, 66f) })
        {
            using var bun = Shapes.Oval(x, y, size, size * 0.74f);
            canvas.Sheet(bun, "#EAFBD0", "#7CC46A", lift: 7, shadow: 0.4f, lip: 0.7f);
            // Placed by the size of the bun, to stay on it if that changes: for 62 it is 24.8
            // above the middle, while the top edge is about 45.9 above.
            using var fold = Shapes.Star(15, 0.3f, 6, 0.2f).At(x, y - size * 0.4f);
            canvas.Fill(fold, Palette.Hex("#3F9A5E").Opacity(0.6f));
        }
    }

    private static void CutPie(SKCanvas canvas)
    {
        using (var tin = Shapes.RoundPolygon(12, (-104, 176), (104, 176), (80, 244), (-80, 244)))
            canvas.Sheet(tin, "#FFD08A", "#C8703A", lift: 7, shadow: 0.4f, lip: 0.4f);
        // Listed from the lowest row to the single berry on top, so each higher row lies over the
        // one below.
        foreach (
            var (x, y) in new[] { (-66, 150), (0, 138), (66, 150), (-34, 122), (34, 122), (0, 98) }
        )
            using (var berry = Shapes.Circle(x, y, 32))
            {
                canvas.Sheet(berry, "#9DBBFF", "#3F5CC8", lift: 5, shadow: 0.4f, lip: 0.6f);
                using var star = Shapes.Star(9, 0.45f, 5, 0.2f).At(x, y - 8);
                canvas.Fill(star, Palette.Hex("#26357F").Opacity(0.7f));
            }
        // Has to follow tin and berries: from 158 to 196 it hides the tin's rim at 176 and the
        // feet of the outer berries at 182.
        using (var crust = Shapes.Scallops(-116, 158, 116, 196, 9, 16))
            canvas.Sheet(crust, "#FFE4B0", "#E8A45A", lift: 6, shadow: 0.4f, lip: 0.6f);
        using var mint = Shapes.Oval(16, 62, 24, 11);
        canvas.Sheet(mint, "#B8F08A", "#4FA04A", lift: 3, lip: 0.5f);
    }

    private static void CutApple(SKCanvas canvas)
    {
        // Ends at 110, while the apple dips to 104 in the middle, so the apple drawn next hides
        // its lower end.
        using (var stick = Shapes.Between(-8, 18, 8, 110, 6))
            canvas.Sheet(stick, "#FFE4B0", "#C8925A", lift: 3, lip: 0.5f);
        using var apple = Shapes.Svg(
            "M 0,104 C 30,80 104,84 104,158 C 104,214 64,250 32,244 C 14,240 -14,240 -32,244 C -64,250 -104,214 -104,158 C -104,84 -30,80 0,104 Z"
        );
        canvas.Sheet(apple, "#FF9478", "#B82A3E", lift: 8, shadow: 0.45f, lip: 0.6f);
        canvas.Inside(
            apple,
            () =>
            {
                using var glaze = Shapes.Rope("M -70,190 C -78,146 -58,118 -34,110", 15);
                canvas.Fill(glaze, SKColors.White.Opacity(0.75f));
                using var drop = Shapes.Circle(-58, 212, 8);
                canvas.Fill(drop, SKColors.White.Opacity(0.7f));
            }
        );
        // Reaches from 8 to 60 across, so it starts right at the edge of the stick.
        using var leaf = Shapes.Oval(34, 78, 26, 11);
        canvas.Sheet(leaf, "#B8F08A", "#4FA04A", lift: 3, lip: 0.5f);
    }
}
