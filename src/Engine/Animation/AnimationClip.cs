namespace Lanternfall.Engine.Animation;

/// <summary>One movement: a flipbook, curves and events over a stretch of time.</summary>
public sealed class AnimationClip : Asset
{
    /// <summary>In seconds.</summary>
    public required float Length { get; init; }
    public bool IsLooping { get; init; }
    internal Flipbook? Flipbook { get; init; }
    internal Curve[] Curves { get; init; } = [];

    /// <summary>In the order of their times.</summary>
    internal ClipEvent[] Events { get; init; } = [];
}
