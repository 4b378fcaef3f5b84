namespace Lanternfall.Game.Content;

/// <summary>The shared songs for which the player watches ads.</summary>
public sealed class AdsCloudSongWrapper
{
    public AdsCloudSong[] songs = [];

    public static AdsCloudSongWrapper Default => new();
}
