using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Finds the singers and skins that a kind of reward can unlock.</summary>
internal static class UnlockableLooks
{
    public static List<Unlockable> Find(RewardType type) =>
        Array.Find(SkinKinds.All, kind => kind.Reward == type) is { } kind && kind.IsOn()
            ? [.. kind.All.Select(one => Make(kind, type, one))]
            : [];

    private static Unlockable Make(SkinKind kind, RewardType type, CharacterResource one) =>
        Unlockable.Thing(
            kind.Prefix,
            one.Id,
            one.CanUnlockByAds && !one.Id.Contains("default-"),
            new RewardPopupEntry { rewardType = type, icon = one.Icon },
            $"REWARD UNLOCK {kind.RewardLog} "
        );
}
