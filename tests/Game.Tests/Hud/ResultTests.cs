/*
 * Checks the screen after a song: which ways on it offers, what it pays and unlocks, how it names
 * new bests and how a cleared week leads on. A test begins a song on the shared Level, sets locks,
 * prices or scores, and then calls Finish, which stores the outcome and loads the result scene.
 * Only after that do Scene and Popup give something to press and read. The order matters, because
 * Finish works out from the song being played whether a week was cleared.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Tests.Network;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Economy;
using Lanternfall.Game.Tests.Songs;

namespace Lanternfall.Game.Tests.Hud;

public sealed class ResultTests : LevelTest
{
    public ResultTests()
    {
        World.Scenes.Define(ResultScene.Definition);
        // The neighbouring scenes are empty, since the tests only ask which of them was reached.
        foreach (
            var name in new[] { SceneController.SCENE_GAME, SceneController.SCENE_MODE_SELECT }
        )
            World.Scenes.Define(new SceneDefinition(name, _ => { }));
        // Finish loads another scene, and the level with its song and score has to outlive the
        // change.
        Level.GameObject.KeepAcrossScenes();
        // Three weeks with 2, 1 and 1 songs: a2, b1 and c1 each end their week, and c1 the whole
        // story.
        Catalogue("town/a: a1 a2", "lake/b: b1", "hill/c: c1");
    }

    private static GameResultSceneController Scene => GameResultSceneController.ins!;

    /// <summary>
    /// Looked up at every use, so it follows the scene that the latest Finish has loaded.
    /// </summary>
    private static GameResultPopup Popup => Scene.gGameResult!.Get<GameResultPopup>()!;

    /// <summary>
    /// The unlock type matters only if a won song has a locked successor: 1 offers UnlockAndNext, 2
    /// offers coins, 0 offers both. A lost song offers practice instead of the next one.
    /// </summary>
    [Theory]
    [InlineData(GameMode.FreePlay, true, 1, false, "Home Next Replay")]
    [InlineData(GameMode.FreePlay, false, 1, false, "Home Replay Practice")]
    [InlineData(GameMode.FreePlay, true, 0, true, "Home Replay UnlockAndNext UnlockByCoinAndNext")]
    [InlineData(GameMode.FreePlay, true, 1, true, "Home Replay UnlockAndNext")]
    [InlineData(GameMode.FreePlay, true, 2, true, "Home Replay UnlockByCoinAndNext")]
    [InlineData(GameMode.StoryMode, true, 1, false, "Next")]
    [InlineData(GameMode.StoryMode, false, 1, false, "Home Replay Practice")]
    [InlineData(GameMode.Cloud, true, 1, false, "Replay CloudSongs")]
    public void OffersTheWaysOnThatAreOpen(
        GameMode mode,
        bool isWin,
        int unlockType,
        bool isNextLocked,
        string expected
    )
    {
        GameConfig.NUMBER_ADS_TO_UNLOCK_SONG = 3;
        // Everything is opened first and a2 locked again afterwards, so that only the row decides
        // about the next song. This has to be done before Finish, when the popup picks its
        // buttons.
        foreach (var song in Level.Songs.Listed)
            LocalProgressStore.SetSongUnlock(mode, song.id, 1);
        Level.Play.Begin(mode, "a1");
        if (isNextLocked)
            LocalProgressStore.SetSongUnlock(mode, "a2", 0);
        if (Level.Play.NextSong is { } next)
            next.unlockType = unlockType;
        Finish(isWin);
        // The names are joined in the order of this list, which the expected texts follow, not in
        // the order on the screen.
        var shown = new (string Name, GameObject? Button)[]
        {
            ("Home", Popup.btnHome),
            ("Next", Popup.btnNext),
            ("Replay", Popup.btnReplay),
            ("UnlockAndReplay", Popup.btnUnlockAndReplay),
            ("UnlockAndNext", Popup.btnUnlockAndNext),
            ("UnlockByCoinAndNext", Popup.btnUnlockByCoinAndNext),
            ("Practice", Popup.btnReplayPractice),
            ("CloudSongs", (Popup as CloudGameResult)?.gCloudResult),
        }.Where(way => way.Button?.IsActive == true);
        Assert.Equal(expected, string.Join(' ', shown.Select(way => way.Name)));
    }

    [Fact]
    public void ASongThatNobodySignedIsCalledByItsNameAlone()
    {
        Level.Play.Begin(GameMode.FreePlay, "a1");
        (Level.Play.Song!.singer, Level.Play.Song.songName) = ("", "Night Train");
        Finish(isWin: true);
        Assert.Equal("Night Train", Popup.txtSongName!.Text);
    }

    [Fact]
    public void TheKeysBeginAtTheWayHomeWhereTheNextSongIsNotOpen()
    {
        GameConfig.NUMBER_ADS_TO_UNLOCK_SONG = 3;
        Level.Play.Begin(GameMode.FreePlay, "a1");
        LocalProgressStore.SetSongUnlock(GameMode.FreePlay, "a2", 0);
        Level.Play.NextSong!.unlockType = 1;
        Finish(isWin: true);
        // The cursor makes its first choice when it appears. With the next song locked, that has
        // to be the way home.
        World.Presses.Cursor.Appear();
        Assert.Equal(Popup.btnHome, World.Presses.Cursor.Chosen?.GameObject);
    }

    [Fact]
    public void WhoWillNotWaitForTheNextSongCanStillChooseAnything()
    {
        int asked = 0;
        using var server = new LoopbackServer(
            (_, _) =>
            {
                // Counted in the server's handler, this tells the loop below that the download has
                // really been asked for.
                asked++;
                return null;
            }
        );
        var next = Level.Catalogue.Main!.listSong[1];
        // The next song is taken out of the build and given the local address, so going on has to
        // load it first.
        next.isIncludeInBuild = false;
        next.songUrlCollection.songUrls[(int)GameDifficulty.normal].assetUrl = server.Address;
        Level.Play.Begin(GameMode.FreePlay, "a1");
        Finish(isWin: true);
        // The second round shows that a skipped download leaves nothing behind that would block
        // another try.
        for (int i = 0; i < 2; i++)
        {
            Scene.NextLevel();
            // Round 0 waits for the first request and round 1 for the second. The sleep gives the
            // server real time, which playing frames alone does not, and the limit keeps a missing
            // request from hanging the test.
            for (int frame = 0; frame < 5000 && asked <= i; frame++)
            {
                Thread.Sleep(1);
                Play();
            }
            SceneLoading.Instance.OnClickSkip();
            Play(3);
            Assert.False(Scene.isOnTheWay || Scene.isChangingScene);
            // The skip must also leave the finished song as the current one, or a replay would
            // start the wrong song.
            Assert.Equal("a1", Level.Play.Song!.id);
        }
    }

    [Fact]
    public void ASongIsBoughtOnceHoweverOftenTheButtonIsPressed()
    {
        GameConfig.NUMBER_ADS_TO_UNLOCK_SONG = 3;
        Level.Play.Begin(GameMode.FreePlay, "a1");
        foreach (var song in Level.Songs.Listed)
            (song.unlockType, song.NumCoinUnlockRuntime) = (2, 100);
        Finish(isWin: true);
        // One coin short of the price of 100, so nothing may be taken.
        LocalProgressStore.SetPlayerCoin(99);
        Popup.OnClickButtonUnlockByCoinAndNext();
        Assert.Equal(99, LocalProgressStore.GetPlayerCoin());
        // Enough for two songs, so that paying twice would show as 50 instead of 150.
        LocalProgressStore.SetPlayerCoin(250);
        Seller.Ask(Popup.OnClickButtonUnlockByCoinAndNext);
        Popup.OnClickButtonUnlockByCoinAndNext();
        Assert.Equal(150, LocalProgressStore.GetPlayerCoin());
        Assert.Equal("a2", Level.Play.Song!.id);
    }

    /// <summary>
    /// The empty row is a player who leaves at once: the reward may not depend on any button, nor
    /// may a button pay it again.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("next")]
    [InlineData("next home")]
    [InlineData("next continue")]
    public void AClearedWeekIsThePlayersOnceWhereverHeGoes(string steps)
    {
        Level.Play.Begin(GameMode.StoryMode, "a2");
        Level.Score.Add(500, skipStoring: false);
        // Worked out before Finish, because the week is settled in there and its bonus paid.
        int coins = LocalProgressStore.GetPlayerCoin() + Level.WeekBonus.Coins;
        Finish(isWin: true);
        foreach (var step in steps.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (step == "next")
                Popup.OnClickBtnNext();
            else if (step == "home")
                Scene.OnBtnHomeClick();
            else
                Scene.OnBtnClearWeekClick();
            Play(100);
        }
        Assert.Equal(coins, LocalProgressStore.GetPlayerCoin());
        Assert.True(Level.Story.IsCleared(GameMode.StoryMode, 0));
        Assert.True(Level.Story.IsOpen(GameMode.StoryMode, 1));
        // Clearing week 0 opens the one after it and no more.
        Assert.False(Level.Story.IsOpen(GameMode.StoryMode, 2));
    }

    [Theory]
    [InlineData("b1", true)]
    [InlineData("c1", false)]
    public void AClearedWeekLeadsOnUntilTheStoryIsOver(string song, bool goesOn)
    {
        // The week has to fit the song before it begins, since both the end of the week and what
        // follows depend on it. After b1 comes c1 in the game scene; after c1 there is only the
        // mode selection.
        Level.Play.Week = Level.Songs.Find(song)!.week;
        Level.Play.Begin(GameMode.StoryMode, song);
        Finish(isWin: true);
        Popup.OnClickBtnNext();
        Play(100);
        Scene.OnBtnClearWeekClick();
        Play(300);
        Assert.Equal(
            goesOn ? SceneController.SCENE_GAME : SceneController.SCENE_MODE_SELECT,
            World.Scenes.Active.Name
        );
    }

    [Fact]
    public void TheSeasonGivesSingersUntilThePlayerHasThemAll()
    {
        GameConfig.EVENT_XMAS = 1;
        // With a single singer to win, unlocking him is enough to have them all.
        SelectedCharacterResource.Instance.boyfriends = new()
        {
            characterResources = [new() { id = "bobbin", canUnlockByAds = true }],
        };
        Level.Play.Begin(GameMode.StoryMode, "b1");
        Level.Play.Week = 1;
        Finish(isWin: true);

        Scene.ShowWeekClearScreen();
        Assert.Equal((true, false), Seen());
        LocalProgressStore.SetCharacterUnlock("", "bobbin", 1);
        // The scene is loaded afresh, so that the choice between the two screens is made again
        // with the singer unlocked.
        Finish(isWin: true);
        Scene.ShowWeekClearScreen();
        Assert.Equal((false, true), Seen());

        (bool Season, bool Usual) Seen() =>
            (Scene.gWeekClearXmas!.IsSwitchedOn, Scene.gWeekClear!.IsSwitchedOn);
    }

    [Fact]
    public void ALossOffersABoostThatWasNotUsedAndWaitsForTheAnswer()
    {
        Level.Play.Begin(GameMode.FreePlay, "a1");
        (ActiveBoosts.health, ActiveBoosts.ghostTap) = (true, true);
        // Health and ghost tap are remembered as used in the lost song and then cleared, which
        // leaves the lucky star as the boost to offer. Two are in stock, so that its use can be
        // seen.
        ActiveBoosts.Remember();
        ActiveBoosts.Reset();
        LocalProgressStore.SetBoostItemCount(BoostItemKind.LuckyStar, 2);
        Finish(isWin: false);
        Popup.OnClickBtnReplay();
        Play(100);
        var offer = Scene.itemLuckyStarBoostUseAutoPopup!;
        Assert.True(offer.IsActive);
        // The replay was pressed a hundred steps ago but must not start before the offer is
        // answered.
        Assert.NotEqual(SceneController.SCENE_GAME, World.Scenes.Active.Name);
        offer.Get<BoostOffer>()!.OnUse();
        Play(5);
        Assert.True(SceneLoading.CoversScreen);
        Play(100);
        Assert.Equal(SceneController.SCENE_GAME, World.Scenes.Active.Name);
        Assert.True(ActiveBoosts.luckyStar);
        // Using the offer takes one of the two and starts the song.
        Assert.Equal(1, LocalProgressStore.GetBoostItemCount(BoostItemKind.LuckyStar));
    }

    [Fact]
    public void TheWayHomeFromAWeekLeadsToTheOneThatItOpened()
    {
        Level.Play.Begin(GameMode.StoryMode, "a2");
        Finish(isWin: true);
        Scene.OnBtnHomeClick();
        // The song a2 ends week "a", so the selection must stand at "b" although the player never
        // went there.
        Assert.Equal("b", Level.Catalogue.GetWeekId(Level.Play.Week));
    }

    [Fact]
    public void WhoeverGoesOnDuringTheFeastOfAWeekComesToItsBill()
    {
        Level.Play.Begin(GameMode.StoryMode, "a2");
        Finish(isWin: true);
        Scene.ShowWeekClearScreen();
        var week = Scene.gWeekClear!.Get<WeekClearPopup>()!;
        int left = 0;
        Play(10);
        Assert.False(week.bill!.IsActive);
        // During the feast the first call only jumps ahead to the bill and drops the action, so
        // nobody misses what was won. Once the bill is open, the next call runs the action.
        week.PassOr(() => left++);
        Play(150);
        Assert.Equal((true, 0), (week.bill.IsActive, left));
        week.PassOr(() => left++);
        Assert.Equal(1, left);
    }

    /// <summary>
    /// A score equal to the stored best already counts as a new one. Null stands for a popup that
    /// has no sign for the song beside that for the total.
    /// </summary>
    [Theory]
    [InlineData(GameMode.FreePlay, 500, 500, true, null)]
    [InlineData(GameMode.FreePlay, 500, 600, false, null)]
    // The run may be a better one than ever before although this song was not, and the other way round.
    [InlineData(GameMode.StoryMode, 500, 600, true, false)]
    [InlineData(GameMode.StoryMode, 500, 400, false, true)]
    public void ANewBestIsCalledSoBesideTheNumberThatIsOne(
        GameMode mode,
        int score,
        int bestOfSong,
        bool isTotalBest,
        bool? isSongBest
    )
    {
        Level.Play.Begin(mode, "a2");
        // The best of the song is stored under free play even for the story rows, which compare it
        // there.
        LocalProgressStore.SetHighScoreIfHigher(GameMode.FreePlay, "a2", bestOfSong);
        // A total of 9000 is far above the 500 scored, so the run cannot be a best.
        if (mode == GameMode.StoryMode && !isTotalBest)
            LocalProgressStore.SetHighScoreIfHigher(mode, "mode-story", 9000);
        Level.Score.Add(score, skipStoring: false);
        DataTransaction.Instance.songScore = score;
        Finish(isWin: true);
        Play(10);
        Assert.Equal(isTotalBest, Popup.gNewHighScore!.IsSwitchedOn);
        Assert.Equal(isSongBest, Popup.gNewSongBest?.IsSwitchedOn);
    }

    [Fact]
    public void NothingOfAResultLiesBehindTheNeighboursNews()
    {
        Level.Play.Begin(GameMode.StoryMode, "a2");
        DataTransaction.Instance.coinBonus = 50;
        Finish(isWin: true);
        // The banner now takes a tenth of the width as its height: on a screen 1000 wide, the
        // lowest 100 must stay free.
        BannerArea.heightDevideWidth = 0.1f;
        Play(5);
        float foot = LowerEdge(Popup.container!.Parent!);
        Assert.InRange(LowerEdge(Popup.coinRewardInfo!.GameObject), foot, float.MaxValue);

        Scene.ShowWeekClearScreen();
        Play(5);
        var week = Scene.gWeekClear!;
        float news = week.Transform.Rectangle!.Width * BannerArea.heightDevideWidth;
        // The safe area has to begin at least a banner's height above the lower edge of the whole
        // screen.
        Assert.InRange(LowerEdge(week.SafeArea()) - LowerEdge(week), news, float.MaxValue);

        static float LowerEdge(GameObject part) => part.Transform.Rectangle!.WorldBounds.Min.Y;
    }

    [Fact]
    public void AnOpenResultFollowsTheLanguage()
    {
        Level.Play.Begin(GameMode.FreePlay, "a1");
        Finish(isWin: true);
        Play(300);
        Assert.Contains("Perfect", Popup.txtResult!.Text);
        // The language changes while the popup is open and nothing is loaded again, so the popup
        // has to rewrite its texts itself.
        SettingController.CurrentLanguage = Array.IndexOf(GameConfig.LANGUAGES_CODE, "de");
        Assert.Contains("Zugabe", Popup.gameResultText!.Text);
        Assert.Contains("Perfekt", Popup.txtResult.Text);
    }

    /// <summary>
    /// Both songs are won. Five hits of ten are just enough for the encore, four of ten are not.
    /// </summary>
    [Theory]
    [InlineData(5, 5, "Encore!")]
    [InlineData(4, 6, "Made it!")]
    public void NobodyAsksForMoreOfASongThatWasHardlySung(int hit, int missed, string expected)
    {
        Level.Play.Begin(GameMode.FreePlay, "a1");
        Finish(isWin: true, new() { perfectCount = hit, missCount = missed });
        Play(10);
        Assert.Contains(expected, Popup.gameResultText!.Text);
    }

    /// <summary>
    /// Ends the current song as won or lost and opens its result. Without a record it counts as a
    /// single perfect hit.
    /// </summary>
    private void Finish(bool isWin, GamePlayRecord? record = null)
    {
        var last = DataTransaction.Instance;
        last.gameResult = isWin ? SongResult.WIN : SongResult.LOSE;
        last.matchRecorder = record ?? new() { perfectCount = 1 };
        // Settled before the scene loads, so the result finds the week already paid. It is null
        // after a loss or in the middle of a week, as after a1.
        last.clearedWeek = isWin && Level.Play.EndsWeek ? ClearedWeek.Settle(Level) : null;
        World.Scenes.Load(SceneController.SCENE_GAME_RESULT);
        Play(3);
    }
}
