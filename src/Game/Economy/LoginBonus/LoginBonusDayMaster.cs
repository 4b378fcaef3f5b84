using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Economy.Rewards;

namespace Lanternfall.Game.Economy.LoginBonus;

public sealed class LoginBonusDayMaster
{
    /// <summary>The first one is 1.</summary>
    public int day;

    /// <summary>In place of the day's number.</summary>
    public string dayText = "";
    public List<RewardData> rewards = [];
    public Sprite? iconReward;
}
