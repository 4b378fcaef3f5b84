/*
 * Describes a coin multiplier and shows it as a short badge, such as "x2"; the multiplying itself
 * is done by whoever reads xTimes.
 */
using System.Globalization;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>Multiplies the coins of every song.</summary>
public sealed class IncreaseCoinSkill : BaseSkill, IPassiveSkill, ISkillExtraInfo
{
    public int xTimes = 2;

    public IncreaseCoinSkill() => skillName = "Coin bonus";

    public override string Information =>
        string.Format("Earn x{0} more coins at the end of the game.".Translated(), xTimes);
    public string ExtraInfo => "x" + xTimes.ToString(CultureInfo.InvariantCulture);
}
