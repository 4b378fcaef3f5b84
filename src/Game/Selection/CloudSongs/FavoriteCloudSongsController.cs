/*
 * Shows the loved songs that the query already holds, then fetches the missing ones from the
 * server in batches. Each answer is added to the query and to the list, and starts the next batch
 * until no identifier is left to ask for. Searches look only through the songs that have arrived.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Selection;

/// <summary>
/// What the player loves. The device knows only the identifiers; the songs come by and by. A song that the server has no
/// more stays loved, should it come back.
/// </summary>
public sealed class FavoriteCloudSongsController : CloudSongsHeaderController
{
    /// <summary>
    /// Identifiers asked for during this load. Without them, a song that the server does not return
    /// would be missing again after each answer, and the requests would never end.
    /// </summary>
    private readonly HashSet<string> asked = [];

    public override CloudSongHeaderType HeaderType => CloudSongHeaderType.Favorite;

    public override void OnSearchSong(string keyword) =>
        ShowFound(keyword, Query.favoriteSongs, Query.favoriteSongs.Select(one => one.identifier));

    protected override void LoadSongs()
    {
        // A new load, also one after a failure, may ask for everything again.
        asked.Clear();
        AddLoved(Query.favoriteSongs);
        LoadMissing();
    }

    /// <summary>
    /// Sends one batch and calls itself from the answer. With 25 missing and a page size of 10, it
    /// asks for 10, 10 and 5, then finishes. A newer question or Blur breaks the chain, as Ask then
    /// drops the answer.
    /// </summary>
    private void LoadMissing()
    {
        var missing = Storage
            .GetFavoriteSongs()
            .Except(Query.favoriteSongs.Select(one => one.identifier))
            .Except(asked)
            .Take(filter.pageSize)
            .ToArray();
        if (missing.Length == 0)
        {
            Finish();
            return;
        }
        asked.UnionWith(missing);
        Ask<GetFavoriteCloudSongsResponse>(
            (server, onSuccess, onFailed) =>
                server.GetFavoriteCloudSongs(
                    new GetFavoriteCloudSongsRequest { identifiers = missing },
                    onSuccess,
                    onFailed
                ),
            answer =>
            {
                Query.AddFavorites(answer.songs);
                AddLoved(answer.songs);
                LoadMissing();
            }
        );
    }

    private void AddLoved(IReadOnlyList<CloudSong> songs)
    {
        foreach (var song in songs)
            song.inTab = HeaderType;
        // Passes the songs' own identifiers as the loved ones, so each star is lit.
        ShowSongs(songs, songs.Select(one => one.identifier));
    }

    private void Finish()
    {
        loadingCircle?.SetActive(false);
        ShowNotes(isEmpty: Query.favoriteSongs.Count == 0, isSilent: false);
    }
}
