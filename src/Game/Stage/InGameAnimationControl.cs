using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>What is known of an opening, ending or lose animation.</summary>
public sealed class InGameAnimationControl : Component
{
    /// <summary>The player can skip it.</summary>
    public bool canIgnore = true;

    /// <summary>It plays only once in a scene.</summary>
    public bool isPlayed;
}
