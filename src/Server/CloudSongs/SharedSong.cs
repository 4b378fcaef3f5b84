namespace Lanternfall.Serving.CloudSongs;

/// <summary>A song as games find it: one that the host has put into a folder, or an example made of one that the game has.</summary>
/// <param name="Source">The game's song of which an example is made.</param>
/// <param name="Speed">How much faster it goes, and so how much higher it sounds.</param>
/// <param name="Stages">Those of the game's songs, shown in turn. Without one, the game draws lots.</param>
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
    /// <summary>Where its files lie. Those of an example are made when they are asked for.</summary>
    public string? Folder { get; init; }

    /// <summary>Another one when its files have changed: games keep what they had from the same address.</summary>
    public long Version { get; init; }

    public bool HasVoices { get; init; } = true;

    /// <summary>Who comes in the place of the one on the stage.</summary>
    public string Opponent { get; init; } = "";

    /// <inheritdoc cref="Opponent"/>
    public string Girlfriend { get; init; } = "";

    /// <inheritdoc cref="Opponent"/>
    public string Player { get; init; } = "";

    /// <summary>Left is right.</summary>
    public bool IsMirrored { get; init; }

    public int Likes { get; init; }
    public int Dislikes { get; init; }
    public int Played { get; init; }
}
