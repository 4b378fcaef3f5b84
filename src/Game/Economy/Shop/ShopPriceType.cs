namespace Lanternfall.Game.Economy.Shop;

public enum ShopPriceType
{
    Coin,
    Gem,
    Ads,
}
