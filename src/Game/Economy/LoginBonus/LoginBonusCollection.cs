using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

/// <summary>All campaigns that reward the player for coming back.</summary>
public sealed class LoginBonusCollection : Asset
{
    public const string Path = "loginbonus/LoginBonusCollection";

    public List<LoginBonusMaster> listLoginBonusMasters = [];

    /// <summary>Those that run now. Only the first one counts days.</summary>
    public List<LoginBonusMaster> GetActiveLoginBonuses()
    {
        var now = GameTimeUtils.Now;
        return listLoginBonusMasters.FindAll(bonus =>
            OfferTime.Includes(bonus.startTime, bonus.endTime, now)
        );
    }
}

/// <summary>A campaign: a reward for each day on which the player comes.</summary>
public sealed class LoginBonusMaster
{
    /// <summary>Part of what is stored about it.</summary>
    public string id = "";
    public List<LoginBonusDayMaster> days = [];

    /// <summary>From the start when empty.</summary>
    public string startTime = "";

    /// <summary>For ever when empty.</summary>
    public string endTime = "";

    /// <summary>
    /// The days of the round that the player is in. The next one begins when he comes again and has collected all of the last.
    /// </summary>
    public List<LoginBonusDayMaster> GetCurrentDays()
    {
        var round = days;
        while (
            round.Count > 0
            && LocalProgressStore.GetLoginDay(id) > round[^1].day
            && round.TrueForAll(day => day.IsClaimed(id))
        )
            round = round.ConvertAll(day => day.After(days[^1].day));
        return round;
    }

    public bool CanClaimDay(LoginBonusDayMaster day) => day.CanBeClaimed(id);

    public bool HasRewardToClaim() => GetCurrentDays().Exists(CanClaimDay);
}

public sealed class LoginBonusDayMaster
{
    /// <summary>The first one is 1.</summary>
    public int day;

    /// <summary>In place of the day's number.</summary>
    public string dayText = "";
    public List<RewardData> rewards = [];
    public Sprite? iconReward;

    /// <summary>The same so many days later.</summary>
    public LoginBonusDayMaster After(int later) =>
        new()
        {
            day = day + later,
            dayText = dayText,
            rewards = rewards,
            iconReward = iconReward,
        };

    /// <summary>The player has come on so many days.</summary>
    public bool IsReached(string bonusId) => day <= LocalProgressStore.GetLoginDay(bonusId);

    public bool IsClaimed(string bonusId) =>
        LocalProgressStore.IsLoginBonusRewardClaimed(bonusId, day);

    public bool CanBeClaimed(string bonusId) => IsReached(bonusId) && !IsClaimed(bonusId);
}
