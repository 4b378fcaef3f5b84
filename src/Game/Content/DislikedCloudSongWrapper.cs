namespace Lanternfall.Game.Content;

/// <summary>The shared songs that the player disliked.</summary>
public sealed class DislikedCloudSongWrapper
{
    public DislikedCloudSong[] songs = [];

    public static DislikedCloudSongWrapper Default => new();
}
