using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy.LoginBonus;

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

    /// <summary>The player has come often enough, and did not take it yet.</summary>
    public bool CanClaimDay(LoginBonusDayMaster day) =>
        day.day <= LocalProgressStore.GetLoginDay(id)
        && !LocalProgressStore.IsLoginBonusRewardClaimed(id, day.day);

    public bool HasRewardToClaim() => days.Exists(CanClaimDay);
}
