using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>The root of the game's web clients. Requests run on it and so survive every change of scene.</summary>
public sealed class ApplicationClient : Singleton<ApplicationClient>
{
    private IFileDownloadClient? assetClient;
    private IServerTimeClient? serverTimeClient;

    /// <summary>Brings catalogues, stages and characters.</summary>
    public IFileDownloadClient AssetClient => assetClient ??= new FileDownloadClient(this);

    public IServerTimeClient ServerTimeClient => serverTimeClient ??= new ServerTimeApiClient(this);
}
