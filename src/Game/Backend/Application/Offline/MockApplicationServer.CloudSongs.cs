/*
 * Answers the cloud song operations without looking into their requests, so the outcome is the
 * same for each song and player. Lists come back as freshly made responses with nothing filled in,
 * and likes and dislikes name one fixed song. Each callback runs before its operation returns, and
 * it is the success callback even where there is nothing to show, so callers must cope with an
 * empty answer rather than wait for onFailed.
 */
namespace Lanternfall.Game.Backend;

/// <summary>Nobody shares songs.</summary>
public partial class MockApplicationServer
{
    /// <summary>
    /// Given back by LikeSong and DislikeSong alike, so their answers do not tell which song was
    /// meant.
    /// </summary>
    private const string SongId = "mock-song-id";

    public virtual void ConvertSong(
        ConvertSongRequest request,
        Action<ConvertSongResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        // Reports success although no conversion takes place, which lets the caller go on.
        onSuccess?.Invoke(new ConvertSongResponse { success = true });
    }

    public virtual void GetCloudSongs(
        GetCloudSongsRequest request,
        Action<GetCloudSongsResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new GetCloudSongsResponse());
    }

    public virtual void DislikeSong(
        DislikeSongRequest request,
        Action<DislikeSongResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new DislikeSongResponse { identifier = SongId });
    }

    public virtual void LikeSong(
        LikeSongRequest request,
        Action<LikeSongResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new LikeSongResponse { identifier = SongId });
    }

    public virtual void GetNewestCloudSongs(
        Action<GetNewestCloudSongsResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new GetNewestCloudSongsResponse());
    }

    public virtual void GetTrendingCloudSongs(
        Action<GetTrendingCloudSongsResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new GetTrendingCloudSongsResponse());
    }

    /// <summary>
    /// There is no callback, so the line in the log is the only effect.
    /// </summary>
    public virtual void OnPlayedCloudSong(PlayedCloudSongRequest request) => OfflineCall.Log(this);

    public virtual void GetPlayerCloudSongs(
        GetPlayerCloudSongsRequest request,
        Action<GetPlayerCloudSongsResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        // The player in the request makes no difference: nobody has songs of his own here.
        onSuccess?.Invoke(new GetPlayerCloudSongsResponse());
    }

    public virtual void GetFavoriteCloudSongs(
        GetFavoriteCloudSongsRequest request,
        Action<GetFavoriteCloudSongsResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new GetFavoriteCloudSongsResponse());
    }

    public virtual void GetHottestCloudSongs(
        Action<GetHottestCloudSongsResponse>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new GetHottestCloudSongsResponse());
    }
}
