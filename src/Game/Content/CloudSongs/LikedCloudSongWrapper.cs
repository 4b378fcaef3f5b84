/*
 * Records liked songs by identifier, each at most once. Add throws on a second entry, so callers
 * ask Contains first.
 */
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Content;

/// <summary>The shared songs that the player liked.</summary>
public sealed class LikedCloudSongWrapper : IBackendRecord
{
    public LikedCloudSong[] songs = [];

    /// <summary>
    /// A new object each time, so adding to one leaves the others empty.
    /// </summary>
    public static LikedCloudSongWrapper Default => new();

    public bool Contains(CloudSong song) => Contains(song.identifier);

    /// <exception cref="InvalidOperationException">It is there already.</exception>
    public void Add(LikedCloudSong song)
    {
        if (Contains(song.identifier))
            throw new InvalidOperationException($"The song {song.identifier} was liked.");
        // Builds a new array; one fetched earlier does not grow.
        songs = [.. songs, song];
    }

    private bool Contains(string identifier) =>
        Array.Exists(songs, one => one.identifier == identifier);
}
