using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.TilesHop;

/// <summary>Something to be collected on the way: gone as soon as the ball touches it.</summary>
[Promised]
public sealed class Star : Component
{
    private const float EffectTime = 3;

    /// <summary>What is left of it for a moment.</summary>
    public GameObject? collectedEffect;

    protected override void OnWake() => Get<Solid>()!.Entered += Collect;

    private void Collect(Solid other)
    {
        if (other.GameObject.Tag != Player.Tag)
            return;
        if (collectedEffect != null)
        {
            var effect = collectedEffect.Copy(GameObject.Parent);
            effect.Transform.Position = Transform.Position;
            effect.GetOrAdd<Depth>().along = Get<Depth>()?.along ?? 0;
            World.Tweens.Call(EffectTime, effect.Destroy);
        }
        GameObject.Destroy();
    }
}
