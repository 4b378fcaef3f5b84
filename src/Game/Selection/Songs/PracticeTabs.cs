/*
 * Builds the tab strip of practice and hands its parts to a new
 * PracticeFreePlayTabHeaderController. The strip itself is a sideways scroll area inside a groove,
 * while the four tabs made here go under the templates object, to be copied into the strip by the
 * controller. They share the button, row and light from AddBase and differ in the words and
 * pictures laid on it.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Selection;

/// <summary>The tabs of practice look like those of free play. One that is known by a picture tells its name while it is open.</summary>
internal static class PracticeTabs
{
    public static PracticeFreePlayTabHeaderController Add(
        GameObject line,
        GameObject templates,
        ListSongController songs,
        TextField search
    )
    {
        var groove = TabStrip.AddGroove(line).GameObject;
        return groove.Add(
            new PracticeFreePlayTabHeaderController
            {
                listSongController = songs,
                gSearchBox = search,
                scroller = AddList(groove),
                tabAllPrefab = AddTab(templates, "ALL"),
                tabNewPrefab = AddTab(templates, "NEW"),
                tabFavoritePrefab = AddFavourites(templates),
                tabHeaderPrefab = AddPack(templates),
            }
        );
    }

    private static ScrollArea AddList(GameObject groove)
    {
        var area = new GameObject("list", groove).Add(
            new ScrollArea { isHorizontal = true, isVertical = false }
        );
        area.Rectangle.Fill(new(TabStrip.Edge));
        var row = new GameObject("content", area.GameObject).Add(new Row { FillAcross = true });
        area.content = row.Transform.Rectangle!;
        // The content grows with its tabs, so a row wider than the area can be scrolled.
        area.content.FitWidth = true;
        TabStrip.SoftenEnds(area, new(TabStrip.Edge));
        return area;
    }

    private static FreePlayTabHeader AddTab(GameObject templates, string english)
    {
        var tab = AddBase(templates);
        // This word is not put in listObjActive, unlike those of the tabs with a picture: without
        // it a closed tab would show nothing to know it by.
        tab.text = tab.GameObject.AddText(english, TabStrip.Word);
        return tab;
    }

    private static FreePlayTabHeader AddFavourites(GameObject templates)
    {
        var tab = AddBase(templates);
        tab.sign = tab.GameObject.AddIcon(Icon.Heart, TabStrip.Heart, SkiaSharp.SKColors.White);
        tab.text = tab.GameObject.AddText("Favorite", TabStrip.Word);
        tab.listObjActive.Add(tab.text.GameObject);
        return tab;
    }

    private static FreePlayTabHeader AddPack(GameObject templates)
    {
        var tab = AddBase(templates);
        tab.icon = tab.GameObject.AddPicture(new(TabStrip.Face));
        // Left empty, as is the picture, because one template serves many packs; the controller
        // sets both on each copy.
        tab.text = tab.GameObject.AddLabel("", TabStrip.Word);
        tab.listObjActive.Add(tab.text.GameObject);
        return tab;
    }

    private static FreePlayTabHeader AddBase(GameObject templates)
    {
        var button = new GameObject("tab", templates).Add<Button>().Sounding();
        // The width follows what the row holds, so a tab can widen when its name appears and
        // shrink when it goes.
        button.Rectangle.FitWidth = true;
        button.GameObject.Add(
            new Row
            {
                Padding = new(22, 0),
                Spacing = new(8, 0),
                Align = new(0.5f),
            }
        );
        var lit = TabStrip.AddLight(button);
        // Keeps the light out of the row's layout; otherwise it would take a place beside the word
        // instead of lying behind the whole tab.
        lit.Rectangle.IsFree = true;
        // The light is the first entry of what shows while the tab is open; AddFavourites and
        // AddPack append their names to this same list.
        return button.GameObject.Add(new FreePlayTabHeader { listObjActive = [lit.GameObject] });
    }
}
