/*
 * Ranks a box's rewards; the popup's spin plays its rare sound for Legendary alone.
 */
namespace Lanternfall.Game.Economy;

public enum GachaRarity
{
    Normal,
    Rare,
    Epic,
    Legendary,
}
