/*
 * Asks the songs' server for lists and reports likes, dislikes and plays to it. Each list goes
 * through GetSongs, which cleans the answer before the caller sees it. The hottest, trending and
 * favorite lists pass AnswerSaved as their failure action, so songs on the device can stand in;
 * the other two hand a failure straight to the caller.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Backend;

/// <summary>
/// The lists of songs. Those that are asked for each time show what is on the device while the server is silent. The others
/// are remembered as they come, so they wait for a true answer.
/// </summary>
public partial class CloudSongServer
{
    /// <summary>No list needs more, and no name is longer.</summary>
    private const int MostSongs = 100;

    /// <inheritdoc cref="MostSongs"/>
    private const int MostLetters = 100;

    public override void GetCloudSongs(
        GetCloudSongsRequest request,
        Action<GetCloudSongsResponse>? onSuccess,
        Action? onFailed
    ) =>
        GetSongs<GetCloudSongsResponse, CloudSong>(
            "",
            request.filter.ToQueries(),
            onSuccess,
            onFailed
        );

    public override void GetNewestCloudSongs(
        Action<GetNewestCloudSongsResponse>? onSuccess,
        Action? onFailed
    ) => GetSongs<GetNewestCloudSongsResponse, CloudSong>("/newest", null, onSuccess, onFailed);

    /// <summary>
    /// The caller's onFailed is not given to the request itself: AnswerSaved decides whether saved
    /// songs or a failure reach the caller.
    /// </summary>
    public override void GetHottestCloudSongs(
        Action<GetHottestCloudSongsResponse>? onSuccess,
        Action? onFailed
    ) =>
        GetSongs<GetHottestCloudSongsResponse, CloudSong>(
            "/hottest",
            null,
            onSuccess,
            () => AnswerSaved<GetHottestCloudSongsResponse, CloudSong>(onSuccess, onFailed)
        );

    public override void GetTrendingCloudSongs(
        Action<GetTrendingCloudSongsResponse>? onSuccess,
        Action? onFailed
    ) =>
        GetSongs<GetTrendingCloudSongsResponse, TrendingCloudSong>(
            "/trending",
            null,
            onSuccess,
            () => AnswerSaved<GetTrendingCloudSongsResponse, TrendingCloudSong>(onSuccess, onFailed)
        );

    /// <summary>
    /// The ids travel as one query, such as "a,b" for two songs. The saved songs are narrowed to
    /// the same ids, or else everything kept on the device would show up as a favorite.
    /// </summary>
    public override void GetFavoriteCloudSongs(
        GetFavoriteCloudSongsRequest request,
        Action<GetFavoriteCloudSongsResponse>? onSuccess,
        Action? onFailed
    ) =>
        GetSongs<GetFavoriteCloudSongsResponse, CloudSong>(
            "/byIds",
            new() { ["ids"] = string.Join(',', request.identifiers) },
            onSuccess,
            () =>
                AnswerSaved<GetFavoriteCloudSongsResponse, CloudSong>(
                    onSuccess,
                    onFailed,
                    song => request.identifiers.Contains(song.identifier)
                )
        );

    /// <summary>
    /// The requests field is this class's own and leads to the address of the songs. BattleServer
    /// has a private field of the same name that leads to the players, so likes go to the songs'
    /// server there too.
    /// </summary>
    public override void LikeSong(
        LikeSongRequest request,
        Action<LikeSongResponse>? onSuccess,
        Action? onFailed
    ) => requests.Post("/like", request, onSuccess, onFailed);

    public override void DislikeSong(
        DislikeSongRequest request,
        Action<DislikeSongResponse>? onSuccess,
        Action? onFailed
    ) => requests.Post("/dislike", request, onSuccess, onFailed);

    public override void OnPlayedCloudSong(PlayedCloudSongRequest request) =>
        requests.Post<GeneralResponse>("/played", request, null, null);

    /// <summary>Whatever a server sends, the list can be shown.</summary>
    internal static TSong[] Clean<TSong>(TSong[] songs)
        where TSong : CloudSong
    {
        // Null entries are dropped before the counting: of 130 entries with 10 nulls, the first
        // 100 of the remaining 120 are kept.
        TSong[] shown = [.. songs.OfType<TSong>().Take(MostSongs)];
        foreach (var song in shown)
        {
            // Changes the song objects of the answer themselves; only the array is new. A name of
            // 130 letters keeps its first 100, control characters such as line breaks turn into
            // spaces, and quoting comes last so that the cut cannot split what it produced.
            song.songName = Clean(song.songName);
            song.owner = Clean(song.owner);
        }
        return shown;
    }

    private void GetSongs<TAnswer, TSong>(
        string path,
        Dictionary<string, string>? queries,
        Action<TAnswer>? onSuccess,
        Action? onFailed
    )
        where TAnswer : CloudSongsResponse<TSong>
        where TSong : CloudSong =>
        requests.Get<TAnswer>(
            path,
            queries,
            answer =>
            {
                // Has to happen before the callback, since callers show or remember the list as
                // they get it.
                answer.songs = Clean(answer.songs);
                onSuccess?.Invoke(answer);
            },
            onFailed
        );

    /// <summary>Names stand on one line, and among texts with markup.</summary>
    private static string Clean(string name) =>
        Label.Quote(
            string.Concat(
                name.Take(MostLetters).Select(letter => char.IsControl(letter) ? ' ' : letter)
            )
        );

    private static void AnswerSaved<TAnswer, TSong>(
        Action<TAnswer>? onSuccess,
        Action? onFailed,
        Predicate<TSong>? isWanted = null
    )
        where TAnswer : CloudSongsResponse<TSong>, new()
        where TSong : CloudSong
    {
        // Filtering comes before the count, so three saved songs of which none is wanted are a
        // failure, not an empty list. One of the two actions is chosen, never both.
        var songs = SavedCloudSongs.Find<TSong>();
        if (isWanted != null)
            songs = Array.FindAll(songs, isWanted);
        if (songs.Length > 0)
            onSuccess?.Invoke(new TAnswer { songs = songs });
        else
            onFailed?.Invoke();
    }
}
