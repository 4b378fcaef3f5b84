namespace Lanternfall.Game.Frame;

/// <summary>Something that a <see cref="TimerController"/> moves on.</summary>
public interface ITimer
{
    /// <param name="elapsed">Seconds of game time.</param>
    void Tick(float elapsed);
    void Run();
    void Pause();
    bool IsRunning();
}
