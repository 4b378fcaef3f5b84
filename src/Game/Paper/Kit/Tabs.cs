/*
 * Builds a groove with a row of tabs and a light that a TabBar moves beneath the open one. The
 * tabs have no ground of their own: the light marks the open one, and the colour of its text tells
 * a tab's state.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

public static class Tabs
{
    private const float Height = 54;
    private const float Edge = 6;
    private const float TextSize = 21;

    /// <summary>Parts of a screen, of which one is open. Each tab is as wide as its text needs.</summary>
    public static TabBar AddTabs(this GameObject parent, float width, params string[] english)
    {
        var size = new Vector2(width, Height);
        var bar = parent.AddPiece("tabs", size, new Hole(Ground.Night)).GameObject;
        bar.Add(new Row { FillAcross = true, Padding = new(Edge) });
        // Added before the tabs, so that it lies under their texts.
        var lit = bar.AddPiece("lit", default, MakeLit());
        // Keeps the light out of the row's layout; the TabBar gives it its place and size.
        lit.Rectangle.IsFree = true;
        var tabs = new List<Button>();
        foreach (var text in english)
            tabs.Add(AddTab(bar, text));
        // The list must be full by now, since the TabBar binds the clicks when it wakes. A tab's
        // index here is the number that Changed reports.
        return bar.Add(new TabBar { tabs = tabs, lit = lit.Rectangle });
    }

    private static Pressable MakeLit() => new(Skin.Amber, null, false, ControlState.Normal);

    private static Button AddTab(GameObject bar, string english)
    {
        var tab = new GameObject(english, bar).Add<Button>().Sounding();
        tab.Rectangle.FitWidth = tab.Rectangle.GivesWay = true;
        tab.Rectangle.Grow = 1;
        tab.GameObject.Add(
            new Row
            {
                FillAcross = true,
                Padding = new(12, 0),
                Align = new(0.5f),
            }
        );
        var text = tab.GameObject.AddText(english, new(TextSize, Palette.Lilac));
        // Ink when selected, because the amber light is then behind the text.
        text.GameObject.Add(
            new StateLook
            {
                pressed = new() { color = Palette.Paper },
                selected = new() { color = Palette.Ink },
                disabled = new() { color = Palette.Hex("#7263B4") },
            }
        );
        return tab;
    }
}
