using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Events;

/// <summary>What the places from one to another win.</summary>
public sealed class RankingRewardData
{
    public int rankFrom;
    public int rankTo;
    public List<RewardData> rewards = [];
}
