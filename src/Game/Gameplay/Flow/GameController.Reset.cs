using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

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
        Travel.Reset();
        ResetNotes(destroy: true);
        LocalProgressStore.IncreaseNumberTimePlaySong();
        StageFocus.Unlock();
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

    private void ForgetNotes()
    {
        Presses.heldBoxObjects.Clear();
        Spawner.Forget();
    }
}
