namespace Lanternfall.Game.Events;

/// <summary>A player among those with the most performance points.</summary>
public sealed class LeaderboardPlayerPP : SongLeaderboardPlayer
{
    /// <summary>His rank; the best one has 1.</summary>
    public int index;
}
