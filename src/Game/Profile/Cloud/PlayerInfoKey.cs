using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>Names the small board that holds what others can see of one player.</summary>
internal static class PlayerInfoKey
{
    /// <param name="playerId">Empty for the player of this device.</param>
    public static string Of(string playerId)
    {
        var player = playerId.Length > 0 ? playerId : World.Current.Data.DeviceId;
        return $"{GamePlayer.GamePackageId}_{GameConfig.PLAYER_INFO_TABLE_KEY}_{player}";
    }
}
