using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>To the next song, or back to the menus.</summary>
public partial class GameResultSceneController
{
    private bool isLeaving;

    /// <summary>The player has chosen a way out: a press on another one counts no more.</summary>
    internal bool isOnTheWay => isLeaving || isReplayPress;

    public void OnBtnNextClick()
    {
        if (DataTransaction.Instance.clearedWeek != null)
            ShowWeekClearScreen();
        else
            NextLevel();
    }

    public void OnBtnClearWeekClick()
    {
        LevelController.ins?.ClearWeek();
        NextLevel();
    }

    public void OnBtnHomeClick()
    {
        if (!TryLeave())
            return;
        if (DataTransaction.Instance.IsWin())
            LevelController.ins?.KeepEventWeek();
        StartRoutine(GoHome());
    }

    public virtual void NextLevel()
    {
        if (!TryLeave())
            return;
        AudioManager2.Instance.PlaySFX("confirmMenu");
        var level = LevelController.ins;
        bool hasNext =
            level?.gameMode is not (GameMode.CharacterTest or GameMode.CharacterTestV2)
            && level?.IsEventForPoints != true;
        if (hasNext && level?.NextSong() is { } song)
            GoOnWith(song);
        else
            StartRoutine(GoHome());
    }

    private bool TryLeave()
    {
        if (isOnTheWay)
            return false;
        return isLeaving = true;
    }

    private IEnumerator GoHome()
    {
        AudioManager2.Instance.StopBGM();
        SceneLoadingIcon.Instance.StartLoading();
        yield return Wait.Seconds(SceneLoadingIcon.Instance.animTime);
        var menu = LevelController.GetSceneMenuName();
        if (LevelController.ins is { } level && IsSideMode(level.gameMode))
            level.eventId = "";
        AdsManager.GoOnAfterAd(() => World.Scenes.Load(menu));
    }

    private static bool IsSideMode(GameMode mode) =>
        mode
            is GameMode.TilesHopFreePlay
                or GameMode.FreePlayShottingGame
                or GameMode.CharacterTest
                or GameMode.CharacterTestV2
                or GameMode.Food;
}
