/*
 * Draws a countdown in which a bubble grows with each step and is replaced by a burst at step 3.
 * Draw works out the radius and shares it with the bubble and the little ones around it. The sea
 * comes after them and covers what hangs low, and the number lies over everything. No helper keeps
 * anything, so each step can be drawn by itself.
 */
namespace Lanternfall.Art.Skins.SeaGlass;

/// <summary>A bubble with a number inside comes up from the sea. It grows, and bursts at "Go!".</summary>
public sealed class RisingBubble : CountdownSet
{
    protected override void Draw(SKCanvas canvas, int step)
    {
        // 176, 208 and 240 for the bubble. Step 3 gives 272, which only the little ones use.
        float radius = 176 + 32 * step;
        if (step == 3)
            DrawBurst(canvas);
        else
            DrawBubble(canvas, radius);
        DrawLittleOnes(canvas, step, radius);
        DrawSea(canvas, step);
        using var letters = Letters(step, size: 290 + 20 * step);
        // The wider stroke has to come first: 11 of the pale outline and 9 more of the dark one
        // then show around the letters.
        canvas.Stroke(letters, "#0F4F78", 40);
        canvas.Stroke(letters, "#E6FDFF", 22);
        canvas.Sheet(letters, "#8FE9F2", "#2A9BC4", shadow: 0, lip: 0);
        canvas.Inside(letters, () => canvas.Crescent(letters, SKColors.White.Opacity(.8f), 4, 10));
    }

    private static void DrawBubble(SKCanvas canvas, float radius)
    {
        using var bubble = Shapes.Circle(0, 0, radius);
        // Changes little up to .72 of the radius and turns pale only near the rim, which makes the
        // bubble look hollow.
        using var film = Paints.Radial(
            0,
            0,
            radius,
            [
                Palette.Hex("#2A62A8").Opacity(.88f),
                Palette.Hex("#3580BE").Opacity(.88f),
                Palette.Hex("#BFF7FF").Opacity(.88f),
            ],
            [0, .72f, 1]
        );
        // Drawn for a radius of 176 and scaled with the bubble, by about 1.18 at step 1.
        using var gleam = Shapes
            .Svg("M -118,-60 C -104,-100 -76,-124 -40,-134")
            .At(0, 0, radius / 176);
        canvas.DrawPath(bubble, film);
        canvas.Stroke(bubble, "#E6FDFF", 7);
        canvas.Stroke(gleam, SKColors.White, 20);
    }

    private static void DrawBurst(SKCanvas canvas)
    {
        // Every other splash starts 18 further out. The number has to stay even, or two equal ones
        // would meet where the ring closes.
        for (int i = 0; i < 14; i++)
        {
            using var splash = Shapes
                .Svg("M -9,0 C -8,-30 -3,-56 0,-70 C 3,-56 8,-30 9,0 C 7,9 -7,9 -9,0 Z")
                .At(0, -188 - i % 2 * 18);
            canvas.At(
                0,
                0,
                1,
                () => canvas.Sheet(splash, "#FFFFFF", "#7FE0F0", lift: 4, shadow: .3f),
                i * 360f / 14
            );
        }
    }

    private static void DrawLittleOnes(SKCanvas canvas, int step, float radius)
    {
        for (int i = 0; i < 6; i++)
        {
            // In radians: neighbours are about 109 degrees apart, and each step turns them all by
            // about 57.
            var (sin, cos) = MathF.SinCos(i * 1.9f + step);
            using var bubble = Shapes.Circle(
                sin * MathF.Min(radius + 28, 262),
                cos * (radius - 10) + 40,
                10 + i * 3
            );
            canvas.Fill(bubble, Palette.Hex("#BFF7FF").Opacity(.35f));
            canvas.Stroke(bubble, "#E6FDFF", 4);
        }
    }

    /// <summary>It stays behind as the bubble rises.</summary>
    private static void DrawSea(SKCanvas canvas, int step)
    {
        for (int i = 0; i < 2; i++)
        {
            using var wave = Shapes.Svg(
                "M -250,40 C -210,0 -170,0 -125,30 C -80,58 -45,0 0,22 C 45,52 85,0 125,26 C 170,52 210,0 250,40 C 190,110 -190,110 -250,40 Z"
            );
            // The second wave is lower, smaller and in front. Both sink by 12 with each step.
            using var placed = wave.At(i * 14, 226 + i * 34 + step * 12, 1 - i * .12f);
            canvas.Sheet(
                placed,
                i == 0 ? "#3FB6DA" : "#2A87BE",
                i == 0 ? "#2A87BE" : "#1D5C96",
                lift: 8,
                shadow: .45f,
                lip: .8f
            );
        }
    }
}
