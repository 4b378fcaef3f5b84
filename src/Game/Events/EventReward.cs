using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Events;

/// <summary>A singer or a look for a week of an event.</summary>
public sealed class EventReward
{
    public int weekIndex;

    /// <summary>1 for a partner, 2 for an opponent, 3 for notes.</summary>
    public int rewardType;
    public string rewardId = "";
    public string rewardName = "";
    public Sprite? rewardIcon;
    public int number = 1;
}
