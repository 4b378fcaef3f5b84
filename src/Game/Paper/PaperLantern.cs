/*
 * Paints a lantern in its own units, hung from 0, 0: the caps and body lie below that point, so
 * degrees swings it around x, y, and size multiplies everything. Sag supplies points along a wire
 * from which lanterns can hang. Its term 4 * along * (1 - along) is 0 at both ends and 1 in the
 * middle, so a sag of 20 lowers the wire by 15 at along = .25 and by 20 at .5.
 */
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A tiny lantern for garlands; no outline, it belongs to the world and not to the cast.</summary>
public static class PaperLantern
{
    public static void Draw(
        SKCanvas canvas,
        float x,
        float y,
        float size,
        SKColor colour,
        bool lit,
        float degrees = 0
    ) =>
        canvas.At(
            x,
            y,
            size,
            () =>
            {
                if (lit)
                    canvas.Glow(0, 26, 62, colour, .62f);
                using var caps = Scissors.Union(
                    Shapes.RoundRect(-8, 4, 16, 9, 3),
                    Shapes.RoundRect(-6, 42, 12, 6, 3)
                );
                using var paper = Shapes.Oval(0, 27, 19, 17);
                using var light = Paints.Radial(
                    -2,
                    24,
                    22,
                    [SKColors.White, Palette.Mix(colour, Palette.Glow, .6f), colour]
                );
                using var dark = Paints.Vertical(
                    8,
                    44,
                    Palette.Hex("#5A47A4"),
                    Palette.Hex("#3B2D80")
                );
                // Caps go first, so the body covers where they overlap: the upper cap reaches down
                // to 13 while the oval begins at 10.
                canvas.Fill(caps, lit ? Palette.BerryDark : Palette.Night1);
                canvas.DrawPath(paper, lit ? light : dark);
            },
            degrees
        );

    /// <summary>The point of a sagging wire: along runs from 0 to 1.</summary>
    public static SKPoint Sag(float x0, float y0, float x1, float y1, float sag, float along) =>
        new(x0 + (x1 - x0) * along, y0 + (y1 - y0) * along + sag * 4 * along * (1 - along));
}
