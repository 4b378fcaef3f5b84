using System.Text;

namespace Lanternfall.Engine.Input;

/// <summary>Text that the player types, as the system's keyboard layout and input method make it.</summary>
public sealed class TextEntry
{
    private readonly StringBuilder coming = new();

    /// <summary>Whether a text field wants text. Only then does any come.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>Where the text field is, in screen points: lower left corner, then size. Input methods open beside it.</summary>
    public (Vector2 Corner, Vector2 Size) Area { get; private set; }

    /// <summary>What was typed this frame; empty when nothing was.</summary>
    public string Typed { get; private set; } = "";

    /// <summary>What an input method still puts together, to be shown at the caret; empty when there is nothing.</summary>
    public string Composition { get; private set; } = "";

    public void Open(Vector2 corner, Vector2 size)
    {
        IsOpen = true;
        Area = (corner, size);
    }

    public void Close()
    {
        IsOpen = false;
        Composition = "";
    }

    public void Type(string text)
    {
        if (IsOpen)
            coming.Append(text);
    }

    public void Compose(string text) => Composition = text;

    internal void Step()
    {
        Typed = coming.Length == 0 ? "" : coming.ToString();
        coming.Clear();
    }
}
