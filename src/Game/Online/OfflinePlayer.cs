/*
 * Stands in for the player with a placeholder id and name until LoadOfflineIdentity puts the
 * device's id and a new trophy record in place.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Online;

/// <summary>The player, while no server knows them.</summary>
public sealed class OfflinePlayer : Player
{
    public OfflinePlayer()
    {
        playerId = "temp_offline_id";
        name = "You";
    }

    public override string Type => OfflineMainUser;

    public void LoadOfflineIdentity()
    {
        playerId = DefaultPlayerId;
        // Copies playerId, so the id has to be set first. Without a LevelController the highest
        // week is 1.
        playerTrophy = new PlayerTrophy
        {
            maxWeek = LevelController.ins?.Songs.LastWeekOrBanner ?? 1,
            playerId = playerId,
        };
        RefreshFavoriteCharacter();
        DebugLog.Log("OfflinePlayer initialized with playerTrophy: not null");
    }
}
