/*
 * Turns loaded songs into rows in the shared container and takes them away again. Subclasses hand
 * their answers to OnSongsLoaded or ShowSongs, and what the player searches to ShowFound.
 * ShowSongs first marks each song with what the device remembers about it, then builds its row and
 * listens for votes. A vote that the server has taken comes back through the two static handlers,
 * which store it and tell the query.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Selection;

/// <summary>The songs as rows.</summary>
public abstract partial class CloudSongsHeaderController
{
    /// <summary>
    /// A missing container counts as empty. Everything in the container counts, also a child that
    /// is no song.
    /// </summary>
    private bool IsListEmpty => gSongsContainer?.Children.Count is null or 0;

    protected virtual void OnSongsLoaded(IReadOnlyList<CloudSong> songs)
    {
        foreach (var song in songs)
            song.inTab = HeaderType;
        ShowSongs(songs, Storage.GetFavoriteSongs());
        loadingCircle?.SetActive(false);
        // Only an empty first page means that nothing is there; an empty later page just ends the
        // list.
        ShowNotes(isEmpty: filter.pageIndex == 0 && songs.Count == 0, isSilent: false);
    }

    /// <summary>Adds the songs below those that are there. What cannot be played is left out.</summary>
    /// <param name="favorites">The identifiers of those that the player loves.</param>
    protected void ShowSongs(IEnumerable<CloudSong> songs, IEnumerable<string> favorites)
    {
        if (gSongsContainer == null)
            return;
        // A set, as it is asked once for each song.
        var loved = favorites.ToHashSet();
        var watched = Storage.GetWatchedCloudSongs();
        var liked = Storage.GetLikedCloudSongs();
        var disliked = Storage.GetDislikedCloudSongs();
        foreach (var song in songs.Where(song => song.AvailableDifficulties.Any()))
        {
            // The four marks must be set before row.Show below, which paints the star and the
            // thumbs from them.
            song.isFavorite = loved.Contains(song.identifier);
            song.requireAds = watched.GetRequireAds(song);
            song.isLiked = liked.Contains(song);
            song.isDisliked = disliked.Contains(song);
            var row = CloudSongRow.Add(gSongsContainer, song);
            row.LikeCloudSongAdsEvent += OnSongLiked;
            row.DislikeCloudSongAdsEvent += OnSongDisliked;
            row.Show(song);
        }
    }

    /// <summary>Those whose names contain the text, as it is written.</summary>
    protected void ShowFound(
        string keyword,
        IEnumerable<CloudSong> songs,
        IEnumerable<string>? favorites = null
    )
    {
        EmptyList();
        // Made into a list because it is used twice, for the rows and for the count.
        var found = songs
            .Where(song => song.songName.Contains(keyword, StringComparison.Ordinal))
            .ToList();
        ShowSongs(found, favorites ?? Storage.GetFavoriteSongs());
        ShowNotes(isEmpty: found.Count == 0, isSilent: false);
    }

    protected void EmptyList()
    {
        // Back to the top, so that the next songs are not shown from the old scroll position.
        gSongsContainer?.Parent?.Get<ScrollArea>()?.Position = default;
        // Walks a copy, so that rows may leave the container while the loop runs.
        foreach (var row in gSongsContainer?.Children.ToArray() ?? [])
        {
            Log.Info("Remove child: " + row.Name);
            row.Destroy();
        }
    }

    private static void OnSongLiked(CloudSong song)
    {
        var liked = Storage.GetLikedCloudSongs();
        // Keeps one entry for each song, even if it was liked before.
        if (!liked.Contains(song))
            liked.Add(song.ToLikedCloudSong());
        Storage.SetLikedCloudSongs(liked);
        Query.UpdateLiked(song);
    }

    private static void OnSongDisliked(CloudSong song)
    {
        var disliked = Storage.GetDislikedCloudSongs();
        if (!disliked.Contains(song))
            disliked.Add(song.ToDislikedCloudSong());
        Storage.SetDislikedCloudSongs(disliked);
        Query.UpdateDisliked(song);
    }
}
