/*
 * Ranks drawing detail from 0 to 3; QualityLevels.Apply casts plain numbers to it.
 */
namespace Lanternfall.Game.Settings;

public enum QualityLevel
{
    VeryLow = 0,
    Low = 1,
    Normal = 2,
    High = 3,
}
