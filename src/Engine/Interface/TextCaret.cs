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
        float width = Rectangle.Width - Thickness;
        float caret = label.PlaceOf(field.Editor.Caret + composed) + label.Scroll;
        float missing = MathF.Max(0, width - (label.PreferredWidth - label.Scroll));
        label.Scroll = MathF.Max(0, label.Scroll - missing);
        label.Scroll = Math.Clamp(label.Scroll, caret - width, caret);
    }

    private protected override void Paint(SKCanvas canvas, SKColorF tint)
    {
        if (field is not { IsFocused: true } || label == null)
            return;
        var editor = field.Editor;
        if (editor.Selected != "")
            PaintBar(canvas, editor.SelectionStart, editor.SelectionEnd, field.selectionColor);
        bool isLit = (Clock.RealTime - field.LastChange) % (2 * BlinkLength) < BlinkLength;
        if (isLit)
            PaintBar(canvas, editor.Caret + composed, null, field.caretColor);
    }

    /// <summary>Up to a sign, or as thin as the caret.</summary>
    private void PaintBar(SKCanvas canvas, int from, int? to, SKColorF color)
    {
        var area = Rectangle.Area;
        float height = label!.FontSize * 1.15f;
        float start = label.PlaceOf(from);
        float end = to is { } last ? label.PlaceOf(last) : start + Thickness;
        start = Math.Clamp(start, 0, area.Width);
        end = Math.Clamp(end, 0, area.Width);
        float y = area.Min.Y + (area.Height - height) * label.Align.Y;
        canvas.DrawArea(new(area.Min.X + start, y, end - start, height), color);
    }
}
