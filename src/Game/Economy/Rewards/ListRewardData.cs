using Lanternfall.Engine;

namespace Lanternfall.Game.Economy.Rewards;

public sealed class ListRewardData : Asset
{
    public List<RewardData> listRewardData = [];
}
