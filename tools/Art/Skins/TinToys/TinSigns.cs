/*
 * Puts each word on a tin plate that is cut to its width. Draw shrinks the whole sign around 0, 0,
 * and DrawSign measures the letters and paints plate, coloured field and letters over each other.
 */
namespace Lanternfall.Art.Skins.TinToys;

/// <summary>Words stamped into little tin signs.</summary>
public sealed class TinSigns : WordSet
{
    /// <summary>Signs of neighbours must not touch.</summary>
    private const float Scale = .88f;

    protected override void Draw(SKCanvas canvas, SKPath letters, float size, Tone tone) =>
        canvas.At(0, 0, Scale, () => DrawSign(canvas, letters, size, tone));

    private static void DrawSign(SKCanvas canvas, SKPath letters, float size, Tone tone)
    {
        var box = letters.TightBounds;
        // The width follows the letters, but the height follows the size alone, so that words of
        // one size get signs of one height. Letters 200 wide give a plate of 230, or 202.4 after
        // Scale; size 100 gives a height of 108, or about 95.
        var face = new SKRect(box.Left - 15, -size * .52f, box.Right + 15, size * .56f);
        using var sign = Shapes.RoundRect(face, 15);
        using var edge = Shapes.RoundRect(SKRect.Inflate(face, -4.5f, -4.5f), 11);
        canvas.At(
            0,
            4,
            1,
            () => canvas.Sheet(sign, "#6B6F9C", "#6B6F9C", lift: 6, shadow: .7f, lip: 0)
        );
        canvas.Sheet(sign, "#FFFFFF", "#C3CAE6", shadow: 0, lip: 0);
        canvas.Sheet(
            edge,
            tone.Middle,
            Palette.Mix(tone.Middle, tone.Dark, .35f),
            shadow: 0,
            lip: 0
        );
        // The wider stroke, 4 lower, makes the letters look raised. Both strokes grow with the
        // size and must precede the sheet that covers their inner half.
        canvas.At(0, 4, 1, () => canvas.Stroke(letters, tone.Dark, size * .13f));
        canvas.Stroke(letters, tone.Dark, size * .1f);
        canvas.Sheet(letters, SKColors.White, tone.Light, shadow: 0, lip: 0);
    }
}
