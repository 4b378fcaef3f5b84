using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Counts a song in: at its start, after a pause and after a revival.</summary>
internal sealed class Countdown(GameController game)
{
    private const float Time = 2;

    private Routine? routine;

    /// <summary>It is heard exactly when the first notes can reach the hit line.</summary>
    private bool IsMusicDue => game.NoteClock.UntilMusic <= game.World.Sound.Latency;

    /// <summary>One that runs already gives way.</summary>
    /// <param name="isResume">The song goes on where it was.</param>
    public void Start(bool isResume)
    {
        Stop();
        routine = game.StartRoutine(Begin(isResume));
    }

    public void Stop() => routine?.Stop();

    private IEnumerator Begin(bool isResume)
    {
        yield return Wait.EndOfFrame;
        if (!game.Flow.CanBegin)
            yield break;
        game.ShowNotes(true);
        game.gameUI?.StartGameCount();
        game.StartRoutine(game.LockFocusAtStart());
        yield return Wait.Seconds(isResume ? Time : Math.Abs(Time - game.Travel.Time));
        if (!game.Flow.CanBegin)
            yield break;
        game.gameUI?.EndAnimation();
        if (!game.Loading.IsDone)
            yield return Wait.Until(() => game.Loading.IsDone);
        if (!game.Flow.Begin())
            yield break;
        if (!isResume)
            game.NoteClock.SetOut();
        if (!IsMusicDue)
            yield return Wait.Until(() => IsMusicDue || !game.isPlaying());
        if (!game.isPlaying())
            yield break;
        game.musicController?.PlayMusic();
        game.StartMapPlayback();
        routine = null;
    }
}
