using SkiaSharp;

namespace Lanternfall.Engine.Interface.Writing;

/// <summary>A text as it is drawn: runs of letters of one face and style, placed once and drawn every frame.</summary>
/// <remarks>0, 0 is the upper left corner of the text's area, y downwards.</remarks>
internal sealed class Ink : IDisposable
{
    [ThreadStatic]
    private static SKTextBlobBuilder? builder;

    private bool hasNumber;

    /// <summary>From the start of the text to its end.</summary>
    public List<InkRun> Runs { get; } = [];

    /// <summary>One by one, where the text has a look and a number in it.</summary>
    public List<LooseLetter> Letters { get; } = [];

    public float Size { get; private set; }

    public Ink() { }

    /// <summary>One letter alone, at 0, 0.</summary>
    public Ink(in Glyph glyph, TextStyle style, float size, float capitals)
    {
        Size = size;
        Add([glyph.Id], [0], glyph.At(size * style.Scale, 0, 0), glyph.Face, style, 0, capitals);
    }

    /// <summary>All that is painted, with these layers behind it.</summary>
    public SKRect Measure(IReadOnlyList<TextLayer> behind)
    {
        var bounds = SKRect.Empty;
        foreach (var run in Runs)
            bounds = Join(bounds, run.Bounds);
        float reach = 0.1f;
        foreach (var layer in behind)
        {
            float shift = MathF.Max(MathF.Abs(layer.Down), MathF.Abs(layer.Right));
            reach = MathF.Max(reach, layer.Thickness / 2 + layer.Blur * 3 + shift);
        }
        bounds.Inflate(reach * Size, reach * Size);
        return bounds;
    }

    public void Place(Wording text, TextFit fit, Font font, Label label)
    {
        Clear();
        Size = fit.Size;
        hasNumber = label.Look != null && text.HasNumber;
        var (area, align) = (label.Rectangle.Size, label.Align);
        float y = (area.Y - fit.Height) * (1 - align.Y);
        foreach (var line in fit.Lines)
        {
            float height = label.LineHeight * line.Scale * Size;
            float capitals = font.CapitalHeight * line.Scale * Size;
            var ellipsis = line.IsCut ? font.Find(new('…')) : null;
            float width = (line.Width + (ellipsis?.Advance ?? 0)) * Size;
            var start = new Vector2((area.X - width) * align.X, y + (height + capitals) / 2);
            Place(text, line, start, capitals, label.visibleLetters, ellipsis);
            y += height;
        }
    }

    public void Dispose() => Clear();

    private void Place(
        Wording text,
        TextLine line,
        Vector2 start,
        float capitals,
        int visible,
        Glyph? ellipsis
    )
    {
        int from = line.From;
        int end = Math.Min(line.To, visible);
        while (from < end)
        {
            int to = from + 1;
            while (to < end && IsAlike(text[from], text[to]))
                to++;
            start.X = Add(text, from, to, start, capitals);
            from = to;
        }
        if (ellipsis is { } dots && visible > line.To)
        {
            var style = line.To > line.From ? text[line.To - 1].Style : TextStyle.Plain;
            var bounds = dots.At(Size * style.Scale, start.X, start.Y);
            Add([dots.Id], [start.X], bounds, dots.Face, style, start.Y, capitals);
            if (hasNumber)
                Letters.Add(new(dots, style, start, capitals));
        }
    }

    /// <summary>Answers where the next letter stands.</summary>
    private float Add(Wording text, int from, int to, Vector2 start, float capitals)
    {
        Span<ushort> glyphs =
            to - from <= 256 ? stackalloc ushort[to - from] : new ushort[to - from];
        Span<float> places = to - from <= 256 ? stackalloc float[to - from] : new float[to - from];
        float x = start.X;
        float size = Size * text[from].Style.Scale;
        var bounds = SKRect.Empty;
        for (int i = from; i < to; i++)
        {
            glyphs[i - from] = text[i].Glyph.Id;
            places[i - from] = x;
            bounds = Join(bounds, text[i].Glyph.At(size, x, start.Y));
            if (hasNumber)
                Letters.Add(new(text[i].Glyph, text[i].Style, new(x, start.Y), capitals));
            x += text[i].Advance * Size;
        }
        Add(glyphs, places, bounds, text[from].Glyph.Face, text[from].Style, start.Y, capitals);
        return x;
    }

    private void Add(
        ReadOnlySpan<ushort> glyphs,
        ReadOnlySpan<float> places,
        SKRect bounds,
        Face face,
        TextStyle style,
        float y,
        float capitals
    )
    {
        builder ??= new SKTextBlobBuilder();
        float size = Size * style.Scale;
        builder.AddHorizontalRun(glyphs, face.At(size), places, y - face.Drop * size);
        if (builder.Build() is { } blob)
            Runs.Add(new InkRun(blob, bounds, face, style, y, capitals));
    }

    private static SKRect Join(SKRect all, SKRect one) =>
        all.IsEmpty ? one : SKRect.Union(all, one);

    private void Clear()
    {
        foreach (var run in Runs)
            run.Blob.Dispose();
        Runs.Clear();
        Letters.Clear();
    }

    private static bool IsAlike(in Letter one, in Letter other) =>
        one.Glyph.Face == other.Glyph.Face && one.Style == other.Style;
}

/// <param name="Bounds">What its letters cover. The blob itself names the room for the largest ones that its face has.</param>
/// <param name="Y">Of the line that its letters stand on.</param>
/// <param name="Capitals">Their height.</param>
internal readonly record struct InkRun(
    SKTextBlob Blob,
    SKRect Bounds,
    Face Face,
    TextStyle Style,
    float Y,
    float Capitals
);

/// <param name="Place">Where it begins on the line that it stands on.</param>
/// <param name="Capitals">Their height in that line.</param>
internal readonly record struct LooseLetter(
    Glyph Glyph,
    TextStyle Style,
    Vector2 Place,
    float Capitals
);
