namespace Lanternfall.Engine.Interface.Writing;

/// <summary>What a text may do to stand in its area.</summary>
internal readonly record struct TextRules(
    float FontSize,
    float SmallestSize,
    float LineHeight,
    bool Wraps,
    TextOverflow Overflow,
    bool IsCentred = false
);

/// <summary>How a text stands in its area: at which size, in which lines.</summary>
internal sealed class TextFit
{
    private const int SizesTried = 10;
    private const int WidthsTried = 6;
    private Wording text = new();
    private TextRules rules;
    private Vector2 area;
    private bool byPhrases;

    public List<TextLine> Lines { get; } = [];

    /// <summary>The font size that it came to.</summary>
    public float Size { get; private set; }

    /// <summary>Of the widest line.</summary>
    public float Width
    {
        get
        {
            float widest = 0;
            foreach (var line in Lines)
                widest = MathF.Max(widest, line.Width);
            return widest * Size;
        }
    }

    public float Height
    {
        get
        {
            float height = 0;
            foreach (var line in Lines)
                height += line.Scale;
            return height * rules.LineHeight * Size;
        }
    }

    /// <summary>How far a line begins below the first one.</summary>
    public float Top(int line)
    {
        float top = 0;
        for (int i = 0; i < line; i++)
            top += Lines[i].Scale * rules.LineHeight * Size;
        return top;
    }

    /// <summary>The line that stands at a height, measured as in <see cref="Top"/>, or the nearest one.</summary>
    public int LineAt(float height)
    {
        int line = 0;
        while (line < Lines.Count - 1 && Top(line + 1) <= height)
            line++;
        return line;
    }

    public void Fit(Wording wording, in TextRules wanted, Vector2 room, float ellipsis)
    {
        (text, rules, area) = (wording, wanted, room);
        if (TryFit(rules.FontSize) || (rules.Overflow == TextOverflow.Shrink && FindSize()))
            Balance();
        else if (rules.Overflow != TextOverflow.Show)
            Cut(ellipsis);
    }

    /// <summary>The lines of a centred text become as even as they can, so that none has a single word left.</summary>
    private void Balance()
    {
        int count = Lines.Count;
        if (!rules.IsCentred || !rules.Wraps || count == 1)
            return;
        float most = Width / Size;
        float least = most / 2;
        for (int i = 0; i < WidthsTried; i++)
        {
            float middle = (least + most) / 2;
            if (LineBreaker.Break(text, middle, Lines, byPhrases) && Lines.Count == count)
                most = middle;
            else
                least = middle;
        }
        LineBreaker.Break(text, most, Lines, byPhrases);
    }

    /// <summary>The largest size at which everything fits; the smallest one, and false, if it never does.</summary>
    private bool FindSize()
    {
        float least = MathF.Min(rules.SmallestSize, rules.FontSize);
        if (!TryFit(least))
            return false;
        float most = rules.FontSize;
        for (int i = 0; i < SizesTried; i++)
        {
            float middle = (least + most) / 2;
            if (TryFit(middle))
                least = middle;
            else
                most = middle;
        }
        return TryFit(least);
    }

    private bool TryFit(float size) =>
        (text.IsJapanese && TryFit(size, endingPhrases: true))
        || TryFit(size, endingPhrases: false);

    private bool TryFit(float size, bool endingPhrases)
    {
        (Size, byPhrases) = (size, endingPhrases);
        float width = rules.Wraps ? area.X / size : float.MaxValue;
        bool isWhole = LineBreaker.Break(text, width, Lines, byPhrases);
        // The space above the first line and below the last may be missing.
        float spare = (rules.LineHeight - 1) * size;
        return isWhole && Width <= area.X + 0.01f && Height - spare <= area.Y + 0.01f;
    }

    private void Cut(float ellipsis)
    {
        float room = area.X / Size;
        int most = Math.Max(1, 1 + (int)((area.Y / Size - 1) / rules.LineHeight));
        bool isCut = Lines.Count > most;
        if (isCut)
            Lines.RemoveRange(most, Lines.Count - most);
        for (int i = 0; i < Lines.Count; i++)
            if (Lines[i].Width > room || (isCut && i == most - 1))
                Lines[i] = Shorten(Lines[i], room - ellipsis);
    }

    private TextLine Shorten(TextLine line, float room)
    {
        int to = line.To;
        while (to > line.From && text.Width(line.From, to) > room)
            to--;
        while (to > line.From && Letters.IsSpace(text[to - 1].Rune))
            to--;
        return LineBreaker.Measure(text, line.From, to) with { IsCut = true };
    }
}
