/*
 * Adds the row of small tiles under the posters and the sheet that its last tile opens. Add makes
 * the warning and the sheet first, because the row needs both. AddWays serves row and sheet alike:
 * it turns each MenuWay into a button, enters its mode in the controller's waysIn and attaches its
 * locker, if it has one. On its first frame, a locker whose way is still closed replaces the click
 * bound here with the warning.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Selection;

/// <summary>Small tiles for other ways to play; the last one opens a sheet with those that are not used every day.</summary>
internal static class MenuTiles
{
    private const float SheetWidth = 500;

    public static void Add(GameObject posters, GameObject canvas, ModeSelectController controller)
    {
        // One warning serves the lockers of the row and of the sheet; each locker fills in its own
        // text when it is pressed.
        var warning = AddWarning(canvas);
        // Has to come before the loop at the end: AddWays enters the sheet's own tiles in waysIn,
        // and the loop replaces them with "More", which can be seen while the sheet is closed.
        var sheet = AddSheet(canvas, controller, warning);
        // What it says may be about a way on the sheet.
        warning.GameObject.SiblingIndex = canvas.Children.Count - 1;
        var row = new GameObject("ways", posters);
        row.Add(new Row());
        row.Transform.Rectangle!.SizeOffset = new(0, SmallWays.Height);
        AddWays(row, MenuWays.Tiles, TextStyle.Caption, SmallWays.Name, controller, warning);
        var more = row.AddSmallWay(Icon.Menu, Skin.Violet, "More", TextStyle.Caption);
        more.Clicked.Bind(() => sheet.SetActive(true));
        // Whoever comes back finds the menu, not the sheet.
        foreach (var way in MenuWays.More)
            if (way.Mode is { } mode)
                controller.waysIn[mode] = more;
    }

    private static GameObject AddSheet(
        GameObject canvas,
        ModeSelectController controller,
        SomethingWentWrong warning
    )
    {
        var layer = canvas.AddPopupLayer();
        var popup = layer.AddPopup(Icon.Play, Skin.Violet, SheetWidth);
        popup.AddText("More ways to play", TextStyle.Subject, 460, 0.5f);
        var ways = new GameObject("ways", popup);
        // Three cells fill the popup between its insets exactly, which is why the grid has no
        // spacing across. Another number of columns needs another divisor here.
        const float cell = (SheetWidth - 2 * Space.Inset) / 3;
        ways.Add(
            new Grid
            {
                Columns = 3,
                CellSize = new(cell, SmallWays.Height + 4),
                Spacing = new(0, 20),
                Padding = new(0, 10),
            }
        );
        ways.Transform.Rectangle!.FitHeight = true;
        AddWays(ways, MenuWays.More, new(20, Palette.Ink), cell - 6, controller, warning);
        // Whoever comes back finds the menu, not the sheet.
        foreach (var way in ways.AllInChildren<Button>(includeInactive: true))
            way.Clicked.Add(() => layer.SetActive(false));
        return layer;
    }

    private static void AddWays(
        GameObject parent,
        IEnumerable<MenuWay> ways,
        TextStyle writing,
        float room,
        ModeSelectController controller,
        SomethingWentWrong warning
    )
    {
        // Each way gets a button, even one that is not offered at the moment. Those with a
        // condition are collected here along with it, so that it can be asked again after the menu
        // is built.
        var tiles = new OfferedTiles();
        foreach (var way in ways)
        {
            var button = parent.AddSmallWay(way.Icon, way.Skin, way.English, writing, room);
            if (way.IsOffered is { } isOffered)
                tiles.ways.Add((button.GameObject, isOffered));
            button.Clicked.Bind(() => way.Go(controller));
            if (way.Mode is { } mode)
                controller.waysIn[mode] = button;
            // Asked for once per tile, since a locker holds the icon of a single tile and becomes
            // a component of its button.
            if (way.Locker?.Invoke() is { } locker)
                AddLocker(button, locker, warning);
        }
        parent.Add(tiles);
    }

    /// <summary>Shows a lock on the tile as long as the way is closed.</summary>
    private static void AddLocker(Button way, ModeLocker locker, SomethingWentWrong warning)
    {
        // Relies on a Painting somewhere below the button, active or not; without one this throws.
        var tile = way.GameObject.InChildren<Painting>(includeInactive: true)!.GameObject;
        // Icon and warning are set before the locker is added, because its first frame already
        // shows or hides the icon.
        locker.lockIcon = tile.AddCornerSign(Icon.Lock, Skin.Night, 32).GameObject;
        locker.modeWarning = warning;
        way.GameObject.Add(locker);
    }

    /// <summary>Says what is missing for a way that is still closed.</summary>
    private static SomethingWentWrong AddWarning(GameObject canvas)
    {
        var panel = canvas.AddPopupLayer();
        var sheet = panel.AddPopup(Icon.Lock, Skin.Sky);
        var warning = new SomethingWentWrong
        {
            txtContent = sheet.AddParagraph("", new(21, Palette.Ink), 380 - 2 * Space.Inset),
        };
        sheet.AddButton("OK", Popups.Answer, Skin.Amber).Clicked.Bind(warning.Hide);
        return panel.Add(warning);
    }
}
