using Lanternfall.Engine;

namespace Lanternfall.Game.Battles;

/// <summary>Fires once, and tells its listeners what the wait was for.</summary>
public sealed class PayloadTimer<T>(float duration, T payload) : TimeoutTimer(duration)
{
    private bool hasFired;

    public delegate void PayloadTimeOutHandler(T payload);

    public event PayloadTimeOutHandler? onPayloadTimeOut;

    public override void Tick(float elapsed)
    {
        this.elapsed += elapsed;
        if (hasFired || this.elapsed <= duration)
            return;
        hasFired = true;
        if (onPayloadTimeOut == null)
            return;
        Log.Info("TIME OUT!");
        onPayloadTimeOut(payload);
    }
}
