namespace Lanternfall.Game.Economy;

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

    public bool CanClaimDay(LoginBonusDayMaster day) => day.CanBeClaimed(id);

    public bool HasRewardToClaim() => days.Exists(CanClaimDay);
}
