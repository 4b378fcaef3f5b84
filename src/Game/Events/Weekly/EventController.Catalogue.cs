/*
 * Lists and pays the rewards that an event's own catalogue has beside the regular ones.
 * LoadCatalogue has to come before AddCatalogueRewards: while catalogueRewards is null, no row is
 * built and ReceiveReward returns false. A built row is kept in catalogueRows under its week,
 * where ReceiveReward finds it again to mark it as received. Claims arrive from the row's own
 * button and from OnNextButtonClicked.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Events;

/// <summary>An event can have a catalogue of its own, with singers and looks for its weeks.</summary>
public sealed partial class EventController
{
    private readonly Dictionary<int, WeekEventItem> catalogueRows = [];
    private EventData? catalogueRewards;

    [Promised]
    public RewardReceivedPopup gRewardReceive => RewardSystem.ins.GetRewardReceivedPopup();

    /// <summary>Gives what the event's own catalogue has for a cleared week, once.</summary>
    /// <param name="week">From 0.</param>
    /// <returns>Whether there was anything to give.</returns>
    public bool ReceiveReward(int week)
    {
        // Weeks below Play.Week count as cleared: at 2, weeks 0 and 1 can pay. The list pattern
        // turns away null and empty lists alike, so first exists below.
        if (
            week >= Level.Play.Week
            || catalogueRewards?.GetWeekRewards(week) is not [var first, ..]
        )
            return false;
        // The first reward answers for the whole week, which is granted in one go.
        if (first.IsReceived(catalogueRewards.eventId))
            return false;
        AudioManager2.Instance.PlaySFX("confirmMenu");
        var won = catalogueRewards.GrantWeekRewards(week);
        RewardSystem.ins.Tell(won.Select(one => one.News));
        catalogueRows[week].UpdateReceivedRewardStatus(isReached: true, isReceived: true);
        AnalyticsService.Instance.SendDesignEvent(
            $"Event:{catalogueRewards.eventId}:receive_reward_week_{week}"
        );
        return true;
    }

    private void LoadCatalogue(string eventId)
    {
        Level.Catalogue.Event = EventData.FindCatalogue(eventId);
        catalogueRewards = EventData.Find(eventId);
    }

    private void AddCatalogueRewards(int week)
    {
        if (catalogueRewards?.GetWeekRewards(week) is { Count: > 0 } rewards)
            GameObject.Build(
                "singers",
                tListHolder,
                row =>
                {
                    catalogueRows[week] = row.Add(new WeekEventItem { controller = this });
                    catalogueRows[week].SetData(catalogueRewards.eventId, rewards);
                }
            );
    }
}
