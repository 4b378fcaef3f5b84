using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>From the last note to the result.</summary>
public partial class GameController
{
    /// <summary>After the very first game the player comes to the first screen.</summary>
    private bool returnHomeAfterSong;

    public virtual void EndSong()
    {
        if (!Flow.End())
            return;
        DebugLog.Log("Song end. Start bonus time");
        musicController?.PauseMusic();
        // Until the result has music of its own.
        AudioManager2.Instance.PlayCheers();
        LevelController.ins?.EndSong();
        if (songID == Song.TutorialId)
            LevelController.ins?.CloseLesson();
        StageFocus.FocusCharacter(null);
        CameraNudge.End();
        AddLastWords();
        // At once: a player who leaves while the stage closes keeps what he has earned, and all of it.
        World.Preferences.SaveTogether(() =>
        {
            CountScore();
            if (!returnHomeAfterSong)
                FillResultData(SongResult.WIN);
        });
        StageShow.Close(mapData?.listEndAnimation, PlayEndAnimations, FinishSongWin);
    }

    public virtual void FinishSongWin()
    {
        if (!Flow.Decide())
            return;
        AudioManager2.Instance.StopBGM();
        StageShow.End();
        ActiveBoosts.Reset();
        AdsManager.ins?.showBannerView(checkInGame: true);
        RememberCloudCharacter();
        GoToWinResult();
    }

    public virtual void GoToWinResult() => GoToResultScreen(SongResult.WIN);

    public virtual void GoToResultScreen(SongResult result)
    {
        if (returnHomeAfterSong)
        {
            LoadScene(SCENE_HOME);
            return;
        }
        if (result != SongResult.WIN)
            World.Preferences.SaveTogether(() => FillResultData(result));
        LoadScene(SCENE_GAME_RESULT);
    }

    /// <summary>Once for each play. Who plays the song again loses it.</summary>
    private void CountScore()
    {
        DataTransaction.Instance.songScore = Score.Points;
        LevelController.ins?.AddScore(Score.Points, StageChoice.IsCustomPlay);
    }

    /// <summary>Downloads that were used last are kept longest.</summary>
    private static void RememberCloudCharacter()
    {
        var stores = LocalStoreHub.Instance;
        if (
            stores.GetPlayerDataStorage().GetSelectedCloudSong()
            is not DefaultSongCharacter
                and var one
        )
            stores.GetRecentResourceTracker().RecordCharacter(one);
    }

    /// <summary>The tutorial says goodbye; others may learn once how to tune late speakers.</summary>
    private void AddLastWords()
    {
        if (mapData == null)
            return;
        if (LocalProgressStore.isTutorialGame)
            EndTutorialGame("maps/TutorialWinDialogCanvas", mapData.listEndAnimation);
        else if (NeedsLatencyAdvice())
        {
            AddDialog("maps/TutorialAdjustLatencyAudioCanvas", mapData.listEndAnimation);
            LocalProgressStore.SetShowDialogAdjustLatencyAudio(1);
        }
    }

    private bool NeedsLatencyAdvice() =>
        GameConfig.ADJUST_LATENCY_ENABLE > 0
        && !LocalProgressStore.IsShowDialogAdjustLatencyAudio()
        && BluetoothAudioDetector.IsBluetoothOutputConnected()
        && songID != Song.TutorialId
        && LevelController.ins?.CanShowRecommendAdjustLatencyAudioDialog() == true;

    private void EndTutorialGame(string goodbye, List<GameObject> animations)
    {
        AddDialog(goodbye, animations);
        LocalProgressStore.isTutorialGame = false;
        returnHomeAfterSong = true;
    }

    private void AddDialog(string path, List<GameObject> animations)
    {
        if (Templates.Make(path, mapData!.GameObject) is { } dialog)
            animations.Add(dialog);
    }
}
