/*
 * Answers each question about cloud songs by running the failure action at once, before the call
 * returns; nothing is sent or read from storage, and a null action means that nothing happens.
 * CloudSongServer derives from this class and overrides all five methods to ask a server instead.
 */
namespace Lanternfall.Game.Backend;

/// <summary>The songs of others are out of reach. Lists then show what the player has kept.</summary>
public partial class SoloServer
{
    public override void GetCloudSongs(
        GetCloudSongsRequest request,
        Action<GetCloudSongsResponse>? onSuccess,
        Action? onFailed
    ) => onFailed?.Invoke();

    public override void GetNewestCloudSongs(
        Action<GetNewestCloudSongsResponse>? onSuccess,
        Action? onFailed
    ) => onFailed?.Invoke();

    public override void GetTrendingCloudSongs(
        Action<GetTrendingCloudSongsResponse>? onSuccess,
        Action? onFailed
    ) => onFailed?.Invoke();

    public override void GetFavoriteCloudSongs(
        GetFavoriteCloudSongsRequest request,
        Action<GetFavoriteCloudSongsResponse>? onSuccess,
        Action? onFailed
    ) => onFailed?.Invoke();

    public override void GetHottestCloudSongs(
        Action<GetHottestCloudSongsResponse>? onSuccess,
        Action? onFailed
    ) => onFailed?.Invoke();
}
