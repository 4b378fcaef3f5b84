namespace Lanternfall.Art.Stages;

/// <summary>Always the same sequence for the same seed, so that scenery does not change from frame to frame.</summary>
public sealed class Chance(uint seed)
{
    /// <summary>From 0 to 1.</summary>
    public float Next()
    {
        seed = seed * 1664525 + 1013904223;
        return (seed >> 8) / 16777216f;
    }
}
