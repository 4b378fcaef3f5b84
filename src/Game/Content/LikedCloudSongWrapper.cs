namespace Lanternfall.Game.Content;

/// <summary>The shared songs that the player liked.</summary>
public sealed class LikedCloudSongWrapper
{
    public LikedCloudSong[] songs = [];

    public static LikedCloudSongWrapper Default => new();
}
