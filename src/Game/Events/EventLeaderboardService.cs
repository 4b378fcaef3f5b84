using Lanternfall.Game.Frame;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Events;

/// <summary>Knows the live event of each kind that the player takes part in.</summary>
public sealed class EventLeaderboardService
{
    public EventDataMaster? currentRegularEvent;
    public EventDataMaster? currentFarmingEvent;
    public EventDataMaster? currentPPRankingEvent;

    /// <summary>None while the game has no events.</summary>
    public EventDataMaster? FindEvent(string eventId) =>
        GameConfig.EVENT_SYSTEM_ENABLE > 0
            ? LevelController.ins?.songData?.eventDataMasters.Find(one => one.eventId == eventId)
            : null;

    /// <summary>One that is played week by week.</summary>
    public bool IsCurrentRegularEvent(string eventId) => currentRegularEvent?.eventId == eventId;

    /// <summary>One that collects points song by song.</summary>
    public bool IsCurrentFarmingEvent(string eventId) => currentFarmingEvent?.eventId == eventId;

    public bool IsCurrentPPRankingEvent(string eventId) =>
        currentPPRankingEvent?.eventId == eventId;
}
