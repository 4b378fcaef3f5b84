using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>
/// The root of the game's web clients. Each is made when it is first asked for. Requests run here and so survive every change
/// of scene.
/// </summary>
public sealed class ApplicationClient : Singleton<ApplicationClient>
{
    private IFileDownloadClient? assetClient;
    private IAdsBannerClient? adsBannerClient;
    private IUserApiClient? supporterClient;
    private ICachedFileDownloader? fileDownloaderClient;
    private IBackupClient? backupClient;
    private IPlayerInfoClient? playerInfoClient;
    private ILeaderboardClient? leaderboardClient;
    private IServerTimeClient? serverTimeClient;

    /// <summary>Brings catalogues, stages and characters.</summary>
    public IFileDownloadClient AssetClient => assetClient ??= new FileDownloadClient(this);

    public IAdsBannerClient AdsBannerClient => adsBannerClient ??= new AdsBannerApiClient(this);

    public IUserApiClient SupporterClient => supporterClient ??= new UserApiClient(this);

    /// <summary>Brings collections of things to wear, and keeps them for a while.</summary>
    public ICachedFileDownloader FileDownloaderClient =>
        fileDownloaderClient ??= new CachedFileDownloader(this);

    public IBackupClient BackupClient => backupClient ??= new BackupApiClient(this);

    public IPlayerInfoClient PlayerInfoClient => playerInfoClient ??= new CloudFunctionClient(this);

    public ILeaderboardClient LeaderboardClient =>
        leaderboardClient ??= new LeaderboardApiClient(this);

    public IServerTimeClient ServerTimeClient => serverTimeClient ??= new ServerTimeApiClient(this);
}
