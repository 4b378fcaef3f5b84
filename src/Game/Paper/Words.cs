using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>
/// Words on the canvas. y is the middle of the capitals, and align is 0 for words that begin at x, .5 for their
/// middle, 1 for their end. Without a face they are written in that of English text.
/// </summary>
public static class Words
{
    /// <param name="width">
    /// The room there is: translations run up to 40 % longer than English, and then the size gives way.
    /// </param>
    public static void Write(
        this SKCanvas canvas,
        string text,
        float x,
        float y,
        float size,
        SKColor colour,
        float align = 0,
        SKTypeface? face = null,
        float width = float.MaxValue
    )
    {
        using var ink = Paints.Fill(colour);
        canvas.Write(text, x, y, Fit(text, size, width, face), ink, align, face);
    }

    public static void Write(
        this SKCanvas canvas,
        string text,
        float x,
        float y,
        float size,
        SKPaint ink,
        float align = 0,
        SKTypeface? face = null
    )
    {
        using var font = Font(size, face);
        float left = x - font.MeasureText(text) * align;
        canvas.DrawText(text, left, Baseline(font, y), SKTextAlign.Left, font, ink);
    }

    /// <summary>Letters of the English title face that shine.</summary>
    public static void Shine(
        this SKCanvas canvas,
        string text,
        float x,
        float y,
        float size,
        LetterLight look,
        float align = .5f,
        float width = float.MaxValue
    )
    {
        size = Fit(text, size, width, Fonts.Title);
        using var letters = Outline(text, x, y, size, Fonts.Title, align);
        canvas.Shine(letters, size, look);
    }

    /// <summary>Letters that were cut out already.</summary>
    /// <param name="thicken">Makes thin faces as fat as the others; a share of the size.</param>
    public static void Shine(
        this SKCanvas canvas,
        SKPath letters,
        float size,
        LetterLight look,
        float thicken = 0
    )
    {
        float edge = size * (look.Rim + thicken);
        if (look.Halo > 0)
            Lowered(0, Paints.Stroke(look.Bottom.Opacity(look.Halo), size * .3f).Blur(size * .22f));
        Lowered(.09f, Paints.Stroke(Palette.Night0.Opacity(.55f), edge).Blur(size * .06f));
        Lowered(0, Paints.Stroke(look.Edge, edge));
        Lowered(.045f, Paints.Stroke(look.Edge, edge));
        var bounds = letters.Bounds;
        Lowered(
            0,
            Paints
                .Vertical(bounds.Top, bounds.Bottom, look.Top, look.Bottom)
                .Thicker(size * thicken)
        );

        void Lowered(float share, SKPaint paint)
        {
            using (paint)
                canvas.At(0, size * share, 1, () => canvas.DrawPath(letters, paint));
        }
    }

    public static SKPath Outline(
        string text,
        float x,
        float y,
        float size,
        SKTypeface face,
        float align = 0
    )
    {
        using var font = Font(size, face);
        return font.GetTextPath(
            text,
            new SKPoint(x - font.MeasureText(text) * align, Baseline(font, y))
        );
    }

    public static float Width(string text, float size, SKTypeface? face = null)
    {
        using var font = Font(size, face);
        return font.MeasureText(text);
    }

    /// <summary>The size at which the text fits into the width, at most the given one.</summary>
    public static float Fit(string text, float size, float width, SKTypeface? face = null) =>
        MathF.Min(size, size * width / MathF.Max(1, Width(text, size, face)));

    private static SKFont Font(float size, SKTypeface? face) =>
        new(face ?? Fonts.Text, size)
        {
            Subpixel = true,
            Edging = SKFontEdging.Antialias,
            Hinting = SKFontHinting.None,
        };

    // By the capitals, because some faces hang a tenth of their size below their own baseline.
    private static float Baseline(SKFont font, float middle)
    {
        font.MeasureText("H", out var capital);
        return middle - capital.MidY;
    }
}
