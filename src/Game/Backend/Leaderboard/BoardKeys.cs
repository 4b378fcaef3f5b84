using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Backend;

/// <summary>How boards and their entries are called. An entry's key says who the player is and looks like.</summary>
internal static class BoardKeys
{
    public static string Board(string key) => $"{GamePlayer.GamePackageId}_{key}";

    public static string Entry(string deviceId)
    {
        var name = GamePlayer.CurrentPlayer.Name;
        var avatar = LocalStoreHub.Instance.GetPlayerDataStorage().GetPlayerAvatarId();
        return $"{deviceId}_{name}_{avatar}|{LocalProgressStore.GetCurrentLocalFrameId()}";
    }
}
