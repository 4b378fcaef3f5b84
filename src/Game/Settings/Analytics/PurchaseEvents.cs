/*
 * Reports purchases to the shared AnalyticsService. Whatever costs coins is sent as a resource
 * sink, and boosters and gacha packs also as a design event with the price as its value. Packs
 * bought by product id send a design event only, as no coins are spent on them. All but the
 * unlocking of a week also write a line to the debug log first.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

public sealed class PurchaseEvents : IPurchaseEvent
{
    /// <summary>
    /// The currency's name in every sink here; sinks under another name would not be counted with
    /// these.
    /// </summary>
    private const string Coin = "Coin";

    private static AnalyticsService Service => AnalyticsService.Instance;

    public void OnBoosterBoughtWithCoins(string boosterId, int quantity, int coins)
    {
        DebugLog.Log(
            $"[Analytics] Tracking booster purchase: {boosterId}, Quantity: {quantity}, Coins: {coins}"
        );
        Service.SendResourceSink(Coin, coins, "Booster", boosterId);
        // The quantity is part of the id while the value is the price: 3 of "b1" for 90 coins
        // gives "InGamePurchase:Booster:b1:3" with 90.
        Service.SendDesignEvent($"InGamePurchase:Booster:{boosterId}:{quantity}", coins);
    }

    public void OnGachaBoughtWithCoins(string packId, int coins, string rewardId)
    {
        DebugLog.Log(
            $"[Analytics] Tracking gacha purchase with coins: {packId}, Coins: {coins}, Reward: {rewardId}"
        );
        Service.SendResourceSink(Coin, coins, "GachaPack", packId);
        Service.SendDesignEvent($"InGamePurchase:GachaPack:{packId}:{rewardId}", coins);
    }

    /// <summary>
    /// The week stands in the item's id, such as "Week 4".
    /// </summary>
    public void OnLockedWeekUnlockedWithCoins(int week, int coins) =>
        Service.SendResourceSink(Coin, coins, "LockedWeek", $"Week {week}");

    public void OnCoinPackBought(string productId)
    {
        DebugLog.Log("[Analytics] Tracking coin pack purchase: " + productId);
        Service.SendDesignEvent("IAP:CoinPack:" + productId);
    }

    public void OnCharacterPackBought(string productId)
    {
        DebugLog.Log("[Analytics] Tracking character pack purchase: " + productId);
        Service.SendDesignEvent("IAP:CharacterPack:" + productId);
    }

    public void OnGachaPackBought(string productId, string rewardId)
    {
        DebugLog.Log($"[Analytics] Tracking gacha pack purchase: {productId}, Reward: {rewardId}");
        Service.SendDesignEvent($"IAP:GachaPack:{productId}:{rewardId}");
    }
}
