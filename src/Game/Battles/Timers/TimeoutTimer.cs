using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Battles;

public delegate void TimeOutHandler();

/// <summary>
/// Guards a wait for somebody else. A <see cref="TimerController"/> moves it on while it runs; what it has counted stays
/// through pauses.
/// </summary>
public abstract class TimeoutTimer(float duration) : Frame.ITimer
{
    protected readonly float duration = duration;
    protected float elapsed;
    private bool isRunning;

    public event TimeOutHandler? onTimeOut;

    public virtual void Run() => isRunning = true;

    /// <summary>Counts from 0 again, whether it runs or not.</summary>
    public virtual void Reset() => elapsed = 0;

    /// <summary>With what another one has counted.</summary>
    public void GoOn(TimeoutTimer before) => elapsed = before.elapsed;

    public virtual void Pause() => isRunning = false;

    public virtual bool IsRunning() => isRunning;

    public abstract void Tick(float elapsed);

    protected virtual void Fire()
    {
        if (onTimeOut == null)
            return;
        DebugLog.Log(
            $"TIME OUT! {GetType().Name} {duration} {elapsed} {isRunning} {onTimeOut.Method.Name}"
        );
        onTimeOut();
    }
}
