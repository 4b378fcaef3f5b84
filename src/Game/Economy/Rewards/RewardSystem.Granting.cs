using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

public sealed partial class RewardSystem
{
    /// <summary>Gives one reward, and queues what there is to tell of it. Some kinds give nothing here.</summary>
    public void GrantReward(IRewardInfo reward)
    {
        switch (reward.RewardType)
        {
            case RewardType.GET_COIN:
                Balance.Add(CurrencyType.Coin, reward.Num);
                TellAmount(reward);
                break;
            case RewardType.GET_GEM:
                Balance.Add(CurrencyType.Gem, reward.Num);
                TellAmount(reward);
                break;
            case RewardType.GET_ITEM:
                LocalProgressStore.AddGachaItem(ItemOf(reward), reward.Num);
                World.FindAll<GachaPopup>().ForEach(popup => popup.UpdateInfo());
                TellAmount(reward, reward.Description);
                break;
            default:
                Unlock(reward);
                break;
        }
    }

    /// <summary>For a thing that the player has already: coins, and news of why.</summary>
    public void GiveCoinsInstead()
    {
        var coins = Consolation.Reward;
        Balance.Add(CurrencyType.Coin, coins.Num);
        TellAmount(coins, Consolation.Excuse);
    }

    /// <summary>The same, or coins where there is nothing left to give.</summary>
    private void Give(IRewardInfo reward)
    {
        if (Consolation.For(reward) == reward)
            GrantReward(reward);
        else
            GiveCoinsInstead();
    }

    /// <summary>Whether the player would get anything. He may have all that it could unlock.</summary>
    public bool CanGrant(IRewardInfo reward) =>
        reward.RewardType is RewardType.GET_COIN or RewardType.GET_GEM or RewardType.GET_ITEM
            ? reward.Num > 0
            : Unlockable.IsAnyLeft(reward);

    private static string ItemOf(IRewardInfo reward) =>
        reward.SpecialRewardId.Length > 0 ? reward.SpecialRewardId : reward.Id;

    private void Unlock(IRewardInfo reward)
    {
        foreach (var chosen in Unlockable.Choose(reward))
        {
            chosen.Unlock();
            DebugLog.Log(chosen.Logged);
            pendingPopups.Enqueue(chosen.News);
        }
    }

    private void TellAmount(IRewardInfo reward, string guide = "") =>
        pendingPopups.Enqueue(
            new RewardPopupEntry
            {
                rewardType = reward.RewardType,
                icon = reward.Icon,
                name = reward.Title.Translated(),
                amountText = "x" + reward.Num,
                treasure = reward.RewardType is RewardType.GET_COIN or RewardType.GET_GEM
                    ? reward.Num
                    : 0,
                guideText = guide,
            }
        );
}
