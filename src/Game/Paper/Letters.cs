using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>
/// A face as it is used: scaled to match the others at the same size, and thickened (a share of the size) where it
/// is too thin beside them.
/// </summary>
public sealed record Letters(string File, float Scale = 1, float Thicken = 0)
{
    /// <summary>Those that it draws badly, and where they come from instead.</summary>
    public (string Which, Letters From)? Except { get; init; }

    public SKTypeface Typeface => Fonts.Load(File);

    /// <summary>How many letters of the sentence the face cannot draw.</summary>
    public int Missing(string sentence)
    {
        // Some faces map letters that they lack to empty glyphs, so an outline has to be there as well.
        using var font = new SKFont(Typeface, 100);
        return Typeface
            .GetGlyphs(sentence.Replace(" ", ""))
            .Count(glyph => glyph == 0 || font.GetGlyphPath(glyph) is not { IsEmpty: false });
    }
}
