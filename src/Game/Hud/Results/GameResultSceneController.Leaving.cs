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
        LevelController.ins?.WeekBonus.LeaveWeek();
        NextLevel();
    }

    public void OnBtnHomeClick()
    {
        if (!TryLeave())
            return;
        if (DataTransaction.Instance.IsWin())
            LevelController.ins?.Play.KeepEventWeek();
        // The story opens with what is new there.
        if (DataTransaction.Instance.clearedWeek is { Opened: [var opened, ..] })
            LevelController.ins?.Play.Week = opened;
        StartRoutine(GoHome());
    }

    public virtual void NextLevel()
    {
        if (!TryLeave())
            return;
        AudioManager2.Instance.PlaySFX("confirmMenu");
        var level = LevelController.ins!;
        bool hasNext = level.Play.Traits.WayOn != WayOn.Never && !level.Play.IsEventForPoints;
        int played = level.Play.Index;
        var next = hasNext ? level.Play.GoOn() : null;
        // After its last song nobody expects the same one again.
        bool isStoryOver = level.Play.IsStory && level.Play.Index == played;
        if (next != null && !isStoryOver)
            GoOnWith(next);
        else
            StartRoutine(GoHome());
    }

    protected override void OnStayed()
    {
        isLeaving = false;
        LevelController.ins?.Play.StepBack();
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
        var menu = SongScenes.Menu;
        AdsManager.GoOnAfterAd(() => World.Scenes.LoadInBackground(menu));
    }
}
