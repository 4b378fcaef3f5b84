using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Counts a song in: at its start, after a pause and after a revival.</summary>
public partial class GameController
{
    private const float CountdownTime = 2;

    private Routine? resumeRoutine;

    /// <summary>The music plays: the stage begins to move.</summary>
    public virtual void StartMapPlayback()
    {
        if (ActiveBoosts.luckyStar && LuckyItemManager.ins is { } luck)
        {
            ActiveBoosts.luckyStar = false;
            luck.GenerateLuckyItem(LuckyItemType.LuckyStarItemBoost);
        }
        Films.Play();
        RestoreAnimators();
        onGameStart.Raise();
    }

    /// <summary>A countdown that runs already gives way.</summary>
    /// <param name="isResume">The song goes on where it was.</param>
    protected void CountIn(bool isResume)
    {
        resumeRoutine?.Stop();
        resumeRoutine = StartRoutine(BeginCountdown(isResume));
    }

    private IEnumerator BeginCountdown(bool isResume)
    {
        yield return Wait.EndOfFrame;
        if (!flow.CanBegin)
            yield break;
        ShowNotes(true);
        gameUI?.StartGameCount();
        StartRoutine(LockFocusAtStart());
        float seconds = isResume ? CountdownTime : Math.Abs(CountdownTime - timeMoving);
        yield return PlayAfterCountdown(seconds, isResume);
    }

    private IEnumerator PlayAfterCountdown(float waitSeconds, bool isResume)
    {
        yield return Wait.Seconds(waitSeconds);
        if (!flow.CanBegin)
            yield break;
        gameUI?.EndAnimation();
        if (!isMapLoaded)
            yield return Wait.Until(() => isMapLoaded);
        if (!flow.Begin())
            yield break;
        if (!isResume)
            LetNotesSetOut();
        if (!IsMusicDue)
            yield return Wait.Until(() => IsMusicDue || !isPlaying());
        if (!isPlaying())
            yield break;
        musicController?.PlayMusic();
        StartMapPlayback();
        resumeRoutine = null;
    }

    /// <summary>It is heard exactly when the first notes can reach the hit line.</summary>
    private bool IsMusicDue => pauseCountdownLeft <= World.Sound.Latency;

    private void LetNotesSetOut()
    {
        pauseCountdownLeft = timeMoving;
        currentTimeMusic = timeWaitBeforStart;
        ReadNoteClock();
    }
}
