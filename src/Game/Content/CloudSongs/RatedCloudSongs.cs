using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Content;

/// <summary>The shared songs that the player liked.</summary>
public sealed class LikedCloudSongWrapper : IBackendRecord
{
    public LikedCloudSong[] songs = [];

    public static LikedCloudSongWrapper Default => new();

    public bool Contains(CloudSong song) => Contains(song.identifier);

    /// <exception cref="InvalidOperationException">It is there already.</exception>
    public void Add(LikedCloudSong song)
    {
        if (Contains(song.identifier))
            throw new InvalidOperationException($"The song {song.identifier} was liked.");
        songs = [.. songs, song];
    }

    private bool Contains(string identifier) =>
        Array.Exists(songs, one => one.identifier == identifier);
}

public sealed class LikedCloudSong
{
    public string identifier = "";
}

/// <summary>The shared songs that the player disliked.</summary>
public sealed class DislikedCloudSongWrapper : IBackendRecord
{
    public DislikedCloudSong[] songs = [];

    public static DislikedCloudSongWrapper Default => new();

    public bool Contains(CloudSong song) => Contains(song.identifier);

    /// <exception cref="InvalidOperationException">It is there already.</exception>
    public void Add(DislikedCloudSong song)
    {
        if (Contains(song.identifier))
            throw new InvalidOperationException($"The song {song.identifier} was disliked.");
        songs = [.. songs, song];
    }

    private bool Contains(string identifier) =>
        Array.Exists(songs, one => one.identifier == identifier);
}

public sealed class DislikedCloudSong
{
    public string identifier = "";
}

/// <summary>The shared songs for which the player watches ads.</summary>
public sealed class AdsCloudSongWrapper : IBackendRecord
{
    public AdsCloudSong[] songs = [];

    public static AdsCloudSongWrapper Default => new();

    /// <summary>What is left of the song's own number.</summary>
    public int GetRequireAds(CloudSong song) =>
        Array.Find(songs, one => one.identifier == song.identifier)?.requireAds ?? song.requireAds;

    [Promised]
    public void Set(AdsCloudSong song)
    {
        if (Array.Find(songs, one => one.identifier == song.identifier) is { } known)
            known.requireAds = song.requireAds;
        else
            songs = [.. songs, song];
    }
}

public sealed class AdsCloudSong
{
    public string identifier = "";

    /// <summary>How many ads are left to watch.</summary>
    public int requireAds;
}
