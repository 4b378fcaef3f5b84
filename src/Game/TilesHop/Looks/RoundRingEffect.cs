using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.TilesHop;

/// <summary>A ring on the water that spreads from where the ball has landed.</summary>
public sealed class RoundRingEffect : Component
{
    private const float Largest = 7;

    /// <summary>Seconds until it is gone.</summary>
    public float time = 3;

    private Pool? pool;
    private float elapsed;

    internal GameColor Color { get; private set; }
    internal float Opacity { get; private set; }

    /// <summary>In units.</summary>
    internal float Radius { get; private set; }

    /// <param name="home">Where it goes when it is gone.</param>
    public void Init(Pool home, GameColor color) => (pool, Color) = (home, color);

    protected override void OnEnabled()
    {
        elapsed = 0;
        World.Tweens.Number(0, Largest, time, value => Radius = value).Tagged(this);
        World.Tweens.Number(1, 0, time, value => Opacity = value).Tagged(this);
    }

    protected override void OnFrame()
    {
        elapsed += Clock.FrameTime;
        if (elapsed > time)
            pool?.ReturnItem(GameObject);
    }

    protected override void OnDisabled() => World.Tweens.Kill(this);
}
