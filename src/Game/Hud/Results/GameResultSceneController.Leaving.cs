using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>To the next song, or back to the menus.</summary>
public partial class GameResultSceneController
{
    private bool isLeaving;

    /// <summary>What this result is of, for who would not wait for the next song.</summary>
    private (int Song, int Week) played;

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
        played = (level.currentSongId, level.currentWeek);
        if (hasNext && level.NextSong() is { } song && !IsStoryOver(level))
            GoOnWith(song);
        else
            StartRoutine(GoHome());
    }

    /// <summary>After its last song nobody expects the same one again.</summary>
    private bool IsStoryOver(LevelController level) =>
        level.IsStoryMode() && level.currentSongId == played.Song;

    protected override void OnStayed()
    {
        isLeaving = false;
        if (LevelController.ins is { } level)
            (level.currentSongId, level.currentWeek) = played;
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
        if (LevelController.ins is { } level && !level.IsEventMode())
            level.eventId = "";
        AdsManager.GoOnAfterAd(() => World.Scenes.LoadInBackground(menu));
    }
}
