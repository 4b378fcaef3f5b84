using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>Every song brings points.</summary>
public sealed class FarmingEventController : PointEventController
{
    private EventLeaderboardController? ranking;

    protected override EventDataMaster? CurrentEvent =>
        LevelController.ins!.eventService.currentFarmingEvent;

    protected override string HelpAddress => GameConfig.FARMING_EVENT_HELP_URL;

    protected override int GetPoints(string eventId) => LocalProgressStore.GetEventPoint(eventId);

    protected override void ShowRanking(string eventId)
    {
        ranking ??= EventLeaderboardController.Build(UpdateEventPoint);
        ranking.ShowLeaderboard(eventId);
    }
}
