/*
 * Shows the pages of all shared songs, or of a server search, through one filter that holds
 * keyword and page index. LoadSongs takes a page from the CloudSongQuery cache or asks the server,
 * and both ways end in OnSongsLoaded, which adds a row for more after a full page. A click on that
 * row moves the index on and loads again.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend.Application;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings.Analytics;

namespace Lanternfall.Game.Content;

/// <summary>Every song there is, page by page, or those that the server finds for a word.</summary>
public sealed class AllCloudSongsController : CloudSongsHeaderController
{
    public override CloudSongHeaderType HeaderType => CloudSongHeaderType.All;

    public override void OnSearchSong(string keyword)
    {
        DebugLog.Log(keyword);
        if (keyword == filter.keyword)
            return;
        AnalyticsEvents.Progress.OnSearchedCloudSong(keyword);
        Begin(keyword);
    }

    protected override void LoadSongs()
    {
        DebugLog.Log("LOAD ALL CLOUD SONG");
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
        // Written on every load, because cached songs are shared objects that may still carry the
        // mark of an earlier showing.
        foreach (var song in songs)
            song.isFounded = filter.keyword.Length > 0;
        base.OnSongsLoaded(songs);
        Query.CachePage(filter, songs);
        // Only a full page can have a successor: with a page size of 20, 20 songs bring the row
        // and 19 end the list.
        if (songs.Count == filter.pageSize && gSongsContainer != null)
            CloudSongRow.AddMore(gSongsContainer).LoadMoreSongEvent += OnLoadMoreButtonClicked;
    }

    /// <summary>What was shown stays, and the player can ask for the page again.</summary>
    protected override void OnLoadFailed()
    {
        base.OnLoadFailed();
        if (filter.pageIndex == 0 || gSongsContainer == null)
            return;
        // The click had already moved the index on. If page 3 fails, it goes back to 2, so the
        // next click asks for 3 again.
        filter.pageIndex--;
        CloudSongRow.AddMore(gSongsContainer).LoadMoreSongEvent += OnLoadMoreButtonClicked;
    }

    private void OnLoadMoreButtonClicked()
    {
        gSongsContainer?.InChildren<LoadMoreSong>()?.GameObject.Destroy();
        loadingCircle?.SetActive(true);
        filter.pageIndex++;
        LoadSongs();
    }
}
