using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Holds a song and lets it go on.</summary>
public partial class GameController
{
    internal Routine? resumeRoutine;

    /// <summary>How fast the stage's animators ran before the first pause.</summary>
    internal readonly Dictionary<Animator, float> pausedAnimatorSpeeds = [];

    public virtual void PauseGame() { }

    public virtual void ResumeGame() { }

    public virtual void ResumeGameAndGetReward() { }

    /// <summary>Holds the notes until the player has done what the tutorial asks for.</summary>
    public void PauseTutorial() { }

    public void ResumeTutorial() { }

    /// <summary>The music plays: the stage begins to move.</summary>
    public virtual void StartMapPlayback() { }

    public virtual IEnumerator LockFocusAtStart()
    {
        yield break;
    }
}
