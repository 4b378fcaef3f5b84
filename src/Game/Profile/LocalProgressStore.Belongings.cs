/*
 * Keeps the player's balances and item counts, each as one number under its own key. Adding and
 * spending read the number, change it and write the total back, so the setters take totals and not
 * differences. No method here limits an amount; callers keep it in range.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>Coins, gems and items.</summary>
public static partial class LocalProgressStore
{
    private const string CoinKey = "PlayerCoin";
    private const string GemKey = "PlayerGem";

    /// <summary>
    /// Until a first write the default is the balance, so the first AddPlayerCoin(50) stores
    /// DEFAULT_PLAYER_COIN + 50.
    /// </summary>
    public static int GetPlayerCoin() =>
        Preferences.GetInt(CoinKey, GameConfig.DEFAULT_PLAYER_COIN);

    public static void SetPlayerCoin(int amount) => SetAndSave(CoinKey, amount);

    public static void AddPlayerCoin(int amount) => SetPlayerCoin(GetPlayerCoin() + amount);

    /// <summary>Does not look at the balance: it may fall below 0. Whoever sells something asks <see cref="Balance.Pay"/>.</summary>
    [Promised]
    public static void SpendPlayerCoin(int amount) => SetPlayerCoin(GetPlayerCoin() - amount);

    public static int GetPlayerGem() => Preferences.GetInt(GemKey);

    public static void SetPlayerGem(int amount) => SetAndSave(GemKey, amount);

    /// <summary>How many there are of an item that refills; -1 when it was never set.</summary>
    public static int GetPlayerItem(string itemId) => Preferences.GetInt(ItemKey(itemId), -1);

    public static void SetPlayerItem(string itemId, int count) =>
        SetAndSave(ItemKey(itemId), count);

    public static int GetBoostItemCount(BoostItemKind kind) =>
        Preferences.GetInt(BoostItemKey(kind));

    public static void SetBoostItemCount(BoostItemKind kind, int count) =>
        SetAndSave(BoostItemKey(kind), count);

    /// <summary>
    /// A rate of 2 applies until one is set.
    /// </summary>
    public static float GetCustomBoostSpeedRate() =>
        Preferences.GetFloat("CustomBoostSpeedRate", 2);

    public static void SetCustomBoostSpeedRate(float rate) =>
        Preferences.SetFloat("CustomBoostSpeedRate", rate);

    public static int GetGachaItemCount(string id) => Preferences.GetInt(GachaItemKey(id));

    /// <summary>
    /// An item that was never granted counts as 0, so granting 3 and then 2 stores 5.
    /// </summary>
    public static void AddGachaItem(string id, int count) =>
        Preferences.SetInt(GachaItemKey(id), GetGachaItemCount(id) + count);

    /// <summary>The gacha has opened by itself once.</summary>
    public static bool IsGachaShown(string id) => IsOn("show_gacha_" + id);

    public static void SetGachaShown(string id, int value) =>
        Preferences.SetInt("show_gacha_" + id, value);

    /// <summary>
    /// The same id can have two separate counts: "gacha_ticket" is "PlayerItem-gacha_ticket" here
    /// and "gachaItem_gacha_ticket" with GachaItemKey. EnumerateBackupData lists both.
    /// </summary>
    private static string ItemKey(string itemId) => "PlayerItem-" + itemId;

    private static string GachaItemKey(string id) => "gachaItem_" + id;

    /// <summary>
    /// The enum member's name is part of the key, so renaming a member of BoostItemKind would lose
    /// sight of the counts already stored.
    /// </summary>
    private static string BoostItemKey(BoostItemKind kind) => "num_" + kind;
}
