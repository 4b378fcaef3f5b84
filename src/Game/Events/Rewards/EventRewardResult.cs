using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Events;

/// <summary>What an event that is over brings the player.</summary>
/// <param name="score">His points.</param>
/// <param name="rank">The place that is rewarded; 0 for who did not take part.</param>
public sealed record EventRewardResult(
    EventDataMaster eventMaster,
    int score,
    int rank,
    List<RewardData> rewards
);
