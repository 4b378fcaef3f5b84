using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>Draws from gacha boxes. Each reward has a stretch of the way from 0 to 100, as long as it is likely.</summary>
public sealed class GachaDraw
{
    private const int Steps = 1 << 24;

    public void BuildProbabilityRanges(GachaMaster box)
    {
        float total = (float)box.Rewards.Sum(reward => (double)reward.weight);
        float bound = 0;
        foreach (var reward in box.Rewards)
        {
            reward.probFrom = bound;
            reward.probTo = bound + reward.weight / total * 100;
            reward.probPercent = reward.probTo - reward.probFrom;
            bound = reward.probTo;
        }
    }

    /// <summary>Grants nothing yet. None only from an empty box.</summary>
    public GachaRewardMaster? PickReward(GachaMaster box)
    {
        BuildProbabilityRanges(box);
        float number = World.Current.Random.Next(Steps + 1) * (100f / Steps);
        DebugLog.Log($"PROB RAND = {number}");
        return RewardAt(box, number);
    }

    /// <inheritdoc cref="PickReward"/>
    public RewardData? DrawReward(GachaMaster box)
    {
        DebugLog.Log("DRAW GACHA :: " + box.id);
        var reward = PickReward(box)?.reward;
        DebugLog.Log("Reward result = " + reward?.id);
        return reward;
    }

    /// <summary>Rounding can leave a gap before 100, which goes to the last reward that can be drawn at all.</summary>
    internal static GachaRewardMaster? RewardAt(GachaMaster box, float number) =>
        box.Rewards.Find(reward => reward.probFrom <= number && reward.probTo >= number)
        ?? box.Rewards.FindLast(reward => reward.weight > 0)
        ?? box.Rewards.LastOrDefault();
}
