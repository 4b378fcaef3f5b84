namespace Lanternfall.Game.Backend;

using static OnlineDelegates;

/// <summary>
/// What the online features ask of the back end. An answer calls one of the two actions, perhaps before the operation
/// returns; nothing is ever thrown.
/// </summary>
public partial interface IApplicationServer
{
    event CoinSpentHandler? CoinSpent;
    event CoinAdsWatchedHandler? CoinAdsWatched;
    event PlayerChangedHandler? PlayerChanged;

    IMatchMakingService MatchMaking { get; }
    IFriendshipService Friendship { get; }

    [Promised]
    IStorageService Storage { get; }

    /// <summary>Whether the player is there.</summary>
    IStatementService Statement { get; }
    IEventServer EventServer { get; }
    IAuthenticationService Authentication { get; }

    /// <summary>The scene has changed: whoever listened to the events above is forgotten.</summary>
    void ResetServer();

    /// <summary>Whether the server still speaks with this version of the game.</summary>
    void CheckGameVersion(Action<GameVersionResponse>? onSuccess, Action? onFailed);

    [Promised]
    void RQGetAdsData(string gameId, string adsId, Action<BannerDataList>? onSuccess);

    /// <summary>Brings a file to a place on the device.</summary>
    /// <param name="onSuccess">Gets the text of a JSON file; of any other, which may be very large, an empty one.</param>
    void DownloadPublicFile(
        string url,
        string localPath,
        Action<string>? onSuccess,
        Action? onFailed
    );
}
