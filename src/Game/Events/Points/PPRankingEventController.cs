/*
 * Gives the shared event screen the event for performance points, and opens its ranking on
 * PlayerPPRankingController. When that closes, the answer cached there supplies the player's rank.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>The player's best songs count, each less than the one before.</summary>
public sealed class PPRankingEventController : PointEventController
{
    protected override EventDataMaster? CurrentEvent =>
        LevelController.ins!.eventService.currentPPRankingEvent;

    public override string HelpAddress => GameConfig.PPRANKING_EVENT_HELP_URL;

    protected override void ShowRanking(string eventId) =>
        PlayerPPRankingController.Instance.ShowPPRankingScreen(
            eventId,
            () => OnPPRankingScreenClosed(eventId)
        );

    /// <summary>What was seen there tells the player's place.</summary>
    private void OnPPRankingScreenClosed(string eventId)
    {
        var seen = JsonRecords.ReadOrNull<GetTotalPPLeaderboardResponse>(
            LocalProgressStore.GetCachedTotalPPList(eventId)
        );
        // An entry in playerPosition is found before one on the board. Without an answer, or
        // without the player in it, the stored rank stays.
        var own = seen?.playerPosition.Concat(seen.board).FirstOrDefault(one => one.IsMainPlayer);
        if (own != null)
            LocalProgressStore.SetEventRank(eventId, own.index);
        // Comes after the rank is stored, because it reads that rank back.
        UpdateEventPoint();
    }
}
