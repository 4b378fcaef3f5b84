using System.Globalization;

namespace Lanternfall.Engine.Interface;

/// <summary>A line of text with a caret and a selection. Letters made of several signs are never torn apart.</summary>
internal sealed class TextEditor
{
    /// <summary>The other end of the selection; where the caret is when there is none.</summary>
    private int anchor;

    /// <summary>How many letters it takes; 0 for any number.</summary>
    public int MostLetters { get; set; }

    public string Text { get; private set; } = "";

    /// <summary>The sign that it stands before.</summary>
    public int Caret { get; private set; }

    public int SelectionStart => Math.Min(anchor, Caret);
    public int SelectionEnd => Math.Max(anchor, Caret);
    public string Selected => Text[SelectionStart..SelectionEnd];

    /// <summary>Takes another text over and leaves the caret where it can.</summary>
    public void Replace(string text)
    {
        Text = text;
        MoveTo(Math.Min(Caret, text.Length));
    }

    /// <param name="selects">Whether the selection grows with it, instead of ending.</param>
    public void MoveTo(int place, bool selects = false)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        if (!selects)
            anchor = Caret;
    }

    /// <summary>One letter or word on; without selecting, a selection ends at that side.</summary>
    public void Step(bool isForward, bool isWord, bool selects)
    {
        if (anchor != Caret && !selects)
            MoveTo(isForward ? SelectionEnd : SelectionStart);
        else
            MoveTo(FindStep(isForward, isWord), selects);
    }

    public void SelectAll()
    {
        anchor = 0;
        Caret = Text.Length;
    }

    /// <summary>Removes what is selected, or else the next letter or word.</summary>
    public void Erase(bool isForward, bool isWord)
    {
        if (anchor == Caret)
            Caret = FindStep(isForward, isWord);
        Insert("");
    }

    /// <summary>Puts a text, as much of it as there is room for, in the place of the selection.</summary>
    public void Insert(string text)
    {
        int start = SelectionStart;
        if (MostLetters > 0)
            text = Shorten(text, MostLetters - CountLetters(Text) + CountLetters(Selected));
        Text = Text[..start] + text + Text[SelectionEnd..];
        MoveTo(start + text.Length);
    }

    public static string Shorten(string text, int mostLetters) =>
        CountLetters(text) <= mostLetters ? text
        : mostLetters <= 0 ? ""
        : new StringInfo(text).SubstringByTextElements(0, mostLetters);

    private static int CountLetters(string text) => new StringInfo(text).LengthInTextElements;

    private int FindStep(bool isForward, bool isWord)
    {
        int place = StepLetter(Caret, isForward);
        while (isWord && place > 0 && place < Text.Length && !IsWordStart(place))
            place = StepLetter(place, isForward);
        return place;
    }

    private bool IsWordStart(int place) =>
        char.IsWhiteSpace(Text[place - 1]) && !char.IsWhiteSpace(Text[place]);

    private int StepLetter(int from, bool isForward)
    {
        if (isForward)
            return from + StringInfo.GetNextTextElementLength(Text, from);
        int start = 0;
        for (int next = 0; next < from; next += StringInfo.GetNextTextElementLength(Text, next))
            start = next;
        return start;
    }
}
