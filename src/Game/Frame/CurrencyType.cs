namespace Lanternfall.Game.Frame;

/// <summary>What things are sold for.</summary>
public enum CurrencyType
{
    Coin = 0,
    Gem = 1,
}
