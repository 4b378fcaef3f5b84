using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>A song goes on a little before the place where it was interrupted.</summary>
public partial class GameController
{
    /// <summary>In seconds: what covered the song is gone by then.</summary>
    private const float BeforeRewind = 0.5f;

    /// <param name="halfHealth">Otherwise the player gets all of it back.</param>
    public virtual void Revival(bool halfHealth)
    {
        if (!Flow.Revive())
            return;
        if (LevelController.ins is { } level)
            level.CountRevival();
        healthBar?.SetPlayerHealth(GetHealthAfterRevival(halfHealth));
        PlayerHealth2.ins?.RecoverFull();
        RollBack();
    }

    /// <summary>After a pause in which the player has earned something.</summary>
    public virtual void ResumeGameAndGetReward()
    {
        canTouchedNote = true;
        LuckyItemManager.ins?.GenerateLuckyItem(LuckyItemType.LuckyStarItemBoost);
        if (Flow.Resume())
            RollBack();
        else
            StageMotion.GoOn();
    }

    /// <summary>The player has other speakers now, and time to put them on.</summary>
    /// <param name="deviceWasChanged">Whatever the reason is, the song has to be found again.</param>
    public virtual void OnAudioOutputChanged(bool deviceWasChanged)
    {
        if (!NoteClock.IsRunning || !Flow.Pause())
            return;
        Countdown.Stop();
        musicController?.PauseMusic();
        var translator = TextTranslator.Instance;
        CommonPopup.ins.Show(
            "",
            translator.GetCurrentLanguageTextByContentDefault(
                "You have just changed audio device output, please wait a moment to continue"
            ),
            translator.GetCurrentLanguageTextByContentDefault("OK"),
            GoOnWithOtherSpeakers,
            close: false
        );
    }

    protected virtual float GetHealthAfterRevival(bool halfHealth) =>
        healthBar!.MAX_HEALTH * (halfHealth ? 0.5f : 1);

    private void GoOnWithOtherSpeakers()
    {
        CommonPopup.ins.Hide();
        if (Flow.Resume())
            RollBack();
    }

    /// <summary>The song starts early enough for the player to find back into it.</summary>
    private void RollBack()
    {
        var clock = musicController!;
        float time = clock.GetCurrentTimePlay();
        float back = Math.Min(GameConfig.TIME_MUSIC_ROLLBACK_AFTER_REVIVAL, time);
        clock.SetTimePlayMusic(time - back);
        StageMotion.Films.GoBack(back);
        StartRoutine(CoroutineUtils.WaitAndCall(BeforeRewind, RewindAfterRevival));
    }

    /// <summary>Notes on their way slide back. Those that were hit or missed do not come again.</summary>
    private void RewindAfterRevival()
    {
        LetJudgedNotesGo();
        NoteClock.SetOut();
        Travel.Carry();
        Health.ProtectRevived();
        Countdown.Start(isResume: false);
    }

    private void LetJudgedNotesGo()
    {
        foreach (var box in NotePools.OnTheirWay().ToArray())
        {
            if (box.isTouched && box.IsLongNote())
                box.touchEnd();
            if (box.isTouched || box.isTriggerMissed)
                box.endMoving();
        }
    }
}
