namespace Lanternfall.Game.Events;

/// <summary>A week of songs that belongs to a live event.</summary>
public sealed class EventWeekData
{
    public string weekId = "";
}
