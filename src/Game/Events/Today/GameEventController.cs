using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend.Application;
using Lanternfall.Game.Events.Login;
using Lanternfall.Game.Events.Rewards;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Events.Today;

/// <summary>Lists what goes on today, anew whenever the player looks.</summary>
internal sealed class GameEventController : Component
{
    public required GameObject eventContainer;

    /// <summary>Seen when nothing goes on.</summary>
    public required GameObject noEvent;
    public required EventRewardNotificationController eventRewardNotificationController;

    /// <summary>The coins for coming back are the server's.</summary>
    private static bool HasServer => ApplicationMonoServer.Instance?.Server != null;

    protected override void OnWake() =>
        eventRewardNotificationController.OnCollectedAllRewardEvent += OnCollectedAllReward;

    protected override void OnEnabled()
    {
        foreach (var old in eventContainer.Children.ToArray())
            old.Destroy();
        var today = LoginGameEvent.CreateForToday();
        bool hasLogin = HasServer && today is not CompletedLoginGameEvent;
        if (hasLogin)
            GameObject.Build("login", eventContainer, card => AddLogin(card, today));
        var running = LevelController
            .ins!.eventService.GetRunningEvents()
            .FindAll(live => live.eventType != EventMasterType.RANKING);
        foreach (var live in running)
            GameObject.Build("bill", eventContainer, bill => EventBill.Fill(bill, live));
        noEvent.SetActive(!hasLogin && running.Count == 0);
    }

    private void AddLogin(GameObject card, LoginGameEvent today) =>
        card.Add(new ConsecutiveLoginEventItemController())
            .Show(today, eventRewardNotificationController);

    private void OnCollectedAllReward(string eventId) =>
        eventContainer
            .AllInChildren<ConsecutiveLoginEventItemController>()
            .Find(item => item.EventId == eventId)
            ?.OnCollectedReward();
}
