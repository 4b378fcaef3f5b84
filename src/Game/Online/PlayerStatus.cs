namespace Lanternfall.Game.Online;

/// <summary>What a player does just now.</summary>
public sealed record PlayerStatus(string value)
{
    public static PlayerStatus FreePlay { get; } = new("freePlay");

    public override string ToString() => value;
}
