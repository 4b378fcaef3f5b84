using Lanternfall.Engine;
using Lanternfall.Game.Frame;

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
