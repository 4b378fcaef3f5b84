using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>Items that come back with time, such as what an event costs to play.</summary>
public sealed partial class PlayerInfoController
{
    /// <summary>How many times its own maximum the player can hold of an item.</summary>
    public static int GetMaxNumEnergyItemBoostRatio() =>
        GameConfig.ENERGY_ITEM_MAX_NUM_BOOST_RATIO_BY_VIP;

    /// <summary>Seconds until one more is there.</summary>
    public static int GetTimeRefillEnergyItem() => GameConfig.TIME_REFILL_ENERGY_ITEM_BY_VIP;

    public static int GetMaxNum(ItemMaster item) => item.maxNum * GetMaxNumEnergyItemBoostRatio();

    /// <summary>Stores what came back since the item was last used. A started period goes on.</summary>
    public void CheckAndRefillItem(ItemMaster item)
    {
        int count = LocalProgressStore.GetPlayerItem(item.id);
        int most = GetMaxNum(item);
        var now = GameTimeUtils.Now;
        if (count >= most)
        {
            LocalProgressStore.SetLastTimeUseItem(item.id, now);
            return;
        }
        var last = ItemRefill.ValidateLastTimeUseItem(ReadLastUse(item), now);
        int refilled = ItemRefill.GetRefillCount((now - last).TotalSeconds, most - count);
        var reached = ItemRefill.AddSecondsSafe(last, (double)refilled * GetTimeRefillEnergyItem());
        World.Preferences.SaveTogether(() =>
        {
            LocalProgressStore.SetPlayerItem(item.id, count + refilled);
            LocalProgressStore.SetLastTimeUseItem(item.id, reached);
        });
    }

    /// <summary>Does not look at how many there are. <see cref="Balance.PayEnergy"/> does.</summary>
    public void UseItem(ItemMaster item, int amount)
    {
        int count = LocalProgressStore.GetPlayerItem(item.id);
        World.Preferences.SaveTogether(() =>
        {
            if (count == GetMaxNum(item))
                LocalProgressStore.SetLastTimeUseItem(item.id, GameTimeUtils.Now);
            LocalProgressStore.SetPlayerItem(item.id, count - amount);
        });
        StartItemRefillTimer(item);
    }

    /// <summary>Whether the player could pay so many of an item now, and how long he has to wait otherwise.</summary>
    /// <param name="item">None for what costs nothing.</param>
    public static (bool canPlay, int have, int need, int secondsToWait) GetEventPlayStatus(
        ItemMaster? item,
        int need
    )
    {
        if (item == null)
            return (true, 0, 0, 0);
        int have = LocalProgressStore.GetPlayerItem(item.id);
        if (have >= need)
            return (true, have, need, 0);
        var now = GameTimeUtils.Now;
        int most = GetMaxNum(item);
        var last = ItemRefill.ValidateLastTimeUseItem(ReadLastUse(item), now);
        int pending = ItemRefill.GetRefillCount((now - last).TotalSeconds, most - have);
        int missing = Math.Max(0, need - have - pending);
        return (
            missing == 0,
            Math.Clamp(have, 0, Math.Max(0, most)),
            need,
            missing * GetTimeRefillEnergyItem()
        );
    }

    private static DateTime ReadLastUse(ItemMaster item) =>
        LocalProgressStore.GetLastTimeUseItem(item.id);
}
