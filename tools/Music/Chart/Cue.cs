using Lanternfall.Music.Score;

namespace Lanternfall.Music.Chart;

/// <summary>A sound that can become a note.</summary>
/// <param name="Time">In seconds, like all lengths here.</param>
public sealed record Cue(Role Role, double Beat, double Time)
{
    public int Pitch { get; init; }

    /// <summary>How often the melody has moved until here.</summary>
    public int Moves { get; init; }

    /// <summary>How long a finger can stay down; 0 for a tap.</summary>
    public double Length { get; init; }

    public bool IsAccent { get; init; }

    /// <summary>How much the chart would lose without it.</summary>
    public double Weight { get; init; }

    /// <summary>Where it lies among the pitches of its bar, as a lane with fractions. Only sung notes have a height.</summary>
    public double? Height { get; init; }

    /// <summary>Equal for the same moment of the same figure, whoever sings it and however high.</summary>
    public string Figure { get; init; } = "";

    /// <summary>Equal for the same moment of bars that begin alike, so that an answer knows its question.</summary>
    public string Opening { get; init; } = "";
}
