/*
 * Keeps purchases with coins, which pass the price along, apart from packs known by a product id;
 * gacha calls also name the reward.
 */
namespace Lanternfall.Game.Settings;

/// <summary>What players buy.</summary>
public interface IPurchaseEvent
{
    void OnBoosterBoughtWithCoins(string boosterId, int quantity, int coins);
    void OnGachaBoughtWithCoins(string packId, int coins, string rewardId);
    void OnLockedWeekUnlockedWithCoins(int week, int coins);
    void OnCoinPackBought(string productId);
    void OnCharacterPackBought(string productId);
    void OnGachaPackBought(string productId, string rewardId);
}
