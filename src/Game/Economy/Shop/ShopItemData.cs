using System.Globalization;
using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Economy;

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
