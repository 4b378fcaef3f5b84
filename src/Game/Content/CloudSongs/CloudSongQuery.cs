/*
 * Holds the pages, newest songs and favourites for the song lists in one shared instance.
 * Controllers look here before they ask the server and store what it answers. When the player
 * marks a song, the Update methods carry the mark by identifier to the copies in the other lists.
 */
using Lanternfall.Engine;
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Content;

/// <summary>
/// Remembers the shared songs that the server told of, for as long as the game runs. Lists share their songs: a mark that
/// one gives is seen in all.
/// </summary>
public sealed class CloudSongQuery
{
    private readonly Dictionary<string, IReadOnlyList<CloudSong>> pages = [];

    private CloudSongQuery() { }

    /// <summary>
    /// A reset replaces the whole instance, so a reference held from before keeps pointing at the
    /// old lists.
    /// </summary>
    static CloudSongQuery() => ProcessState.OnReset(() => Instance = new());

    public static CloudSongQuery Instance { get; private set; } = new();

    public List<CloudSong> favoriteSongs { get; private set; } = [];

    public List<CloudSong> newestSongs { get; } = [];

    /// <summary>
    /// Without the favourites, which UpdateFavorite changes itself; the other two marks append
    /// them.
    /// </summary>
    private IEnumerable<IEnumerable<CloudSong>> Lists => pages.Values.Append(newestSongs);

    /// <summary>The first answer stays. An empty one is asked for again.</summary>
    public void CachePage(RequestFilter filter, IReadOnlyList<CloudSong> songs)
    {
        if (songs.Count > 0)
            pages.TryAdd(filter.CachedKey, songs);
    }

    /// <summary>
    /// An empty result means that the page is not known, since CachePage stores no empty ones.
    /// </summary>
    public IReadOnlyList<CloudSong> GetCachedPage(RequestFilter filter) =>
        pages.GetValueOrDefault(filter.CachedKey) ?? [];

    public void AddNewest(IEnumerable<CloudSong> songs) => newestSongs.AddRange(songs);

    public void AddFavorites(IEnumerable<CloudSong> songs) => favoriteSongs.AddRange(songs);

    /// <summary>
    /// The song must already carry its new isFavorite, which decides between adding and removing.
    /// </summary>
    public void UpdateFavorite(CloudSong song)
    {
        if (song.isFavorite)
            favoriteSongs.Add(song);
        else
            favoriteSongs = favoriteSongs.FindAll(one => one.identifier != song.identifier);
        Update(Lists, song, one => one.isFavorite = song.isFavorite);
    }

    public void UpdateLiked(CloudSong song) =>
        Update(
            Lists.Append(favoriteSongs),
            song,
            one =>
            {
                one.isLiked = true;
                // The count is copied, not raised: with 13 in the song each copy gets 13, even if
                // it is the same object.
                one.like = song.like;
            }
        );

    public void UpdateDisliked(CloudSong song) =>
        Update(
            Lists.Append(favoriteSongs),
            song,
            one =>
            {
                one.isDisliked = true;
                one.dislike = song.dislike;
            }
        );

    private static void Update(
        IEnumerable<IEnumerable<CloudSong>> lists,
        CloudSong song,
        Action<CloudSong> mark
    )
    {
        // Marks the first match in each list, so one song may be marked once per page that holds
        // it.
        foreach (var list in lists)
            if (list.FirstOrDefault(one => one.identifier == song.identifier) is { } copy)
                mark(copy);
    }
}
