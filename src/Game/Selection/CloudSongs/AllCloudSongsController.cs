/*
 * Lists all cloud songs, or those found for a word. Show and OnSearchSong report a search and pass
 * the word to the base; LoadSongs takes the page for the present filter from the cache or asks the
 * server, and both ways end in OnSongsLoaded.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Selection;

/// <summary>Every song there is, page by page, or those that the server finds for a word.</summary>
public sealed class AllCloudSongsController : PagedCloudSongsController
{
    public override CloudSongHeaderType HeaderType => CloudSongHeaderType.All;

    /// <summary>The tab opens without a word.</summary>
    public override void Show(string keyword)
    {
        if (keyword != "")
            AnalyticsEvents.Progress.OnSearchedCloudSong(keyword);
        base.Show(keyword);
    }

    public override void OnSearchSong(string keyword)
    {
        DebugLog.Log(keyword);
        // The same word again would only repeat the list and count the search twice.
        if (keyword == filter.keyword)
            return;
        AnalyticsEvents.Progress.OnSearchedCloudSong(keyword);
        base.Show(keyword);
    }

    protected override void LoadSongs()
    {
        DebugLog.Log("LOAD ALL CLOUD SONG");
        // An empty page counts as unknown, so the server is asked again.
        if (Query.GetCachedPage(filter) is { Count: > 0 } known)
            OnSongsLoaded(known);
        else
            Ask<GetCloudSongsResponse>(
                (server, onSuccess, onFailed) =>
                    server.GetCloudSongs(new GetCloudSongsRequest(filter), onSuccess, onFailed),
                answer => OnSongsLoaded(answer.songs)
            );
    }

    protected override void OnSongsLoaded(IReadOnlyList<CloudSong> songs)
    {
        // Marked before the base gets the songs; playing one later reads the mark to report a
        // found song.
        foreach (var song in songs)
            song.isFounded = filter.keyword.Length > 0;
        base.OnSongsLoaded(songs);
        Query.CachePage(filter, songs);
    }
}
