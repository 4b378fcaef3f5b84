using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Economy;

/// <summary>Turns what was drawn into what the player gets: no draw is for nothing.</summary>
internal static class GachaPrize
{
    private const int CoinsForNothingNew = 30;

    /// <summary>Coins instead, where the player has all that the reward could unlock.</summary>
    public static RewardData For(RewardData drawn) =>
        RewardSystem.ins.CanGrant(drawn)
            ? drawn
            : RewardData.Coins("coins-instead", CoinsForNothingNew);

    /// <summary>Tells why there are coins instead.</summary>
    public static string Excuse =>
        string.Format(
            "You have all of these. {0} coins for you instead!".Translated(),
            CoinsForNothingNew
        );
}
