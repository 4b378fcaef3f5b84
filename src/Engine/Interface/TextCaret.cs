/*
 * Lays a blinking bar at the caret, and bars over what is selected, on the label of a focused text
 * field. TextField gets it from For and calls Follow whenever it shows itself, which scrolls the
 * label sideways or, if the label wraps, a scroll area above it. Places from the label count down
 * from its top, while areas have y upwards, so both are converted here.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Interface;

/// <summary>Draws the caret and the selection of a text field over its label, and keeps the caret in view.</summary>
internal sealed class TextCaret : Graphic
{
    private const float Thickness = 2.5f;
    private const double BlinkLength = 0.53;
    private TextField? field;
    private Label? label;
    private int composed;

    public override float PreferredWidth => 0;

    /// <summary>
    /// Takes a caret that is already under the label, even an inactive one, so that the label does
    /// not get a second.
    /// </summary>
    public static TextCaret For(TextField field, Label label)
    {
        var caret =
            label.GameObject.InChildren<TextCaret>(includeInactive: true)
            ?? new GameObject("caret", label.GameObject).Add<TextCaret>();
        caret.Rectangle.Fill();
        (caret.field, caret.label) = (field, label);
        return caret;
    }

    public override float PreferredHeight(float width) => 0;

    /// <param name="length">Of what an input method still puts together before the caret.</param>
    public void Follow(int length)
    {
        composed = length;
        label!.Scroll = field!.IsFocused ? label.Scroll : 0;
        if (!field.IsFocused)
            return;
        if (label.Wraps)
        {
            RevealLine(label.PlaceOf(field.Editor.Caret + composed).Y);
            return;
        }
        float width = Rectangle.Width - Thickness;
        // PlaceOf has the scroll taken off already; adding it back gives the place in the whole
        // text.
        float caret = label.PlaceOf(field.Editor.Caret + composed).X + label.Scroll;
        // Room left empty behind the text is used up first: with a width of 100, a text of 120 and
        // a scroll of 40, the text ends at 80, so 20 are missing and the scroll falls to 20.
        float missing = MathF.Max(0, width - (label.PreferredWidth - label.Scroll));
        label.Scroll = MathF.Max(0, label.Scroll - missing);
        // Scrolls no further than it must to have the caret between the left and right edge.
        label.Scroll = Math.Clamp(label.Scroll, caret - width, caret);
    }

    /// <summary>Where a field grows with its text, and scrolls.</summary>
    private void RevealLine(float top)
    {
        var area = Rectangle.Area;
        float max = area.Max.Y - top;
        float min = max - label!.FontSize * label.LineHeight;
        var line = new Bounds(area.Min with { Y = min }, area.Max with { Y = max });
        label.GameObject.InParents<ScrollArea>()?.Reveal(line.Placed(Transform.World));
    }

    private protected override void Paint(SKCanvas canvas, SKColorF tint)
    {
        if (field is not { IsFocused: true } || label == null)
            return;
        var editor = field.Editor;
        if (editor.Selected != "")
            PaintSelection(canvas, editor.SelectionStart, editor.SelectionEnd);
        // Counted from the last change, so the caret is lit for 0.53 seconds right after a key.
        bool isLit = (Clock.RealTime - field.LastChange) % (2 * BlinkLength) < BlinkLength;
        if (isLit)
        {
            var place = label.PlaceOf(editor.Caret + composed);
            PaintBar(canvas, place, place.X + Thickness, field.caretColor);
        }
    }

    /// <summary>A bar in each line of it.</summary>
    private void PaintSelection(SKCanvas canvas, int from, int to)
    {
        var start = label!.PlaceOf(from);
        var end = start;
        for (int sign = from + 1; sign <= to; sign++)
        {
            var next = label.PlaceOf(sign);
            if (next.Y != start.Y)
            {
                // A finished line gets a little extra width, so that a selected line break shows
                // even on an empty line.
                PaintBar(canvas, start, end.X + Thickness, field!.selectionColor);
                start = next;
            }
            end = next;
        }
        PaintBar(canvas, start, end.X, field!.selectionColor);
    }

    /// <param name="start">Its upper left corner, as the label has it.</param>
    private void PaintBar(SKCanvas canvas, Vector2 start, float right, SKColorF color)
    {
        var area = Rectangle.Area;
        float height = label!.FontSize * 1.15f;
        float middle = area.Max.Y - start.Y - label.FontSize * label.LineHeight / 2;
        // Scrolled text can reach past both sides, so the bar is cut to the area.
        float from = area.Min.X + Math.Clamp(start.X, 0, area.Width);
        float to = area.Min.X + Math.Clamp(right, 0, area.Width);
        canvas.DrawArea(new(from, middle - height / 2, to - from, height), color);
    }
}
