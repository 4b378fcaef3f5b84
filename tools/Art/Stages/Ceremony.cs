namespace Lanternfall.Art.Stages;

/// <summary>Something that happens once before or after a song, on every stage alike. Beats are seconds here.</summary>
/// <param name="Moment">At which whatever moves is wholly seen.</param>
public sealed record Ceremony(string Id, int Seconds, float Moment, params Act[] Acts)
{
    /// <summary>Its end is news for achievements.</summary>
    public bool IsTold { get; init; }

    /// <summary>It is about the player, who stands at the right but for songs in which he sings the other part.</summary>
    public bool IsOnPlayersSide { get; init; }
}

/// <param name="Order">In the game's drawing order: the singers have 0 to 50, the first row of the audience 100 and more.</param>
/// <param name="IsLight">Shines on what is behind it.</param>
public readonly record struct Act(
    string Name,
    int Order,
    Action<SKCanvas, Beat> Draw,
    bool IsLight = false
);
