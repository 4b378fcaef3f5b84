using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface.Writing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Interface;

/// <summary>What may be typed into a text field.</summary>
public enum TextKind
{
    Anything,
    WholeNumber,
}

/// <summary>A text that the player types. While it has the keyboard it shows itself selected.</summary>
public sealed class TextField() : ValueControl<string>("")
{
    private readonly TextEditor editor = new();
    private TextCaret? caret;

    /// <summary>The frame in which it got the keyboard. The return key may have led here.</summary>
    private long focusedIn;

    /// <summary>Shows the text, as it is and in one line.</summary>
    public Label? label;

    /// <summary>Seen only while there is no text.</summary>
    public GameObject? placeholder;

    public SKColorF caretColor = new(0.95f, 0.45f, 0.15f);

    /// <summary>Laid over the selected letters.</summary>
    public SKColorF selectionColor = new(1, 0.6f, 0.2f, 0.35f);

    public TextKind kind;

    /// <summary>The return key begins a new line, and long lines go on below. Otherwise it is one line.</summary>
    public bool hasLines;

    /// <summary>Where a search shows what it finds.</summary>
    public ScrollArea? findings;

    /// <summary>How many letters it takes; 0 for any number.</summary>
    public int mostLetters;

    /// <summary>The player is done: tapped elsewhere, or pressed return where that ends the text.</summary>
    [Setting]
    public Signal<string> Ended { get; private set; } = new();

    /// <summary>Whether what is typed goes into it.</summary>
    public bool IsFocused { get; private set; }

    internal TextEditor Editor => editor;

    /// <summary>When the caret moved last, on the clock's real time.</summary>
    internal double LastChange { get; private set; }

    private TextEntry Entry => World.Input.Text;

    /// <summary>Gives it the keyboard.</summary>
    public void Focus()
    {
        if (IsFocused || !IsAnswering)
            return;
        IsFocused = true;
        focusedIn = Clock.FrameCount;
        IsSelected = true;
        World.Presses.Begun += OnPressBegun;
        var bounds = Canvas.Of(GameObject).WorldToScreen(Rectangle.WorldBounds);
        Entry.Open(bounds.Min, bounds.Size);
        editor.MoveTo(Value.Length);
        Show();
    }

    /// <summary>What is typed next takes the place of all that stands there.</summary>
    public void FocusAll()
    {
        Focus();
        editor.SelectAll();
        Show();
    }

    public void Unfocus()
    {
        if (!IsFocused)
            return;
        IsFocused = false;
        IsSelected = false;
        World.Presses.Begun -= OnPressBegun;
        Entry.Close();
        Show();
        Ended.Raise(Value);
    }

    protected internal override bool WantsDrag(Vector2 way) =>
        IsFocused && MathF.Abs(way.X) > MathF.Abs(way.Y);

    protected override void OnPressed(Press press)
    {
        if (IsFocused)
            MoveCaret(press, selects: false);
    }

    protected override void OnDragged(Press press)
    {
        if (IsFocused && press.IsDragged)
            MoveCaret(press, selects: true);
    }

    protected override void OnReleased(Press press, bool isTap)
    {
        if (!isTap || IsFocused || !press.IsOn(Rectangle))
            return;
        Focus();
        MoveCaret(press, selects: false);
    }

    protected internal override void OnFrame()
    {
        if (!IsFocused || focusedIn == Clock.FrameCount)
            return;
        if (IsLeftByArrow())
        {
            Unfocus();
            World.Presses.Cursor.StepFrom(this);
            return;
        }
        bool isChanged =
            Type(Entry.Typed)
            | (hasLines && MoveByLine())
            | TextKeys.Apply(editor, World, hasLines);
        if (isChanged)
            Value = editor.Text;
        if (isChanged || Entry.Composition != "")
            Show();
        var keys = World.Input.Keys;
        bool isReturn = keys.WasPressed(Key.Return) || keys.WasPressed(Key.KeypadEnter);
        if ((isReturn && !hasLines) || keys.WasPressed(Key.Escape))
            Unfocus();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Unfocus();
    }

    private protected override string Limit(string value)
    {
        value = string.Concat(Letters.Compose(value).Where(IsWelcome));
        return mostLetters > 0 ? TextEditor.Shorten(value, mostLetters) : value;
    }

    private protected override void Show()
    {
        LastChange = Clock.RealTime;
        if (editor.Text != Value)
            editor.Replace(Value);
        string composition = IsFocused ? Entry.Composition : "";
        placeholder?.SetActive(Value == "" && composition == "");
        if (!label.Exists())
            return;
        (label.IsPlain, label.Wraps) = (true, hasLines);
        label.Overflow = IsFocused || hasLines ? TextOverflow.Show : TextOverflow.Cut;
        label.Text = Value.Insert(editor.Caret, composition);
        caret ??= TextCaret.For(this, label);
        caret.Follow(composition.Length);
    }

    private bool Type(string typed)
    {
        if (typed == "")
            return false;
        editor.MostLetters = mostLetters;
        editor.Insert(string.Concat(typed.Where(IsWelcome)));
        return true;
    }

    private bool IsWelcome(char letter) =>
        kind == TextKind.WholeNumber
            ? char.IsAsciiDigit(letter) || letter == '-'
            : !char.IsControl(letter) || (hasLines && letter == '\n');

    /// <summary>Down from the end of a single line leads on, as to what was searched for, and up from its beginning.</summary>
    private bool IsLeftByArrow()
    {
        var keys = World.Input.Keys;
        return !hasLines
            && Entry is { Typed: "", Composition: "" }
            && !TextKeys.IsSelecting(keys)
            && (
                (keys.WasTyped(Key.DownArrow) && editor.Caret == Value.Length)
                || (keys.WasTyped(Key.UpArrow) && editor.Caret == 0)
            );
    }

    /// <summary>The caret goes straight up or down.</summary>
    private bool MoveByLine()
    {
        var keys = World.Input.Keys;
        int lines = (keys.WasTyped(Key.DownArrow) ? 1 : 0) - (keys.WasTyped(Key.UpArrow) ? 1 : 0);
        if (lines == 0 || !label.Exists())
            return false;
        var place = label.PlaceOf(editor.Caret);
        var area = label.Rectangle.Area;
        float height = label.FontSize * label.LineHeight;
        var goal = new Vector2(
            area.Min.X + place.X,
            area.Max.Y - place.Y - (lines + 0.5f) * height
        );
        editor.MoveTo(label.SignAt(goal), TextKeys.IsSelecting(keys));
        return true;
    }

    private void MoveCaret(Press press, bool selects)
    {
        if (!label.Exists())
            return;
        editor.MoveTo(label.SignAt(press.PointIn(label.Rectangle)), selects);
        Show();
    }

    private void OnPressBegun(Control? control)
    {
        if (control != this)
            Unfocus();
    }
}
