namespace Lanternfall.Game.Content;

/// <summary>A list that comes page by page. The last row leads to the next one.</summary>
public abstract class PagedCloudSongsController : CloudSongsHeaderController
{
    protected override void OnSongsLoaded(IReadOnlyList<CloudSong> songs)
    {
        base.OnSongsLoaded(songs);
        if (songs.Count == filter.pageSize)
            AddMore();
    }

    /// <summary>What was shown stays, and the player can ask for the page again.</summary>
    protected override void OnLoadFailed()
    {
        base.OnLoadFailed();
        if (filter.pageIndex == 0)
            return;
        filter.pageIndex--;
        AddMore();
    }

    private void AddMore()
    {
        if (gSongsContainer != null)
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
