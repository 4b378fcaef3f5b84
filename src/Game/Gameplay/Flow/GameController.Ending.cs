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
        StageFocus.TurnTo(null);
        CameraNudge.End();
        LastWords.AddToWin();
        // At once: a player who leaves while the stage closes keeps what he has earned, and all of it.
        World.Preferences.SaveTogether(() =>
        {
            Outcome.CountScore();
            if (!LastWords.LeadHome)
                Outcome.Settle(SongResult.WIN);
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
        Outcome.GoOnFromWin();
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
}
