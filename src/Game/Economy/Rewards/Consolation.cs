using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>No reward is for nothing: who has all that it could unlock gets coins instead, and hears why.</summary>
internal static class Consolation
{
    private const int Coins = 30;

    /// <summary>What the player gets for the reward: most often itself.</summary>
    public static IRewardInfo For(IRewardInfo reward)
    {
        bool unlocks =
            reward.RewardType
            is >= RewardType.UNLOCK_CHARACTER_BF
                and <= RewardType.UNLOCK_COMBO_TEXT_EACH_TURN
                and not (RewardType.GET_COIN or RewardType.GET_ITEM);
        return unlocks && !RewardSystem.ins.CanGrant(reward) ? Reward : reward;
    }

    public static RewardData Reward => RewardData.Coins("coins-instead", Coins);

    public static string Excuse =>
        string.Format("You have all of these. {0} coins for you instead!".Translated(), Coins);
}
