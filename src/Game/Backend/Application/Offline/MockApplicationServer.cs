/*
 * Stands in for the online server: it owns one mock service for each online area and answers the
 * remaining operations itself. Since callbacks and events run inside the call, subscribers must be
 * in place before an operation is started. State is small: the event subscribers here, and
 * whatever the services hold until ResetServer. Derived servers can replace the virtual members
 * and raise the server's events through the Tell methods.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Backend;

using static OnlineDelegates;

/// <summary>
/// Answers by itself and at once, mostly with nothing, so that the online screens run without a back end. Every answer is
/// given before the operation returns.
/// </summary>
public partial class MockApplicationServer : IApplicationServer
{
    /// <summary>
    /// Also the default id of MockAuthentication, so whoever logs in is the player that GetPlayer
    /// describes.
    /// </summary>
    internal const string PlayerId = "rfyb-vkrekz-bk";

    public MockApplicationServer() =>
        DebugLog.Log("Creating MockApplicationServer - Online features are disabled");

    public event CoinSpentHandler? CoinSpent;
    public event CoinAdsWatchedHandler? CoinAdsWatched;
    public event PlayerChangedHandler? PlayerChanged;

    /// <summary>
    /// Created once with the server and kept for its lifetime, so subscriptions and the current
    /// match request outlast single calls.
    /// </summary>
    public virtual IMatchMakingService MatchMaking { get; } = new MockMatchMaking();
    public virtual IFriendshipService Friendship { get; } = new MockFriendship();
    public virtual IAuthenticationService Authentication { get; } = new MockAuthentication();
    public IStorageService Storage { get; } = new MockStorage();
    public virtual IStatementService Statement { get; } = new MockStatement();
    public virtual IEventServer EventServer { get; } = new MockEventServer();

    public void ResetServer()
    {
        OfflineCall.Log(this);
        MatchMaking.Reset();
        Friendship.Reset();
        Authentication.Reset();
        // Setting the events to null drops their subscribers; whoever still wants to hear from the
        // server must subscribe again after a reset.
        CoinSpent = null;
        CoinAdsWatched = null;
        PlayerChanged = null;
    }

    public virtual void CheckGameVersion(Action<GameVersionResponse>? onSuccess, Action? onFailed)
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new GameVersionResponse());
    }

    /// <summary>For servers that know the player better.</summary>
    protected void TellChanged(Player player) => PlayerChanged?.Invoke(player);

    /// <inheritdoc cref="TellChanged"/>
    protected void TellWatched(OnWatchedCoinAdsResponse answer) => CoinAdsWatched?.Invoke(answer);

    public void RQGetAdsData(string gameId, string adsId, Action<BannerDataList>? onSuccess)
    {
        OfflineCall.Log(this);
        onSuccess?.Invoke(new BannerDataList());
    }

    /// <summary>Only finds what is on the device already.</summary>
    public virtual void DownloadPublicFile(
        string url,
        string localPath,
        Action<string>? onSuccess,
        Action? onFailed
    )
    {
        OfflineCall.Log(this);
        // An empty string still counts as found; only null leads to onFailed. The url plays no
        // part.
        if (ReadLocal(localPath) is { } text)
            onSuccess?.Invoke(text);
        else
            onFailed?.Invoke();
    }

    /// <summary>
    /// Gives the text of a .json file, an empty string for another file that exists, and null if it
    /// is missing or cannot be read. So "song.json" is loaded, while for "song.ogg" the caller only
    /// learns that it is there. The ending is compared exactly, so ".JSON" counts as another kind.
    /// </summary>
    private static string? ReadLocal(string path)
    {
        try
        {
            if (File.Exists(path))
                return path.EndsWith(".json", StringComparison.Ordinal)
                    ? File.ReadAllText(path)
                    : "";
            DebugLog.LogWarning("MockApplicationServer: File not found locally: " + path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            DebugLog.LogError("MockApplicationServer: Error reading local file: " + error.Message);
        }
        return null;
    }
}
