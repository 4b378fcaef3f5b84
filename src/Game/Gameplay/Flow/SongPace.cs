using Lanternfall.Engine.Animation;

namespace Lanternfall.Game.Gameplay;

/// <summary>How fast time runs in a song.</summary>
internal sealed class SongPace(GameController game)
{
    private const float SlowMotion = 0.5f;

    /// <summary>Of the game and the music together.</summary>
    public float Speed { get; private set; } = 1;

    /// <returns>Whether that changes anything.</returns>
    public bool ChangeSpeed(float speed)
    {
        if (!(speed > 0) || speed == Speed)
            return false;
        game.Clock.TimeScale = Speed = speed;
        game.musicController?.musicPlayer?.ChangePlaybackSpeed(speed);
        return true;
    }

    public void BeginSlowMotion() => Change(SlowMotion);

    public void EndSlowMotion() => Change(1);

    /// <param name="seconds">Of game time: it lasts twice as long.</param>
    public void SlowDown(int seconds)
    {
        BeginSlowMotion();
        game.World.Tweens.Call(seconds, EndSlowMotion).Tagged(game);
    }

    /// <summary>While the pause screen is open, time stands still whatever happens.</summary>
    private void Change(float pace)
    {
        if (game.Clock.TimeScale > 0)
            game.Clock.TimeScale = pace;
    }
}
