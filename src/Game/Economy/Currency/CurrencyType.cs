/*
 * Names the currencies; their values index two-element arrays in CurrencyAnimationController.
 */
namespace Lanternfall.Game.Economy;

public enum CurrencyType
{
    Coin = 0,
    Gem = 1,
}
