/*
 * Builds the popup in which a keyboard key is chosen for each lane, and hands back the
 * ControllerKeyMappingUI that runs it. Add creates that component first, because the click
 * handlers are bound to its methods; its label and buttons are filled in next, and only then does
 * it join the layer. Both of its arrays must stay in lane order, since AddKey passes a lane to it
 * as a bare index.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>The lanes with their keys on a sheet.</summary>
internal static class KeyMapping
{
    private const float Width = 540;
    private const float Key = 104;

    public static ControllerKeyMappingUI Add(GameObject canvas)
    {
        var layer = canvas.AddPopupLayer();
        var popup = layer.AddPopup(Icon.Keyboard, Skin.Violet, Width);
        const float room = Width - 2 * Space.Inset;
        var made = new ControllerKeyMappingUI
        {
            statusText = popup.AddLabel("", TextStyle.Name, room, 0.5f),
        };
        var keys = new GameObject("keys", popup).Add<Row>();
        // Four columns of 104 with three gaps of 18 take 470 of the 540, which must also hold the
        // inset at both sides.
        keys.Spacing = new(18, 0);
        keys.Align = new(0.5f);
        keys.Transform.Rectangle!.SizeOffset = new(0, Key + 100);
        // Only the index is used: it picks the picture, names the key and goes to the handler.
        var lanes = LaneNames
            .All.Select((_, lane) => AddKey(keys.GameObject, lane, made))
            .ToArray();
        made.remapButtons = [.. lanes.Select(lane => lane.Key)];
        made.laneButtonLabels = [.. lanes.Select(lane => lane.Name)];
        popup
            .AddButton("Reset", new(0, Space.Button), Skin.Paper, Icon.Undo)
            .Clicked.Bind(made.ResetToDefaults);
        var close = popup.AddIconButton(Icon.Close, Skin.Paper, 50).TakesBackKey();
        close.Rectangle.IsFree = true;
        close.At(Anchor.TopRight, -16, -16).Clicked.Bind(made.HideKeyMappingPanel);
        return layer.Add(made);
    }

    private static (Button Key, Label Name) AddKey(
        GameObject row,
        int lane,
        ControllerKeyMappingUI made
    )
    {
        var column = new GameObject("lane " + lane, row);
        column.Add<Rectangle>().SizeOffset = new(Key, Key + 90);
        // The column is 194 high: the picture ends 76 from the top and the key begins at 90, which
        // leaves 14 between them.
        column.AddPicture(new(72), $"pictures/notes#note-{lane}").At(Anchor.Top, 0, 4);
        var key = column.AddPressable("key " + lane, new(Key), Skin.Paper, 46).At(Anchor.Bottom);
        key.Clicked.Bind(() => made.StartRemappingKey(lane));
        var name = key.GameObject.AddLabel("", TextStyle.Headline, Key - 14, 0.5f);
        (name.Wraps, name.Rectangle.Height, name.LineHeight) = (true, Key - 14, 1);
        name.SmallestSize = 12;
        return (key, name.MovesWithButton());
    }
}
