using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface.Writing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Interface;

/// <summary>What happens to text that is larger than its rectangle.</summary>
public enum TextOverflow
{
    /// <summary>It runs over the edge.</summary>
    Show,

    /// <summary>It is cut, with "…" at its end.</summary>
    Cut,

    /// <summary>It becomes smaller, down to <see cref="Label.SmallestSize"/>, and is cut if that is not enough.</summary>
    Shrink,
}

/// <summary>Text on its rectangle.</summary>
public sealed class Label : Graphic
{
    /// <summary>
    /// With markup: &lt;color=#ff9800&gt;, &lt;size=40&gt; (or 120%) and &lt;b&gt;, each until its end such as &lt;/color&gt;.
    /// </summary>
    [Setting]
    public string Text
    {
        get;
        set
        {
            visibleLetters = int.MaxValue;
            Change(ref field, value ?? "");
        }
    } = "";

    /// <summary>Show markup as it stands, as in text that players wrote.</summary>
    [Setting]
    public bool IsPlain
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>In units of the canvas.</summary>
    [Setting]
    public float FontSize
    {
        get;
        set => Change(ref field, value);
    } = 28;

    /// <summary>The least that <see cref="TextOverflow.Shrink"/> may come to.</summary>
    [Setting]
    public float SmallestSize
    {
        get;
        set => Change(ref field, value);
    } = 14;

    /// <summary>From line to line, as a share of the font size.</summary>
    [Setting]
    public float LineHeight
    {
        get;
        set => Change(ref field, value);
    } = 1.25f;

    /// <summary>Where the text stands in its rectangle: 0, 1 is the upper left corner.</summary>
    [Setting]
    public Vector2 Align
    {
        get;
        set => Change(ref field, value);
    } = new(0.5f);

    /// <summary>Begin a new line where the rectangle ends.</summary>
    [Setting]
    public bool Wraps
    {
        get;
        set => Change(ref field, value);
    } = true;

    [Setting]
    public TextOverflow Overflow
    {
        get;
        set => Change(ref field, value);
    } = TextOverflow.Show;

    /// <summary>None for the game's text font.</summary>
    [Setting]
    public Font? Font
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>A rim, a shadow or colours that run into each other.</summary>
    [Setting]
    public TextLook? Look
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>A text that players wrote, to be put into one with markup: it shows as it stands.</summary>
    public static string Quote(string text) => text.Replace("<", "<\u200B");

    /// <summary>How many letters are seen, markup not counted: for text that is typed out. A new text is seen whole.</summary>
    public int visibleLetters = int.MaxValue;

    /// <summary>The rectangle with whatever of the text runs over its edge.</summary>
    public override Bounds? WorldBounds =>
        Rectangle.Area.With(Block.Bounds).Placed(Transform.World);

    /// <summary>How far the text of a text field was moved to the left to show its caret.</summary>
    internal float Scroll { get; set; }

    /// <summary>All letters, with spaces and line ends but without markup.</summary>
    public int LetterCount => Block.Wording.Count;

    /// <summary>The width of the text where nothing makes it wrap.</summary>
    public override float PreferredWidth => Block.Measure(float.MaxValue).X;

    private TextBlock Block => field ??= new TextBlock(this);

    /// <summary>The height of the text where it has this width.</summary>
    public override float PreferredHeight(float width) => Block.Measure(width).Y;

    /// <summary>From the upper left corner of the rectangle to that of the letter that begins with this sign, y downwards.</summary>
    internal Vector2 PlaceOf(int sign) => Block.PlaceOf(sign) - new Vector2(Scroll, 0);

    /// <summary>The sign before which something at this place of the own space belongs.</summary>
    internal int SignAt(Vector2 place)
    {
        var area = Rectangle.Area;
        return Block.SignAt(new(place.X - area.Min.X + Scroll, area.Max.Y - place.Y));
    }

    /// <summary>The coming frame shows it for the first time, with a look that <see cref="PaintAhead"/> paints.</summary>
    internal bool IsToBePainted => Look != null && Block.IsToBePainted && IsInSight;

    /// <summary>
    /// Paints what is kept from frame to frame, before the label is drawn. For those that <see cref="IsToBePainted"/>, any thread
    /// can do it.
    /// </summary>
    internal void PaintAhead() => Block.PaintAhead(color, Sharpness.ScaleAtRest(this));

    private protected override void OnChanged() => Block.Forget();

    private protected override void Paint(SKCanvas canvas, SKColorF tint)
    {
        var area = Rectangle.Area;
        canvas.Translate(area.Min.X, area.Max.Y);
        canvas.Scale(1, -1);
        if (Scroll > 0)
            canvas.ClipRect(new SKRect(0, -FontSize, area.Width, area.Height + FontSize));
        canvas.Translate(-Scroll, 0);
        Block.Draw(canvas, tint);
    }

    protected internal override void OnDestroyed() => Block.Dispose();
}
