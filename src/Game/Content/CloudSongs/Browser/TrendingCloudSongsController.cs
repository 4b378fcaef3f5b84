/*
 * Fetches the trending songs from the server on each load, without a cache, and hands them to
 * RankedCloudSongsController, which keeps the last answer for searching.
 */
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Content;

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
