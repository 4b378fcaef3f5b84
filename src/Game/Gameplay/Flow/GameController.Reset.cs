using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Gameplay;

/// <summary>Everything that a song counts starts from 0.</summary>
public partial class GameController
{
    /// <summary>Begins the song anew in the same scene. One that is over stays so.</summary>
    public void replay()
    {
        if (musicController is not { } clock || !Flow.Restart())
            return;
        clock.PauseMusic();
        ResetGame();
        healthBar?.Reset(mapData!);
        SeekToTime(clock.currentSong.startTime);
        clock.SetCanStartGame(true);
        canTouchedNote = true;
        Countdown.Start(isResume: false);
    }

    public virtual void ResetGame()
    {
        resetSpeed();
        ResetNotes(destroy: true);
        LocalProgressStore.IncreaseNumberTimePlaySong();
        StageFocus.UnlockFocusCharacter();
        Score.Reset();
        DataTransaction.Instance.songScore = 0;
    }

    /// <param name="destroy">Do not even keep the boxes for later.</param>
    public virtual void ResetNotes(bool destroy)
    {
        foreach (var pool in boxPools)
            if (destroy)
                pool.DestroyAll();
            else
                pool.ReleaseAll();
        NoteClock.Reset();
        boxsContainer.Transform.Position = default;
        ForgetNotes();
    }

    private void ForgetNotes()
    {
        generatedNoteCount = boxInScreenCount = passedBoxCount = 0;
        Presses.heldBoxObjects.Clear();
        spacing.Forget();
    }
}
