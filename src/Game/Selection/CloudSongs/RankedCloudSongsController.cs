/*
 * Loads the Hottest and the Trending list, each with its own server request, and keeps the latest
 * answer for searching. Both LoadSongs methods hand their songs to the shared OnSongsLoaded, which
 * shows and then stores them. A search works on that stored list and makes no request of its own,
 * so it finds nothing until an answer has come.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Selection;

/// <summary>A list that changes with what players do, and is asked for each time.</summary>
public abstract class RankedCloudSongsController : CloudSongsHeaderController
{
    private IReadOnlyList<CloudSong> lastSongs = [];

    /// <summary>
    /// Both lists are searched by likes, highest first, whatever order the server sent; songs with
    /// equal likes keep the server's order.
    /// </summary>
    public override void OnSearchSong(string keyword) =>
        ShowFound(keyword, lastSongs.OrderByDescending(song => song.like));

    protected override void OnSongsLoaded(IReadOnlyList<CloudSong> songs)
    {
        base.OnSongsLoaded(songs);
        lastSongs = songs;
    }
}

/// <summary>What most players like.</summary>
public sealed class HottestCloudSongsController : RankedCloudSongsController
{
    public override CloudSongHeaderType HeaderType => CloudSongHeaderType.Hottest;

    protected override void LoadSongs() =>
        Ask<GetHottestCloudSongsResponse>(
            (server, onSuccess, onFailed) => server.GetHottestCloudSongs(onSuccess, onFailed),
            answer => OnSongsLoaded(answer.songs)
        );
}

/// <summary>What is played most just now.</summary>
public sealed class TrendingCloudSongsController : RankedCloudSongsController
{
    public override CloudSongHeaderType HeaderType => CloudSongHeaderType.Trending;

    protected override void LoadSongs() =>
        Ask<GetTrendingCloudSongsResponse>(
            (server, onSuccess, onFailed) => server.GetTrendingCloudSongs(onSuccess, onFailed),
            answer => OnSongsLoaded(answer.songs)
        );
}
