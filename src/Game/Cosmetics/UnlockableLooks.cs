using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Finds the singers and skins that a kind of reward can unlock.</summary>
internal sealed class UnlockableLooks : ILooksToWin
{
    public bool AreIn(RewardType type) => KindOf(type) != null;

    /// <summary>False for a kind that is switched off. Where only stages or only tunes can be chosen, each reward gives those.</summary>
    public bool IsOffered(RewardType type) =>
        type is RewardType.UNLOCK_BACKGROUND or RewardType.UNLOCK_MUSIC_SONG
            ? GameConfig.CUSTOM_MAP_OR_SONG_ENABLE != GameConfig.DISABLE_ALL
            : KindOf(type)?.IsOn() != false;

    public List<Unlockable> Find(RewardType type) =>
        KindOf(type) is { } kind && kind.IsOn()
            ? [.. kind.All.Select(one => Make(kind, type, one))]
            : [];

    private static SkinKind? KindOf(RewardType type) =>
        Array.Find(SkinKinds.All, kind => kind.Reward == type);

    private static Unlockable Make(SkinKind kind, RewardType type, CharacterResource one) =>
        Unlockable.Thing(
            kind.Prefix,
            one.Id,
            one.CanUnlockByAds && !one.Id.Contains("default-"),
            new RewardPopupEntry
            {
                rewardType = type,
                icon = one.Icon,
                message = one.Icon == null ? one.Title.Translated() : "",
                name = one.Title.Translated(),
                guideText = kind.Single.Translated(),
                look = kind.Won(one.Id),
            },
            $"REWARD UNLOCK {kind.RewardLog} "
        );
}
