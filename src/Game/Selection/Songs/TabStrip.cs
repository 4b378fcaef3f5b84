/*
 * Builds the tab bar of free play in code: a groove on the given line, holding a scrolling list
 * and a pin button. Add is the way in. It makes one template for each kind of tab below the
 * templates object, then hands these, the list and the pin to the controller that it returns.
 * Words, heart and packs start from AddBase, which brings the button, its light and the click; the
 * separator goes without them. No state is kept here between calls.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Selection;

/// <summary>What the tabs of free play look like: the player, then words, then the faces of the packs.</summary>
internal static class TabStrip
{
    public const float Height = 64;

    /// <summary>Between the groove and its tabs.</summary>
    public const float Edge = 6;
    /// <summary>
    /// Larger than the tab, which is 64 - 2 * 6 = 52 high, so a face overlaps it by 4 in all.
    /// </summary>
    public const float Face = 56;
    public const float Heart = 34;

    /// <summary>In white, to be given the colour that says whether the tab is open.</summary>
    public static readonly TextStyle Word = new(21, SkiaSharp.SKColors.White);

    public static FreePlayTabHeaderControllerNew Add(
        GameObject line,
        GameObject templates,
        FreePlayController controller
    )
    {
        var groove = AddGroove(line);
        var list = new GameObject("list", groove.GameObject).Add(
            new ScrollList { isHorizontal = true, isVertical = false }
        );
        list.Rectangle.Grow = 1;
        SoftenEnds(list, new(Edge));
        var pin = groove.GameObject.AddIconButton(Icon.Flag, Skin.Violet, 44);
        // While there is no pin, the tabs have its room too.
        groove.GameObject.Add(new Row { FillAcross = true, Padding = new(Edge) });
        // The controller is filled before it joins the groove. The pin's icon is taken as the last
        // child of its button, so a piece added to the pin before this point would be taken
        // instead.
        var tabs = new FreePlayTabHeaderControllerNew
        {
            freePlayController = controller,
            scroller = list,
            tabPlayerInfoPrefab = PlayerTab.Add(templates),
            tabAllPrefab = AddTab(templates, "All"),
            tabNewPrefab = AddTab(templates, "New"),
            tabFavoritePrefab = AddFavourites(templates),
            tabHeaderPrefab = AddPack(templates),
            tabSeparatePrefab = AddSeparator(templates),
            pinModButton = pin,
            pinModIcon = pin.GameObject.Children[^1].Get<Graphic>(),
        };
        pin.Clicked.Bind(tabs.OnClickPinModButton);
        return groove.GameObject.Add(tabs);
    }

    /// <summary>Takes the room that others leave on the line.</summary>
    public static Painting AddGroove(GameObject line)
    {
        // The width of 0 is only a start: Grow stretches the groove along the line. SoftenEnds
        // paints with the same Ground.Night, so change both together.
        var groove = line.AddPiece("groove", new(0, Height), new Hole(Ground.Night));
        groove.Rectangle.Grow = 1;
        return groove;
    }

    /// <param name="beyond">How far the groove reaches beyond the tabs.</param>
    public static void SoftenEnds(ScrollArea tabs, Margins beyond)
    {
        // With a Height of 64 and 6 beyond, the outer radius is 32 and the clip's is 26, half of a
        // tab's 52, which keeps both curves concentric. The tabs must already have a ClipArea.
        const float radius = Height / 2;
        SoftEnd.Add(tabs, new(Ground.Night.Top, Ground.Night.Bottom, beyond, radius));
        tabs.GameObject.Get<ClipArea>()!.Radius = radius - beyond.Bottom;
    }

    /// <summary>Below an open tab.</summary>
    public static Painting AddLight(Button tab)
    {
        var look = new Pressable(Skin.Amber, null, OnPaper: false, ControlState.Normal);
        var light = tab.GameObject.AddPiece("lit", default, look);
        light.Rectangle.Fill(new(2, 0));
        return light;
    }

    private static FreePlayTabHeaderNew AddTab(GameObject templates, string english)
    {
        var tab = AddBase(templates);
        AddWord(tab.listObjectsEnable, Palette.Ink);
        AddWord(tab.listObjectsDisable, Palette.Lilac);
        return tab;

        // The word is made twice, once for each state, since each list holds objects of its own
        // and the colours differ.
        void AddWord(List<GameObject> state, SkiaSharp.SKColor color) =>
            state.Add(
                tab.GameObject.AddText(english, Word with { Color = color }, 72, 0.5f)
                    .At(Anchor.Middle)
                    .GameObject
            );
    }

    private static FreePlayTabHeaderNew AddFavourites(GameObject templates)
    {
        var tab = AddBase(templates);
        AddHeart(tab.listObjectsEnable, Palette.Ink);
        AddHeart(tab.listObjectsDisable, Palette.Lilac);
        return tab;

        void AddHeart(List<GameObject> state, SkiaSharp.SKColor color) =>
            state.Add(
                tab.GameObject.AddIcon(Icon.Heart, Heart, color).At(Anchor.Middle).GameObject
            );
    }

    private static FreePlayTabHeaderNew AddPack(GameObject templates)
    {
        var tab = AddBase(templates);
        // Put in neither state list, unlike words and hearts, so of the two lists only the light's
        // tells an open pack apart.
        tab.icon = tab.GameObject.AddPicture(new(Face)).At(Anchor.Middle, 0, 3);
        return tab;
    }

    private static FreePlayTabHeaderNew AddSeparator(GameObject templates)
    {
        var separator = new GameObject("separator", templates).Add<FreePlayTabHeaderNew>();
        // Takes the full Height, not a tab's 52, and has no button to press.
        separator.Rectangle.SizeOffset = new(1, Height);
        separator
            .GameObject.AddPiece("line", new(2, 34), new Strip(Skin.Violet, 2))
            .At(Anchor.Middle);
        return separator;
    }

    private static FreePlayTabHeaderNew AddBase(GameObject templates)
    {
        var button = new GameObject("tab", templates).Add<Button>().Sounding();
        button.Rectangle.SizeOffset = new(0, Height - 2 * Edge);
        // The light is the first piece on the button, so that what the callers add later comes
        // after it.
        var tab = new FreePlayTabHeaderNew { listObjectsEnable = [AddLight(button).GameObject] };
        button.Clicked.Bind(tab.OnClickTabHeader);
        return button.GameObject.Add(tab);
    }
}
