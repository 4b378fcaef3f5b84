using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>Lists what goes on today, anew whenever the player looks. Events with shared songs come from the server.</summary>
internal sealed class GameEventController : Component
{
    public required GameObject eventContainer;

    /// <summary>Seen when nothing goes on.</summary>
    public required GameObject noEvent;

    /// <summary>Stands where nothing can be sung for today.</summary>
    public required GameObject outlook;
    public required EventRewardNotificationController eventRewardNotificationController;

    private ModeEventSceneController? modeEventSceneController;

    /// <summary>Counts what was asked for: an answer that comes late is not for the next question.</summary>
    private int question;

    /// <summary>The coins for coming back are the server's, and so are the events with shared songs.</summary>
    private static IApplicationServer? Server => ApplicationMonoServer.Instance?.Server;

    /// <param name="response">What the server says goes on.</param>
    public void OnEventsLoaded(GetEventResponse response)
    {
        ModeGameEvent[] events = [.. response.ModeGameEvents];
        EventReminder.Remember(events);
        foreach (var live in events)
            GameObject.Build("mode event", eventContainer, bill => AddModeEvent(bill, live));
        noEvent.SetActive(eventContainer.Children.Count == 0);
        if (events.Length > 0)
            outlook.SetActive(false);
    }

    protected override void OnWake() =>
        eventRewardNotificationController.OnCollectedAllRewardEvent += OnCollectedAllReward;

    protected override void OnEnabled()
    {
        eventContainer.DestroyChildren();
        var today = LoginGameEvent.CreateForToday();
        bool hasLogin = Server != null && today is not CompletedLoginGameEvent;
        if (hasLogin)
            GameObject.Build("login", eventContainer, card => AddLogin(card, today));
        var running = LevelController
            .ins!.eventService.GetRunningEvents()
            .FindAll(live => live.eventType != EventMasterType.RANKING);
        foreach (var live in running)
            AddBill(live);
        noEvent.SetActive(!hasLogin && running.Count == 0);
        ShowOutlook(running.Count == 0);
        int asked = ++question;
        Server?.EventServer.GetUpToDateEvents(
            new(),
            answer =>
            {
                if (asked == question && this.Exists())
                    OnEventsLoaded(answer);
            },
            onFailed: null
        );
    }

    protected override void OnDisabled() => question++;

    private void ShowOutlook(bool isQuiet)
    {
        outlook.DestroyChildren();
        outlook.SetActive(isQuiet);
        var next = LevelController.ins!.eventService.GetNextEvent();
        if (isQuiet)
            GameObject.Build("bill", outlook, bill => QuietEvening.Fill(bill, next));
    }

    private void AddLogin(GameObject card, LoginGameEvent today) =>
        card.Add(new ConsecutiveLoginEventItemController())
            .Show(today, eventRewardNotificationController);

    /// <summary>Whoever comes back with the keys is where he went into an event.</summary>
    private void AddBill(EventDataMaster live)
    {
        Button? explore = null;
        GameObject.Build("bill", eventContainer, bill => explore = EventBill.Fill(bill, live));
        if (live.eventId == EventWays.LastOpened)
            World.Presses.Cursor.LeadTo(explore!);
    }

    private void AddModeEvent(GameObject bill, ModeGameEvent live)
    {
        var item = bill.Add(new ModeEventItemController());
        item.Show(live);
        item.OnExploreButtonClickedEvent += OnExploreModeEvent;
    }

    private void OnExploreModeEvent(ModeGameEvent live)
    {
        modeEventSceneController ??= ModeEventScreen.Build();
        modeEventSceneController.Show(live);
        AnalyticsEvents.CustomGame.OnViewEvent(live.EventId, live.Title);
    }

    private void OnCollectedAllReward(string eventId) =>
        eventContainer
            .AllInChildren<ConsecutiveLoginEventItemController>()
            .Find(item => item.EventId == eventId)
            ?.OnCollectedReward();
}
