using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Events;

/// <summary>
/// Asks the server for the player's place in events that ended lately, and hands out what each place wins, one event after the
/// other. An event counts as done only when its reward is claimed.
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

    /// <summary>Without a server there is nobody to ask, and nothing to tell.</summary>
    public void CheckAndDistributeAllClosedEventRewards()
    {
        if (EventLeaderboardService.HasBoards)
            StartRoutine(CheckRecentlyEndedEvents(DaysBack));
    }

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
        // Where no place is rewarded, there is none to tell of.
        foreach (var live in service.GetRecentlyEndedEvents(days))
            if (live.rankingRewards.Count > 0)
                yield return CheckAndDistributeEventRewardRoutine(service, live);
        isChecking = false;
        yield return WaitForRewardPopups();
    }

    private IEnumerator CheckAndDistributeEventRewardRoutine(
        EventLeaderboardService service,
        EventDataMaster live
    )
    {
        if (LocalProgressStore.IsEventRewardClaimed(live.eventId) || IsKnown(live))
            yield break;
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

    private bool IsKnown(EventDataMaster live) =>
        currentResult?.eventMaster.eventId == live.eventId
        || pendingResults.Any(result => result.eventMaster.eventId == live.eventId);

    /// <summary>As long as the server has not settled the player's place, the event is asked for again.</summary>
    private void TakeResult(EventDataMaster live, GetLeaderboardResponse answer)
    {
        var own = Array.Find(answer.board, player => player.IsMainPlayer);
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
        World.Preferences.SaveTogether(() =>
        {
            LocalProgressStore.SetEventRewardClaimed(eventId, 1);
            RewardSystem.ins.HandleReceivedRewards(result.rewards, showPopup: true);
        });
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
        infoText.Text = string.Format(
            "Your Point: {0} - Your Rank: {1}",
            result.score,
            result.rank
        );
        if (result.rewards.Count == 0)
            infoText.Text += "\nNo rewards";
        rewardListParent.AddPrizes(result.rewards, PrizeAcross);
        rewardListParent.SetActive(result.rewards.Count > 0);
        claimText.Text = (result.rewards.Count > 0 ? "Collect" : "OK").Translated();
        container.SetActive(true);
    }
}
