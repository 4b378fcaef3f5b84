using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.TilesHop;

/// <summary>Goes to and fro across the world, from a chance moment on.</summary>
public sealed class MovingLoop : Component
{
    /// <summary>How far to each side.</summary>
    public float range = 3;
    public float speed = 2;

    private float phase;

    /// <summary>Where something is that swings around 0.</summary>
    public static float OffsetAt(double time, float range, float speed)
    {
        float share = (MathF.Cos((float)(speed * time)) + 1) * 0.5f;
        return 2 * range * Math.Clamp(share, 0, 1) - range;
    }

    protected override void OnEnabled() => phase = World.Random.NextSingle() / speed;

    protected override void OnFrame() =>
        Transform.Position = Transform.Position with
        {
            X = OffsetAt(Clock.GameTime + phase, range, speed),
        };
}
