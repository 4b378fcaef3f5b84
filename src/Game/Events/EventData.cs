using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>The rewards of an event that is played week by week, as an event's own catalogue has them.</summary>
public sealed class EventData
{
    public string eventId = "";
    public string eventName = "";
    public List<EventReward> listEventReward = [];
    public List<EventWeekSetting> listWeekSetting = [];
}

public sealed class EventWeekSetting
{
    public int index;
    public string weekName = "";
    public GameDifficulty hardMode;
}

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
