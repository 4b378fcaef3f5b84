using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Events;

/// <summary>A player among those with the most performance points.</summary>
public class LeaderboardPlayerPP : GamePlayer
{
    public int index;
    public float score;
}
