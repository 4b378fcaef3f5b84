/*
 * Builds the search field and the five filter signs above a list, and hands them to the
 * CharacterSelect through its fields. Nothing is filtered here: a change of the text or of a sign
 * only calls the list's own handler.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Finds a thing by its name, and by what it costs: the player's own, adverts, coins, gems, events.</summary>
internal static class LookFilters
{
    private const float Across = 50;
    private const float Edge = 5;

    /// <param name="left">As far as the filters are from the right.</param>
    public static void Add(GameObject panel, CharacterSelect list, float left, float top)
    {
        // Five signs of 50 with four gaps of 6 and an edge of 5 at both ends: 5 * 56 - 6 + 10 =
        // 284. Another sign needs the 5 raised, and the search field then shrinks by as much.
        float width = 5 * (Across + 6) - 6 + 2 * Edge;
        list.searchInputField = panel
            .AddSearch("Name", Space.Width - width - Space.Gap)
            .Across(Anchor.Top, left, left + width + Space.Gap, top);
        list.searchInputField.Changed.Bind(_ => list.OnSearchValueChanged());
        var groove = panel.AddPiece("filters", new(width, 60), new Hole(Ground.Night));
        groove.At(Anchor.TopRight, left, top);
        groove.GameObject.Add(
            new Row
            {
                Padding = new(Edge),
                Spacing = new(6, 0),
                Align = Anchor.Left,
            }
        );
        var row = groove.GameObject;
        list.unlockCheckBox = AddSign(row, list, Icon.Unlock);
        list.lockByAdsCheckBox = AddSign(row, list, Icon.Ad);
        list.lockByCoinCheckBox = AddSign(row, list, Icon.Coin);
        list.lockByGemCheckBox = AddSign(row, list, Icon.Gem);
        list.lockByEventCheckBox = AddSign(row, list, Icon.Calendar);
    }

    private static Toggle AddSign(GameObject row, CharacterSelect list, Icon icon)
    {
        // All signs start switched on. The value is set before anything is bound to Changed.
        var toggle = new GameObject(icon.ToString(), row)
            .Add(new Toggle { Value = true })
            .Sounding();
        toggle.Rectangle.SizeOffset = new(Across);
        // This dim icon stays underneath. The mark made after it is a sheet of the same size with
        // the icon in ink, and covers it whenever the mark is seen.
        toggle.GameObject.AddIcon(icon, 30, Palette.Hex("#7263B4")).At(Anchor.Middle);
        var mark = new GameObject("mark", toggle.GameObject);
        mark.Add<Rectangle>().Fill();
        mark.AddPiece(
            "sheet",
            new(Across),
            new Pressable(Skin.Paper, null, false, ControlState.Normal)
        );
        mark.AddIcon(icon, 30, Palette.Ink);
        toggle.mark = mark;
        toggle.Changed.Bind(_ => list.OnFilterValueChanged());
        return toggle;
    }
}
