using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Hud;

/// <summary>One singer by chance for an advert, after a week in the season of presents.</summary>
internal sealed class SeasonPresent : Component
{
    private static readonly RewardData Singer = new("season", RewardType.UNLOCK_CHARACTER_BF, 1);

    public static bool IsAnyLeft => RewardSystem.ins.CanGrant(Singer);

    public void Unwrap() =>
        RewardedAd.Ask(() =>
        {
            GameObject.SetActive(false);
            RewardSystem.ins.ClaimReward(Singer);
        });
}
