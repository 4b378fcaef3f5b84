using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

/// <summary>How much the player has. A change is stored before the call returns.</summary>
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

    /// <summary>Never more than there is.</summary>
    /// <returns>How much was taken.</returns>
    public static int Spend(CurrencyType currency, int amount)
    {
        int spent = Math.Clamp(amount, 0, Math.Max(0, Get(currency)));
        if (spent > 0)
            Add(currency, -spent);
        return spent;
    }
}
