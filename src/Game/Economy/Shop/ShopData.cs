using System.Globalization;
using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;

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

/// <summary>Something that the shop offers.</summary>
public class ShopItemData
{
    public string productId = "";
    public string title = "";
    public string description = "";
    public Sprite? bgImage;
    public Sprite? iconImage;
    public ShopItemType itemType;

    /// <summary>How much it gives without a <see cref="reward"/>.</summary>
    public int amount;

    /// <summary>A whole number where coins or gems pay for it.</summary>
    public string price = "";

    /// <summary>How often it can be had in all; 0 for as often as one likes.</summary>
    public int maxClaimCount;
    public RewardData? reward;

    /// <summary>What a boost item costs.</summary>
    public ShopPriceType priceType;

    /// <summary>Nobody can pay what is no whole number.</summary>
    public int GetPrice() =>
        price.Length == 0 ? 0
        : int.TryParse(price, CultureInfo.InvariantCulture, out int number) ? number
        : int.MaxValue;

    public int GetAmount() => reward?.num ?? amount;

    public Sprite? GetIcon() => iconImage ?? reward?.icon;
}

/// <summary>A draw from a gacha box, sold in the shop.</summary>
public sealed class ShopItemGachaData : ShopItemData
{
    public GachaMaster? gachaMaster;
}

public enum ShopItemType
{
    CoinPack = 1,
    CharacterPack = 2,
    GachaPack = 3,
    ItemPack = 5,
}

public enum ShopPriceType
{
    Coin,
    Gem,
    Ads,
}
