/*
 * Turns the keys of a frame into steps of a TextEditor. Apply acts on the first key in its chain
 * that fits, and tries the clipboard keys last, while control or command is held. If it answers
 * true, TextField takes the editor's text over as its value and shows itself again.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>The keys that move a caret, select, erase, and use the clipboard.</summary>
internal static class TextKeys
{
    /// <summary>Answers whether any of them did something in this frame.</summary>
    /// <param name="hasLines">The return key types one; the keys up and down are used elsewhere.</param>
    public static bool Apply(TextEditor editor, World world, bool hasLines)
    {
        var keys = world.Input.Keys;
        bool selects = IsSelecting(keys);
        // With an arrow, backspace or delete this makes the step a word long.
        bool isCommand =
            keys.IsHeld(Key.LeftControl)
            || keys.IsHeld(Key.RightControl)
            || keys.IsHeld(Key.LeftCommand)
            || keys.IsHeld(Key.RightCommand);
        if (keys.WasTyped(Key.LeftArrow))
            editor.Step(isForward: false, isCommand, selects);
        else if (keys.WasTyped(Key.RightArrow))
            editor.Step(isForward: true, isCommand, selects);
        else if (keys.WasTyped(Key.Home) || (!hasLines && keys.WasTyped(Key.UpArrow)))
            editor.MoveTo(0, selects);
        else if (keys.WasTyped(Key.End) || (!hasLines && keys.WasTyped(Key.DownArrow)))
            editor.MoveTo(editor.Text.Length, selects);
        else if (hasLines && (keys.WasTyped(Key.Return) || keys.WasTyped(Key.KeypadEnter)))
            editor.Insert("\n");
        else if (keys.WasTyped(Key.Backspace))
            editor.Erase(isForward: false, isCommand);
        else if (keys.WasTyped(Key.Delete))
            editor.Erase(isForward: true, isCommand);
        else
            return isCommand && UseClipboard(editor, world, hasLines ? "\n" : " ");
        return true;
    }

    /// <summary>
    /// TextField asks this too, so that shift also selects when the caret moves by line.
    /// </summary>
    public static bool IsSelecting(Keyboard keys) =>
        keys.IsHeld(Key.LeftShift) || keys.IsHeld(Key.RightShift);

    /// <summary>
    /// Pasted line breaks become lineEnd, so a field of one line gets two lines "a" and "b" as "a
    /// b".
    /// </summary>
    private static bool UseClipboard(TextEditor editor, World world, string lineEnd)
    {
        var keys = world.Input.Keys;
        if (keys.WasTyped(Key.A))
            editor.SelectAll();
        else if (keys.WasTyped(Key.V))
            editor.Insert(world.Device.Clipboard.ReplaceLineEndings(lineEnd));
        else if ((keys.WasTyped(Key.C) || keys.WasTyped(Key.X)) && editor.Selected != "")
        {
            // Has to come before the cut, which empties the selection.
            world.Device.Clipboard = editor.Selected;
            if (keys.WasTyped(Key.X))
                editor.Insert("");
        }
        else
            return false;
        // True after a mere copy as well; the text is the same then, and setting an equal value
        // raises nothing.
        return true;
    }
}
