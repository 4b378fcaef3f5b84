using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Events;

/// <summary>A song among those that brought a player the most performance points.</summary>
public class LeaderboardSongPP : GamePlayer
{
    public float score;
    public int index;
}
