using Lanternfall.Engine;

namespace Lanternfall.Game.Economy;

/// <summary>Everything that the shop offers, in the order in which it stands there.</summary>
public sealed class ShopData : Asset
{
    public const string Path = "shop/ShopData";

    public List<ShopItemData> dailyFreeGemPacks = [];
    public List<ShopItemData> dailyFreeGemPacksByVip = [];
    public List<ShopItemData> coinPackByAds = [];
    public List<ShopItemData> coinPacks = [];
    public List<ShopItemData> characterPacks = [];
    public List<ShopItemGachaData> gachaPacks = [];
    public List<ShopItemGachaData> gachaPacksByCoin = [];
    public List<ShopItemData> boostItems = [];
}
