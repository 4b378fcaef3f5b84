using Lanternfall.Engine.Interface;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>Lets a stage do things when it is triggered, and when its object comes and goes.</summary>
public class LogicTrigger : DoTrigger
{
    public Signal OnTrigger = new();
    public Signal OnStart = new();
    public Signal OnEnableEvent = new();

    /// <summary>Never waits, nor does the next one.</summary>
    public Signal OnDisableEvent = new();

    /// <inheritdoc cref="OnDisableEvent"/>
    public Signal OnDestroyEvent = new();

    /// <summary>Seconds of game time until something is done.</summary>
    public float delayTime_5_3;

    public override void Trigger() => Raise(OnTrigger);

    protected override void OnFirstFrame() => Raise(OnStart);

    protected override void OnEnabled() => Raise(OnEnableEvent);

    protected override void OnDisabled() => OnDisableEvent.Raise();

    protected override void OnDestroyed() => OnDestroyEvent.Raise();

    private void Raise(Signal signal)
    {
        if (delayTime_5_3 > 0)
            StartRoutine(CoroutineUtils.WaitAndCall(delayTime_5_3, signal.Raise));
        else
            signal.Raise();
    }
}
