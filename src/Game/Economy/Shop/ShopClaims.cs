using System.Globalization;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Economy;

/// <summary>How often the player had each pack of one kind. Nothing is saved before somebody asks for it.</summary>
/// <param name="Kind">Begins the keys under which that is stored.</param>
internal readonly record struct ShopClaims(string Kind)
{
    public static readonly ShopClaims FreeGems = new("DailyFreeGemPack_");
    public static readonly ShopClaims FreeGemsByVip = new("DailyFreeGemPackByVip_");
    public static readonly ShopClaims Coins = new("CoinPack_");
    public static readonly ShopClaims Characters = new("CharacterPack_");
    public static readonly ShopClaims Gacha = new("GachaPack_");
    public static readonly ShopClaims GachaByCoin = new("GachaPackByCoin_");

    private static Preferences Preferences => World.Current.Preferences;

    /// <summary>The player can have it once more, in all.</summary>
    public bool IsLeft(ShopItemData pack) =>
        pack.maxClaimCount == 0 || Count(pack) < pack.maxClaimCount;

    /// <summary>The same for what is free: a limit below 0 is none.</summary>
    public bool IsFreeLeft(ShopItemData pack) => pack.maxClaimCount < 1 || IsLeft(pack);

    public bool IsTakenToday(ShopItemData pack) => Preferences.GetInt(TodayKey(pack)) > 0;

    public void Add(ShopItemData pack) => Preferences.SetInt(TotalKey(pack), Count(pack) + 1);

    public void AddToday(ShopItemData pack)
    {
        Preferences.SetInt(TodayKey(pack), 1);
        Add(pack);
    }

    private int Count(ShopItemData pack) => Preferences.GetInt(TotalKey(pack));

    private string TotalKey(ShopItemData pack) => $"{Kind}{pack.productId}_TotalClaimed";

    private string TodayKey(ShopItemData pack) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{Kind}{pack.productId}_{GameTimeUtils.Now:yyyy-MM-dd}"
        );
}
