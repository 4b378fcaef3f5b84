using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Engine.Interface.Writing;

/// <summary>The text of one label. Every stage on its way to the screen is kept until something changes it.</summary>
internal sealed class TextBlock(Label label) : IDisposable
{
    private readonly Wording wording = new();
    private readonly TextFit measured = new();
    private readonly TextFit fitted = new();
    private readonly Ink ink = new();
    private InkPicture? picture;
    private Font? readIn;
    private int fontChanges;
    private Vector2? unbroken;
    private float? measuredWidth;
    private Vector2? fittedArea;
    private int visibleLetters;

    public Wording Wording
    {
        get
        {
            var font = label.Font ?? label.World.TextFont;
            if (readIn == font && fontChanges == Font.Changes)
                return wording;
            (readIn, fontChanges) = (font, Font.Changes);
            wording.Read(label.Text, font, Size, label.IsPlain);
            unbroken = null;
            measuredWidth = null;
            fittedArea = null;
            return wording;
        }
    }

    /// <summary>Whatever is much smaller is no text to be read.</summary>
    private float Size
    {
        get
        {
            const float little = 0.8f;
            float least = label.World.TextFont.LeastSize;
            return label.FontSize < least * little
                ? label.FontSize
                : MathF.Max(label.FontSize, least);
        }
    }

    private float Top => (label.Rectangle.Height - Fit().Height) * (1 - label.Align.Y);

    private TextRules Rules =>
        new(
            Size,
            label.SmallestSize,
            label.LineHeight,
            label.Wraps,
            label.Overflow,
            IsCentred: label.Align.X == 0.5f
        );

    /// <summary>The space that the text takes, which may be more than its rectangle has.</summary>
    public Bounds Bounds
    {
        get
        {
            var fit = Fit();
            var size = new Vector2(fit.Width, fit.Height);
            var area = label.Rectangle.Area;
            var corner = area.Min + (area.Size - size) * label.Align;
            return new Bounds(corner, corner + size);
        }
    }

    public void Forget() => readIn = null;

    /// <summary>The size that the text would like where it has this width.</summary>
    public Vector2 Measure(float width)
    {
        var text = Wording;
        // Rows and columns ask for both in turn, again and again, and most texts need no second line.
        var whole = unbroken ??= MeasureAnew(text, float.MaxValue);
        if (whole.X <= width)
            return whole;
        return measuredWidth == width
            ? new(measured.Width, measured.Height)
            : MeasureAnew(text, width);
    }

    private Vector2 MeasureAnew(Wording text, float width)
    {
        var rules = Rules with { Overflow = TextOverflow.Show };
        measured.Fit(text, rules, new(width, float.MaxValue), 0);
        measuredWidth = width;
        return new(measured.Width, measured.Height);
    }

    /// <summary>How the text stands in the label's rectangle.</summary>
    public TextFit Fit()
    {
        var text = Wording;
        var area = label.Rectangle.Size;
        if (fittedArea == area && visibleLetters == label.visibleLetters)
            return fitted;
        (fittedArea, visibleLetters) = (area, label.visibleLetters);
        fitted.Fit(text, Rules, area, readIn!.Find(new('…'))?.Advance ?? 0);
        ink.Place(text, fitted, readIn, label);
        picture?.Forget();
        return fitted;
    }

    /// <summary>
    /// The upper left corner of the letter that begins with this sign, from that of the label, y downwards.
    /// </summary>
    public Vector2 PlaceOf(int sign)
    {
        var fit = Fit();
        int letter = 0;
        while (letter < wording.Count && wording[letter].Sign < sign)
            letter++;
        int row = fit.Lines.FindLastIndex(line => line.From <= letter);
        var line = fit.Lines[row];
        float before = wording.Width(line.From, letter) * fit.Size;
        return new(StartOf(line) + before, Top + fit.Top(row));
    }

    /// <summary>The sign whose letter begins nearest to a place, which is measured as in <see cref="PlaceOf"/>.</summary>
    public int SignAt(Vector2 place)
    {
        var fit = Fit();
        var line = fit.Lines[fit.LineAt(place.Y - Top)];
        float start = StartOf(line);
        for (int i = line.From; i < line.To; i++)
        {
            float width = wording[i].Advance * fit.Size;
            if (place.X < start + width / 2)
                return wording[i].Sign;
            start += width;
        }
        return line.To < wording.Count ? wording[line.To].Sign : label.Text.Length;
    }

    /// <param name="canvas">Its 0, 0 is the upper left corner of the label, y downwards.</param>
    public void Draw(SKCanvas canvas, SKColorF color)
    {
        Fit();
        if (label.Look is { } look)
            (picture ??= new InkPicture(label)).Draw(canvas, ink, color, look);
        else
            Pen.Draw(canvas, ink, color);
    }

    /// <summary>Not where there is a number: its letters come from stamps, which belong to the thread that draws.</summary>
    public bool IsToBePainted
    {
        get
        {
            Fit();
            return picture is not { IsThere: true } && ink is { Runs.Count: > 0, Letters.Count: 0 };
        }
    }

    /// <param name="scale">Pixels for a unit.</param>
    public void PaintAhead(SKColorF color, float scale)
    {
        Fit();
        if (label.Look is { } look)
            (picture ??= new InkPicture(label)).PaintAhead(ink, color, look, scale);
    }

    private float StartOf(in TextLine line) =>
        (label.Rectangle.Width - line.Width * Fit().Size) * label.Align.X;

    public void Dispose()
    {
        ink.Dispose();
        picture?.Dispose();
    }
}
