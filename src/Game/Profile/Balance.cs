using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>
/// How much the player has, and the one place where he pays: whatever happens, he has the price or what it is for, never both
/// or neither. A change is stored before the call returns.
/// </summary>
public static class Balance
{
    public static int Get(CurrencyType currency) =>
        currency == CurrencyType.Coin
            ? LocalProgressStore.GetPlayerCoin()
            : LocalProgressStore.GetPlayerGem();

    public static void Add(CurrencyType currency, int amount)
    {
        if (currency == CurrencyType.Coin)
            LocalProgressStore.AddPlayerCoin(amount);
        else
            LocalProgressStore.SetPlayerGem(LocalProgressStore.GetPlayerGem() + amount);
        PlayerInfoController.Instance.Update(currency);
    }

    /// <summary>For who asks ahead, since the player has to wait for what he buys.</summary>
    public static bool CanPay(CurrencyType currency, int price) => Get(currency) >= price;

    /// <summary>Takes the price and gives what it is for, in one save. Does nothing when the player has too little.</summary>
    public static bool Pay(CurrencyType currency, int price, Action give) =>
        Pay(Get(currency), price, () => Spend(currency, price), give);

    /// <summary>Pays with one boost item.</summary>
    /// <inheritdoc cref="Pay(CurrencyType, int, Action)"/>
    public static bool PayBoost(BoostItemKind kind, Action give)
    {
        int count = LocalProgressStore.GetBoostItemCount(kind);
        return Pay(count, 1, () => LocalProgressStore.SetBoostItemCount(kind, count - 1), give);
    }

    /// <summary>Pays with items that are won, such as the tickets of a gacha.</summary>
    /// <inheritdoc cref="Pay(CurrencyType, int, Action)"/>
    public static bool PayTickets(string itemId, int price, Action give) =>
        Pay(
            LocalProgressStore.GetGachaItemCount(itemId),
            price,
            () => LocalProgressStore.AddGachaItem(itemId, -price),
            give
        );

    /// <summary>Pays with items that come back with time.</summary>
    /// <inheritdoc cref="Pay(CurrencyType, int, Action)"/>
    public static bool PayEnergy(ItemMaster item, int price, Action give)
    {
        var stock = PlayerInfoController.Instance;
        stock.CheckAndRefillItem(item);
        int count = LocalProgressStore.GetPlayerItem(item.id);
        return Pay(count, price, () => stock.UseItem(item, price), give);
    }

    /// <summary>Takes what there is, if it is less than was asked for.</summary>
    /// <returns>How much was taken.</returns>
    public static int Spend(CurrencyType currency, int amount)
    {
        int spent = Math.Clamp(amount, 0, Math.Max(0, Get(currency)));
        if (spent > 0)
            Add(currency, -spent);
        return spent;
    }

    private static bool Pay(int owned, int price, Action take, Action give)
    {
        if (owned < price)
            return false;
        World.Current.Preferences.SaveTogether(() =>
        {
            take();
            give();
        });
        return true;
    }
}
