using Lanternfall.Engine.Drawing;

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

    /// <summary>All that it shows, one after the other.</summary>
    public IReadOnlyList<Sprite> Pictures => Flipbook?.Sprites ?? [];

    /// <summary>The picture that it shows at a time; none for one without a flipbook.</summary>
    public Sprite? PictureAt(float seconds) => Flipbook?.At(seconds);
}
