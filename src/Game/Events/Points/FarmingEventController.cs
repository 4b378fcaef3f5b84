/*
 * Gives the shared event screen the farming event and its help address, and opens the common board
 * when the ranking is asked for.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>Every song brings points.</summary>
public sealed class FarmingEventController : PointEventController
{
    protected override EventDataMaster? CurrentEvent =>
        LevelController.ins!.eventService.currentFarmingEvent;

    public override string HelpAddress => GameConfig.FARMING_EVENT_HELP_URL;

    protected override void ShowRanking(string eventId) => ShowBoard(eventId);
}
