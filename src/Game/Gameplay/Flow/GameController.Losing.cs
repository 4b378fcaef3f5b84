using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>From the last health to the offer of a revival, and to the result when it is refused.</summary>
public partial class GameController
{
    /// <summary>Health is used up. The tutorial cannot be lost.</summary>
    public virtual void PreGameOver()
    {
        var mode = LevelController.ins?.gameMode ?? default;
        if (songID == Song.TutorialId && mode != GameMode.Cloud || !Flow.Lose())
            return;
        DebugLog.Log("PreGameOver");
        musicController?.PauseMusic();
        StageMotion.Films.Pause();
        CameraNudge.End();
        if (LevelController.ins is { currentSongId: 0 } && mode != GameMode.Cloud)
            AnalyticsEvents.CustomGame.OnSongFailed(SongIndexName, Score.Points);
        Haptics.Failure();
        StartRoutine(KeepSingerOut());
        if (PreGameOverController.Instance == null)
            PlayLoseSequence();
        else
            // What it was lost by is noted only after the damage was done.
            StartRoutine(CoroutineUtils.WaitAndCall(0, StartPreGameOverSequence));
    }

    /// <summary>What the stage shows after a loss.</summary>
    public virtual void PlayLoseSequence()
    {
        healthBar?.UpdateBar(true);
        LastWords.AddToLoss();
        StageShow.Close(mapData?.listLoseAnimation, PlayLoseAnimations, FinishLoseSequence);
    }

    public virtual void ShowGameOver()
    {
        DebugLog.Log("GameOver");
        Flow.Lose();
        StageFocus.TurnTo(null);
        CameraNudge.End();
        gameUI?.ShowGameOverScreen(mapData?.animCustomGameOver);
        AdsManager.ins?.showBannerView(checkInGame: true);
    }

    /// <summary>Who only practises may always go on.</summary>
    public void CheckAndShowRevivalPopup()
    {
        var level = LevelController.ins;
        if (level?.IsPracticeMode() == true || level?.numRevival < GameConfig.NUMBER_REVIVAL_TIME)
            gameUI?.ShowReplayScreen();
        else
            gameOver();
    }

    /// <summary>No revival: the song is lost.</summary>
    public virtual void gameOver()
    {
        if (!Flow.Decide())
            return;
        Outcome.CountScore();
        ActiveBoosts.Reset();
        Outcome.GoToResult(SongResult.LOSE);
    }

    /// <summary>He would smile again after each miss. A revival lets him.</summary>
    private IEnumerator KeepSingerOut()
    {
        while (gameState == GameState.GAME_OVER)
        {
            mapData?.myPlayer?.GoOut();
            yield return null;
        }
    }

    private void StartPreGameOverSequence()
    {
        if (gameState == GameState.GAME_OVER)
            PreGameOverController.Instance?.PreGameOver(OnPreGameOverFinished);
    }

    /// <summary>The player may have left meanwhile.</summary>
    private void OnPreGameOverFinished()
    {
        if (gameState == GameState.GAME_OVER)
            PlayLoseSequence();
    }

    private void FinishLoseSequence()
    {
        AudioManager2.Instance.StopBGM();
        gameUI?.HideSkipButton();
        StageShow.End();
        if (LastWords.LeadHome)
            LoadScene(SCENE_HOME);
        else
            ShowGameOver();
    }
}
