/*
 * Keeps a list of rewards together as one asset.
 */
using Lanternfall.Engine;

namespace Lanternfall.Game.Economy;

public sealed class ListRewardData : Asset
{
    public List<RewardData> listRewardData = [];
}
