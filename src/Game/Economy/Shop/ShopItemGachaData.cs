namespace Lanternfall.Game.Economy;

/// <summary>A draw from a gacha box, sold in the shop.</summary>
public sealed class ShopItemGachaData : ShopItemData
{
    public GachaMaster? gachaMaster;
}
