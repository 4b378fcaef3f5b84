namespace Lanternfall.Game.Backend;

/// <summary>What opens a story week for battles: so many trophies, or a price in coins.</summary>
public sealed class UnlockWeek
{
    public int number;
    public int trophy;
    public int coin;
}
