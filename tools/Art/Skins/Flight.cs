namespace Lanternfall.Art.Skins;

/// <summary>How the pieces of a touch fly. Lengths are units, a lane is 1.6 of them wide.</summary>
/// <param name="Fall">Below 0 they rise.</param>
/// <param name="Spin">Degrees a second, either way round.</param>
/// <param name="IsLight">Whether they shine on what is behind them.</param>
public sealed record Flight(
    int Count,
    float Speed,
    float Fall,
    float Spin,
    float Seconds = .5f,
    float Size = .6f,
    bool IsLight = false
)
{
    /// <summary>As the game's emitter reads it.</summary>
    public object Emitter(string sprite) =>
        new
        {
            type = "ParticleEmitter",
            sprite,
            material = IsLight ? "Effect/Light" : null,
            sortingOrder = 112,
            burst = Count,
            duration = .1f,
            radius = .35f,
            lifetime = Range(Seconds / 2, Seconds),
            speed = Range(Speed / 3, Speed),
            rotation = Range(0, Spin == 0 ? 0 : 360),
            spin = Range(-Spin, Spin),
            size = Range(Size * .4f, Size),
            endSize = .3f,
            gravity = Range(0, -Fall),
        };

    private static float[] Range(float least, float most) =>
        [MathF.Round(least, 3), MathF.Round(most, 3)];
}
