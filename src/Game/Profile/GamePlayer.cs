using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>Who a player is to others: in rankings, scores and statistics. Rows of such lists derive from it.</summary>
public class GamePlayer
{
    private static GamePlayer? currentPlayer;

    public string name = "Temp Player";
    public string playerId = "temp_player_id";
    public string gamePackageId = "temp_package_id";
    public string avatarId = "";
    public string frameId = "default";

    static GamePlayer() => ProcessState.OnReset(() => currentPlayer = null);

    /// <summary>The player of this device.</summary>
    public static GamePlayer CurrentPlayer
    {
        get
        {
            if (currentPlayer == null)
            {
                currentPlayer = new GamePlayer();
                currentPlayer.LoadLocalIdentity();
            }
            return currentPlayer;
        }
        set => currentPlayer = value;
    }

    public static string CachedDeviceId => World.Current.Data.DeviceId;

    public static string GamePackageId => ApplicationInfo.Identifier;

    public bool IsMainPlayer => PlayerId == CurrentPlayer.PlayerId;

    /// <summary>The player of this device has the name of the moment, whatever the record says.</summary>
    public virtual string Name
    {
        get => IsMainPlayer ? LocalStoreHub.Instance.GetPlayerDataStorage().GetPlayerName() : name;
        set => name = value;
    }

    public virtual string PlayerId => playerId;

    public virtual string AvatarId => avatarId;

    public virtual string FrameId => frameId;

    /// <summary>Makes the record that of this device's player.</summary>
    public virtual void LoadLocalIdentity()
    {
        name = LocalStoreHub.Instance.GetPlayerDataStorage().GetPlayerName();
        playerId = CachedDeviceId;
        gamePackageId = GamePackageId;
        avatarId = "";
        frameId = LocalProgressStore.GetCurrentLocalFrameId();
        DebugLog.Log("GamePlayer initialized with ID: " + playerId);
    }

    /// <summary>Gives a row of this device's player an id of its own.</summary>
    [Promised]
    public void SetPlayerId(string id) => playerId = id;
}
