/*
 * Draws the pause card with a shell behind its upper edge, a shore at its foot and a rope around
 * it. Draw works from back to front: the card hides the foot of the shell, and the rope covers the
 * card's edge and the ends of the shore.
 */
namespace Lanternfall.Art.Skins.SeaGlass;

/// <summary>Low tide: a shell holds the notice up, and the sea has left its finds below.</summary>
public sealed class LowTide : PauseSet
{
    protected override void Draw(SKCanvas canvas)
    {
        DrawShell(canvas);
        using var card = Shapes.RoundRect(Card, 70);
        canvas.Sheet(card, "#F6FFFF", "#BFECF2", lift: 14, shadow: .6f, lip: .8f);
        canvas.Inside(card, () => DrawShore(canvas));
        // Lies 6 inside the card, and its corners are 6 tighter, so the distance stays the same
        // all around.
        using var rope = Shapes.RoundRect(SKRect.Inflate(Card, -6, -6), 64);
        canvas.Stroke(rope, "#B98A55", 20);
        canvas.Around(
            rope,
            19,
            _ =>
            {
                using var strand = Shapes.Capsule(-5, 5, 5, -5, 5.5f);
                canvas.Fill(strand, "#F3D9A8");
            }
        );
    }

    /// <summary>A fan of ribs that opens upwards, from the outer ones to the middle one.</summary>
    private static void DrawShell(SKCanvas canvas)
    {
        foreach (int rib in new[] { -3, 3, -2, 2, -1, 1, 0 })
        {
            // Ribs get shorter towards the outside: 190 in the middle, then 181, 154 and 109.
            float high = 190 - 9 * rib * rib;
            using var fan = Shapes.Svg(
                $"M -10,30 C -34,{-high * .5f} -50,{-high * .8f} -42,{-high} C -34,{-high - 34} 34,{-high - 34} 42,{-high} C 50,{-high * .8f} 34,{-high * .5f} 10,30 Z"
            );
            // All ribs turn about one point, 14 below the card's upper edge, by up to 63 degrees
            // to each side.
            canvas.At(
                0,
                -366,
                1,
                () => canvas.Sheet(fan, "#FFE3E0", "#FF9A94", lift: 4, shadow: .35f, lip: .8f),
                rib * 21
            );
        }
    }

    private static void DrawShore(SKCanvas canvas)
    {
        using var foam = Shapes.Svg(
            "M -470,330 C -380,280 -300,330 -210,318 C -110,300 -40,350 60,322 C 170,290 260,350 350,318 L 480,300 L 480,430 L -480,430 Z"
        );
        using var sand = Shapes.Svg(
            "M -470,352 C -380,306 -300,352 -210,340 C -110,326 -40,370 60,344 C 170,316 260,370 350,342 L 480,326 L 480,430 L -480,430 Z"
        );
        // Brings the lower edge from 430 to 404, where the card ends. It is not undone here, so
        // the caller's canvas state must be restored before the rope is drawn. The foam shows
        // because its edge lies at least 22 above that of the sand.
        canvas.Translate(0, -26);
        canvas.Fill(foam, "#FFFFFF");
        canvas.Sheet(sand, "#FFE6B8", "#F2C88A", lift: 0, shadow: 0, lip: 0);
    }
}
