using Lanternfall.Music.Score;

namespace Lanternfall.Music.Chart;

/// <summary>Times and lengths are in seconds; a tap has no length.</summary>
public sealed record ChartNote(double Time, int Lane, double Length, Role Role, int Pitch)
{
    /// <summary>What the game calls notes of a special kind; empty for all that are sung.</summary>
    public string Kind { get; init; } = "";
}
