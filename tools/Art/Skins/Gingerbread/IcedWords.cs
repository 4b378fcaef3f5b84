/*
 * Paints words as biscuit, icing and sprinkles, in that order. Every stroke width follows the size
 * of the text, but the sprinkles and the shifts are fixed.
 */
namespace Lanternfall.Art.Skins.Gingerbread;

/// <summary>Words baked as biscuits and iced.</summary>
public sealed class IcedWords : WordSet
{
    protected override void Draw(SKCanvas canvas, SKPath letters, float size, Tone tone)
    {
        float rim = size * .32f;
        using var shadow = Paints.Fill(Palette.Night0.Opacity(.6f)).Thicker(rim).Blur(5);
        canvas.At(0, 8, 1, () => canvas.DrawPath(letters, shadow));
        canvas.At(0, 5, 1, () => canvas.Stroke(letters, "#8A4722", rim));
        canvas.Stroke(letters, "#E39A52", rim);
        canvas.Stroke(letters, tone.Dark, size * .1f);
        canvas.Sheet(letters, SKColors.White, tone.Light, shadow: 0, lip: 0);
        // The clip is needed because sprinkles are spread over the whole box, gaps between letters
        // included.
        canvas.Inside(letters, () => DrawSprinkles(canvas, letters.Bounds, tone));
    }

    private static void DrawSprinkles(SKCanvas canvas, SKRect box, Tone tone)
    {
        using var sprinkle = Shapes.Capsule(-4, 0, 4, 0, 3);
        // A box 100 wide gets 10 sprinkles, the last at 105, beyond the edge. The sine moves them
        // up or down by at most .36 of the height.
        for (int i = 0; i < box.Width / 11; i++)
            canvas.At(
                box.Left + 6 + i * 11,
                box.MidY + MathF.Sin(i * 2.4f) * box.Height * .36f,
                1,
                () => canvas.Fill(sprinkle, tone.Middle),
                i * 67
            );
    }
}
