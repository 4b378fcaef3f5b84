/*
 * Tells two currencies apart; Balance treats anything but Coin as Gem.
 */
namespace Lanternfall.Game.Profile;

public enum CurrencyType
{
    Coin = 0,
    Gem = 1,
}
