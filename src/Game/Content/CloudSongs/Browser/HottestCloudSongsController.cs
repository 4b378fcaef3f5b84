/*
 * Fetches the hottest songs from the server on each load, without a cache, and hands them to
 * RankedCloudSongsController, which keeps the last answer for searching.
 */
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Content;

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
