/*
 * Groups the records about the player himself: fetching him, changing his name or avatar, his
 * starting data, and the check of the game's version. They hold data only and check nothing, so
 * callers fill in the ids. Text starts empty and numbers start at 0.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Backend;

/// <summary>Something about a player that the server keeps for others to see.</summary>
public abstract class PlayerInfoItem : IBackendRecord;

/// <summary>
/// Adds no members of its own; it marks records such as PlayerCard as player information and makes
/// them backend records.
/// </summary>
public sealed class GetPlayerRequest
{
    public string playerId = "";
    public int avatarId;
    public string name = "";
    public int maxWeek;
    public int totalTrophy;
    public bool useSynchronizationData;
}

public sealed class OnlineUpdatePlayerNameRequest
{
    public string playerId = "";
    public string name = "";
}

public sealed class UpdatePlayerNameResponse
{
    public string name = "";
}

public sealed class UpdatePlayerAvatarRequest
{
    public string playerId = "";
    public int avatarId;
}

public sealed class UpdatePlayerAvatarResponse
{
    public int avatarId;
}

[Promised]
public sealed class InitializationDataRequest : BaseRequest
{
    public string playerId = "";
}

[Promised]
public sealed class InitializationDataResponse
{
    /// <summary>
    /// This and unlockWeeks can each be null independently, so test them separately.
    /// </summary>
    public Player? player;
    public UnlockWeekCollection? unlockWeeks;
}

[Promised]
public sealed class FirebaseApiResponse : IBackendRecord
{
    public string result = "";
}

public sealed class GameVersionRequest
{
    public string os = "";
    public string version = "";
}

/// <summary>
/// A new instance has an empty updateOption, which lets the player go on.
/// </summary>
public sealed class GameVersionResponse
{
    /// <summary>"flexible" or "immediate"; with anything else the player may go on.</summary>
    public string updateOption = "";
    public string appStoreUrl = "";
}

[Promised]
public sealed class BannerAdsRequest
{
    public string gameId = "";
    public string adsId = "";
}
