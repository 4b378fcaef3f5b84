/*
 * Hands a stored payload to its own event when the wait is over.
 */
using Lanternfall.Engine;

namespace Lanternfall.Game.Battles;

/// <summary>Tells its listeners what the wait was for.</summary>
public sealed class PayloadTimer<T>(float duration, T payload) : OneShotTimer(duration)
{
    public delegate void PayloadTimeOutHandler(T payload);

    public event PayloadTimeOutHandler? onPayloadTimeOut;

    /// <summary>
    /// Replaces the base method without calling it, so listeners of onTimeOut hear nothing from
    /// this timer.
    /// </summary>
    protected override void Fire()
    {
        if (onPayloadTimeOut == null)
            return;
        Log.Info("TIME OUT!");
        onPayloadTimeOut(payload);
    }
}
