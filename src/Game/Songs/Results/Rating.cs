namespace Lanternfall.Game.Songs;

/// <summary>What a finished song is worth. Stored by number.</summary>
public enum Rating
{
    None = 0,
    Bad = 1,
    Good = 2,
    Great = 3,
    Excellent = 4,
    Perfect = 5,
    PerfectGold = 6,
}
