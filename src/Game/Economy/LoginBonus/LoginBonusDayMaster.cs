using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

public sealed class LoginBonusDayMaster
{
    /// <summary>The first one is 1.</summary>
    public int day;

    /// <summary>In place of the day's number.</summary>
    public string dayText = "";
    public List<RewardData> rewards = [];
    public Sprite? iconReward;

    /// <summary>The player has come on so many days.</summary>
    public bool IsReached(string bonusId) => day <= LocalProgressStore.GetLoginDay(bonusId);

    public bool IsClaimed(string bonusId) =>
        LocalProgressStore.IsLoginBonusRewardClaimed(bonusId, day);

    public bool CanBeClaimed(string bonusId) => IsReached(bonusId) && !IsClaimed(bonusId);
}
