/*
 * Builds the fields for typing: one line or several on paper, and a search on a button's face. All
 * three get their placeholder and label from AddWriting, which stores them on the field; the text
 * area then changes both, so it has to call it first. Two helpers work on a finished field: one
 * presses a button when return ends it, the other gives it the focus once it can be reached.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>What the player types into.</summary>
public static class Fields
{
    private const float TextSize = 21;

    /// <summary>On paper.</summary>
    /// <param name="english">Stands there until something is typed.</param>
    public static TextField AddField(this GameObject parent, string english, float width)
    {
        var size = new Vector2(width, Space.Button);
        var field = new GameObject("field", parent).Add<TextField>();
        field.Rectangle.SizeOffset = size;
        // Has no artwork yet: FieldWell draws it once enabled, and again as the field's state
        // changes. It is added before the writing so that it lies beneath.
        var well = field.GameObject.AddPiece("well", size, null);
        well.Rectangle.Fill();
        AddWriting(field, english, new(17, 0));
        field.GameObject.Add(new FieldWell { well = well });
        return field;
    }

    /// <summary>On paper, for texts of several lines. It grows with them.</summary>
    /// <param name="least">Its height while it is empty.</param>
    /// <inheritdoc cref="AddField"/>
    public static TextField AddTextArea(
        this GameObject parent,
        string english,
        float width,
        float least
    )
    {
        var room = new Engine.Drawing.Margins(17, 13);
        var area = new GameObject("area", parent).Add(new TextField { hasLines = true });
        (area.Rectangle.SizeOffset, area.Rectangle.FitHeight) = (new(width, least), true);
        area.GameObject.Add(new Row { Padding = room });
        var well = area.GameObject.AddPiece("well", default, null);
        well.Rectangle.Fill();
        // Left out of the row, so it covers the whole area and takes no place beside the text.
        well.Rectangle.IsFree = true;
        var strut = new GameObject("strut", area.GameObject).Add<Rectangle>();
        // An invisible strut without width that keeps the row from shrinking below the least
        // height: for 120 it is 94 high, and the padding of 13 above and below makes up the rest.
        strut.SizeOffset = new(0, least - room.Size.Y);
        AddWriting(area, english, room);
        (area.label!.Align, area.label.Wraps) = (Anchor.TopLeft, true);
        // From here the row places the label, not the margins that AddWriting gave it. It takes
        // the width that is left, and its height follows the lines and makes the area grow.
        var written = area.label.Rectangle;
        (written.SizeOffset, written.Grow, written.FitHeight) = (default, 1, true);
        var faint = area.placeholder!.Transform.Rectangle!;
        // Keeps the margins from AddWriting and stays out of the row, or it would take room beside
        // the typed text.
        faint.IsFree = true;
        faint.GameObject.Get<Label>()!.Align = Anchor.TopLeft;
        area.GameObject.Add(new FieldWell { well = well });
        return area;
    }

    /// <summary>On the night, for what is to be found in a list.</summary>
    /// <inheritdoc cref="AddField"/>
    public static TextField AddSearch(this GameObject parent, string english, float width)
    {
        var field = new GameObject("search", parent).Add<TextField>();
        field.Rectangle.SizeOffset = new(width, Space.IconButton);
        field.AddFace(Skin.Paper, null);
        field.GameObject.AddIcon(Icon.Search, 32, Palette.Idle).At(Anchor.Left, 17);
        // The search icon ends at 49 (17 + 32), so the text begins 13 after it; the right margin
        // leaves room for the clear button.
        AddWriting(field, english, new(62, 0, 56, 0));
        var clear = new GameObject("clear", field.GameObject).Add<Button>();
        clear.Rectangle.SizeOffset = new(Space.IconButton);
        clear.At(Anchor.Right);
        clear.GameObject.AddIcon(Icon.Close, 26, Palette.Idle);
        clear.GameObject.SetActive(false);
        clear.Clicked.Bind(() => field.Value = "");
        // Hidden at first, as the field starts empty, then shown or hidden by whether any text is
        // left.
        field.Changed.Bind(text => clear.GameObject.SetActive(text != ""));
        return field;
    }

    /// <summary>The return key, which ends the field, presses this button too.</summary>
    public static void SentBy(this TextField field, Button button) =>
        field.Ended.Bind(_ =>
        {
            // Ended is bound without looking at its argument, so the keys pressed in this frame
            // tell whether return ended the field; leaving it in another way presses nothing.
            var keys = field.World.Input.Keys;
            if (keys.WasPressed(Key.Return) || keys.WasPressed(Key.KeypadEnter))
                button.Press();
        });

    /// <summary>What is typed goes into it, as soon as nothing lies over it that opened in the same moment.</summary>
    public static IEnumerator FocusOnceFree(this TextField field)
    {
        // Nothing runs until the returned enumerator is stepped, so start it as a coroutine.
        yield return Wait.Until(() => field.World.Presses.CanReach(field.GameObject));
        field.FocusAll();
    }

    private static void AddWriting(TextField field, string english, in Engine.Drawing.Margins room)
    {
        var faint = field.GameObject.AddText(english, new(TextSize, Palette.Quiet));
        // The width must come from the margins and not from the words. Both labels get the same
        // room, so typed text begins where the placeholder stood.
        faint.Rectangle.FitWidth = false;
        faint.Rectangle.Fill(room);
        var written = field.GameObject.AddLabel("", new(TextSize, Palette.Ink));
        written.Rectangle.FitWidth = false;
        written.Rectangle.Fill(room);
        (field.placeholder, field.label) = (faint.GameObject, written);
    }
}
