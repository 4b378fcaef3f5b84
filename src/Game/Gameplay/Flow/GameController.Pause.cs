using Lanternfall.Engine.Animation;
using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Gameplay;

/// <summary>Holds a song and lets it go on.</summary>
public partial class GameController
{
    /// <summary>How fast the stage's animators ran before their first pause.</summary>
    private readonly Dictionary<Animator, float> pausedAnimatorSpeeds = [];

    private StageFilms Films => field ??= new(this);

    public virtual void PauseGame()
    {
        flow.Pause(isGameStarted);
        musicController?.PauseMusic();
        Films.Pause();
        CameraNudge.End();
        foreach (var animator in mapData?.GameObject.AllInChildren<Animator>() ?? [])
        {
            pausedAnimatorSpeeds.TryAdd(animator, animator.speed);
            animator.speed = 0;
        }
        canTouchedNote = false;
    }

    /// <summary>A song is counted in again. Where none runs, only what the pause held goes on.</summary>
    public virtual void ResumeGame()
    {
        canTouchedNote = true;
        if (flow.Resume())
            CountIn(isResume: isUnderWay);
        else
            LetStageGoOn();
        AdsManager.ins?.hideBannerView(force: false);
    }

    /// <summary>Holds the notes until the player has done what the tutorial asks for.</summary>
    public void PauseTutorial()
    {
        if (flow.PauseTutorial())
            musicController?.PauseMusic();
    }

    public void ResumeTutorial()
    {
        if (flow.ResumeTutorial())
            musicController?.PlayMusic();
    }

    private void LetStageGoOn()
    {
        RestoreAnimators();
        Films.GoOn();
    }

    private void RestoreAnimators()
    {
        foreach (var animator in mapData?.GameObject.AllInChildren<Animator>() ?? [])
            if (pausedAnimatorSpeeds.TryGetValue(animator, out float speed))
                animator.speed = speed;
    }
}
