/*
 * Adds the shared songs to the server contract: lists to fetch, votes to cast and plays to report.
 * Results come back through the actions, not as return values, so a caller must go on from there.
 * ApplicationServerFactory hands out BattleServer, CloudSongServer or SoloServer under this
 * interface, so a method added here without a body has to be written in each of them.
 */
namespace Lanternfall.Game.Backend;

/// <summary>Songs that players share.</summary>
public partial interface IApplicationServer
{
    [Promised]
    void ConvertSong(
        ConvertSongRequest request,
        Action<ConvertSongResponse>? onSuccess,
        Action? onFailed
    );

    void GetCloudSongs(
        GetCloudSongsRequest request,
        Action<GetCloudSongsResponse>? onSuccess,
        Action? onFailed
    );

    void DislikeSong(
        DislikeSongRequest request,
        Action<DislikeSongResponse>? onSuccess,
        Action? onFailed
    );

    void LikeSong(LikeSongRequest request, Action<LikeSongResponse>? onSuccess, Action? onFailed);

    void GetNewestCloudSongs(Action<GetNewestCloudSongsResponse>? onSuccess, Action? onFailed);

    void GetTrendingCloudSongs(Action<GetTrendingCloudSongsResponse>? onSuccess, Action? onFailed);

    /// <summary>
    /// Takes no actions, so the caller cannot learn whether the report arrived.
    /// </summary>
    void OnPlayedCloudSong(PlayedCloudSongRequest request);

    [Promised]
    void GetPlayerCloudSongs(
        GetPlayerCloudSongsRequest request,
        Action<GetPlayerCloudSongsResponse>? onSuccess,
        Action? onFailed
    );

    void GetFavoriteCloudSongs(
        GetFavoriteCloudSongsRequest request,
        Action<GetFavoriteCloudSongsResponse>? onSuccess,
        Action? onFailed
    );

    void GetHottestCloudSongs(Action<GetHottestCloudSongsResponse>? onSuccess, Action? onFailed);
}
