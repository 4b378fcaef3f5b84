namespace Lanternfall.Game.Paper;

/// <summary>What one pays with.</summary>
internal enum Currency
{
    Coins,
    Gems,
    Tickets,
    Energy,

    /// <summary>A little time.</summary>
    Ad,

    /// <summary>Not for sale: it is won in an event.</summary>
    Event,
}

internal readonly record struct Price(Currency Currency, string Amount = "")
{
    public static readonly Price Ad = new(Currency.Ad);
    public static readonly Price Event = new(Currency.Event);

    public static Price Coins(string amount) => new(Currency.Coins, amount);

    public static Price Gems(string amount) => new(Currency.Gems, amount);
}
