namespace Lanternfall.Game.Paper;

/// <summary>What one pays with.</summary>
public enum Currency
{
    Coins,
    Gems,
    Energy,

    /// <summary>A little time.</summary>
    Ad,

    /// <summary>Not for sale: it is won in an event.</summary>
    Event,
}
