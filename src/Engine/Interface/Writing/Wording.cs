using System.Text;

namespace Lanternfall.Engine.Interface.Writing;

/// <summary>The letters of a text with their glyphs and styles, not yet broken into lines.</summary>
internal sealed class Wording
{
    private readonly Markup markup = new();
    private readonly List<Letter> letters = [];

    public Letter this[int index] => letters[index];

    public int Count => letters.Count;

    public void Read(string text, Font font, float fontSize, bool isPlain)
    {
        letters.Clear();
        markup.Reset();
        if (!text.IsNormalized())
            text = text.Normalize();
        for (int i = 0; i < text.Length; )
        {
            int tag = !isPlain && text[i] == '<' ? markup.Read(text.AsSpan(i), fontSize) : 0;
            if (tag == 0)
            {
                // Half of a pair that was cut apart reads as a letter that no face has.
                Rune.DecodeFromUtf16(text.AsSpan(i), out var letter, out tag);
                Add(letter, font, i);
            }
            i += tag;
        }
        for (int i = 0; i < letters.Count; )
            i = MatchWord(i, font);
    }

    /// <summary>From the start of one letter to the start of another, in font sizes.</summary>
    public float Width(int from, int to)
    {
        float width = 0;
        for (int i = from; i < to; i++)
            width += letters[i].Advance;
        return width;
    }

    private void Add(Rune letter, Font font, int sign)
    {
        if (letter.Value == '\n')
            letters.Add(new Letter(letter, default, markup.Style, sign));
        else if (font.Find(letter) is { } glyph)
            letters.Add(new Letter(letter, glyph, markup.Style, sign));
    }

    /// <summary>A word of letters from several faces looks torn: writes it in one face, if any has all of them.</summary>
    /// <returns>Where the next word begins.</returns>
    private int MatchWord(int from, Font font)
    {
        int to = from;
        bool isMixed = false;
        for (; to < letters.Count && !IsGap(letters[to].Rune); to++)
            isMixed |= letters[to].Glyph.Face != letters[from].Glyph.Face;
        if (isMixed && Array.Find(font.Faces, face => HasAll(face, from, to)) is { } one)
            for (int i = from; i < to; i++)
                letters[i] = letters[i] with { Glyph = one.Find(letters[i].Rune)!.Value };
        return to + 1;
    }

    private bool HasAll(Face face, int from, int to)
    {
        for (int i = from; i < to; i++)
            if (face.Find(letters[i].Rune) == null)
                return false;
        return true;
    }

    private static bool IsGap(Rune letter) => letter.Value == '\n' || Letters.IsSpace(letter);
}

/// <summary>A letter in its place in a text.</summary>
/// <param name="Sign">Where it begins in the text.</param>
internal readonly record struct Letter(Rune Rune, Glyph Glyph, TextStyle Style, int Sign)
{
    public float Advance => Glyph.Advance * Style.Scale;
    public bool EndsLine => Rune.Value == '\n';
}
