using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// What all lists of things to wear have in common: a sheet below the stage with the name of what is shown there and the one
/// button that counts, and below that everything to choose from.
/// </summary>
internal static class Wardrobe
{
    /// <summary>Down to the sheet with many things.</summary>
    public const float HighSheet = 448;

    /// <summary>The same where the stage is beside the screen: below the purse, and the signs of a singer.</summary>
    public const float HeadRoom = 170;

    /// <summary>Up to the edge of the sheet with one strip of things, so that the stage is larger.</summary>
    public const float LowSheet = 456;

    /// <summary>How far a sheet goes on beyond the sides of the screen.</summary>
    private const float Beyond = 12;

    /// <summary>From the sheet's edge to what can be chosen.</summary>
    private const float Head = 98;

    private static readonly Vector2 Action = new(224, 64);

    /// <summary>Many things in rows of three, below a line in which they can be searched.</summary>
    /// <param name="search">What can be searched for, in English; where there is none, names and prices.</param>
    public static T AddGrid<T>(GameObject view, T list, string? search = null)
        where T : CharacterSelect
    {
        var panel = AddPanel(view, list);
        panel.Add(new GrowsBeside { room = HighSheet - HeadRoom });
        var night = panel.AddPiece("sheet", default, new NightSheet(), holdsPresses: true);
        night.Rectangle.Fill(new(-Beyond, -30, -Beyond, HighSheet));
        var sheet = night.GameObject;
        AddHead(sheet, list);
        if (search == null)
            LookFilters.Add(sheet, list, Space.Edge + Beyond, Head);
        else
            AddSearch(sheet, list, search);
        AddGuide(panel, list, Anchor.Top, HighSheet - 50);
        float top = HighSheet + Head + Space.IconButton + 14;
        var rows = AddList(panel, list, columns: 3);
        rows.padding = new(Space.Edge, Navigation.Height + 40, Space.Edge, 12);
        rows.spacing = Space.Gap;
        rows.Rectangle.Fill(new(0, 0, 0, top));
        return panel.Add(list);
    }

    /// <summary>A few things beside each other, over a slider that follows them.</summary>
    public static T AddStrip<T>(GameObject view, T list)
        where T : CharacterSelect
    {
        var panel = AddPanel(view, list);
        var night = panel.AddPiece("sheet", default, new Sheet(Skin.Night, 54), holdsPresses: true);
        AddHead(night.GameObject, list);
        AddGuide(panel, list, Anchor.Bottom, LowSheet + 8);
        PlaceStrip(AddList(panel, list, columns: 1), night.Rectangle);
        list.sliderBar = panel
            .AddSlider(Space.Width)
            .Across(Anchor.Bottom, Space.Edge, Space.Edge, 118);
        // Keys go through the list itself.
        list.sliderBar.IsForFingers = true;
        return panel.Add(list);
    }

    /// <summary>Along the foot of the screen, below the stage.</summary>
    public static void PlaceStrip(ScrollList strip, Rectangle sheet)
    {
        sheet.Place(Anchor.Bottom, default, new(0, LowSheet + 30));
        sheet.Across(Anchor.Bottom, -Beyond, -Beyond, -30);
        strip.Turn(sideways: true);
        strip.padding = new(Space.Edge, 12);
        strip.spacing = Space.Gap;
        strip.Rectangle.Place(Anchor.Bottom, default, new(0, LookRows.Cell.Y + 24));
        strip.Across(Anchor.Bottom, 0, 0, LowSheet - Head - LookRows.Cell.Y - 24);
    }

    /// <summary>All over the screen, where the stage is beside it.</summary>
    public static void PlaceRows(ScrollList rows, Rectangle sheet)
    {
        sheet.Fill(new(-Beyond, -30, -Beyond, HeadRoom));
        rows.Turn(sideways: false);
        rows.padding = new(Space.Edge, Navigation.Height + 40, Space.Edge, 12);
        rows.spacing = Space.Gap;
        rows.Rectangle.Fill(new(0, 0, 0, HeadRoom + Head));
    }

    /// <summary>At the foot of the stage, as soon as there is something to say.</summary>
    private static void AddGuide(GameObject panel, CharacterSelect list, Vector2 edge, float away)
    {
        list.guideText = panel.AddBadge("", Skin.Night);
        list.guideText.GameObject.Parent!.At(edge, 0, away).SetActive(false);
    }

    private static void AddSearch(GameObject sheet, CharacterSelect list, string hint)
    {
        const float edge = Space.Edge + Beyond;
        list.searchInputField = sheet
            .AddSearch(hint, Space.Width)
            .Across(Anchor.Top, edge, edge, Head);
        list.searchInputField.Changed.Bind(_ => list.OnSearchValueChanged());
    }

    private static GameObject AddPanel(GameObject view, CharacterSelect list)
    {
        var panel = new GameObject(list.GetType().Name, view);
        panel.Add<Rectangle>().Fill();
        panel.SetActive(false);
        return panel;
    }

    private static void AddHead(GameObject sheet, CharacterSelect list)
    {
        float room = Space.Width - Action.X - 2 * Space.Gap;
        list.tName = sheet.AddLabel("", TextStyle.Title with { Size = 42 }, room);
        list.tName.At(Anchor.TopLeft, 42, 10);
        list.tDescription = sheet.AddLabel("", TextStyle.Caption, room);
        list.tDescription.At(Anchor.TopLeft, 44, 63);
        AddButtons(sheet, list);
    }

    /// <summary>All at one place: the list shows one of them.</summary>
    private static void AddButtons(GameObject sheet, CharacterSelect list)
    {
        list.gButtonUse = Place(sheet.AddButton("Use", Action, Skin.Amber), list.OnPreviewUse);
        list.gButtonUnlockAds = Place(
            sheet.AddButton("Unlock", Action, Skin.Amber, Icon.Ad),
            list.OnPreviewUnlockWithAds
        );
        list.gButtonEvent = Place(
            sheet.AddButton("EVENT", Action, Skin.Paper, Icon.Calendar),
            list.OnPreviewUnlockWithAds
        );
        list.gButtonUnlockCoin = Place(
            sheet.AddPriceButton(Action, CurrencyType.Coin, out var coins, "Unlock"),
            list.OnUnlockWithCoin
        );
        list.gButtonUnlockGem = Place(
            sheet.AddPriceButton(Action, CurrencyType.Gem, out var gems, "Unlock"),
            list.OnUnlockWithGem
        );
        (list.tCoinNumber, list.tGemNumber) = (coins, gems);

        static GameObject Place(Button button, Action act)
        {
            button.At(Anchor.TopRight, Space.Edge + Beyond, 18).Clicked.Bind(act);
            button.GameObject.SetActive(false);
            return button.GameObject;
        }
    }

    private static ScrollList AddList(GameObject panel, CharacterSelect list, int columns)
    {
        list.cellView = panel.AddTemplates().AddLookRow(columns, areStages: list is MapSelect);
        return list.scroller = new GameObject("list", panel).Add<ScrollList>();
    }
}
