/*
 * Paints a biscuit that loses one more bite at each step, with the countdown letters on top. Draw
 * cuts the first bites out of the whole shape and uses the result both as the biscuit and as the
 * clip for its icing. The crumbs are painted outside that clip, since they lie in the gap. Bites
 * drives both the cuts and the crumbs, so they always agree.
 */
namespace Lanternfall.Art.Skins.Gingerbread;

/// <summary>One large biscuit, and at every beat somebody takes a bite of it.</summary>
public sealed class BittenBiscuit : CountdownSet
{
    private const float Radius = 230;

    /// <summary>In the order in which they are taken.</summary>
    private static readonly (float X, float Y)[] Bites = [(212, -118), (-204, 150), (190, 170)];

    protected override void Draw(SKCanvas canvas, int step)
    {
        using var whole = Shapes.Star(Radius + 14, .955f, 18, .05f);
        // Step 2 removes the first two bites; step 0 removes none.
        using var biscuit = whole.Without([.. Bites.Take(step).Select(Bite)]);
        // A darker copy 14 lower shows as the thickness of the biscuit.
        canvas.At(
            0,
            14,
            1,
            () => canvas.Sheet(biscuit, "#9A5426", "#9A5426", lift: 14, shadow: .7f, lip: 0)
        );
        canvas.Sheet(biscuit, "#F4BC78", "#DB9450", shadow: 0, lip: .4f);
        canvas.Inside(biscuit, () => DrawIcing(canvas, step));
        DrawCrumbs(canvas, step);
        using var letters = CountdownSet.Letters(step);
        canvas.At(0, 9, 1, () => canvas.Stroke(letters, "#C24A6B", 30));
        canvas.Stroke(letters, "#E2557C", 30);
        canvas.Fill(letters, SKColors.White);
    }

    private static void DrawIcing(SKCanvas canvas, int step)
    {
        using var icing = Shapes.Star(Radius - 32, .92f, 12, .2f);
        using var edge = Shapes.Circle(0, 0, Radius - 8);
        using var sprinkle = Shapes.Capsule(-11, 0, 11, 0, 7);
        canvas.Sheet(icing, "#FFC7D6", "#FF9DB8", lift: 5, shadow: .3f, lip: .6f);
        canvas.Dashes(edge, SKColors.White, 14, 0, 30);
        for (int i = 0; i < 18; i++)
        {
            // A turn of 2.4 radians, about 137.5 degrees, scatters the sprinkles without visible
            // spokes. The distance cycles through 118, 136, 154 and 172.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            float far = 118 + i % 4 * 18;
            canvas.At(
                sin * far,
                cos * far,
                1,
                () => canvas.Fill(sprinkle, Palette.Lane[i % 4]),
                i * 71
            );
        }
    }

    /// <summary>They lie where the newest bite was.</summary>
    private static void DrawCrumbs(SKCanvas canvas, int step)
    {
        if (step == 0)
            return;
        // Step 1 belongs to entry 0, which is why step 0 has to return first.
        var (x, y) = Bites[step - 1];
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // The crumbs spiral out from 14 to 56, the radius of the main circle of a bite.
            float far = 14 + i * 7;
            using var crumb = Shapes
                .Star(i % 2 == 0 ? 12 : 8, .8f, 5, .3f)
                .At(x + sin * far, y + cos * far);
            canvas.Sheet(crumb, "#F4BC78", "#C27C3E", lift: 4, shadow: .5f);
        }
    }

    private static SKPath Bite((float X, float Y) place)
    {
        var (x, y) = place;
        // Two smaller circles make the edge uneven. For (212, -118) they sit near (170, -168) and
        // (246, -47), so they follow the rim to both sides.
        return Scissors.Union(
            Shapes.Circle(x, y, 56),
            Shapes.Circle(x * .8f, y * 1.42f, 44),
            Shapes.Circle(x * 1.16f, y * .4f, 44)
        );
    }
}
