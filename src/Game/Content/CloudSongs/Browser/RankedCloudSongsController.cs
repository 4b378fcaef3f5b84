namespace Lanternfall.Game.Content;

/// <summary>A list that changes with what players do, and is asked for each time.</summary>
public abstract class RankedCloudSongsController : CloudSongsHeaderController
{
    private IReadOnlyList<CloudSong> lastSongs = [];

    public override void OnSearchSong(string keyword) =>
        ShowFound(keyword, lastSongs.OrderByDescending(song => song.like));

    protected override void OnSongsLoaded(IReadOnlyList<CloudSong> songs)
    {
        base.OnSongsLoaded(songs);
        lastSongs = songs;
    }
}
