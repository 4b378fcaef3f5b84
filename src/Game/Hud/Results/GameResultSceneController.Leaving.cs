/*
 * Takes the player from the result scene to the next song or to the menu. NextLevel and
 * OnBtnHomeClick both have to pass TryLeave, which sets isLeaving and so shuts the other exits
 * until OnStayed frees them. When a week was cleared, OnBtnNextClick shows the week-clear screen
 * first, and OnBtnClearWeekClick goes on from there.
 */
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
            LevelController.ins?.LiveEvent.KeepWeek();
        // The story opens with what is new there.
        if (DataTransaction.Instance.clearedWeek is { Opened: [var opened, ..] })
            PresentPlay.ins?.Week = opened;
        StartRoutine(GoHome());
    }

    public virtual void NextLevel()
    {
        if (!TryLeave())
            return;
        AudioManager2.Instance.PlaySFX("confirmMenu");
        var play = PresentPlay.ins!;
        bool hasNext = play.Traits.WayOn != WayOn.Never && !play.IsEventForPoints;
        // Read before GoOn, which can move Index. A story that goes from 2 to 3 continues; one
        // that is still at 2 afterwards has ended and leads home, even if GoOn returned a song.
        int played = play.Index;
        var next = hasNext ? play.GoOn() : null;
        // After its last song nobody expects the same one again.
        bool isStoryOver = play.IsStory && play.Index == played;
        if (next != null && !isStoryOver)
            GoOnWith(next);
        else
            StartRoutine(GoHome());
    }

    protected override void OnStayed()
    {
        isLeaving = false;
        PresentPlay.ins?.StepBack();
    }

    private bool TryLeave()
    {
        if (isOnTheWay)
            return false;
        // An assignment, not a comparison: it claims the exit and returns true, so the next call
        // is refused.
        return isLeaving = true;
    }

    private IEnumerator GoHome()
    {
        AudioManager2.Instance.StopBGM();
        SceneLoadingIcon.Instance.StartLoading();
        // Gives the loading icon its animation time before the advert step; the menu starts
        // loading only in that step's callback.
        yield return Wait.Seconds(SceneLoadingIcon.Instance.animTime);
        var menu = SongScenes.Menu;
        AdsManager.GoOnAfterAd(() => World.Scenes.LoadInBackground(menu));
    }
}
