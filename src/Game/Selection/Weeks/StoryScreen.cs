/*
 * Builds the story screen once, hidden, and ties its controls to the controller and to a
 * WeekSelect. Build lays out the map, heading, purse and pack list, then a panel for the chosen
 * week with the picture below and the signs above. The helpers each fill in part of that panel and
 * store what they make in the WeekSelect, or in the controller where it needs the part itself.
 * Their order matters, since later children lie over earlier ones and the banner is slotted in by
 * its index.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Selection;

/// <summary>The road through the story, and below it the chosen week.</summary>
internal static class StoryScreen
{
    /// <summary>
    /// The map ends at 84 + 270 = 354, so the panel begins 8 below it.
    /// </summary>
    private const float WeekTop = 362;
    private const float ButtonWidth = 176;
    private const float Left = 30;
    private const float Bottom = 26;

    private static readonly TextStyle Title = TextStyle.Title with { Size = 46 };

    public static GameObject Build(MenuController menu)
    {
        // Throws when given another kind of menu, as the buttons below need this controller's own
        // methods.
        var controller = (ModeSelectController)menu;
        var canvas = Screens.AddCanvas("Story");
        canvas.SetActive(false);
        canvas.AddRoad();
        // The topic is a function, so the song is looked up when asked for and not fixed while the
        // screen is built.
        canvas.Add(new SeenBeside { topic = () => new(WeekSelect.ChosenSong) });
        var screen = canvas.SafeArea();
        RoadMap.Add(screen);
        screen
            .AddHeading("Story", out var title, Purse.HeadingRoom)
            .Clicked.Bind(controller.CloseSubScreen);
        screen.AddPurse(hasGems: true);
        var packs = ModListScreen.Build(controller.OnClickStartStoryMode);
        var open = screen.AddIconButton(Icon.Search, Skin.Paper, 48);
        open.At(Anchor.TopRight, Space.Edge, 86).Clicked.Bind(() => packs.SetActive(true));
        open.GameObject.Name = "Packs";
        var panel = new GameObject("week", screen);
        panel.Add<Rectangle>().Fill(new(Space.Edge, Space.Edge, Space.Edge, WeekTop));
        // The picture comes first and the signs second, which keeps title and buttons on top of
        // the scenery.
        var art = AddLayer(panel, "art");
        var signs = AddLayer(panel, "signs");
        var curtain = signs.AddPiece("curtain", default, new Strip(Skin.Night, 34));
        curtain.Rectangle.Fill(new(9));
        // The curtain starts fully transparent. As the first child of the signs it lies under the
        // title and the buttons, so darkening it would cover only what is behind them.
        curtain.color = new(1, 1, 1, 0);
        var week = new WeekSelect
        {
            title = title,
            tWeekItemHolder = art,
            signs = signs.Transform.Rectangle,
            curtain = curtain,
            bPMTick = controller.beat,
        };
        AddTitle(signs, week);
        AddStart(signs, week, controller);
        AddLock(signs, week, controller);
        AddBanner(panel, week);
        week.arrows =
        [
            AddArrow(panel, Icon.Back, Anchor.TopLeft, week.PrevWeek),
            AddArrow(panel, Icon.Forward, Anchor.TopRight, week.NextWeek),
        ];
        // Joins the panel last, when its parts have been set, so that nothing it does from then on
        // meets a missing one.
        panel.Add(week);
        return canvas;
    }

    /// <summary>In place of the week's picture and songs, but below its title.</summary>
    private static void AddBanner(GameObject panel, WeekSelect week)
    {
        var banner = BannerPoster.AddPlace(panel, new(Space.Width, 560), "week");
        banner.isLoadFromServer = false;
        banner.gShow.Transform.Rectangle!.Fill();
        // The picture is child 0 and the signs were child 1; taking place 1 pushes the signs up
        // and leaves the banner between them.
        banner.gShow.SiblingIndex = 1;
        banner.image.At(Anchor.BottomLeft, 44, 60);
        banner.text.At(Anchor.BottomLeft, 214, 110);
        week.bannerAds = banner;
    }

    private static void AddTitle(GameObject signs, WeekSelect week)
    {
        week.currentWeek = signs.AddLabel("", Title, 350).At(Anchor.TopLeft, Left, 18);
        var pill = new Badge(BadgeShape.Pill, Skin.Night, OnPaper: false);
        var best = signs.AddPiece("best", new(0, 32), pill);
        // The pill is made with no width and grows with the score's text, plus 14 of padding on
        // either side.
        best.Rectangle.FitWidth = true;
        best.At(Anchor.TopLeft, Left - 2, 80);
        best.GameObject.Add(new Row { Padding = new(14, 0), Align = new(0.5f) });
        best.GameObject.AddLabel("", new(18, Palette.Paper));
        week.highScore = best.GameObject.Add<HighScore>();
    }

    /// <summary>They stay in their place, however many songs a week has.</summary>
    private static Rectangle AddArrow(GameObject panel, Icon icon, Vector2 side, Action step)
    {
        var arrow = panel.AddIconButton(icon, Skin.Paper, 48).At(side, 20, WeekSelect.ArrowTop);
        arrow.Clicked.Bind(step);
        return arrow.Rectangle;
    }

    /// <summary>
    /// The buttons stand in a row: Play from 30 to 206, the boost from 216 to 270, and the battle
    /// from 280, with gaps of 10. A change to ButtonWidth moves the other two along.
    /// </summary>
    private static void AddStart(GameObject signs, WeekSelect week, ModeSelectController controller)
    {
        week.gStartGame = AddLayer(signs, "start");
        var play = week.gStartGame.AddButton("Play", new(ButtonWidth, 54), Skin.Amber, Icon.Play);
        play.At(Anchor.BottomLeft, Left, Bottom).Clicked.Bind(controller.OnClickStartStoryMode);
        BoostButton
            .AddTo(week.gStartGame, 54)
            .At(Anchor.BottomLeft, Left + ButtonWidth + 10, Bottom);
        var battle = week.gStartGame.AddIconButton(Icon.Mallets, Skin.Paper, 54);
        battle
            .Means("Sing against another player")
            .At(Anchor.BottomLeft, Left + ButtonWidth + 74, Bottom)
            .Clicked.Bind(week.OnOnlineButtonClicked);
        // Shared by two owners: the controller reads the difficulty from it when a song is
        // prepared, and a change refreshes the week's list of tracks.
        controller.selectMode = week.gStartGame.AddDifficultyButton(146);
        controller.selectMode.At(Anchor.TopRight, 26, 26).onValueChanged = week.RefreshTracks;
        var download = week.gStartGame.AddIconButton(Icon.Download, Skin.Paper, 46);
        download.At(Anchor.TopRight, 26, 82).Clicked.Bind(week.DownloadWeekData);
        week.btnDownloadWeek = download.GameObject;
        download.GameObject.SetActive(false);
    }

    /// <summary>
    /// Uses the same corner as the start layer, so the two are meant to be shown in turn, for a
    /// locked and for an open week.
    /// </summary>
    private static void AddLock(GameObject signs, WeekSelect week, ModeSelectController controller)
    {
        week.gLockWeek = AddLayer(signs, "lock");
        var size = new Vector2(ButtonWidth, Space.Button);
        var unlock = week.gLockWeek.AddPriceButton(size, CurrencyType.Gem, out var price, "UNLOCK");
        // Taken from the same constant that the controller charges, so the price shown is the
        // price paid.
        price.Text = GameConfig.NUM_GEM_UNLOCK_WEEK.ToString();
        unlock.At(Anchor.BottomLeft, Left, Bottom).Clicked.Bind(controller.OnClickTryWeekWithGem);
        // The controller asks for the purchase, and offers more gems, from this button.
        controller.unlockWeek = unlock.GameObject;
        var ad = week.gLockWeek.AddIconButton(Icon.Ad, Skin.Paper, Space.Button);
        ad.At(Anchor.BottomLeft, Left + ButtonWidth + 10, Bottom);
        ad.Clicked.Bind(controller.OnClickTryWeekWithAds);
        var reason = week.gLockWeek.AddBadge(
            "FINISH PREVIOUS WEEK TO UNLOCK",
            Skin.Night,
            Icon.Lock
        );
        // The badge's outer frame is its parent, so that is what gets placed, at the spot of the
        // best score.
        reason.GameObject.Parent!.At(Anchor.TopLeft, Left - 2, 80);
    }

    private static GameObject AddLayer(GameObject parent, string name)
    {
        var layer = new GameObject(name, parent);
        layer.Add<Rectangle>().Fill();
        return layer;
    }
}
