using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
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
        // The story opens with what is new there.
        if (DataTransaction.Instance.clearedWeek is { Opened: [var opened, ..] })
            LevelController.ins?.currentWeek = opened;
        StartRoutine(GoHome());
    }

    public virtual void NextLevel()
    {
        if (!TryLeave())
            return;
        AudioManager2.Instance.PlaySFX("confirmMenu");
        var level = LevelController.ins!;
        bool hasNext = GameModes.Of(level.gameMode).WayOn != WayOn.Never && !level.IsEventForPoints;
        int played = level.currentSongId;
        var next = hasNext ? level.NextSong() : null;
        // After its last song nobody expects the same one again.
        bool isStoryOver = level.IsStoryMode() && level.currentSongId == played;
        if (next != null && !isStoryOver)
            GoOnWith(next);
        else
            StartRoutine(GoHome());
    }

    protected override void OnStayed()
    {
        isLeaving = false;
        LevelController.ins?.StepBack();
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
        AdsManager.GoOnAfterAd(() => World.Scenes.LoadInBackground(menu));
    }
}
