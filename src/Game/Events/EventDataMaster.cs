namespace Lanternfall.Game.Events;

/// <summary>A live event, as the song catalogue tells of it.</summary>
public sealed class EventDataMaster
{
    public string eventId = "";

    /// <summary>In the order in which they are played.</summary>
    public List<EventWeekData> eventWeeksData = [];
}
