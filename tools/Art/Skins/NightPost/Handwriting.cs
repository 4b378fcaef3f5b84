/*
 * Paints inked letters on a torn strip of paper sized from their bounds. Draw only picks the tilt;
 * DrawStrip builds the outline, then paints paper, coloured edge and ink inside the same turn, so
 * they tilt together.
 */
namespace Lanternfall.Art.Skins.NightPost;

/// <summary>A line in ink on a strip that was torn off a letter.</summary>
public sealed class Handwriting : WordSet
{
    protected override SKTypeface Face => Fonts.Load("BalsamiqSans_700Bold.ttf");

    protected override void Draw(SKCanvas canvas, SKPath letters, float size, Tone tone) =>
        canvas.At(
            0,
            0,
            1,
            () => DrawStrip(canvas, letters, size, tone),
            letters.Bounds.Width > size ? -4 : 0
        );

    private static void DrawStrip(SKCanvas canvas, SKPath letters, float size, Tone tone)
    {
        var box = letters.TightBounds;
        // Digits lie side by side on one strip.
        if (box.Width < size)
            box.Inflate(size, 0);
        // The strip is centred on y 0 and ignores the height of the letters, so these must be
        // centred there too.
        float half = size * .56f;
        using var strip = Shapes.Build(b =>
        {
            b.MoveTo(box.Left - 13, -half);
            b.LineTo(box.Right + 13, -half);
            // Seven points at quarter steps of half alternate between 7 and 13 beyond the box,
            // which makes the torn side.
            for (int i = 1; i < 8; i++)
                b.LineTo(box.Right + (i % 2 == 0 ? 13 : 7), -half + i * half / 4);
            b.LineTo(box.Right + 13, half);
            b.LineTo(box.Left - 13, half);
            // Counts down because the outline now runs back up the left side.
            for (int i = 7; i > 0; i--)
                b.LineTo(box.Left - (i % 2 == 0 ? 13 : 7), -half + i * half / 4);
            b.Close();
        });
        var ink = Palette.Mix(tone.Middle, tone.Dark, .62f);
        canvas.Sheet(strip, "#FFFDF4", "#FFEBCB", lift: 7, shadow: .7f, lip: 0);
        using var edge = Paints.Fill(tone.Middle);
        canvas.Inside(
            strip,
            () => canvas.DrawRect(box.Left - 20, half - 7, box.Width + 40, 9, edge)
        );
        canvas.Stroke(letters, ink, size * .07f);
        canvas.Fill(letters, ink);
    }
}
