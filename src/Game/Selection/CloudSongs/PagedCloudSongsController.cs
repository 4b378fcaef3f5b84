using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Selection;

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
                    Query.AddNewest(answer.songs);
                }
            );
    }
}

/// <summary>The last cell of a list that goes on.</summary>
public sealed class LoadMoreSong : Component
{
    public event Action? LoadMoreSongEvent;

    public void LoadMoreSongCallback() => LoadMoreSongEvent?.Invoke();
}
