namespace Lanternfall.Engine.Animation;

/// <summary>A clip as an animator plays it.</summary>
/// <param name="Speed">How fast, if no number parameter says so.</param>
/// <param name="SpeedNumber">The number parameter that is the speed.</param>
/// <param name="Next">The state that follows when the clip has run once.</param>
internal sealed record AnimationState(
    string Name,
    AnimationClip Clip,
    float Speed = 1,
    string? SpeedNumber = null,
    string? Next = null
);
