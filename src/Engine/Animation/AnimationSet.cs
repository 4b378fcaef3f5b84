namespace Lanternfall.Engine.Animation;

/// <summary>Everything that an <see cref="Animator"/> can play, and what leads from one to the other.</summary>
public sealed class AnimationSet : Asset
{
    /// <summary>In the order of the file.</summary>
    public required IReadOnlyList<AnimationClip> Clips { get; init; }

    /// <summary>By name, with what they are at first.</summary>
    internal Dictionary<string, float> Numbers { get; init; } = [];

    /// <summary>By name, with the state that each leads to.</summary>
    internal Dictionary<string, AnimationState> Triggers { get; init; } = [];

    /// <summary>By name. A clip that no state is named after has one of its own name.</summary>
    internal Dictionary<string, AnimationState> States { get; init; } = [];
    internal AnimationState? Start { get; init; }

    public bool HasParameter(string name) =>
        Triggers.ContainsKey(name) || Numbers.ContainsKey(name);

    /// <summary>The clip of exactly this name.</summary>
    public AnimationClip? Clip(string name) => Clips.FirstOrDefault(clip => clip.Name == name);
}
