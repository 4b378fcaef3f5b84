/*
 * Runs the scene that follows a song and switches between its result, game-over and week-clear
 * screens. OnWake stores the scene in the static instance, through which the popups reach it as
 * ins. OnFirstFrame then ends the loading cover, shows the result, reports the song and starts
 * PaintAhead. ShowResult and TellOfSong are virtual, so a derived scene can replace either step
 * and keep the order.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>Leads the scene after a song: what became of it, and every way on.</summary>
public partial class GameResultSceneController : SceneController
{
    private static GameResultSceneController? instance;

    public GameObject? gGameResult;

    /// <summary>Has a <see cref="GameOverController"/>.</summary>
    public GameObject? gGameOver;
    public GameObject? gWeekClear;

    /// <summary>For the season of presents, while there is a singer left to give.</summary>
    public GameObject? gWeekClearXmas;

    /// <summary>
    /// The field is static and outlives a scene, so it is cleared whenever the process state is
    /// reset.
    /// </summary>
    static GameResultSceneController() => ProcessState.OnReset(() => instance = null);

    /// <summary>Of the scene that was opened last.</summary>
    public static GameResultSceneController? ins => instance.OrNone();

    public void ShowResultScreen() => gGameResult?.SetActive(true);

    public void ShowWeekClearScreen()
    {
        // All four conditions must hold, otherwise the usual screen appears. Week 0, for example,
        // gets gWeekClear even in the season.
        bool isSeason =
            GameConfig.EVENT_XMAS > 0
            && gWeekClearXmas != null
            && PresentPlay.ins is { Week: > 0 }
            && SeasonPresent.IsAnyLeft;
        (isSeason ? gWeekClearXmas : gWeekClear)?.SetActive(true);
        gGameResult?.SetActive(false);
    }

    [Promised]
    public void ShowGameOverScreen(Animator? custom)
    {
        // The animator is handed over before the screen is switched on, so the screen already has
        // it when it becomes active. With null, the screen keeps its own.
        if (custom != null && gGameOver?.Get<GameOverController>() is { } screen)
        {
            screen.animator = custom;
            custom.GameObject.SetActive(true);
        }
        gGameOver?.SetActive(true);
    }

    protected override void OnWake()
    {
        base.OnWake();
        instance = this;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SceneLoading.Instance.EndLoading();
        ShowResult();
        TellOfSong();
        StartRoutine(PaintAhead());
    }

    protected virtual void ShowResult() => ShowResultScreen();

    protected virtual void TellOfSong()
    {
        var last = DataTransaction.Instance;
        // Without a recorder there is nothing to report, and no activity is pushed for a win or a
        // loss.
        if (last.matchRecorder is { } record)
            GameActivityCenter.Instance.PushActivity(
                last.IsWin() ? new FinishedSongActivity(record) : new LostSongActivity(record)
            );
    }
}
