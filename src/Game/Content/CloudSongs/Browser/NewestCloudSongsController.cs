/*
 * Shows the newest songs from the list in CloudSongQuery, and asks the server only while that list
 * is empty. Searching filters the same list on the device, so it finds nothing before the first
 * answer.
 */
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Content;

/// <summary>Asked for once a run, as soon as there is an answer with songs.</summary>
public sealed class NewestCloudSongsController : CloudSongsHeaderController
{
    public override CloudSongHeaderType HeaderType => CloudSongHeaderType.Newest;

    public override void OnSearchSong(string keyword) => ShowFound(keyword, Query.newestSongs);

    protected override void LoadSongs()
    {
        if (Query.newestSongs.Count > 0)
            OnSongsLoaded(Query.newestSongs);
        else
            Ask<GetNewestCloudSongsResponse>(
                (server, onSuccess, onFailed) => server.GetNewestCloudSongs(onSuccess, onFailed),
                answer =>
                {
                    OnSongsLoaded(answer.songs);
                    // An empty answer adds nothing, so the next load asks again.
                    Query.AddNewest(answer.songs);
                }
            );
    }
}
