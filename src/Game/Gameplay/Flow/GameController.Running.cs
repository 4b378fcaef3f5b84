using Lanternfall.Engine.Animation;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>How a song runs: it is counted in, held and goes on, is lost and revived, and comes to its end.</summary>
public partial class GameController
{
    internal PlayFlow Flow { get; } = new();
    internal Countdown Countdown => field ??= new(this);
    internal SongJumps Jumps => field ??= new(this);
    internal SongLoss Loss => field ??= new(this);

    /// <summary>The lanes answer to the player.</summary>
    internal bool canTouchedNote = true;

    internal GameState gameState
    {
        get => Flow.State;
        set => Flow.State = value;
    }

    public bool isPlaying() => gameState == GameState.PLAYING;

    public bool isPreparing() => gameState == GameState.PREPARING;

    /// <summary>Starts the countdown, once the stage and the music are ready.</summary>
    /// <param name="startMode">0 leaves notes held back, 1 releases them, 2 does not even wait for the music.</param>
    public void startGame(int startMode)
    {
        if (!StageShow.IsOver || startMode != 2 && musicController?.CanStartGame() != true)
            return;
        Flow.Start();
        if (startMode > 0)
            musicController?.SetCanGenerateNextNote(true);
        Countdown.Start(isResume: false);
    }

    public virtual void PauseGame()
    {
        Flow.Pause();
        musicController?.PauseMusic();
        StageMotion.Pause();
        CameraNudge.End();
        canTouchedNote = false;
    }

    /// <summary>A song is counted in again. Where none runs, only what the pause held goes on.</summary>
    public virtual void ResumeGame()
    {
        canTouchedNote = true;
        if (Flow.Resume())
            Countdown.Start(isResume: NoteClock.IsRunning);
        else
            StageMotion.GoOn();
        AdsManager.ins?.hideBannerView(force: false);
    }

    /// <summary>After a pause in which the player has earned something.</summary>
    public virtual void ResumeGameAndGetReward()
    {
        canTouchedNote = true;
        LuckyItemManager.ins?.GenerateLuckyItem(LuckyItemType.LuckyStarItemBoost);
        if (Flow.Resume())
            Jumps.GoBack();
        else
            StageMotion.GoOn();
    }

    /// <summary>Holds the notes until the player has done what the tutorial asks for.</summary>
    public void PauseTutorial()
    {
        if (Flow.PauseTutorial())
            musicController?.PauseMusic();
    }

    public void ResumeTutorial()
    {
        if (Flow.ResumeTutorial())
            musicController?.PlayMusic();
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

    private void GoOnWithOtherSpeakers()
    {
        CommonPopup.ins.Hide();
        if (Flow.Resume())
            Jumps.GoBack();
    }

    /// <summary>Begins the song anew in the same scene. One that is over stays so.</summary>
    public void replay()
    {
        if (musicController is not { } clock || !Flow.Restart())
            return;
        clock.PauseMusic();
        ResetGame();
        healthBar?.Reset(mapData!);
        Jumps.Seek(clock.currentSong.startTime);
        clock.SetCanStartGame(true);
        canTouchedNote = true;
        Countdown.Start(isResume: false);
    }

    /// <summary>Everything that a song counts starts from 0.</summary>
    public virtual void ResetGame()
    {
        Travel.Reset();
        ResetNotes(destroy: true);
        LocalProgressStore.IncreaseNumberTimePlaySong();
        StageFocus.UnlockFocusCharacter();
        Score.Reset();
        DataTransaction.Instance.songScore = 0;
    }

    /// <param name="destroy">Do not even keep the boxes for later.</param>
    public void ResetNotes(bool destroy)
    {
        NotePools.Clear(destroy);
        NoteClock.Reset();
        Travel.Carry();
        ForgetNotes();
    }

    internal void ForgetNotes()
    {
        Presses.heldBoxObjects.Clear();
        Spawner.Forget();
    }

    /// <summary>Health is used up.</summary>
    public virtual void PreGameOver() => Loss.Begin();

    /// <inheritdoc cref="SongLoss.CloseStage"/>
    public virtual void PlayLoseSequence() => Loss.CloseStage();

    public virtual void ShowGameOver() => Loss.ShowScreen();

    /// <inheritdoc cref="SongLoss.OfferRevival"/>
    public void CheckAndShowRevivalPopup() => Loss.OfferRevival();

    /// <inheritdoc cref="SongLoss.Accept"/>
    public virtual void gameOver() => Loss.Accept();

    /// <param name="halfHealth">Otherwise the player gets all of it back.</param>
    public virtual void Revival(bool halfHealth)
    {
        if (!Flow.Revive())
            return;
        if (LevelController.ins is { } level)
            level.CountRevival();
        healthBar?.SetPlayerHealth(GetHealthAfterRevival(halfHealth));
        PlayerHealth2.ins?.RecoverFull();
        Jumps.GoBack();
    }

    protected virtual float GetHealthAfterRevival(bool halfHealth) =>
        healthBar!.MAX_HEALTH * (halfHealth ? 0.5f : 1);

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
        StageSingers.RememberDownload();
        Outcome.GoOnFromWin();
    }

    /// <summary>Nothing that the song or its stage would still do comes any more.</summary>
    /// <returns>Whether the player is not on the way already.</returns>
    internal bool Leave()
    {
        if (!Flow.Leave())
            return false;
        Countdown.Stop();
        StageShow.Stop();
        musicController?.PauseMusic();
        return true;
    }
}
