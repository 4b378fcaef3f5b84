/*
 * Builds a drop-down: a closed control with a label and an arrow, and below it a list that starts
 * switched off. The label, the list and its item are stored on the control first, and the options
 * are passed to it last, so keep that order when adding parts.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

public static class DropDowns
{
    public const float Height = 46;

    private const float Line = 41;
    private const float Edge = 6;
    private const float Radius = 26;

    private static readonly TextStyle Writing = new(20, Palette.Ink);

    /// <summary>One of several texts, chosen from a list that falls out of it.</summary>
    /// <param name="options">Shown as they are.</param>
    public static DropDown AddDropDown(
        this GameObject parent,
        float width,
        IEnumerable<string> options
    )
    {
        var control = new GameObject("drop-down", parent).Add<DropDown>();
        control.Rectangle.SizeOffset = new(width, Height);
        control.AddFace(Skin.Paper, Radius);
        var owner = control.GameObject;
        // Starts at 17 and ends 45 before the right edge; the arrow, 21 wide around a point 24
        // from that edge, reaches 34.5, which leaves about 10 between them.
        control.label = owner.AddLabel("", Writing, width - 62).At(Anchor.Left, 17);
        control.label.MovesWithButton();
        var arrow = owner.AddIcon(Icon.Forward, 21, Palette.Hex("#C7662B"));
        arrow.Rectangle.AnchorMin = arrow.Rectangle.AnchorMax = Anchor.Right;
        arrow.Rectangle.AnchoredPosition = new(-24, 0);
        // A quarter turn clockwise, so that the forward arrow points down to where the list opens.
        arrow.Transform.LocalRotation = -90;
        arrow.MovesWithButton();
        AddList(control, width);
        control.SetOptions(options);
        return control;
    }

    private static void AddList(DropDown control, float width)
    {
        var sheet = new Sheet(
            Skin.Paper with
            {
                Top = Palette.Hex("#FFFBF2"),
                Bottom = Palette.Paper,
            },
            28
        );
        var list = control.GameObject.AddPiece("list", new(width, 0), sheet, holdsPresses: true);
        list.Across(Anchor.Bottom, 0, 0);
        // Hung by its top from the control's lower edge, with a gap of 6, so it gets longer
        // downwards as its column fills. The height of 0 given above is replaced by FitHeight.
        list.Rectangle.Pivot = Anchor.Top;
        list.Rectangle.AnchoredPosition = new(0, -Edge);
        list.Rectangle.FitHeight = true;
        list.GameObject.Add(new Column { Padding = new(Edge), FillAcross = true });
        control.list = list.Rectangle;
        control.item = AddItem(list.GameObject, width - 2 * Edge);
        // Switched off by itself, so that it stays unseen when the list is switched on.
        control.item.GameObject.SetActive(false);
        list.GameObject.SetActive(false);
    }

    private static Button AddItem(GameObject list, float width)
    {
        var item = new GameObject("item", list).Add<Button>().Sounding();
        item.Rectangle.SizeOffset = new(width, Line);
        var strip = item.GameObject.AddPiece("strip", default, new Strip(null));
        strip.Rectangle.Fill();
        strip.GameObject.Add(
            new StateLook
            {
                pressed = new() { artwork = new Strip(Skin.Paper.Pressed) },
                selected = new() { artwork = new Strip(Skin.Amber) },
            }
        );
        // Ends 44 before the right edge, where the check takes 32 (10 + 22), so 12 stay free
        // between them.
        item.GameObject.AddLabel("", Writing, width - 56).At(Anchor.Left, 12);
        var check = item.GameObject.AddIcon(Icon.Check, 22, Palette.Ink).At(Anchor.Right, 10);
        // Without colour the check is invisible but keeps its place; the look below gives it ink
        // while the item is selected.
        check.color = default;
        check.GameObject.Add(new StateLook { selected = new() { color = Palette.Ink } });
        return item;
    }
}
