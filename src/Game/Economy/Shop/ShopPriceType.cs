/*
 * Tells what pays for a boost item; Coin, being 0, is the default.
 */
namespace Lanternfall.Game.Economy;

public enum ShopPriceType
{
    Coin,
    Gem,
    Ads,
}
