/*
 * Tests the song lists of the menu: buying and opening songs, options, tabs, search, moving by
 * keys and what is remembered between screens. A test usually sets up a small catalogue, opens a
 * sub screen and then works on the list entries, popups or controllers directly. Results are read
 * from the shared state that the menu changes, mainly Level.Play for the coming game and
 * LocalProgressStore for coins and unlocked songs. Prices, configuration and stored values are set
 * before the action that reads them, and in several tests before the screen is opened.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.DeveloperTools;
using Lanternfall.Game.Duel;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Economy;

namespace Lanternfall.Game.Tests.Selection;

public sealed class FreePlayTests : MenuTest
{
    private const GameMode Free = GameMode.FreePlay;

    /// <summary>
    /// Looked up at each use, so that after another Open the controller is not one remembered from
    /// the screen before.
    /// </summary>
    private FreePlayController Screen => Find<FreePlayController>();

    private ListSongController List => Screen.listSongController;

    /// <summary>
    /// The pack ids in the order in which the tab bar shows them. Tabs that are not packs are left
    /// out, and a pinned pack appears twice: among the pinned ones and in its usual place.
    /// </summary>
    private string Tabs =>
        string.Join(
            ' ',
            Enumerable
                .Range(0, Screen.tabBar.GetNumberOfCells(Screen.tabBar.scroller))
                .Select(row => Screen.tabBar.GetCellView(Screen.tabBar.scroller, row, 0))
                .Select(cell => ((FreePlayTabHeaderNew)cell).data!)
                .Where(tab => tab.type == ListSongController.MOD_SONGS)
                .Select(tab => tab.modId)
        );

    /// <summary>
    /// The price is 500 - 380 = 120, so 119 coins are just one too few.
    /// </summary>
    [Theory]
    [InlineData(500, 380, true)]
    [InlineData(119, 119, false)]
    public void ASongIsPaidOnceHoweverOftenOnePresses(int coins, int left, bool isBought)
    {
        // Each text gives a pack, a week within it and the songs in their order. The pack's name
        // is what the tabs use as id, and each text counts as one week of the story.
        Catalogue("town/a: a0 a1 a2 a3 a4 sold a6");
        Open(ModeSelectSubScreen.FreePlay);
        LocalProgressStore.SetPlayerCoin(coins);

        var entry = Entry("sold");
        // With enough coins the purchase is gone through twice and the button is pressed a third
        // time, yet 120 coins may go only once. With too few, only the bare press below is made.
        for (int yes = 0; yes < 2 && isBought; yes++)
            Seller.Ask(entry.OnClickUnlockByCoin);
        entry.OnClickUnlockByCoin();
        WaitForTheSong();

        Assert.Equal(left, LocalProgressStore.GetPlayerCoin());
        // Buying in one mode opens the song in every listed mode, not just in the one where it was
        // paid.
        foreach (var way in GameModes.Where(mode => mode.IsListed))
            Assert.Equal(
                isBought,
                LocalProgressStore.IsSongUnlocked(way, Level.Songs.Find("sold")!)
            );
        Assert.Equal(isBought, Scene == SceneController.SCENE_GAME);
    }

    [Theory]
    [InlineData(ModeSelectSubScreen.FreePlay)]
    [InlineData(ModeSelectSubScreen.StoryModeNoteUp)]
    public void LooksLeadBackToTheSongsThatTheyWereOpenedFrom(ModeSelectSubScreen songs)
    {
        Catalogue("town/a: a0 a1");
        Open(songs);
        BoostItemUI.Instance.OnClickListMaps();
        Play(2);
        Assert.Equal(nameof(ModeSelectSubScreen.character), Menu.currentSubScene);
        Menu.CloseLooks();
        Assert.Equal(songs.ToString(), Menu.currentSubScene);
        Assert.True(BoostItemUI.Instance.content!.IsActive);
        // Closed by hand first, so that the last check can tell whether leaving the looks opens
        // the boosts again. It may do so only if a song screen was there before.
        BoostItemUI.Instance.Close();
        Menu.CloseSubScreen();
        Menu.OpenSubScreen(nameof(ModeSelectSubScreen.character));
        Menu.CloseLooks();
        Assert.Equal("", Menu.currentSubScene);
        Assert.False(BoostItemUI.Instance.content!.IsActive);
    }

    [Theory]
    [InlineData(ModeSelectSubScreen.FreePlay)]
    [InlineData(ModeSelectSubScreen.FreePlayLandscape)]
    public void OnlyThePlayerChangesHowHardAllSongsAre(ModeSelectSubScreen screen)
    {
        Catalogue("town/a: a0 a1");
        Open(screen);
        Find<SelectMode>().NextMode();
        var chosen = Level.Play.Difficulty;
        Entry("a0").Get<Button>()!.Press();
        SongOptionPopup.ins!.selectMode.NextMode();
        // The popup's choice is held back until Play. It then counts for that game, and GoOn
        // brings back the difficulty chosen on the list.
        Assert.Equal(chosen, Level.Play.Difficulty);
        SongOptionPopup.ins.Play();
        Assert.NotEqual(chosen, Level.Play.Difficulty);
        Level.Play.GoOn();
        Assert.Equal(chosen, Level.Play.Difficulty);

        // As songs do that are always the same.
        Level.Play.Begin(new(Free, "a0") { Difficulty = GameDifficulty.hell });
        // A start may carry its own difficulty. Opening the list again must not take it for the
        // player's choice.
        Open(screen);
        Assert.Equal(chosen, Level.Play.Difficulty);
    }

    [Fact]
    public void NewSongsAreOfferedOnceThePlayerIsFreeAndOnlyWhereSongsAre()
    {
        Catalogue("town/a: a0 a1");
        Open(ModeSelectSubScreen.FreePlay);
        SceneLoading.Instance.StartLoading();
        // The question is asked while loading is under way and has to wait for its end. Nobody
        // answers it, so the callback must not run at all.
        NewSongsQuestion.Ask(List, () => Assert.Fail());
        Play(20);
        Assert.False(CommonPopup.ins.IsOpen);
        SceneLoading.Instance.EndLoading();
        Play(20);
        Assert.True(CommonPopup.ins.IsOpen);
        // Leaving the songs takes the open question away with them.
        Menu.CloseSubScreen();
        Play(2);
        Assert.False(CommonPopup.ins.IsOpen);
    }

    /// <summary>Whatever screen is open, and however the songs are listed.</summary>
    [Fact]
    public void DevelopersCanOpenAllSongsOfFreePlay()
    {
        Catalogue("town/a: a0 a1 a2 a3 a4 sold a6");
        Open(ModeSelectSubScreen.FreePlay);
        // The search leaves a narrowed list behind and the screen is closed, so the command cannot
        // rely on the entries that are shown.
        List.OnSearchSong("sold");
        Menu.CloseSubScreen();
        // Only reading the instance matters here, and it has to come before the command is run.
        _ = DebugList.Instance;
        DebugConsole.Run("uas");
        Menu.OpenSubScreen(nameof(ModeSelectSubScreen.FreePlay));
        Play(5);
        Assert.True(Entry("sold").isUnlocked);
    }

    [Fact]
    public void ASongThatCannotBeHadCostsNothing()
    {
        // Index 5 is the song called sold. It is still listed, but buying it must neither take
        // coins nor leave the menu.
        Catalogue("town/a: a0 a1 a2 a3 a4 sold a6").listSong[5].isIncludeInBuild = false;
        Open(ModeSelectSubScreen.FreePlay);
        LocalProgressStore.SetPlayerCoin(500);

        Seller.Ask(Entry("sold").OnClickUnlockByCoin);
        WaitForTheSong();

        Assert.Equal(500, LocalProgressStore.GetPlayerCoin());
        Assert.Equal(SceneController.SCENE_MODE_SELECT, Scene);
    }

    /// <summary>New songs may have come into the list meanwhile.</summary>
    [Fact]
    public void ThePlayerBuysNoOtherSongThanHeWasAskedAbout()
    {
        Catalogue("town/a: a0 a1 a2 a3 a4 sold a6 a7 a8 a9 dear");
        Open(ModeSelectSubScreen.FreePlay);
        LocalProgressStore.SetPlayerCoin(5000);
        var entry = Entry("sold");
        entry.OnClickUnlockByCoin();
        // The same entry is filled with another song between the question and the answer. The
        // confirmation then fits neither song, so all 5000 coins have to remain.
        entry.SetInfo("10", Level.Songs.Find("dear")!, 0, isFavourite: false, isOpen: false, 0);

        ShopConfirmPurchasePopup.ins.OnClickButtonPurchase();
        WaitForTheSong();

        Assert.Equal(5000, LocalProgressStore.GetPlayerCoin());
    }

    [Fact]
    public void ChanceBuysOnlyWhenNothingIsOpen()
    {
        Catalogue("town/a: a0 a1 a2 a3 a4 sold", "lake/b: b0");
        Open(ModeSelectSubScreen.FreePlay);
        LocalProgressStore.SetPlayerCoin(500);
        // The search leaves only a locked song, so chance finds nothing open to choose from and
        // asks for a purchase: 500 - 120 = 380.
        List.OnSearchSong("sold");
        Seller.Ask(List.OnClickPlayRandomSong);
        WaitForTheSong();
        Assert.Equal(("sold", 380), (Level.Play.Song!.id, LocalProgressStore.GetPlayerCoin()));
    }

    /// <summary>A live event counts its weeks for itself.</summary>
    [Fact]
    public void AnEntryTellsTheWeekOfTheStoryThatTheSongIsSungIn()
    {
        Catalogue("town/a: a0 a1", "lake/b: b0").listSong[1].isFreePlayOnly = true;
        Open(ModeSelectSubScreen.FreePlay);
        // The index counts through the whole list, which makes b0 the third entry, while the week
        // counts the weeks of the story from 1. A song for free play only shows no week.
        Assert.Equal(("3", "Week 2"), (Entry("b0").indexTxt!.Text, Entry("b0").weekText!.Text));
        Assert.False(Entry("a1").weekText!.GameObject.IsActive);
        // The copy claims week 7, but the answer is 1, counted from 0: the week is found by the
        // song and not by its own number.
        Assert.Equal(1, Level.Catalogue.FindStoryWeek(new Song(Entry("b0").song!) { week = 7 }));
    }

    [Fact]
    public void ASearchFromElsewhereIsSeenAndCanBeTakenBack()
    {
        Catalogue("town/a: a0 a1", "lake/b: b0");
        Open(ModeSelectSubScreen.FreePlay);
        // What follows the underscore is the text to search for. It has to stand in the field as
        // well, and closing the field brings back all three songs.
        Menu.OpenSubScreen("search_b0");
        Play(5);
        Assert.Equal(("b0", 1), (Screen.tabBar.searchInputField!.Value, List.Shown.Count()));
        Screen.tabBar.CloseSearchContainer();
        Assert.Equal(3, List.Shown.Count());
    }

    [Fact]
    public void ASongByChanceBeginsLikeThoseThatAreChosen()
    {
        Catalogue("town/a: a0");
        Level.Play.ChooseDifficulty(GameDifficulty.easy);
        Open(ModeSelectSubScreen.TwoBrawler);
        List.OnClickPlayRandomSong();
        // In a duel the characters are still to be picked, so chance opens the same panel as a
        // press on an entry and starts nothing yet.
        Assert.True(TwoBrawlerSongUIDetail.ins!.container.IsActive);
        Assert.Equal("a0", List.chosen!.id);

        Menu.OpenSubScreen(nameof(ModeSelectSubScreen.CharacterTest));
        Play(2);
        List.OnClickPlayRandomSong();
        // Easy was chosen above, but a song started by chance here is played on hard.
        Assert.Equal(GameDifficulty.hard, Level.Play.Difficulty);
    }

    [Fact]
    public void DiceThatRollForOneDuelLeaveTheNextOneAlone()
    {
        Catalogue("town/a: a0 a1");
        Open(ModeSelectSubScreen.TwoBrawler);
        var pick = TwoBrawlerSongUIDetail.ins!;
        pick.Show(Entry("a0"));
        pick.SelectRandomCharacter();
        pick.SelectCharacter2();
        // The dice are still rolling for the first side, which therefore stays chosen although the
        // second was selected.
        Assert.True(TwoBrawlerSongUIDetail.IsFirstChosen);
        pick.Hide();

        pick.Show(Entry("a1"));
        pick.SelectCharacter2();
        // A roll that outlived Hide would turn the choice back to the first side at some later
        // step, so one look right after the selection would not be enough.
        for (int i = 0; i < 200; i++)
        {
            Play();
            Assert.False(TwoBrawlerSongUIDetail.IsFirstChosen);
        }
    }

    [Theory]
    [InlineData(ModeSelectSubScreen.TwoBrawler, true)]
    [InlineData(ModeSelectSubScreen.CharacterTest, false)]
    public void HelpIsOfferedOnlyForSongsThatTakeAny(ModeSelectSubScreen screen, bool isOffered)
    {
        Catalogue("town/a: a0");
        Open(screen);
        Assert.Equal(isOffered, Screen.help!.IsActive);
    }

    [Fact]
    public void ComesBackToTheTabAndTheRow()
    {
        // Thirty songs in the first pack and one in the second, so the counts below tell the
        // pack's tab (30) from the list of all songs (31).
        Catalogue("town/a: " + string.Join(' ', Enumerable.Range(0, 30)), "lake/b: b0");
        Open(ModeSelectSubScreen.FreePlay);
        Screen.SelectListSong(ListSongController.MOD_SONGS, force: false, "town", 0);
        List.scroller.JumpTo(12);
        // The practice screen must not take over the tab chosen in free play, and the visit there
        // must not lose tab or row.
        Open(ModeSelectSubScreen.PracticeFreePlay);
        Assert.Equal(31, List.Shown.Count());
        Open(ModeSelectSubScreen.FreePlay);
        Assert.Equal((30, 12), (List.Shown.Count(), List.scroller.FirstVisibleRow));
    }

    [Fact]
    public void TheFirstPackMovesAwayFromWhereItsPinAppears()
    {
        Catalogue("town/a: a0", "lake/b: b0", "hill/c: c0");
        Open(ModeSelectSubScreen.FreePlay);
        Screen.SelectListSong(ListSongController.MOD_SONGS, force: false, "town", 0);
        Play(20);
        // Above 0 means that the bar has moved on from its start. The steps before give it time to
        // do so.
        Assert.True(Screen.tabBar.scroller.Position.X > 0);
    }

    [Fact]
    public void PinnedPacksStandFirstInTheOrderOfPinning()
    {
        Catalogue("town/a: a0", "lake/b: b0", "hill/c: c0");
        Open(ModeSelectSubScreen.FreePlay);
        // Pinning is a switch: the second press on town takes its pin away. That leaves hill and
        // lake, in the order of pinning, in front of the usual town, lake, hill.
        foreach (var pack in new[] { "hill", "town", "lake", "town" })
        {
            Screen.SelectListSong(ListSongController.MOD_SONGS, force: false, pack, 0);
            Screen.tabBar.OnClickPinModButton();
        }
        Assert.Equal("hill lake town lake hill", Tabs);
        // Each way to play has its own.
        Open(ModeSelectSubScreen.FreePlayLandscape);
        Assert.Equal("town lake hill", Tabs);
        Open(ModeSelectSubScreen.FreePlay);
        Assert.Equal("hill lake town lake hill", Tabs);
    }

    /// <summary>
    /// Case and marks are ignored, and so is the stroke of Đ, which is no separate mark in Unicode.
    /// Hits in the title come before hits in the singer: "dem trang" gives moon first although boat
    /// stands first in the list. The id is searched too, which is how "boat" is found.
    /// </summary>
    [Theory]
    [InlineData("dem trang", "moon boat")]
    [InlineData("ĐÊM", "moon boat")]
    [InlineData("lan", "boat")]
    [InlineData("boat", "boat")]
    [InlineData("sun", "")]
    public void FindsVietnameseTitlesWithoutTheirMarks(string text, string ids)
    {
        var search = new SongSearch([
            new Song
            {
                id = "boat",
                songName = "Thuyền",
                singer = "Lan Đêm Trăng",
            },
            new Song
            {
                id = "moon",
                songName = "Đêm Trăng Sáng",
                singer = "Hoà",
            },
        ]);
        Assert.Equal(ids, string.Join(' ', search.Find(text).Select(song => song.id)));
    }

    [Fact]
    public void AnotherWayToPlayASongIsOpenedOnceByAnAdvert()
    {
        Catalogue("town/a: a0");
        // With 0 the options begin locked, so the plain way can be played while any other one
        // shows the hint in place of the button.
        GameConfig.UNLOCK_CUSTOM_SONG_OPTION_DEFAULT = 0;
        Open(ModeSelectSubScreen.FreePlay);
        var options = SongOptionPopup.ins!;
        options.Show(Level.Songs.Find("a0")!, Free);
        Assert.Equal((true, false), (options.buttonPlay!.IsActive, options.guideText!.IsActive));
        options.noteUp.Value = true;
        Assert.Equal((false, true), (options.buttonPlay!.IsActive, options.guideText!.IsActive));
        options.PlayWithAds();
        Adverts.Watch(World);
        options.Show(Level.Songs.Find("a0")!, Free);
        // The advert was watched for another option, yet this one needs none: the song's options
        // are opened together. The mode chosen before is kept too.
        options.botPlay.Value = true;
        Assert.True(options.buttonPlay!.IsActive);
        Assert.Equal(GameMode.FreePlayNoteUp, Level.Play.Mode);
    }

    [Fact]
    public void OptionsCountForTheirSongAlone()
    {
        Catalogue("town/a: a0 a1").listSong[0].isFreePlayOnly = true;
        Level.Play.ChooseDifficulty(GameDifficulty.hard);
        Open(ModeSelectSubScreen.FreePlay);
        var options = SongOptionPopup.ins!;
        options.Show(Level.Songs.Find("a0")!, Free);
        // A song for free play only cannot be played with notes going up, so the whole row around
        // the switch is hidden.
        Assert.False(options.noteUp.GameObject.Parent!.IsActive);
        options.Play();
        // Playing from the popup with nothing changed counts as an ordinary start.
        Assert.False(Level.Play.Start.IsCustomised);
        options.botPlay.Value = true;
        (options.startTime.Value, options.endTime.Value) = ("10", "30");
        options.Play();
        Assert.Equal(
            (true, true, 10, 30),
            (
                Level.Play.Start.IsCustomised,
                Level.Play.Start.PlaysItself,
                Level.Play.Start.From,
                Level.Play.Start.To
            )
        );
        // A start from the entry goes past the popup, so neither playing by itself nor the part
        // from 10 to 30 may carry over.
        Entry("a1").StartSong();
        Assert.Equal(
            (false, false, 0),
            (Level.Play.Start.IsCustomised, Level.Play.Start.PlaysItself, Level.Play.Start.From)
        );
    }

    [Theory]
    [InlineData("a0", 0)]
    [InlineData("b0", 1)]
    public void OptionsLeadToTheWeekOfTheSongHoweverFarThePlayerGot(string song, int week)
    {
        Catalogue("town/a: a0", "town/b: b0", "town/c: c0");
        // The story stands at the third week, counted from 0, so a result of 0 or 1 can only come
        // from the song.
        Level.Story.Open(2, GameMode.StoryMode);
        Open(ModeSelectSubScreen.FreePlay);
        SongOptionPopup.ins!.Show(Level.Songs.Find(song)!, Free);
        SongOptionPopup.ins.OpenStoryMode();
        Assert.Equal(week, Level.Play.Week);
    }

    /// <summary>As keys do, which never make the list move.</summary>
    [Fact]
    public void WhatLiesBelowTheLastSongIsSeenHoweverOneCameThere()
    {
        Catalogue("town/a: " + string.Join(' ', Enumerable.Range(0, 20).Select(i => "a" + i)));
        Open(ModeSelectSubScreen.FreePlay);
        Assert.False(List.btnGoToTop!.IsActive);
        // The position is set directly, without any scrolling by the player, and the button has to
        // follow all the same.
        List.scroller.Position = List.scroller.Range;
        Assert.True(List.btnGoToTop.IsActive);
        List.scroller.Position = default;
        Assert.False(List.btnGoToTop.IsActive);
    }

    [Fact]
    public void ArrowsLeadFromAPriceToWhatPlaysTheSongsAroundIt()
    {
        Catalogue("town/a: a0 a1 a2 a3 a4 sold a6");
        Open(ModeSelectSubScreen.FreePlay);
        Play(100);
        Press(Key.DownArrow, Key.RightArrow, Key.RightArrow);
        // The first keys lead to a0, and five steps down from there reach index 5, the locked
        // song.
        for (int i = 0; i < 5; i++)
            Press(Key.DownArrow);
        AssertAt(Entry("sold").unlockByCoinObject);
        Press(Key.DownArrow);
        // In the column of play buttons a locked row offers its price instead. The cursor has to
        // get from one kind of button to the other, both downwards and upwards.
        AssertAt(Entry("a6").unlockGroup);
        Press(Key.UpArrow, Key.UpArrow);
        AssertAt(Entry("a4").unlockGroup);

        // Each key goes down and up with a step after each, so that every press counts as one of
        // its own, also when a key comes twice in a row.
        void Press(params Key[] keys)
        {
            foreach (var key in keys)
            {
                World.Input.Keys.Report(key, isDown: true);
                Play();
                World.Input.Keys.Report(key, isDown: false);
                Play();
            }
        }

        void AssertAt(GameObject? button) =>
            Assert.Equal(button, World.Presses.Cursor.Chosen!.GameObject);
    }

    [Fact]
    public void SongsFollowTheDirectionOfTheSettingsWhereItIsOpen()
    {
        Catalogue("town/a: a0 a1").listSong[1].isFreePlayOnly = true;
        GameConfig.UNLOCK_CUSTOM_SONG_OPTION_DEFAULT = 0;
        SettingController.CurrentNoteDirection = 1;
        Open(ModeSelectSubScreen.FreePlay);
        Entry("a0").StartSong();
        // The direction asks for notes going up, but while the options are locked the song starts
        // in the plain mode.
        Assert.Equal(Free, Level.Play.Mode);

        GameConfig.UNLOCK_CUSTOM_SONG_OPTION_DEFAULT = 1;
        Entry("a0").StartSong();
        Assert.Equal(GameMode.FreePlayNoteUp, Level.Play.Mode);
        Entry("a1").StartSong();
        // Unlocked options do not help a song that is for free play only.
        Assert.Equal(Free, Level.Play.Mode);
    }

    [Fact]
    public void ANewDifficultyLeavesWhomThePlayerSings()
    {
        Catalogue("town/a: marrowbeat");
        Open(ModeSelectSubScreen.PracticeFreePlay);
        var side = Entry("marrowbeat").swapCharacterSelect!;
        side.SelectChar2();
        // Fills the visible entries again, as after a change to the list. The side chosen before
        // must survive that.
        List.scroller.RefreshVisible();
        Assert.True(side.isSwapCharacter);
    }

    /// <summary>Each advert is good for one game. What is counted has the names that it always had.</summary>
    [Theory]
    [InlineData(ModeSelectSubScreen.FreePlayShotting)]
    [InlineData(ModeSelectSubScreen.CharacterTest)]
    public void AnAdvertForAnotherGameIsCountedUnderAnotherNameThanItsStart(
        ModeSelectSubScreen screen
    )
    {
        Catalogue("town/a: a0 a1 a2 a3 a4 sold a6");
        // One advert is not enough to unlock the song for good, but it pays for one game, so a
        // start is logged while the count stands at 1.
        GameConfig.NUMBER_ADS_TO_UNLOCK_SONG = 2;
        Open(screen);

        Entry("sold").viewAdsToUnlock();
        Adverts.Watch(World);

        var log = File.ReadAllText(Path.Combine(World.Data.Path, "analytics.log"));
        // The two names are spelled differently and compared letter by letter, for both screens.
        // Making them alike would split what was counted before from what comes after.
        Assert.Contains("\"ShottingGameFreePlay:WatchAds:sold\"", log);
        Assert.Contains("\"ShootingGameFreePlay:PlaySong:sold\"", log);
        Assert.Equal(1, LocalProgressStore.GetAdsWatchedForSong(Level.Play.Mode, "sold"));
    }

    /// <summary>
    /// Looks only among the entries that the list holds at the moment. It throws if the song is not
    /// there or is there twice, so the right screen and tab have to be open first.
    /// </summary>
    private SongUI Entry(string id) =>
        List.scroller.Cells.OfType<SongUI>().Single(entry => entry.song?.id == id);
}
