namespace Lanternfall.Game.Events;

/// <summary>Knows the live event of each kind that the player takes part in.</summary>
public sealed class EventLeaderboardService
{
    public EventDataMaster? currentRegularEvent;
    public EventDataMaster? currentFarmingEvent;
    public EventDataMaster? currentPPRankingEvent;

    /// <summary>One that is played week by week.</summary>
    public bool IsCurrentRegularEvent(string eventId) => currentRegularEvent?.eventId == eventId;

    /// <summary>One that collects points song by song.</summary>
    public bool IsCurrentFarmingEvent(string eventId) => currentFarmingEvent?.eventId == eventId;

    public bool IsCurrentPPRankingEvent(string eventId) =>
        currentPPRankingEvent?.eventId == eventId;
}
