/*
 * Numbers the kinds of goods; an itemType left at 0 names none.
 */
namespace Lanternfall.Game.Economy;

public enum ShopItemType
{
    CoinPack = 1,
    CharacterPack = 2,
    GachaPack = 3,
    ItemPack = 5,
}
