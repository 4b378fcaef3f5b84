namespace Lanternfall.Game.Events;

/// <summary>The rewards of an event that is played week by week, as an event's own catalogue has them.</summary>
public sealed class EventData
{
    public string eventId = "";
    public string eventName = "";
    public List<EventReward> listEventReward = [];
    public List<EventWeekSetting> listWeekSetting = [];
}
