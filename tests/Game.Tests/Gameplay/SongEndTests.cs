/*
 * Follows songs to their end, whether won, lost, watched, practised or left, and checks what is
 * paid, what is recorded and which scene follows. A song plays itself, is ended by EndSong, or is
 * lost because nobody plays or the health is taken away. It goes through PRE_GAME_OVER or
 * GAME_OVER towards the result scene, where DataTransaction.Instance, read as Last, holds the
 * outcome. Coins, tickets and goals come from the player's stored progress, so a test reads them
 * before and after and compares.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class SongEndTests : SongTest
{
    private static DataTransaction Last => DataTransaction.Instance;

    /// <summary>
    /// In seconds, like Music, so Length - Music is what remains of the song.
    /// </summary>
    private float Length => Game.musicController!.musicPlayer!.GetLength();

    [Fact]
    public void ASongThatPlaysItselfIsWon()
    {
        // What goals pay is another sum.
        GameConfig.IS_REWARD_ACHIEVEMENT_ENABLED = 0;
        Driver.Auto(true);
        ActiveBoosts.SwitchOn(BoostItemKind.GhostTap);
        Start();
        // Read after Start, so the difference of 50 below is what came in while the song ran.
        int coins = LocalProgressStore.GetPlayerCoin();
        Driver.Wait(8);
        // Leaves six seconds of the song, so the last notes are still played before the end.
        Game.SkipTime(Length - Music - 6);
        Driver.WaitFor(() => Game.gameState == GameState.PRE_GAME_OVER, "the last note", 15);
        // The coins are already there at the last note. The same sum is checked again in the
        // result scene, which shows that they are not paid twice.
        Assert.Equal(coins + 50, LocalProgressStore.GetPlayerCoin());
        var goals = Goals();
        Assert.NotEmpty(goals);
        Driver.Scene(SceneController.SCENE_GAME_RESULT, 15);
        Driver.Wait(1);

        // Keys and values are compared together: a goal that was changed or removed after the last
        // note would remain in this difference and fail, while an added one would not.
        Assert.Empty(goals.Except(Goals()));
        Assert.False(ActiveBoosts.IsAnyOn);
        Assert.True(Last.IsWin());
        Assert.Equal(("SFC", "S+", 0), (Last.ratingFC, Last.ratingAccuracy, Last.missCount));
        Assert.NotEqual(0, Last.perfectCount);
        Assert.Equal(Rating.PerfectGold, Last.ratingLevel);
        Assert.Equal(Last.matchRecorder!.score, LevelController.ins!.Score.Total);
        Assert.Equal(Last.matchRecorder.score, Last.songScore);
        Assert.Equal(coins + 50, LocalProgressStore.GetPlayerCoin());
        var tickets = Assert.Single(Last.listGachaItemRewards);
        Assert.InRange(tickets.num, 2, 18);
        Assert.Equal(tickets.num, LocalProgressStore.GetGachaItemCount(tickets.itemMaster.id));
    }

    [Theory]
    [InlineData(GameMode.FreePlay)]
    [InlineData(GameMode.PracticeFreePlay)]
    public void NobodyWinsAnythingByWatchingOrPractising(GameMode mode)
    {
        Driver.Auto(true);
        // Free play is watched here, as the song plays itself; the other mode is practice.
        Start(new SongStart(mode, "marrowbeat") { PlaysItself = mode == GameMode.FreePlay });
        Driver.WaitFor(() => Game.Score.Tally.Perfect > 0, "the player's turn", 30);
        // Taken after the first perfect hit and before the end, so whatever the ending stores
        // would show as a difference. Won() sorts its keys, so equal contents give equal strings.
        var before = Won();
        Game.EndSong();
        Driver.Scene(SceneController.SCENE_GAME_RESULT, 15);
        Driver.Wait(1);
        Assert.NotEqual(0, Last.perfectCount);
        Assert.Equal(before, Won());

        string Won() =>
            string.Join(
                ' ',
                Driver
                    .World.Preferences.Keys.Where(key =>
                        key is "PlayerCoin" or "PlayerGem"
                        || key.StartsWith("gachaItem_")
                        || key.StartsWith("Achievement")
                    )
                    .Order()
                    .Select(key => $"{key}={Driver.World.Preferences.Find(key)}")
            );
    }

    /// <summary>Half a minute of a song pays for half a minute, to its own music and to the player's.</summary>
    [Theory]
    [InlineData(null, 20)]
    [InlineData("resultNormal", 18.46f)]
    public void APartOfASongEarnsItsShareAndCountsForNothingElse(string? ownMusic, float end)
    {
        // Set here because this test calls Driver.Play directly and so goes past Start, which
        // would do it.
        GameConfig.IS_REWARD_ACHIEVEMENT_ENABLED = 0;
        GameConfig.IS_CALL_API_REQUEST = 1;
        LocalStoreHub.Instance.GetPlayerDataStorage().SetPlayerName("Juniper");
        Driver.Auto(true);
        var whole = new SongStart(GameMode.FreePlay, "marrowbeat");
        Driver.Play(
            ownMusic == null
                ? whole with
                {
                    To = (int)end,
                }
                : whole with
                {
                    OwnMusic = Driver.World.Resources.Load<AudioClip>("Audio/" + ownMusic),
                }
        );
        int coins = LocalProgressStore.GetPlayerCoin();
        Driver.WaitFor(() => Game.gameState == GameState.PRE_GAME_OVER, "the last note", 40);

        int earned = LocalProgressStore.GetPlayerCoin() - coins;
        // The present play becomes the whole song, so the bonus below is the full one. What the
        // part earned has to be measured before this.
        PresentPlay.ins!.Begin(whole);
        int all = Game.GetSongCoinBonus(SongResult.WIN);
        var notes = Game.musicController!.levelData!.boxes;
        // Integer arithmetic cuts the share: with a full bonus of 50 and 61 of 200 notes up to the
        // end, 50 × 61 / 200 = 15.25 gives 15.
        Assert.Equal(all * notes.Count(note => note.start_time <= end) / notes.Count, earned);
        Assert.InRange(earned, 1, all / 2);
        Assert.Equal((Rating.None, 0), (Last.ratingLevel, Last.playerPP));
        Assert.DoesNotContain(
            Driver.World.Preferences.Keys,
            key => key.StartsWith("Rating_") || key.StartsWith("high_score_")
        );
    }

    [Fact]
    public void NobodyPausesALossThatTheStageShows()
    {
        Start();
        Game.mapData!.animCustomGameOver = new GameObject("loss").Add<Animator>();
        var hud = Game.gameUI!;
        Driver.WaitFor(() => hud.gGameOver!.IsActive, "the loss", 60);
        var keys = Game.GetPerfectArea(false)!.GameObject;
        Assert.Equal((false, false), (hud.buttonPause!.IsActive, keys.IsActive));
        // A click on pause after the loss must have no effect, so time keeps its scale of 1.
        hud.OnPauseButtonClick(new GameObject("menu"));
        Assert.Equal(1, Driver.World.Clock.TimeScale);

        // The loss screen is hidden by hand before the revival, which then has to bring back the
        // pause button and the targets.
        hud.gGameOver!.SetActive(false);
        Game.Revival(halfHealth: false);
        Driver.WaitFor(() => Game.isPlaying(), "the song to go on", 10);
        Assert.Equal((true, true), (hud.buttonPause.IsActive, keys.IsActive));
    }

    /// <summary>What stands beside the way to a result stands beside the way to the same song again, too.</summary>
    [Fact]
    public void NobodyHasLostASongThatIsNotOver()
    {
        Start();
        Assert.Null(StageTopic.OfLastSong().End);
        Game.EndSong();
        // The same topic has no end while the song runs; EndSong is what gives it one.
        Assert.Equal(Outcome.Win, StageTopic.OfLastSong().End);
    }

    /// <summary>Who sings the rival's part stands at the left.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheLastLightFallsOnWhoeverHasLost(bool isSwapped)
    {
        Start(new SongStart(GameMode.FreePlay, "marrowbeat") { IsSwapped = isSwapped });
        Game.PreGameOver();
        var night = Game.mapData!.listLoseAnimation[0];
        Driver.WaitFor(() => night.IsActive, "the night", 10);
        // A scale of -1 mirrors the picture, which turns its light to the other side when the
        // singers are swapped.
        Assert.Equal(isSwapped ? -1 : 1, night.Transform.LocalScale.X);
    }

    [Fact]
    public void WhoDoesNotPlayLosesMayGoOnAndLosesAgain()
    {
        Start();
        WaitForLoss();
        float lostAt = Music;
        // Two calls in a row count as one revival: Revivals is 1 below, and the music is set back
        // once by the rollback time.
        Game.Revival(halfHealth: false);
        Game.Revival(halfHealth: false);
        Driver.WaitFor(() => Game.isPlaying(), "the song to go on", 5);
        Assert.Equal(lostAt - GameConfig.TIME_MUSIC_ROLLBACK_AFTER_REVIVAL, Music, 0.05f);
        Assert.Equal(1, PresentPlay.ins!.Revivals);
        float health = Game.healthBar!.currentHealth;
        // Right after the return a wrong press costs no health.
        Game.MissPressButton(0, false);
        Assert.Equal(health, Game.healthBar.currentHealth);

        WaitForLoss();
        // The second gameOver() and the revival come too late: the first call has settled the
        // loss, and the result scene has to follow within five seconds.
        Game.gameOver();
        Game.gameOver();
        Game.Revival(halfHealth: true);
        Driver.Scene(SceneController.SCENE_GAME_RESULT, 5);

        Assert.Equal(SongResult.LOSE, Last.gameResult);
        Assert.Equal((0, "X"), (Last.coinBonus, Last.ratingAccuracy));
        Assert.Equal(1, Driver.World.Clock.TimeScale);
    }

    [Fact]
    public void WhoeverGrabsForThePauseIsStillOfferedARevival()
    {
        Start();
        var loss = Game.gameUI!.gGameOver!;
        Driver.WaitFor(() => loss.IsActive, "the loss", 60);
        // The first Escape must leave the loss screen standing, even two seconds later. The second
        // one leads out to the mode selection.
        Driver.Press(Key.Escape, 0.1);
        Driver.Wait(2);
        Assert.True(loss.IsActive);
        Driver.Press(Key.Escape, 0.1);
        Driver.Scene(SceneController.SCENE_MODE_SELECT, 5);
    }

    [Fact]
    public void APauseNeitherWakesTheMusicOfALostSongNorLetsItsEndGoOn()
    {
        Start();
        Game.PauseGame();
        Game.ResumeGame();
        Driver.WaitFor(() => Game.isPlaying(), "the song to go on", 5);
        Driver.Wait(2);
        Game.healthBar!.Decrease(99, 0);
        var hud = Game.gameUI!;
        var menu = new GameObject("menu");
        // The pause is opened while the song is already being lost and stops time. Closing it has
        // to let the loss go on, with the state at GAME_OVER and the music silent.
        hud.OnPauseButtonClick(menu);
        Driver.Wait(1);
        Assert.Equal(0, Driver.World.Clock.TimeScale);

        hud.OnPauseScreenPlayButtonClick(menu);
        Driver.Wait(1);
        Assert.Equal(GameState.GAME_OVER, Game.gameState);
        Assert.False(Game.musicController!.musicPlayer!.GetAudioSource().IsPlaying);
    }

    [Fact]
    public void ASongOfTheStoryThatIsSungAgainCountsOnce()
    {
        Start();
        var level = LevelController.ins!;
        // In story mode points count for the song and for the week. Repeating the song has to take
        // its 500 from both, or they would count twice in the week.
        level.Play.PlayListAs(GameMode.StoryMode);
        Game.updateScore(500);
        Game.EndSong();
        Assert.Equal((500, 500), (level.Score.Total, level.Score.OfWeek));
        level.Play.Repeat();
        Assert.Equal((0, 0), (level.Score.Total, level.Score.OfWeek));
    }

    [Fact]
    public void LeavingInSlowMotionLeavesTheNextSceneAtItsPace()
    {
        Start();
        Game.healthBar!.Decrease(99, 0);
        // The scene is left only once time is slowed, so the scale of 1 at the end proves that it
        // was restored.
        Driver.WaitFor(() => Driver.World.Clock.TimeScale < 1, "slow motion", 1);
        Game.GoToHome();
        Driver.Scene(SceneController.SCENE_MODE_SELECT, 5);
        Assert.Equal(1, Driver.World.Clock.TimeScale);
    }

    [Fact]
    public void WhatTheStageCannotShowKeepsNoOneFromTheResult()
    {
        Driver.Auto(true);
        Start();
        var stage = Game.mapData!;
        var film = new GameObject("film", stage.GameObject);
        film.Add<YoutubeVideoPlayer>();
        // A film that is given no video and an object with nothing on it are queued as endings.
        // The result still has to appear within ten seconds, with one second of the song left.
        stage.listEndAnimation.AddRange([film, new GameObject("nothing", stage.GameObject)]);
        Driver.Wait(8);
        Game.SkipTime(Length - Music - 1);
        Driver.Scene(SceneController.SCENE_GAME_RESULT, 10);
    }

    /// <summary>
    /// A copy of the stored goals at this moment, so a later call can be compared with it.
    /// </summary>
    private Dictionary<string, object?> Goals() =>
        Driver
            .World.Preferences.Keys.Where(key => key.StartsWith("Achievement"))
            .ToDictionary(key => key, Driver.World.Preferences.Find);

    private void WaitForLoss()
    {
        Driver.WaitFor(() => Game.gameState == GameState.GAME_OVER, "the song to be lost", 90);
        // Six more seconds let what follows the loss run before a test goes on.
        Driver.Wait(6);
    }
}
