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
    /// <param name="passed">Seconds that it is late.</param>
    public void Start(bool isResume, double passed = 0)
    {
        Stop();
        routine = game.StartRoutine(Begin(isResume, passed));
    }

    public void Stop() => routine?.Stop();

    private IEnumerator Begin(bool isResume, double passed)
    {
        yield return Wait.EndOfFrame;
        if (!game.Flow.CanBegin)
            yield break;
        game.ShowNotes(true);
        game.gameUI?.StartGameCount();
        game.StartRoutine(game.LockFocusAtStart());
        double time = isResume ? Time : Math.Abs(Time - game.Travel.Time);
        yield return Wait.Seconds(Math.Max(0, time - passed));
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
