using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>Keeps triggers going that follow a time.</summary>
public abstract class TimeTriggerManager : BaseObjectUpdateManager<TimeMusicTrigger>
{
    protected void CheckAll(float time)
    {
        for (int i = 0, count = Objects.Count; i < count && i < Objects.Count; i++)
            if (Objects[i].Exists())
                Objects[i].CheckAndTrigger(time);
    }
}

/// <summary>Follows the music. It has to be awake before its triggers are.</summary>
public sealed class TimeMusicTriggerManager : TimeTriggerManager
{
    private static TimeMusicTriggerManager? running;

    static TimeMusicTriggerManager() => ProcessState.OnReset(() => running = null);

    public static TimeMusicTriggerManager? instance => running.OrNone();

    protected override void OnWake() => running = this;

    protected override void OnFrame()
    {
        if (Objects.Count > 0 && GameStatic.Game?.musicController is { } clock)
            CheckAll(clock.GetCurrentTimePlay());
    }
}

/// <summary>Follows the time since the scene was loaded, in menus too. The first one stays the only one.</summary>
public sealed class TimeLevelLoadTriggerManager : TimeTriggerManager
{
    private static TimeLevelLoadTriggerManager? running;

    static TimeLevelLoadTriggerManager() => ProcessState.OnReset(() => running = null);

    public static TimeLevelLoadTriggerManager? instance => running.OrNone();

    protected override void OnWake()
    {
        if (instance == null)
            running = this;
        else
            Destroy();
    }

    protected override void OnFrame()
    {
        if (Objects.Count > 0)
            CheckAll((float)Clock.TimeInScene);
    }
}
