using Lanternfall.Engine.Animation;
using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Gameplay;

/// <summary>Holds a song and lets it go on.</summary>
public partial class GameController
{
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
}
