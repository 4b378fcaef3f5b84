using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Events;

/// <summary>
/// Hands out what events that ended lately still owe the player, one event after the other: the rewards of weeks that he
/// cleared and never collected, and those of his place, for which the server is asked. An event counts as done only when its
/// reward is claimed.
/// </summary>
public sealed class EventDistrubuteRewardController : Component
{
    private const int DaysBack = 30;
    private const float PrizeAcross = 84;

    public required GameObject container;
    public required Label eventNameText;
    public required Label infoText;
    public required GameObject rewardListParent;

    /// <summary>Says what a press on it does.</summary>
    public required Label claimText;

    private readonly Queue<EventRewardResult> pendingResults = new();
    private EventRewardResult? currentResult;
    private bool isChecking;

    public void CheckAndDistributeAllClosedEventRewards() =>
        StartRoutine(CheckRecentlyEndedEvents(DaysBack));

    public void OnClickClaimReward()
    {
        if (currentResult is not { } result)
            return;
        currentResult = null;
        container.SetActive(false);
        Claim(result);
        StartRoutine(WaitForRewardPopups());
    }

    protected override void OnFirstFrame() => CheckAndDistributeAllClosedEventRewards();

    /// <summary>One check after the other, so that none finds what another is about to tell.</summary>
    private IEnumerator CheckRecentlyEndedEvents(int days)
    {
        yield return Wait.Until(() => !isChecking);
        isChecking = true;
        var service = Songs.LevelController.ins!.eventService;
        foreach (var live in service.GetRecentlyEndedEvents(days))
        {
            if (LocalProgressStore.IsEventRewardClaimed(live.eventId) || IsKnown(live))
                continue;
            if (live.eventType == EventMasterType.REGULAR)
                TakeClearedWeeks(live);
            // Where no place is rewarded, there is none to tell of.
            else if (live.rankingRewards.Count > 0 && !IsMissedMonth(live))
                yield return CheckAndDistributeEventRewardRoutine(service, live);
        }
        isChecking = false;
        yield return WaitForRewardPopups();
    }

    private IEnumerator CheckAndDistributeEventRewardRoutine(
        EventLeaderboardService service,
        EventDataMaster live
    )
    {
        bool isAnswered = false;
        service.GetLeaderboard(
            live.eventId,
            answer =>
            {
                isAnswered = true;
                TakeResult(live, answer);
            },
            () =>
            {
                isAnswered = true;
                ToastManager.Instance.showToast(
                    "Could not load the leaderboard, please try again later!".Translated()
                );
            }
        );
        yield return Wait.Until(() => isAnswered);
    }

    /// <summary>Nobody wants to hear every month that he wasn't there.</summary>
    private static bool IsMissedMonth(EventDataMaster live) =>
        live.isMonthly && EventLeaderboardService.GetPoints(live) == 0;

    private bool IsKnown(EventDataMaster live) =>
        currentResult?.eventMaster.eventId == live.eventId
        || pendingResults.Any(result => result.eventMaster.eventId == live.eventId);

    private void TakeClearedWeeks(EventDataMaster live)
    {
        int cleared = LocalStoreHub
            .Instance.GetPlayerDataStorage()
            .GetEventCurrentWeekUnlock(live.eventId);
        var rewards = live
            .eventWeeksData.Take(cleared)
            .Where(week => !LocalProgressStore.IsEventRewardReceived(live.eventId, week.weekId))
            .SelectMany(week => week.rewards)
            .ToList();
        var singers = EventData
            .Find(live.eventId)
            ?.listEventReward.FindAll(one =>
                one.weekIndex < cleared && !one.IsReceived(live.eventId)
            );
        var result = new EventRewardResult(live, 0, 0, rewards) { Singers = singers ?? [] };
        if (result.HasRewards)
            pendingResults.Enqueue(result);
    }

    /// <summary>As long as the server has not settled the player's place, the event is asked for again.</summary>
    private void TakeResult(EventDataMaster live, GetLeaderboardResponse answer)
    {
        // The board has the best only; places below them can be rewarded too.
        var own = answer
            .board.Concat(answer.playerPosition)
            .FirstOrDefault(one => one.IsMainPlayer);
        if (own == null)
            pendingResults.Enqueue(new(live, 0, 0, []));
        if (own is not { EventRankReward: > 0 and var rank })
            return;
        pendingResults.Enqueue(new(live, (int)own.score, rank, live.GetRankingRewards(rank) ?? []));
        ApplyRankFrame(rank, live.eventType);
    }

    /// <summary>The best ten wear a frame.</summary>
    private static void ApplyRankFrame(int rank, EventMasterType type)
    {
        var kind = type == EventMasterType.FARMING ? "farming-event-" : "pp-ranking-event-";
        if (rank <= 10)
            LocalProgressStore.SetCurrentLocalFrameId(kind + (rank <= 3 ? rank : "410"));
    }

    /// <summary>The mark and the rewards are saved together: whatever happens, they are given exactly once.</summary>
    private void Claim(EventRewardResult result)
    {
        var eventId = result.eventMaster.eventId;
        if (LocalProgressStore.IsEventRewardClaimed(eventId))
            return;
        List<EventReward> singers = [];
        World.Preferences.SaveTogether(() =>
        {
            LocalProgressStore.SetEventRewardClaimed(eventId, 1);
            RewardSystem.ins.HandleReceivedRewards(result.rewards, showPopup: true);
            singers = result.Singers.FindAll(one => EventData.UnlockRewardCharacter(eventId, one));
        });
        RewardSystem.ins.Tell(singers.Select(one => one.News));
    }

    private IEnumerator WaitForRewardPopups()
    {
        if (pendingResults.Count == 0)
            yield break;
        yield return Wait.Until(() => !IsTellingOfRewards);
        ShowNextResult();
    }

    private static bool IsTellingOfRewards =>
        RewardSystem.ins.HasRewardReceived
        || RewardSystem.ins.GetRewardReceivedPopup().content is { IsActive: true };

    private void ShowNextResult()
    {
        if (currentResult == null && pendingResults.TryDequeue(out var next))
            Show(next);
    }

    private void Show(EventRewardResult result)
    {
        currentResult = result;
        rewardListParent.DestroyChildren();
        eventNameText.Text = result.eventMaster.eventName.Translated();
        infoText.Text = Describe(result);
        rewardListParent.AddPrizes(result.rewards, PrizeAcross);
        foreach (var singer in result.Singers)
            rewardListParent.AddPrize(new("", null, Sprite: singer.rewardIcon), PrizeAcross);
        rewardListParent.SetActive(result.HasRewards);
        claimText.Text = (result.HasRewards ? "Collect" : "OK").Translated();
        container.SetActive(true);
    }

    private static string Describe(EventRewardResult result)
    {
        if (result.eventMaster.eventType == EventMasterType.REGULAR)
            return "Event has ended".Translated();
        var place = string.Format(
            "Your Point: {0} - Your Rank: {1}".Translated(),
            result.score,
            result.rank
        );
        return result.rewards.Count > 0 ? place : place + "\n" + "No rewards".Translated();
    }
}
