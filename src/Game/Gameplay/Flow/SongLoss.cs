using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>From the last health to the offer of a revival, and to the result when it is refused.</summary>
internal sealed class SongLoss(GameController game)
{
    /// <summary>Health is used up. The tutorial cannot be lost.</summary>
    public void Begin()
    {
        var mode = PresentPlay.ins?.Mode ?? default;
        if (game.songID == Song.TutorialId && mode != GameMode.Cloud || !game.Flow.Lose())
            return;
        DebugLog.Log("PreGameOver");
        game.musicController?.PauseMusic();
        game.StageMotion.Films.Pause();
        game.CameraNudge.End();
        game.Report.Fail();
        Haptics.Failure();
        game.StartRoutine(KeepSingerOut());
        if (PreGameOverController.Instance == null)
            game.Loss.CloseStage();
        else
            // What it was lost by is noted only after the damage was done.
            game.StartRoutine(CoroutineUtils.WaitAndCall(0, ShowReason));
    }

    /// <summary>What the stage shows after a loss.</summary>
    public void CloseStage()
    {
        game.healthBar?.UpdateBar(true);
        game.LastWords.AddToLoss();
        game.StageShow.Close(
            game.mapData?.listLoseAnimation,
            game.PlayLoseAnimations,
            OnStageClosed
        );
    }

    public void OnStageClosed()
    {
        AudioManager2.Instance.StopBGM();
        game.gameUI?.HideSkipButton();
        game.StageShow.End();
        if (game.LastWords.LeadHome)
            game.LoadScene(SceneController.SCENE_HOME);
        else
            game.ShowGameOver();
    }

    public void ShowScreen()
    {
        DebugLog.Log("GameOver");
        game.Flow.Lose();
        game.StageFocus.TurnTo(null);
        game.CameraNudge.End();
        game.gameUI?.ShowGameOverScreen(game.mapData?.animCustomGameOver);
        AdsManager.ins?.showBannerView(checkInGame: true);
    }

    /// <summary>Who only practises may always go on.</summary>
    public void OfferRevival()
    {
        var play = PresentPlay.ins;
        if (play?.IsPractice == true || play?.Revivals < GameConfig.NUMBER_REVIVAL_TIME)
            game.gameUI?.ShowReplayScreen();
        else
            Accept();
    }

    /// <summary>No revival: the song is lost.</summary>
    public void Accept()
    {
        if (!game.Flow.Decide())
            return;
        game.Outcome.CountScore();
        ActiveBoosts.Reset();
        game.Outcome.GoToResult(SongResult.LOSE);
    }

    /// <summary>He would smile again after each miss. A revival lets him.</summary>
    private IEnumerator KeepSingerOut()
    {
        while (IsLost)
        {
            game.mapData?.myPlayer?.GoOut();
            yield return null;
        }
    }

    private void ShowReason()
    {
        if (IsLost)
            PreGameOverController.Instance?.PreGameOver(OnReasonShown);
    }

    private void OnReasonShown()
    {
        if (IsLost)
            game.Loss.CloseStage();
    }

    /// <summary>The player may have left meanwhile.</summary>
    private bool IsLost => game.gameState == GameState.GAME_OVER;
}
