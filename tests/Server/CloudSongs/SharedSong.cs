namespace Lanternfall.Serving.CloudSongs;

/// <summary>A song that somebody made of one that the game has.</summary>
/// <param name="Source">The game's song.</param>
/// <param name="Speed">How much faster it goes, and so how much higher it sounds.</param>
internal sealed record SharedSong(
    string Id,
    string Name,
    string Owner,
    string Source,
    float Speed,
    string Stage,
    string Levels = "easy normal hard"
)
{
    public string Opponent { get; init; } = "";
    public string Girlfriend { get; init; } = "";
    public string Player { get; init; } = "";

    /// <summary>Left is right.</summary>
    public bool IsMirrored { get; init; }

    public int Likes { get; set; }
    public int Dislikes { get; set; }
    public int Played { get; set; }
}
