using System.Text;
using SkiaSharp;

namespace Lanternfall.Engine.Interface.Writing;

/// <summary>A font file as it is used. It is read when the first letter is asked for.</summary>
/// <param name="scale">Makes faces that are drawn larger or smaller match at the same font size.</param>
/// <param name="thicken">Makes a thin face as fat as the others; a share of the font size.</param>
public sealed class Face(string file, float scale = 1, float thicken = 0)
{
    internal const float MeasuredAt = 100;
    private readonly Dictionary<Rune, Glyph?> known = [];
    private SKFont? measured;
    private SKFont? written;

    /// <summary>Letters that it draws badly, and the face that they come from instead.</summary>
    public (string Letters, Face Face)? Except { get; init; }

    internal float Thicken => thicken;

    /// <summary>The height of capitals, as a share of the font size.</summary>
    internal float CapitalHeight => Capital.Height / MeasuredAt;

    /// <summary>How far capitals hang below the line that the file names, as a share of the font size.</summary>
    internal float Drop => Capital.Bottom / MeasuredAt;

    private SKFont Measured
    {
        get
        {
            if (measured == null)
            {
                measured = Open();
                measured.Size = MeasuredAt * scale;
            }
            return measured;
        }
    }

    private SKRect Capital
    {
        get
        {
            if (field.IsEmpty)
                Measured.MeasureText("H", out field);
            return field;
        }
    }

    /// <summary>The glyph for a letter, if the face can draw it.</summary>
    internal Glyph? Find(Rune letter)
    {
        if (!known.TryGetValue(letter, out var glyph))
            known[letter] = glyph = Search(letter);
        return glyph;
    }

    /// <summary>The face at a font size, until the next call.</summary>
    internal SKFont At(float size)
    {
        written ??= Open();
        written.Size = size * scale;
        return written;
    }

    private Glyph? Search(Rune letter)
    {
        if (Except is { } except && except.Letters.Contains(letter.ToString()))
            return except.Face.Find(letter);
        ushort id = Measured.GetGlyph(letter.Value);
        if (id == 0)
            return Letters.IsHoldingSpace(letter) ? Find(new(' ')) : null;
        // Some faces map letters that they lack to empty glyphs, so an outline has to be there as well.
        using var outline = Measured.GetGlyphPath(id);
        if (outline is not { IsEmpty: false } && !Rune.IsWhiteSpace(letter))
            return null;
        float advance = Measured.GetGlyphWidths([id], out var boxes)[0];
        return new Glyph(this, id, advance / MeasuredAt, boxes[0]);
    }

    private SKFont Open() =>
        new(SKTypeface.FromFile(file) ?? throw new FileNotFoundException("No font here", file))
        {
            Subpixel = true,
            LinearMetrics = true,
            Edging = SKFontEdging.Antialias,
            Hinting = SKFontHinting.None,
        };
}

/// <param name="Advance">From this letter to the next, as a share of the font size.</param>
/// <param name="Box">What it covers at <see cref="Face.MeasuredAt"/>, from where it begins on its line.</param>
internal readonly record struct Glyph(Face Face, ushort Id, float Advance, SKRect Box)
{
    /// <summary>What it covers at a font size.</summary>
    /// <param name="x">Where it begins.</param>
    /// <param name="y">Of the line that the letters stand on.</param>
    public SKRect At(float size, float x, float y)
    {
        float scale = size / Face.MeasuredAt;
        float line = y - Face.Drop * size;
        return new(
            x + Box.Left * scale,
            line + Box.Top * scale,
            x + Box.Right * scale,
            line + Box.Bottom * scale
        );
    }
}
