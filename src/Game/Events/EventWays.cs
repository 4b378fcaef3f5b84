using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>From the menu into an event, and back into it after a song.</summary>
internal static class EventWays
{
    static EventWays() => ProcessState.OnReset(() => LastOpened = "");

    /// <summary>The event into which the player went last.</summary>
    public static string LastOpened { get; private set; } = "";

    private static LevelController Level => LevelController.ins!;

    public static void Open(EventDataMaster live)
    {
        Level.Play.ForgetSong();
        AnalyticsEvents.NavigationMenu.OnClick("OnClickEvent_" + live.eventId);
        GoOnWith(live);
    }

    private static void GoOnWith(EventDataMaster live)
    {
        LastOpened = live.eventId;
        if (live is { IsClosing: true, eventType: not EventMasterType.REGULAR })
            ShowPlaces(live);
        else if (!Level.eventService.SelectEvent(live.eventId))
            ToastManager.Instance.Refuse("Event has ended".Translated());
        else if (live.eventType == EventMasterType.REGULAR)
            ModeSelectController.ins!.LoadScene(SceneController.SCENE_EVENT_REGULAR);
        else if (EventLeaderboardService.HasBoards)
            GameTimeManager.Instance.RequestTimeSync(isSynced => OnTimeSynced(live, isSynced));
        else
            Enter(live);
    }

    /// <summary>After a song of an event for points, its screen comes back, if it still runs.</summary>
    /// <param name="subScreen">What the last scene wants to be open.</param>
    /// <returns>Whether the name is that of such a screen.</returns>
    public static bool Return(string subScreen)
    {
        if (
            subScreen
            is not (
                nameof(ModeSelectSubScreen.EventFarming)
                or nameof(ModeSelectSubScreen.EventPPRanking)
            )
        )
            return false;
        var live = Level.eventService.FindRunningEvent(LastOpened);
        Level.LiveEvent.Quit();
        if (live != null)
            GoOnWith(live);
        return true;
    }

    /// <summary>Nobody can play for it any more, but its places are still told.</summary>
    private static void ShowPlaces(EventDataMaster live)
    {
        if (live.eventType == EventMasterType.FARMING)
            Level.eventService.currentFarmingEvent = live;
        else
            Level.eventService.currentPPRankingEvent = live;
        Enter(live);
    }

    /// <summary>Points that are gathered need the right time; a ranking is settled by the server anyway.</summary>
    private static void OnTimeSynced(EventDataMaster live, bool isSynced)
    {
        if (isSynced || live.eventType != EventMasterType.FARMING)
            Enter(live);
        else
            ToastManager.Instance.Refuse("Network error, please try again later!".Translated());
    }

    /// <summary>The menu may be gone by now.</summary>
    private static void Enter(EventDataMaster live) =>
        ModeSelectController.ins?.StartRoutine(EnterOnceRead(live));

    /// <summary>A screen of its own: that of the event that runs shows another place.</summary>
    private static GameObject BuildEndedFarming(MenuController menu) =>
        PointEventScreen.BuildFarming(menu);

    /// <inheritdoc cref="BuildEndedFarming"/>
    private static GameObject BuildEndedRanking(MenuController menu) =>
        PointEventScreen.BuildRanking(menu);

    private static IEnumerator EnterOnceRead(EventDataMaster live)
    {
        var reading = WeekPlaces.Preload(World.Current, live.StageWeekId);
        yield return Wait.Until(() => reading.IsCompleted);
        Level.LiveEvent.Enter(live.eventId);
        bool isFarming = live.eventType == EventMasterType.FARMING;
        bool isOver = !live.IsRunning;
        ModeSelectController.ins!.OpenScreen(
            (isFarming, isOver) switch
            {
                (true, false) => PointEventScreen.BuildFarming,
                (true, true) => BuildEndedFarming,
                (false, false) => PointEventScreen.BuildRanking,
                (false, true) => BuildEndedRanking,
            }
        );
        // Whoever opens one that is over wants to know who came where.
        if (isOver)
            World.Current.FindFirst<PointEventController>()?.OnClickLeaderboard();
        ModeSelectController.preSubscene = isFarming
            ? nameof(ModeSelectSubScreen.EventFarming)
            : nameof(ModeSelectSubScreen.EventPPRanking);
    }
}
