using Lanternfall.Game.Backend;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Online;

/// <summary>Somebody who is shown in battles and lists of friends.</summary>
public abstract class BaseUser : BaseRequest
{
    public const string Foe = "Foe";
    public const string Friend = "Friend";
    public const string MainUser = "MainUser";
    public const string OfflineMainUser = "OfflineMainUser";

    [Promised]
    public const string RoomPlayer = "RoomPlayer";

    public int avatarId;
    public string avatarIdText = "";
    public string name = "";

    /// <summary>As the server told it.</summary>
    public int totalTrophy;
    public int level;

    /// <summary>The character that sings for this user.</summary>
    public string favoriteCharacter = "";

    public abstract string Id { get; }

    /// <summary>One of the names above.</summary>
    public abstract string Type { get; }

    public virtual int TotalTrophy => totalTrophy;

    public bool IsSelectedCharacter =>
        favoriteCharacter
            is not (
                ""
                or PlayerDataStorage.DefaultBoyfriendId
                or PlayerDataStorage.DefaultOpponentId
            );

    /// <summary>What the player of this device is called.</summary>
    public static string LocalName => LocalStoreHub.Instance.GetPlayerDataStorage().GetPlayerName();
}
