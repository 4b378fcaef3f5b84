using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Events;

/// <summary>A row of a live event's board.</summary>
public class EventLeaderboardPlayer : GamePlayer
{
    public int index;
    public float score;
}
