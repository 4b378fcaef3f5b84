using Lanternfall.Art.Characters;

namespace Lanternfall.Art.Acting;

/// <summary>One picture after the other, 24 a second.</summary>
public sealed record Clip(string Name, params Frame[] Frames)
{
    public const int Rate = 24;

    public bool Loops { get; init; }

    /// <summary>The clip that follows by itself; without one the last picture stays.</summary>
    public string? Next { get; init; }

    /// <summary>The number by which the game fits its speed to the music.</summary>
    public string? Speed { get; init; }

    /// <summary>The words at which it begins.</summary>
    public string[] Triggers { get; init; } = [];

    /// <summary>Its last picture is the first one again, so that it can go round without a stop.</summary>
    public bool IsRound { get; init; }

    /// <summary>In seconds.</summary>
    public double Length => (IsRound ? Frames.Length - 1 : Frames.Length) / (double)Rate;
}

/// <summary>A pose, hung so many pixels aside and above its place. Hanging it elsewhere needs no new picture.</summary>
public readonly record struct Frame(Pose Pose, int Right = 0, int Up = 0)
{
    public static implicit operator Frame(Pose pose) => new(pose);
}
