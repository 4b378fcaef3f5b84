/*
 * Keeps favourite, liked, disliked and watched songs, the chosen song character, recent resources
 * and a few flags. Favourites are one text of ids joined by commas, while the other collections
 * are JSON under a key each. A setter replaces its whole collection, so callers read, change and
 * save it in full. Flags are numbers, with 1 for set.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

/// <summary>Songs that players share.</summary>
public sealed partial class PlayerDataStorage
{
    /// <summary>
    /// Public, so that code outside this class can name the same entry; a new value would leave
    /// what is stored behind.
    /// </summary>
    public const string RecentResourceCollectionKey = "RecentResourceCollectionKey";

    private const string FavoritesKey = "favorite-songs";
    private const string LikedKey = "liked-cloud-songs";
    private const string DislikedKey = "disliked-cloud-songs";
    private const string WatchedKey = "watched-cloud-songs";
    private const string CharacterKey = "SelectedCloudSongKey";

    /// <summary>
    /// Appends without looking for the id: adding a, b and a again stores ",a,b,a". The comma in
    /// front does no more than make an empty entry, which Favorites drops.
    /// </summary>
    public void AddFavoriteSong(string id) => Set(FavoritesKey, $"{Get(FavoritesKey, "")},{id}");

    public void RemoveFavoriteSong(string id)
    {
        // Takes out every copy, since an id may have been added twice. From ",a,b,a" without a,
        // the text becomes ",b", the same form that AddFavoriteSong writes.
        var others = Favorites.Where(one => one != id);
        Set(FavoritesKey, string.Concat(others.Select(one => "," + one)));
    }

    /// <summary>
    /// Repeats stay in the stored text and are dropped only on reading.
    /// </summary>
    public IEnumerable<string> GetFavoriteSongs() => Favorites.Distinct();

    public LikedCloudSongWrapper GetLikedCloudSongs() =>
        Read<LikedCloudSongWrapper>(LikedKey) ?? LikedCloudSongWrapper.Default;

    public void SetLikedCloudSongs(LikedCloudSongWrapper songs) =>
        Set(LikedKey, GameUtils.ToPrettyJson(songs));

    public DislikedCloudSongWrapper GetDislikedCloudSongs() =>
        Read<DislikedCloudSongWrapper>(DislikedKey) ?? DislikedCloudSongWrapper.Default;

    public void SetDislikedCloudSongs(DislikedCloudSongWrapper songs) =>
        Set(DislikedKey, GameUtils.ToPrettyJson(songs));

    public AdsCloudSongWrapper GetWatchedCloudSongs() =>
        Read<AdsCloudSongWrapper>(WatchedKey) ?? AdsCloudSongWrapper.Default;

    public void SetWatchedCloudSongs(AdsCloudSongWrapper songs) =>
        Set(WatchedKey, GameUtils.ToPrettyJson(songs));

    public bool IsCloudSongAboutShown() => Get("cloud-song-about", 0) == 1;

    public void SetCloudSongAboutShown() => Set("cloud-song-about", 1);

    public bool IsCloudCharacterSelected() => Get("selected-cloud-character", 0) == 1;

    public void SetCloudCharacterSelected() => Set("selected-cloud-character", 1);

    /// <summary>
    /// The fallback is a new object that is not stored, so changes to it last only if
    /// SetSelectedCloudSong is called.
    /// </summary>
    public SongCharacter GetSelectedCloudSong() =>
        Read<SongCharacter>(CharacterKey) ?? new DefaultSongCharacter();

    public void SetSelectedCloudSong(SongCharacter character) =>
        Set(CharacterKey, JsonRecords.Write(character, indented: false));

    public RecentResourceCollection GetRecentResourceCollection() =>
        Read<RecentResourceCollection>(RecentResourceCollectionKey)
        ?? new RecentResourceCollection();

    public void SetRecentResourceCollection(RecentResourceCollection collection) =>
        Set(RecentResourceCollectionKey, JsonRecords.Write(collection, indented: false));

    public bool IsSongEventPlayed(string songEventId) =>
        Get("played_song_event_" + songEventId, 0) == 1;

    public void SetSongEventPlayed(string songEventId) =>
        Set("played_song_event_" + songEventId, 1);

    /// <summary>
    /// The comma is the separator, so an id must not contain one.
    /// </summary>
    private string[] Favorites =>
        Get(FavoritesKey, "").Split(',', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// Null tells the caller that there was nothing to read, and each caller then supplies its own
    /// default.
    /// </summary>
    private T? Read<T>(string key)
        where T : class => JsonRecords.ReadOrNull<T>(Get(key, ""));
}
