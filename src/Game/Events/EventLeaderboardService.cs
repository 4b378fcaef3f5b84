using Lanternfall.Engine;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>Knows which live events there are, in which of each kind the player takes part, and what he has won there.</summary>
public sealed class EventLeaderboardService
{
    public const string EVENT_DATE_FORMAT = "MM/dd/yyyy hh:mm:sstt";

    /// <summary>Stands where the server will write the place that is rewarded.</summary>
    private const int NoRankYet = -1;

    public EventDataMaster? currentRegularEvent;
    public EventDataMaster? currentFarmingEvent;
    public EventDataMaster? currentPPRankingEvent;

    /// <summary>Without a server the player sings against made-up neighbours.</summary>
    public static bool HasBoards => GameConfig.IS_CALL_API_REQUEST >= 1;

    private static List<EventDataMaster> Events =>
        GameConfig.EVENT_SYSTEM_ENABLE == 0 ? [] : EventCatalogue.Current;

    /// <summary>Under this name a banner leads to an event of the kind.</summary>
    public static string GetEventScreenType(EventMasterType type) => "event_" + type;

    public List<EventDataMaster> GetRunningEvents() => Events.FindAll(live => live.IsRunning);

    /// <summary>The first of those that have not begun yet.</summary>
    public EventDataMaster? GetNextEvent() =>
        Events.FindAll(live => live.StartsAt > GameTimeUtils.Now).MinBy(live => live.StartsAt);

    public EventDataMaster? GetClosingEvent() => Events.Find(live => live.IsClosing);

    /// <summary>Running or not.</summary>
    public EventDataMaster? FindEvent(string eventId) =>
        Events.Find(live => live.eventId == eventId);

    public EventDataMaster? FindRunningEvent(string eventId) =>
        Events.Find(live => live.eventId == eventId && live.IsRunning);

    public EventDataMaster? FindRunningEventOfType(EventMasterType type) =>
        Events.Find(live => live.eventType == type && live.IsRunning);

    public List<EventDataMaster> GetRecentlyEndedEvents(int days)
    {
        var now = GameTimeUtils.Now;
        return Events.FindAll(live => live.EndsAt <= now && live.EndsAt >= now.AddDays(-days));
    }

    /// <summary>The player takes part in a running event.</summary>
    /// <returns>Whether he can.</returns>
    public bool SelectEvent(string eventId)
    {
        var live = FindRunningEvent(eventId);
        switch (live?.eventType)
        {
            case EventMasterType.REGULAR:
                currentRegularEvent = live;
                return true;
            case EventMasterType.FARMING:
                currentFarmingEvent = live;
                return true;
            case EventMasterType.PP_RANKING:
                currentPPRankingEvent = live;
                return true;
            default:
                return false;
        }
    }

    /// <summary>One that is played week by week.</summary>
    public bool IsCurrentRegularEvent(string eventId) => currentRegularEvent?.eventId == eventId;

    /// <summary>One that collects points song by song.</summary>
    public bool IsCurrentFarmingEvent(string eventId) => currentFarmingEvent?.eventId == eventId;

    public bool IsCurrentPPRankingEvent(string eventId) =>
        currentPPRankingEvent?.eventId == eventId;

    /// <summary>What a song has brought. Only events that collect points take them.</summary>
    public void AddEventPoints(string eventId, string songId, int points)
    {
        if (!IsCurrentFarmingEvent(eventId))
            return;
        int total = LocalProgressStore.GetEventPoint(eventId) + points;
        LocalProgressStore.SetEventPoint(eventId, total);
        PostScore(eventId, total, NoRankYet);
    }

    /// <summary>
    /// Tells the boards what they have not heard yet: the line was broken after the last song, or it was sung on another device.
    /// </summary>
    public void SendOpenPoints()
    {
        PPRankingService.SendOpenTotal(GameConfig.PP_RANKING_TABLE_KEY);
        foreach (var live in GetRunningEvents())
        {
            int points = GetPoints(live);
            if (live.eventType == EventMasterType.PP_RANKING)
                PPRankingService.SendOpenTotal(live.eventId);
            else if (points > LocalProgressStore.GetPostedPoints(live.eventId))
                PostScore(live.eventId, points, NoRankYet);
        }
    }

    public void PostScore(string leaderboardKey, int value, int extra) =>
        ApplicationClient.Instance.LeaderboardClient.PostLeaderboard(
            new PostLeaderboardRequest(
                leaderboardKey,
                value,
                extra,
                FindEvent(leaderboardKey)?.RewardedPlaces ?? 0
            ),
            answer =>
            {
                LocalProgressStore.SetPostedPoints(leaderboardKey, value);
                Log.Info("PostLeaderboardResponse: " + GameUtils.ToPrettyJson(answer));
            },
            () => Log.Error("PostLeaderboardError")
        );

    /// <summary>What the player has in an event for points. The device knows it before any server does.</summary>
    public static int GetPoints(EventDataMaster live) =>
        live.eventType == EventMasterType.PP_RANKING
            ? PPRankingService.GetWeightedTotalPP(live.eventId)
            : LocalProgressStore.GetEventPoint(live.eventId);

    /// <summary>Exactly one of the actions is called, at once where there is no server to ask.</summary>
    public void GetLeaderboard(
        string eventId,
        Action<GetLeaderboardResponse> onSuccess,
        Action onFailed
    )
    {
        if (HasBoards)
            ApplicationClient.Instance.LeaderboardClient.GetLeaderboard(
                new GetLeaderboardRequest(eventId),
                onSuccess,
                onFailed
            );
        else if (FindEvent(eventId) is { } live)
            onSuccess(NeighbourRanks.Rank(live, GetPoints(live)));
        else
            onFailed();
    }
}
