namespace Lanternfall.Game.Battles;

/// <summary>Fires again and again, at most once a frame.</summary>
public sealed class RepeatingTimer(float duration) : TimeoutTimer(duration)
{
    public override void Tick(float elapsed)
    {
        this.elapsed += elapsed;
        if (this.elapsed <= duration)
            return;
        Reset();
        Fire();
    }
}
