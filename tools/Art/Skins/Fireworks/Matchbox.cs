/*
 * Paints a pause card as a matchbox, from back to front. The matches come first, so that the box
 * hides whatever part of them reaches behind it.
 */
namespace Lanternfall.Art.Skins.Fireworks;

/// <summary>The matches stay in their box until somebody goes on.</summary>
public sealed class Matchbox : PauseSet
{
    protected override void Draw(SKCanvas canvas)
    {
        // The fan is symmetric about i = 3: x runs from -276 to 276 and the tilt from -9 to 9
        // degrees, with even matches 26 higher.
        for (int i = 0; i < 7; i++)
            DrawMatch(canvas, (i - 3) * 92, i % 2 == 0 ? -488 : -462, (i - 3) * 3);
        using var box = Shapes.RoundRect(Card, 26);
        // The striker is inset 8 at the sides and the label 32, which leaves 24 of the striker in
        // sight on either side.
        using var striker = Shapes.RoundRect(SKRect.Inflate(Card, -8, -22), 12);
        using var label = Shapes.RoundRect(SKRect.Inflate(Card, -32, -4), 14);
        using var line = Shapes.RoundRect(SKRect.Inflate(Card, -46, -18), 10);
        canvas.Sheet(box, "#4A2F9E", "#2B1A6B", lift: 14, shadow: .7f, lip: .5f);
        canvas.Fill(striker, "#6B2B3F");
        canvas.Dashes(striker, Palette.Hex("#A8506A"), 5, 0, 12);
        canvas.Sheet(label, "#FFF6E0", "#FFE3B0", lift: 3, shadow: .4f, lip: .7f);
        canvas.Stroke(line, "#DF3A63", 5);
    }

    private static void DrawMatch(SKCanvas canvas, float x, float y, float degrees) =>
        canvas.At(
            x,
            y,
            1,
            () =>
            {
                using var stick = Shapes.Between(-10, 0, 10, 220, 4);
                using var head = Shapes.Oval(0, 0, 20, 28);
                canvas.Sheet(stick, "#FFE9C4", "#E8BE84", lift: 5, shadow: .5f);
                canvas.Sheet(head, "#FF7F6B", "#C9344F", lift: 4, shadow: .4f, lip: .7f);
            },
            degrees
        );
}
