using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>Keeps the beat triggers of a stage going. It has to be awake before they are.</summary>
public sealed class BeatTriggerManager : BaseObjectUpdateManager<BeatTrigger>
{
    private static BeatTriggerManager? running;

    static BeatTriggerManager() => ProcessState.OnReset(() => running = null);

    public static BeatTriggerManager? instance => running.OrNone();

    protected override void OnWake() => running = this;

    protected override void OnFrame()
    {
        if (GameStatic.Game == null)
            return;
        for (int i = 0, count = Objects.Count; i < count && i < Objects.Count; i++)
            if (Objects[i].Exists())
                Objects[i].CheckAndTrigger();
    }
}
