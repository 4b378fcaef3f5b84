/*
 * Checks how a song shares a wide window between its stage and its lanes, and what becomes of it
 * when the window is turned upright while it runs. A song that goes on in another shape is built
 * anew as a second Game, so these tests keep the old one in a variable and wait until Game is
 * another and plays. TurnUpright does this for several tests and returns the time in the music, by
 * which they judge whether the song went on from the same place. StartBattle sets up an online
 * match, and AssertLanesStandBesideTheStage holds the check of the wide layout.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Duel;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.WordGame;

namespace Lanternfall.Game.Tests.Gameplay;

/// <summary>
/// The window begins at 1280 by 720. A test that needs an upright one turns it to 540 by 960,
/// before the start if no rebuilding is wanted.
/// </summary>
public sealed class WideSongTests() : SongTest(new DriverOptions { Width = 1280, Height = 720 })
{
    [Theory]
    [InlineData(GameMode.StoryMode, "Game")]
    [InlineData(GameMode.FreePlay, "Game")]
    [InlineData(GameMode.PracticeFreePlay, "Game")]
    [InlineData(GameMode.FreePlayNoteUp, "GameDownToUp")]
    [InlineData(GameMode.Challenge, "GameChallenge")]
    [InlineData(GameMode.FreePlayLandscape, "GameLandscape")]
    public void EveryOrdinarySongHasAllOfAWideWindow(GameMode mode, string scene)
    {
        SkipLesson();
        Start(mode, "sparrow-hop");

        Assert.Equal(scene, Driver.World.Scenes.Active.Name);
        Assert.Equal(new Vector2(1280, 720), Driver.World.Screen.Size);
        AssertLanesStandBesideTheStage();
        Driver.Auto(true);
        Driver.Wait(14);
        // No misses alone would also be true if no note had come, so a few perfect hits are asked
        // for first.
        Assert.True(Game.Score.Tally.Perfect > 5);
        Assert.Equal(0, Game.Score.Tally.Miss);

        // The result page is upright even in a wide window: 720 * 9 / 16 = 405.
        Driver.Open("GameResult");
        Assert.Equal(new Vector2(405, 720), Driver.World.Screen.Size);
    }

    /// <summary>On a slow computer, who skips the opening is counted in while the song is still read.</summary>
    [Fact]
    public void ACameraThatMovesAlreadyIsFittedToTheWindowToo()
    {
        Driver.Play(new(GameMode.FreePlay, "sparrow-hop"));
        // The wait must end in the short gap where the music has its tempo but the loading still
        // runs. Once the loading is done, the pattern can't match any more.
        Driver.WaitFor(
            () => GameStatic.Game is { musicController.bpm: > 0, Loading.IsDone: false },
            "its music",
            10
        );
        // Started by hand while the loading runs, so that the camera is already moving when it is
        // fitted to the window.
        Game.StartRoutine(Game.LockFocusAtStart());
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 10);
        // The size may differ from the usual one by a twentieth: for a usual size of 4, anything
        // from 3.8 to 4.2 passes.
        Assert.InRange(Game.mapCamera!.size / Game.StageCamera.UsualSize, 0.95f, 1.05f);
    }

    [Theory]
    [InlineData(GameMode.FreePlay)]
    [InlineData(GameMode.FreePlayNoteUp)]
    [InlineData(GameMode.FreePlayLandscape)]
    public void ABoughtStarWaitsInTheLanesForItsKey(GameMode mode)
    {
        SkipLesson();
        // The boost has to be on before the song starts, because the star comes from it while the
        // song is set up and played.
        ActiveBoosts.SwitchOn(BoostItemKind.LuckyStar);
        Start(mode);
        Driver.WaitFor(() => FindStar() != null, "the star to come", 10);

        var star = FindStar()!;
        // That the star exists isn't enough: it has to lie in what the lanes' camera shows, or the
        // player would wait for something out of sight.
        Assert.True(Game.mainCamera.View.Contains(star.Transform.Position));
        Driver.Press(Key.LeftShift, 0.1);
        Assert.True(star.IsActivating());

        // Searches the world anew at each call, so the wait notices the star as soon as it is
        // there and gets null until then.
        LuckyStarBoostItem? FindStar() => Driver.World.FindFirst<LuckyStarBoostItem>();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.08f)]
    public void ABannerHidesNothingOfWhatASongPays(float banner)
    {
        Start();
        // One perfect hit and a bonus of coins give the result page a reward to show. Both are set
        // before the page opens, since it is built from them.
        DataTransaction.Instance.matchRecorder = new() { perfectCount = 1 };
        DataTransaction.Instance.coinBonus = 50;
        Driver.Open("GameResult");
        Driver.Wait(1);
        // Changed only when the page already stands, so the page has to make room while it is
        // open. The case 0 is the one without a banner.
        BannerArea.heightDevideWidth = banner;
        Driver.Wait(0.2);

        var popup = Driver.World.FindFirst<GameResultPopup>()!;
        var page = popup.GameObject.Find("page")!.Transform.Rectangle!;
        var won = popup.coinRewardInfo!.Transform.Rectangle!;
        // Checked first, because the place of a hidden reward would prove nothing.
        Assert.True(won.GameObject.IsActive);
        Assert.True(won.WorldBounds.Min.Y >= page.WorldBounds.Min.Y);
    }

    /// <summary>On a slow machine the singers talk, in front of a camera that came near, before all is loaded.</summary>
    [Fact]
    public void ATalkWhileLoadingLeavesTheStageInItsPlace()
    {
        SkipLesson();
        Start();
        // Taken from a song that has started in the usual way, as the measure for the second one.
        var usual = (Game.StageCamera.Place, Game.StageCamera.UsualSize);

        Driver.Play("marrowbeat", GameDifficulty.normal, GameMode.StoryMode);
        // Each round adds a long world frame to the driver's own, so the game's time runs ahead of
        // the loading and the talk begins too early. The limit of 100 ends the loop if the loading
        // never does.
        for (int i = 0; i < 100 && !Game.Loading.IsDone; i++)
        {
            Driver.Frame();
            Driver.World.RunFrame(1);
        }
        // Cuts short what is left of the opening, so that the song can begin within the limit
        // below.
        Driver.Press(Key.Escape, 0.05);
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 10);
        Assert.Equal(usual, (Game.StageCamera.Place, Game.StageCamera.UsualSize));
    }

    /// <summary>How the player taps other songs means nothing there.</summary>
    [Theory]
    [InlineData(GameMode.FreePlayShottingGame)]
    [InlineData(GameMode.CharacterTestV2)]
    [InlineData(GameMode.CharacterTest)]
    public void GamesOfAnotherKindStandBesideTheirStageToo(GameMode mode)
    {
        SettingController.TapMode = TapMode.PartedLanes;
        Start(mode);
        AssertLanesStandBesideTheStage();
        Driver.Auto(true);
        Driver.Wait(12);
        Assert.True(Game.Score.Tally.Perfect > 0);
        Assert.Equal(0, Game.Score.Tally.Miss);
    }

    [Fact]
    public void TwoPlayersSeeTheirSingersBesideTheLanes()
    {
        Start(GameMode.TwoBrawler);
        Driver.Auto(true);
        Driver.Wait(10);

        AssertLanesStandBesideTheStage();
        // In a duel the stage must not be switched off, and its camera must have a singer to look
        // at.
        Assert.True(Game.mapCamera!.GameObject.IsActive);
        Assert.NotNull(Game.StageFocus.Singer);
    }

    [Fact]
    public void TheSungWordsLeaveTheSkillsFree()
    {
        Driver.Set("InUseCharacter", "gale");
        Start(song: "low-tide-lullaby");
        Driver.Auto(true);
        Driver.See("I was only yawning, you know", 30);

        // Several of these may exist, and those without text aren't being sung. The first with
        // text is the line on show.
        var line = Driver.World.FindAll<TextAnimation>().First(line => line.textUI!.Text != "");
        // The words lie in the world of the stage's camera. Its matrix brings their box to the
        // screen, where it can be compared with the skill's.
        var words = line.textUI!.WorldBounds!.Value.Placed(Game.mapCamera!.WorldToScreenMatrix);
        var skill = Game.skillContainer!.GameObject.InChildren<SkillItemController>()!;
        Assert.False(words.Overlaps(skill.GameObject.Get<Rectangle>()!.WorldBounds));
    }

    /// <summary>Where the player's singer stands, there is least room for two of them.</summary>
    [Fact]
    public void NobodyLosesAHandBehindTheLanes()
    {
        SkipLesson();
        StartBattle("two-tins-one-string");
        // The stage's data is there only when the loading is done, and the next line reads it.
        Driver.WaitFor(() => Game.Loading.IsDone, "the stage", 10);

        // SingersReach has to be no greater than the right edge of the stage camera's view. Beyond
        // that edge the lanes begin, and a hand would vanish behind them.
        Assert.InRange(Game.mapData!.SingersReach, 2, Game.mapCamera!.View.Max.X);
    }

    /// <summary>What lies behind a dialog is no button for keys, although it has only the lanes' part of the window.</summary>
    [Fact]
    public void ArrowsStayInADialogOverTheLanes()
    {
        SkipLesson();
        Start();
        Driver.Press(Key.Escape, 0.1);
        // Goes from the pause dialog to the settings and on to the keys. The pause before each tap
        // gives the dialog time to settle.
        foreach (var way in new[] { "Settings", "Keys" })
        {
            Driver.See(way, 2);
            Driver.Wait(0.5);
            Driver.Tap(way);
        }
        Driver.Wait(1);
        // Had the arrows led out of the dialog, Return would have pressed something behind it, and
        // "Reset" would no longer be in sight.
        for (int i = 0; i < 3; i++)
            Driver.Press(Key.RightArrow, 0.1);
        Driver.Press(Key.Return, 0.1);
        Driver.Wait(0.5);
        Assert.True(Driver.CanSee("Reset"));
    }

    /// <summary>Until it pauses, or where it can't, it stays as it began, and can be played.</summary>
    [Fact]
    public void ASongStaysAsItIsWhenTheWindowBecomesUpright()
    {
        Start();
        Driver.Resize(540, 960);
        // Well short of what pauses a song: in the test of turned windows 0.3 seconds don't pause
        // it and 0.7 do.
        Driver.Wait(0.1);

        AssertLanesStandBesideTheStage();
        // Goes there and back: the place of each lane at the line of the hits is turned into a
        // point on the screen, and FindLane must give the same lane for it. So the point of lane 2
        // has to lead to 2, though the window has changed.
        foreach (var (lane, place) in Game.defaulBoxPos.Index())
        {
            float line = Game.GetPerfectAreaPosition(false).Y;
            var point = Game.mainCamera.WorldToScreen(new(place.Position.X, line));
            Assert.Equal(lane, WideTouch.FindLane(Game, point));
        }
    }

    /// <summary>The applause has nothing empty beside it, and shows nothing beyond the scenery.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AWonSongLeavesAllOfTheWindowToItsStage(bool hasCard)
    {
        Driver.World.Screen.HasCard = hasCard;
        Driver.Auto(true);
        Start();
        // Without a camera that has moved, its return to the usual place at the end would show
        // nothing.
        Driver.WaitFor(() => Game.Score.Combo > 0, "a hit, which moves the camera", 20);
        Game.EndSong();
        Driver.Wait(1);

        var camera = Game.mapCamera!;
        Assert.Equal(new Vector2(1280, 720), camera.Area.Size);
        Assert.Equal(Game.StageCamera.Place, camera.Transform.Position);
        // Divided by the scale of the fit, so the limits hold whatever the window enlarges. The
        // last hundredth leaves room for rounding.
        Assert.InRange(camera.View.Width / Game.WindowFit.Scale, 6, 7.01f);
        Assert.Equal((true, false), (Driver.CanSee("Skip"), Driver.CanSee("Pause")));
    }

    [Fact]
    public void TheLanesKeepTheirPaperWhenTheirTargetsGo()
    {
        Start();
        Driver.WaitFor(() => Driver.CanSee("Skip"), "the stage to close", 60);
        // Renderers that don't run are left out, as they draw nothing. The four that stay are one
        // paper for each lane.
        var papers = Driver.World.FindAll<SpriteRenderer>().Where(one => one.IsRunning);
        Assert.Equal(4, papers.Count(paper => paper.GameObject.Name == "lane"));
    }

    [Fact]
    public void ASongPausesOnceItsWindowHasStayedTurned()
    {
        SkipLesson();
        Start();
        // The window is upright for 5 * 0.3 = 1.5 seconds in all, but for no more than 0.3 at a
        // time. The song may go on only if the time is counted afresh at each turn.
        for (int i = 0; i < 5; i++)
        {
            Turn(540, 960, 0.3);
            Turn(1280, 720, 0.3);
        }
        Assert.True(Game.isPlaying());

        // Going on in another shape replaces the game, and only a kept reference tells the new one
        // from the old.
        var before = Game;
        Turn(540, 960, 0.7);
        Assert.Equal(GameState.PAUSE, Game.gameState);
        // Read while the song is paused and compared during the countdown, before the music moves
        // on. The short wait below lets the new bar write its text.
        var left = Game.timeBar!.txtTimeLeft!.Text;
        Driver.Tap("Go on");
        Driver.WaitFor(() => Game != before && Game.Flow.IsStarted, "the song's countdown", 20);
        Driver.Wait(0.1);
        Assert.Equal(left, Game.timeBar!.txtTimeLeft!.Text);
        Driver.WaitFor(() => Game.isPlaying(), "the song to go on", 20);
        Assert.False(Game.IsWide);

        void Turn(int width, int height, double seconds)
        {
            Driver.Resize(width, height);
            Driver.Wait(seconds);
        }
    }

    [Fact]
    public void ABattleWaitsForNobodyWhoTurnsHisWindow()
    {
        SkipLesson();
        StartBattle("sparrow-hop");
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 20);
        Driver.Resize(540, 960);
        // Longer than the 0.7 seconds that pause a song played alone, so the battle passes only if
        // it doesn't pause for this at all.
        Driver.Wait(1);
        Assert.True(Game.isPlaying());
    }

    /// <summary>It goes on as if nothing had happened: what was counted stays, and every note comes once.</summary>
    [Theory]
    [InlineData(GameMode.FreePlay)]
    [InlineData(GameMode.FreePlayNoteUp)]
    [InlineData(GameMode.Challenge)]
    [InlineData(GameMode.TwoBrawler)]
    [InlineData(GameMode.Online)]
    [InlineData(GameMode.FreePlayShottingGame)]
    public void ASongThatIsCountedInAgainHasTheShapeOfItsWindow(GameMode mode)
    {
        SkipLesson();
        Driver.Auto(true);
        if (mode == GameMode.Online)
            StartBattle("sparrow-hop");
        else
            Start(mode, "sparrow-hop");
        // Turns at a moment when some notes are already counted and at least one is still on its
        // way, so that both kinds have to survive the change.
        Driver.WaitFor(() => Music > 14 && Notes().Exists(note => !note.isTouched), "notes", 30);
        float health = Game.healthBar!.currentHealth;
        float time = TurnUpright();

        Assert.False(Game.IsWide);
        Assert.Equal(time, Music, 0.1f);
        Assert.Equal(health, Game.healthBar!.currentHealth);
        // Switched on again for the new game before its next notes are due.
        Driver.Auto(true);
        Driver.Wait(6);
        // Counts the whole song and not just the part after the turn. With 40 notes due before and
        // 15 after it, 55 hits are needed: a lost count gives fewer, a note that comes twice gives
        // more.
        Assert.Equal(CountDue(), CountHits());

        // Counts the notes of the chart whose time has passed. A duel counts both players' notes,
        // as CountHits adds up both tallies; elsewhere only the player's own count. Online a note
        // is due at its end: with a delay of 2, a note from 10 to 11 counts once the music has
        // passed 13, in the other modes once it has passed 12.
        int CountDue() =>
            Game.musicController!.levelData!.boxes.Count(note =>
                !note.isSkip
                && (mode == GameMode.TwoBrawler || Game.Spawner.IsForPlayer(note))
                && Game.NoteClock.Delay
                    + (mode == GameMode.Online ? note.end_time : note.start_time)
                    < Music
            );

        // Each kind of game keeps its hits elsewhere, so the place to read them follows from the
        // type of the game and then from the mode.
        int CountHits() =>
            Game is TwoBrawlerGameController { duelGamePlay: { } duel }
                ? duel.FirstPlayer.Tally.Hit + duel.SecondPlayer.Tally.Hit
            : mode == GameMode.Online ? Game.TotalPlayedNotesNotCombined
            : Game.Score.Tally.Hit;
    }

    /// <summary>It only has to look as it did.</summary>
    [Fact]
    public void AStageAsksAndTakesNothingAgainInATurnedWindow()
    {
        SkipLesson();
        Start(song: "moss-on-the-chimney");
        Game.Jumps.Seek(64);
        Driver.WaitFor(() => TextGameController.ins!.IsOpen, "the word", 5);
        // Kept for the end: the game to know the new one by, and the health that nothing may lower
        // meanwhile.
        var (before, health) = (Game, Game.healthBar!.currentHealth);
        Driver.Resize(540, 960);
        Game.PauseGame();
        Game.ResumeGame();
        // The player still looks for it.
        Assert.True(TextGameController.ins!.IsOpen);
        // While the word was open, going on left it open. Only now is the song paused and resumed
        // again, and this time a new game follows.
        TextGameController.ins.Close();
        Game.PauseGame();
        Game.ResumeGame();
        Driver.WaitFor(() => Game != before && Game.mapData != null, "its stage", 20);
        // An event due at 1, long past for a song that goes on near 64. It is planted in the new
        // stage before the song starts, and would take all health if past events were played
        // again.
        var blow = new NoteEventItem
        {
            eventType = EventItemType.DATA_MUSIC_TRIGGER,
            startTimes = [1],
        };
        blow.onTrigger.Add(() => Game.Health.Lose(health, 0));
        var events = Game.mapData!.GameObject.InChildren<DataEventHandler>(includeInactive: true)!;
        events.listNoteEvents = [blow];
        // The list has to be set first, since this hands its events on to the song.
        events.ExportNoteEventData();
        Driver.WaitFor(() => Game.Flow.IsStarted, "the song to go on", 20);

        Assert.Equal(
            (health, false),
            (Game.healthBar!.currentHealth, TextGameController.ins!.IsOpen)
        );
    }

    [Fact]
    public void ChosenStageAndMusicStayInATurnedWindow()
    {
        SkipLesson();
        Driver.World.Preferences.SetText("MAP-InUseCharacter", "comet-for-two");
        Driver.World.Preferences.SetText("SONG-InUseCharacter", "salt-and-candles");
        Start(song: "sparrow-hop");
        Driver.Wait(1);
        // A chosen stage or music serves one song and is then taken out of the preferences. The
        // new game can't read it there again, so the choice must be carried over.
        TurnUpright();

        Assert.Equal(
            ("comet-for-two", "salt-and-candles"),
            (DataTransaction.Instance.otherStage?.id, Game.StageChoice.Music.id)
        );
    }

    [Fact]
    public void AStarThatNobodyHasTakenYetWaitsInAWindowOfAnotherShapeToo()
    {
        ActiveBoosts.SwitchOn(BoostItemKind.LuckyStar);
        Start();
        Driver.WaitFor(() => Stars() == 1, "the star", 5);
        TurnUpright();
        Driver.WaitFor(() => Stars() == 1, "the star", 5);
        // The boost still counts as used, so the star has to come back without a second one being
        // spent.
        Assert.True(ActiveBoosts.IsUsed(BoostItemKind.LuckyStar));

        // Only stars that have started count, so exactly one means that the turn neither lost nor
        // doubled it.
        int Stars() => Driver.World.FindAll<LuckyStarBoostItem>().Count(star => star.IsStarted);
    }

    /// <summary>Gale sings by himself for 5 seconds, and then has to rest.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(6, false)]
    public void ASkillIsNoSoonerReadyForWhoeverTurnsTheWindow(float seconds, bool isAtWork)
    {
        Driver.Set("InUseCharacter", "gale");
        SkipLesson();
        Start();
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 20);
        Driver.Press(Key.Space, 0.1);
        Driver.Wait(seconds);
        var before = Game;
        Driver.Resize(540, 960);
        Game.PauseGame();
        Game.ResumeGame();
        Driver.WaitFor(() => Game != before && Game.isPlaying(), "the song to go on", 20);

        // After 1 second the solo has about 4 to go, so it has to be at work in the new game too.
        // After 6 it is over, and the rest that follows must keep this key from starting it anew.
        Driver.Press(Key.Space, 0.1);
        Assert.Equal(isAtWork, AutoPlaySkill.TRIGGERED_AUTO_PLAY);
    }

    [Fact]
    public void WhoeverIsRevivedGoesOnInTheShapeOfHisWindow()
    {
        Start();
        // Nobody plays here, so the missed notes bring the loss by themselves.
        Driver.WaitFor(() => Game.gameState == GameState.GAME_OVER, "the loss", 60);
        Driver.Resize(540, 960);
        var (before, time) = (Game, Music);
        Game.Revival(halfHealth: false);
        Driver.WaitFor(() => Game != before && Game.isPlaying(), "the song to go on", 20);

        Assert.False(Game.IsWide);
        // A revival goes back by a fixed time from where the song was lost, and building the game
        // anew must not add to it or drop it.
        Assert.Equal(time - GameConfig.TIME_MUSIC_ROLLBACK_AFTER_REVIVAL, Music, 0.1f);
        Assert.Equal(Game.healthBar!.MAX_HEALTH, Game.healthBar.currentHealth);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverWasInterruptedGoesOnInTheShapeOfHisWindow(bool hasOtherSpeakers)
    {
        Start();
        Driver.Wait(1);
        var before = Game;
        Driver.Resize(540, 960);
        // Two ways back into the song: a change of speakers asks in a dialog, while the other goes
        // on at once and brings a star as reward. Both have to notice that the window was turned.
        if (hasOtherSpeakers)
        {
            Game.Interruptions.ChangeSpeakers();
            Driver.Wait(1);
            Driver.Tap("OK");
        }
        else
        {
            Game.PauseGame();
            Game.Interruptions.GoOnWithReward();
        }
        Driver.WaitFor(() => Game != before && Game.isPlaying(), "the song to go on", 20);

        Assert.False(Game.IsWide);
        Driver.Wait(1);
        // The star that he has earned meanwhile.
        Assert.Equal(
            !hasOtherSpeakers,
            Driver.World.FindAll<LuckyStarBoostItem>().Any(star => star.IsStarted)
        );
    }

    [Fact]
    public void AnUprightWindowHasItsStageOverTheLanes()
    {
        // Turned before the start, so the song is laid out upright from the first and needs no
        // second game. Cameras of equal width lie over each other and not side by side.
        Driver.Resize(540, 960);
        Start();
        Assert.Equal(Game.mainCamera.Area.Width, Game.mapCamera!.Area.Width);
    }

    [Theory]
    [InlineData("salt-and-candles", "Catch a spark, if you can")]
    [InlineData("two-tins-one-string", "<The Tin Twins> Who wants to know?")]
    public void NobodyRepeatsHisWordsInATurnedWindow(string song, string words)
    {
        Start(song: song);
        Driver.Auto(true);
        Driver.See(words, 20);
        // The words must have come and gone before the turn. Otherwise seeing them afterwards
        // could just be their first showing.
        Driver.WaitFor(() => !Driver.CanSee(words), "them to be over", 10);
        TurnUpright();

        Assert.False(Driver.CanSee(words));
    }

    /// <summary>The song goes on in the new shape.</summary>
    /// <returns>Where it was in the music.</returns>
    private float TurnUpright()
    {
        var before = Game;
        Driver.Resize(540, 960);
        Game.PauseGame();
        Game.ResumeGame();
        // Read right after going on, while the old game may still be the current one. Needs a mode
        // that can be paused, or no new game would come and the wait would fail.
        float time = Music;
        Driver.WaitFor(() => Game != before && Game.isPlaying(), "the song to go on", 20);
        return time;
    }

    /// <summary>Against a trainer.</summary>
    private void StartBattle(string song)
    {
        Driver.Choose(new(GameMode.Online, song));
        var battle = BattleGameConfiguration.Instance;
        // The foe has to be there before Begin, and the scene opens last, when the battle is set
        // up. The song must be in the catalogue, as the trainer is made from its entry.
        battle.Foe = TrainerFoe.Create(
            LevelController.ins!.Songs.Find(song)!,
            GameDifficulty.normal,
            isSwapCharacter: true
        );
        battle.Begin(song, isSwapCharacter: true, GameDifficulty.normal);
        Driver.Open("BattleGame");
    }

    // The right edge of the stage has to meet the left edge of the lanes, with neither a gap nor
    // an overlap beyond 1: edges at 800 and 800.6 pass, 800 and 802 don't. Each lane must also lie
    // in the view of its camera.
    private static void AssertLanesStandBesideTheStage()
    {
        Assert.Equal(Game.mapCamera!.Area.Max.X, Game.mainCamera.Area.Min.X, 1f);
        var lanes = Game.mainCamera.View;
        Assert.All(
            Game.defaulBoxPos,
            place => Assert.InRange(place.Position.X, lanes.Min.X, lanes.Max.X)
        );
    }
}
