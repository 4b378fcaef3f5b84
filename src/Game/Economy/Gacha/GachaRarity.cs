namespace Lanternfall.Game.Economy.Gacha;

public enum GachaRarity
{
    Normal,
    Rare,
    Epic,
    Legendary,
}
