/*
 * Covers the news posters of the menu, from the raw record a server sends to the poster a player
 * taps. The first tests turn records and collections into banners without any scene. The others
 * fill the catalogue, load the menu and then change an event, a singer or a week while it runs,
 * expecting the poster to follow without a reload. The last two look at the full-screen banner and
 * at weeks that advertise other games.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Selection;

namespace Lanternfall.Game.Tests.Events;

public sealed class NewsTests : MenuTest
{
    [Theory]
    [InlineData("home-banner", "", 1, typeof(HomeAdsBanner), "FreePlay")]
    [InlineData("local", "", 1, typeof(LocalAdsBanner), "FreePlay")]
    [InlineData("local", "character", 1, typeof(LocalAdsBanner), "character")]
    [InlineData("support", "character", 0, typeof(SupportAdsBanner), "StoryMode")]
    [InlineData("of-next-year", "character", 1, typeof(EmptyBanner), "")]
    public void ABannerIsOfItsKind(string kind, string name, int type, Type made, string screen)
    {
        // The text is verbatim, so it holds a backslash and an n, which ToBanner has to turn into
        // a line break. An empty screen name falls back to the number: 1 gives FreePlay. A support
        // banner goes by the number even when a name is there, so 0 gives StoryMode. An unknown
        // kind yields an EmptyBanner that drops screen and text instead of failing.
        var raw = new RawCloudAdsBanner
        {
            adsId = kind,
            screenName = name,
            screenType = type,
            text = @"One\nTwo",
        };
        var banner = raw.ToBanner();
        Assert.IsType(made, banner);
        Assert.Equal(screen, banner.screenType);
        Assert.Equal(screen == "" ? "" : "One\nTwo", banner.Content);
    }

    [Fact]
    public void WhatWasTappedComesLast()
    {
        // Only b is marked, so it moves behind c, while a and c keep the order in which they came.
        LocalStoreHub.Instance.GetAdsBannerStorage().MarkBannerClicked("b");
        var collection = new CloudAdsBannerCollection
        {
            banners =
            [
                .. "abc".Select(id => new RawCloudAdsBanner
                {
                    id = id.ToString(),
                    adsId = "home-banner",
                }),
            ],
        };
        Assert.Equal(
            ["a", "c", "b"],
            collection.GetBannersOfKind<HomeAdsBanner>().Select(one => one.Id)
        );
    }

    /// <summary>
    /// An empty date does not count as expired, but text that cannot be read as a date does, so a
    /// damaged record is treated like an old one.
    /// </summary>
    [Theory]
    [InlineData("", false)]
    [InlineData("yesterday or so", true)]
    [InlineData("01/01/2020 00:00:00", true)]
    [InlineData("01/04/2027 00:00:00", false)]
    public void ACollectionGrowsOld(string date, bool isExpired) =>
        Assert.Equal(isExpired, new CloudAdsBannerCollection { savedDate = date }.Expired);

    [Fact]
    public void ATappedBannerLeadsWhereItSays()
    {
        GameConfig.EVENT_SYSTEM_ENABLE = 0;
        Catalogue("town/market: a1", "town/garden: b1", "moon/gate: c1").localAdsBanners =
        [
            new()
            {
                id = "songs",
                adsId = "local",
                screenId = "moon",
                screenType = (int)ModeSelectSubScreen.FreePlay,
            },
            new()
            {
                id = "story",
                adsId = "local",
                screenId = "garden",
                screenType = (int)ModeSelectSubScreen.StoryMode,
            },
        ];
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play(3);
        var news = Find<LocalAdsBannerItemController>();
        Assert.Equal("songs", news.currentBanner!.Id);
        // Going back from the first of two banners wraps round to the last.
        news.OnPrevious();
        Assert.Equal("story", news.currentBanner!.Id);
        news.OnClickLocal();
        Assert.True(Menu.storyScreen.IsActive);
        // For a story banner the screenId names a week, so the tap has to select garden as well as
        // open the screen.
        Assert.Equal("garden", Level.Catalogue.GetWeekId(Level.Play.Week));

        Menu.CloseSubScreen();
        // Closing the screen brings the other banner to the front, so the second tap takes the
        // other way, into free play.
        Assert.Equal("songs", news.currentBanner!.Id);
        news.OnClickLocal();
        Assert.True(Menu.songScreen.IsActive);
        Assert.Equal(GameMode.FreePlay, Level.Play.Mode);
    }

    [Fact]
    public void AnEventThatEndsLeavesThePosterWhileThePlayerLooks()
    {
        // The event has no banner of its own in the list. While it runs, the poster makes one that
        // carries the event's id as its screenId and shows it ahead of the listed "songs".
        var live = new EventDataMaster
        {
            eventId = "moths",
            eventType = EventMasterType.REGULAR,
            startTime = "01/01/2027 09:00:00AM",
            endTime = "01/08/2027 09:00:00AM",
        };
        var catalogue = Catalogue("town/market: a1");
        catalogue.localAdsBanners = [new() { id = "songs", adsId = "local" }];
        catalogue.eventDataMasters.Add(live);
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play(3);
        var news = Find<LocalAdsBannerItemController>();
        Assert.Equal("moths", ((LocalAdsBanner)news.currentBanner!).screenId);
        // The catalogue holds this same object, so the new end reaches the open menu directly. The
        // date is already past, and the poster must notice that by itself while the menu goes on.
        live.endTime = "01/02/2027 09:00:00AM";
        Play(100);
        Assert.Equal("songs", news.currentBanner!.Id);
    }

    [Fact]
    public void ASingerWhoHasBeenWonIsNoNewsAnyMore()
    {
        GameConfig.EVENT_SYSTEM_ENABLE = 0;
        Catalogue("town/market: a1").localAdsBanners =
        [
            new()
            {
                id = "meet-gale",
                adsId = "local",
                screenName = "character",
                screenId = "gale",
            },
            new() { id = "songs", adsId = "local" },
        ];
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play(3);
        var news = Find<LocalAdsBannerItemController>();
        Assert.Equal("meet-gale", news.currentBanner!.Id);
        // The singer is won while the menu is open. Her banner was first in the list and has to
        // give way to the next one without a new scene.
        LocalProgressStore.SetCharacterUnlock("", "gale", 1);
        Play(100);
        Assert.Equal("songs", news.currentBanner!.Id);
    }

    [Fact]
    public void AWayToPlayIsNoNewsBeforeItIsOpen()
    {
        GameConfig.EVENT_SYSTEM_ENABLE = 0;
        Catalogue("town/market: a1", "town/garden: b1").localAdsBanners =
        [
            new()
            {
                id = "letters",
                adsId = "local",
                screenName = "Challenge",
            },
            new() { id = "songs", adsId = "local" },
        ];
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play(3);
        var news = Find<LocalAdsBannerItemController>();
        // The Challenge banner is listed first but passed over as long as that way to play is
        // closed.
        Assert.Equal("songs", news.currentBanner!.Id);
        // Opening the second week in story mode is what opens the challenge, and the banner then
        // takes its place at the front.
        Level.Story.Open(1, GameMode.StoryMode);
        Play(100);
        Assert.Equal("letters", news.currentBanner!.Id);
    }

    [Fact]
    public void TheFullScreenIsFilledOnceFromTheRemoteValues()
    {
        new GameObject("config").Add<RemoteConfig>();
        Play(3);
        GameConfig.USE_OWN_ADS_BANNER = GameConfig.IS_GET_BANNER_FROM_SECOND_NETWORK = 1;
        GameConfig.IS_CALL_API_REQUEST = GameConfig.LOAD_LAST_REMOTE_CONFIG_FROM_MEMORY = 1;
        World.Preferences.SetText(
            "banner",
            """{ "list": [{ "gameId": "Android", "adsId": "home-fullscreen", "text": "Hello" }] }"""
        );
        // Each call builds a new layer and a new place. The stored record is still there at the
        // second call, so the empty answer comes from the banner having been shown before.
        Assert.Equal("Hello", Show());
        Assert.Equal("", Show());

        string Show()
        {
            var layer = new GameObject("layer");
            var place = BannerPoster.AddPlace(new("home"), new(580, 330), "home-fullscreen", layer);
            Play(3);
            // A layer that stays switched off is reported as an empty text, whatever its label
            // holds.
            return layer.IsSwitchedOn ? place.text.Text : "";
        }
    }

    [Fact]
    public void WeeksOfOtherGamesFollowOurOwn()
    {
        Catalogue("town/market: a1", "town/garden: b1");
        BannerAds.listWeekBanner = [new() { week = "Far" }, new() { week = "Farther" }];
        Open(ModeSelectSubScreen.StoryMode);
        var weeks = WeekSelect.ins!;
        // Starts at the last of our own two weeks. Four steps then pass both foreign weeks and
        // wrap round to market and garden, and the advert must be visible on the foreign ones
        // alone.
        weeks.SelectWeek(1);
        var seen = new List<string>();
        for (int i = 0; i < 4; i++)
        {
            weeks.NextWeek();
            seen.Add($"{weeks.currentWeek!.Text} {weeks.bannerAds!.gShow.IsActive}");
        }
        Assert.Equal(["FAR True", "FARTHER True", "MARKET False", "GARDEN False"], seen);
    }
}
