namespace Lanternfall.Engine.Interface.Writing;

/// <summary>A line of a text: its letters from one up to another, and its width without the spaces at its end.</summary>
/// <param name="Scale">That of its largest letter.</param>
/// <param name="IsCut">It goes on with "…".</param>
internal readonly record struct TextLine(
    int From,
    int To,
    float Width,
    float Scale,
    bool IsCut = false
);

internal static class LineBreaker
{
    // What was rounded off on the way must not push a word out of a line made to measure.
    private const float Tolerance = 0.001f;

    /// <param name="width">How long a line may be, in font sizes.</param>
    /// <param name="byPhrases">Lines of Japanese end where readers take breath.</param>
    /// <returns>Whether all words stayed whole.</returns>
    public static bool Break(Wording text, float width, List<TextLine> lines, bool byPhrases)
    {
        lines.Clear();
        bool isWhole = true;
        int from = 0;
        while (from <= text.Count)
        {
            int to = FindEnd(text, from, width + Tolerance, byPhrases);
            lines.Add(Measure(text, from, to));
            bool isBroken = to < text.Count && !text[to].EndsLine;
            isWhole &= !isBroken || Letters.MayPart(text[to - 1].Rune, text[to].Rune);
            from = isBroken ? to : to + 1;
        }
        return isWhole;
    }

    public static TextLine Measure(Wording text, int from, int to)
    {
        int end = to;
        while (end > from && Letters.IsSpace(text[end - 1].Rune))
            end--;
        float scale = from == to ? 1 : 0;
        for (int i = from; i < to; i++)
            scale = MathF.Max(scale, text[i].Style.Scale);
        return new TextLine(from, to, text.Width(from, end), scale);
    }

    private static int FindEnd(Wording text, int from, float width, bool byPhrases)
    {
        int lastPlace = from;
        int lastPhrase = from;
        for (int i = from; i < text.Count; i++)
        {
            if (text[i].EndsLine)
                return i;
            if (i > from && Letters.MayPart(text[i - 1].Rune, text[i].Rune))
            {
                lastPlace = i;
                if (!byPhrases || Letters.EndsPhrase(text[i - 1].Rune, text[i].Rune))
                    lastPhrase = i;
            }
            width -= text[i].Advance;
            if (width < 0 && i > from && !Letters.IsSpace(text[i].Rune))
                // A word longer than the line is broken where the line ends.
                return lastPhrase > from ? lastPhrase
                    : lastPlace > from ? lastPlace
                    : i;
        }
        return text.Count;
    }
}
