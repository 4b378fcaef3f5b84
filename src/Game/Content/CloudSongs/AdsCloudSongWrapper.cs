using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Content;

/// <summary>The shared songs for which the player watches ads.</summary>
public sealed class AdsCloudSongWrapper : IBackendRecord
{
    public AdsCloudSong[] songs = [];

    public static AdsCloudSongWrapper Default => new();

    /// <summary>What is left of the song's own number.</summary>
    public int GetRequireAds(CloudSong song) =>
        Array.Find(songs, one => one.identifier == song.identifier)?.requireAds ?? song.requireAds;

    public void Set(AdsCloudSong song)
    {
        if (Array.Find(songs, one => one.identifier == song.identifier) is { } known)
            known.requireAds = song.requireAds;
        else
            songs = [.. songs, song];
    }
}
