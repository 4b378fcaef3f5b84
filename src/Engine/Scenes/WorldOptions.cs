using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Scenes;

/// <summary>What a game runs on. As it stands it needs no window and keeps nothing: right for a test.</summary>
public sealed record WorldOptions
{
    /// <summary>Where the player's things are kept. Without one, preferences last only as long as the game.</summary>
    public DataFolder? Data { get; init; }

    /// <summary>The folder of the built-in resources.</summary>
    public string? Content { get; init; }

    /// <summary>Makes chance repeat itself: the same seed gives the same game.</summary>
    public int? Seed { get; init; }

    /// <summary>In place of a seed.</summary>
    public Random? Random { get; init; }

    public Device Device { get; init; } = new();
}
