namespace Lanternfall.Serving.CloudSongs;

/// <summary>A song that somebody made of one that the game has.</summary>
/// <param name="Source">The game's song.</param>
/// <param name="Speed">How much faster it goes, and so how much higher it sounds.</param>
/// <param name="Stages">Those of the game's songs, shown in turn.</param>
internal sealed record SharedSong(
    string Id,
    string Name,
    string Owner,
    string Source,
    float Speed,
    string Stages,
    string Levels = "easy normal hard"
)
{
    /// <summary>Who comes in the place of the one on the stage.</summary>
    public string Opponent { get; init; } = "";

    /// <inheritdoc cref="Opponent"/>
    public string Girlfriend { get; init; } = "";

    /// <inheritdoc cref="Opponent"/>
    public string Player { get; init; } = "";

    /// <summary>Left is right.</summary>
    public bool IsMirrored { get; init; }

    public int Likes { get; set; }
    public int Dislikes { get; set; }
    public int Played { get; set; }
}
