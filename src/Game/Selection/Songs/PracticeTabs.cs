using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Selection;

/// <summary>What the tabs of practice look like: a picture and a name each.</summary>
internal static class PracticeTabs
{
    private const float Edge = 8;
    private const float Picture = 44;
    private const float Sign = 26;

    private static readonly TextStyle Name = new(20, SKColors.White);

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
                tabAllPrefab = AddTab(templates, Icon.Note, Palette.Lilac, "ALL"),
                tabNewPrefab = AddTab(templates, Icon.Star, Palette.Amber, "NEW"),
                tabFavoritePrefab = AddTab(templates, Icon.Heart, Palette.Rose, "Favorite"),
                tabHeaderPrefab = AddPack(templates),
            }
        );
    }

    private static ScrollArea AddList(GameObject groove)
    {
        var area = new GameObject("list", groove).Add(
            new ScrollArea { isHorizontal = true, isVertical = false }
        );
        area.Rectangle.Fill(new(Edge, 0));
        var row = new GameObject("content", area.GameObject).Add(
            new Row
            {
                FillAcross = true,
                Padding = new(Edge),
                Spacing = new(4, 0),
            }
        );
        area.content = row.Transform.Rectangle!;
        area.content.FitWidth = true;
        TabStrip.SoftenEnds(area, new(Edge, 0, Edge, 0));
        return area;
    }

    private static FreePlayTabHeader AddTab(
        GameObject templates,
        Icon icon,
        SKColor color,
        string english
    )
    {
        var tab = AddBase(templates);
        tab.GameObject.AddIcon(icon, Sign, color);
        tab.text = tab.GameObject.AddText(english, Name);
        return tab;
    }

    private static FreePlayTabHeader AddPack(GameObject templates)
    {
        var tab = AddBase(templates);
        tab.icon = tab.GameObject.AddPicture(new(Picture));
        tab.text = tab.GameObject.AddLabel("", Name);
        return tab;
    }

    private static FreePlayTabHeader AddBase(GameObject templates)
    {
        var button = new GameObject("tab", templates).Add<Button>().Sounding();
        button.Rectangle.FitWidth = true;
        button.GameObject.Add(
            new Row
            {
                FillAcross = true,
                Padding = new(16, 0),
                Spacing = new(8, 0),
            }
        );
        var lit = button.GameObject.AddPiece(
            "lit",
            default,
            new Pressable(Skin.Night, null, OnPaper: false, ControlState.Selected)
        );
        lit.Rectangle.IsFree = true;
        lit.Rectangle.Fill();
        return button.GameObject.Add(new FreePlayTabHeader { listObjActive = [lit.GameObject] });
    }
}
