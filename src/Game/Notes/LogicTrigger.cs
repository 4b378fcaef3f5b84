using Lanternfall.Engine.Interface;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Notes;

/// <summary>Lets a scene act when this is set off, and when its object comes, shows, hides and goes.</summary>
public class LogicTrigger : DoTrigger
{
    public Signal OnTrigger = new();
    public Signal OnStart = new();
    public Signal OnEnableEvent = new();
    public Signal OnDisableEvent = new();
    public Signal OnDestroyEvent = new();

    /// <summary>Seconds of game time before the first three; the others come at once.</summary>
    public float delayTime_5_3;

    public override void Trigger() => Fire(OnTrigger);

    protected override void OnFirstFrame() => Fire(OnStart);

    protected override void OnEnabled() => Fire(OnEnableEvent);

    protected override void OnDisabled() => OnDisableEvent.Raise();

    protected override void OnDestroyed() => OnDestroyEvent.Raise();

    private void Fire(Signal signal)
    {
        if (delayTime_5_3 > 0)
            StartRoutine(CoroutineUtils.WaitAndCall(delayTime_5_3, signal.Raise));
        else
            signal.Raise();
    }
}
