using System.Text;

namespace Lanternfall.Engine.Interface.Writing;

/// <summary>The letters of a text with their glyphs and styles, not yet broken into lines.</summary>
internal sealed class Wording
{
    /// <summary>Nobody reads more at once, but a text from elsewhere may have millions.</summary>
    private const int MostLetters = 5000;

    private readonly Markup markup = new();
    private readonly List<Letter> letters = [];
    private readonly List<Range> foreign = [];

    public Letter this[int index] => letters[index];

    public int Count => letters.Count;

    public bool IsJapanese { get; private set; }

    public bool HasNumber => letters.Exists(static letter => Rune.IsDigit(letter.Rune));

    public void Read(string text, Font font, float fontSize, bool isPlain)
    {
        letters.Clear();
        markup.Reset();
        text = Letters.Compose(text);
        for (int i = 0; i < text.Length && letters.Count < MostLetters; )
        {
            int tag = !isPlain && text[i] == '<' ? markup.Read(text.AsSpan(i), fontSize) : 0;
            if (tag == 0)
            {
                Rune.DecodeFromUtf16(text.AsSpan(i), out var letter, out tag);
                Add(letter, font, i);
            }
            i += tag;
        }
        IsJapanese = letters.Exists(static letter => Letters.IsHiragana(letter.Rune));
        MatchFaces(font);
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

    /// <summary>
    /// Words of letters from several faces look torn. Those that the first face cannot write go to one that can write them
    /// all, or else each to the first that has all of its letters.
    /// </summary>
    private void MatchFaces(Font font)
    {
        foreign.Clear();
        for (int from = 0, to; font.Faces.Length > 0 && from < letters.Count; from = to + 1)
        {
            for (to = from; to < letters.Count && !IsGap(letters[to].Rune); )
                to++;
            if (!CanWrite(font.Faces[0], from..to))
                foreign.Add(from..to);
        }
        if (foreign.Count == 0)
            return;
        var common = Array.Find(
            font.Faces,
            face => foreign.TrueForAll(word => CanWrite(face, word))
        );
        foreach (var word in foreign)
            if ((common ?? Array.Find(font.Faces, face => CanWrite(face, word))) is { } face)
                Write(word, face);
    }

    private bool CanWrite(Face face, Range word)
    {
        for (int i = word.Start.Value; i < word.End.Value; i++)
            if (face.Find(letters[i].Rune) == null)
                return false;
        return true;
    }

    private void Write(Range word, Face face)
    {
        for (int i = word.Start.Value; i < word.End.Value; i++)
            letters[i] = letters[i] with { Glyph = face.Find(letters[i].Rune)!.Value };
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
