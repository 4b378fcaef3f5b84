namespace Lanternfall.Game.Battles;

/// <summary>Counts real seconds since it was last started, however the game runs. Fires once.</summary>
[Promised]
public sealed class WallClockTimer(float duration, TimeProvider? time = null)
    : TimeoutTimer(duration)
{
    private readonly TimeProvider time = time ?? TimeProvider.System;
    private bool hasFired;
    private DateTimeOffset startTime;

    public double ElapsedSeconds => (time.GetUtcNow() - startTime).TotalSeconds;

    public override void Run()
    {
        base.Run();
        startTime = time.GetUtcNow();
    }

    public override void Tick(float elapsed)
    {
        if (hasFired || ElapsedSeconds <= duration)
            return;
        hasFired = true;
        Fire();
    }
}
