using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Events.Today;

/// <summary>Lists the events that run, anew whenever the player looks.</summary>
internal sealed class GameEventController : Component
{
    public required GameObject eventContainer;

    /// <summary>Seen when nothing goes on.</summary>
    public required GameObject noEvent;

    protected override void OnEnabled()
    {
        foreach (var old in eventContainer.Children.ToArray())
            old.Destroy();
        var running = LevelController.ins!.eventService.GetRunningEvents();
        foreach (var live in running.Where(CanBePlayed))
            GameObject.Build("bill", eventContainer, bill => EventBill.Fill(bill, live));
        noEvent.SetActive(!running.Exists(CanBePlayed));
    }

    private static bool CanBePlayed(EventDataMaster live) =>
        live.eventType != EventMasterType.RANKING;
}
