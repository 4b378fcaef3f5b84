using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>Moves timers on with game time. They may add and remove others while they tick.</summary>
public sealed class TimerController : Component
{
    private readonly List<ITimer> timers = [];

    public void AddTimer(ITimer timer) => timers.Add(timer);

    public void RemoveTimer(ITimer timer) => timers.Remove(timer);

    protected override void OnFrame()
    {
        for (int i = 0; i < timers.Count; i++)
            if (timers[i].IsRunning())
                timers[i].Tick(Clock.FrameTime);
    }
}

/// <summary>Something that a <see cref="TimerController"/> moves on.</summary>
public interface ITimer
{
    /// <param name="elapsed">Seconds of game time.</param>
    void Tick(float elapsed);
    void Run();
    void Pause();
    bool IsRunning();
}
