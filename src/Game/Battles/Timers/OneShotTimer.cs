namespace Lanternfall.Game.Battles;

/// <summary>Fires once in its life: a new wait needs a new timer.</summary>
public class OneShotTimer(float duration) : TimeoutTimer(duration)
{
    private bool hasFired;

    public override void Tick(float elapsed)
    {
        this.elapsed += elapsed;
        if (hasFired || this.elapsed <= duration)
            return;
        hasFired = true;
        Fire();
    }
}
