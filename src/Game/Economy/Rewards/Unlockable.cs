using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

/// <summary>One thing that rewards can unlock.</summary>
/// <param name="IsNew">The player does not have it yet.</param>
/// <param name="IsOffered">It can come up where chance decides. A reward that names a thing unlocks it in any case.</param>
/// <param name="News">What the player is told.</param>
/// <param name="Logged">What developers are told.</param>
internal sealed record Unlockable(
    string Id,
    bool IsNew,
    bool IsOffered,
    Action Unlock,
    RewardPopupEntry News,
    string Logged
)
{
    /// <summary>Something to wear or to play with, which is stored under the prefix of its kind.</summary>
    public static Unlockable Thing(
        string prefix,
        string id,
        bool isOffered,
        RewardPopupEntry news,
        string logged
    )
    {
        bool isNew = !LocalProgressStore.IsCharacterUnlocked(prefix, id);
        return new(
            id,
            isNew,
            isNew && isOffered,
            () => LocalProgressStore.SetCharacterUnlock(prefix, id, 1),
            news,
            logged + id
        );
    }

    /// <summary>What a reward unlocks: the thing that it names, or else so many by chance.</summary>
    public static IEnumerable<Unlockable> Choose(IRewardInfo reward)
    {
        var all = UnlockableKinds.Find(reward);
        if (FindNamed(all, reward) is { } named)
            return [named];
        return ListShuffleUtils.TakeRandom(all.Where(one => one.IsOffered), reward.Num);
    }

    /// <summary>Whether <see cref="Choose"/> would find anything new.</summary>
    public static bool IsAnyLeft(IRewardInfo reward)
    {
        var all = UnlockableKinds.Find(reward);
        return FindNamed(all, reward) is { } named
            ? named.IsNew
            : reward.Num > 0 && all.Exists(one => one.IsOffered);
    }

    private static Unlockable? FindNamed(List<Unlockable> all, IRewardInfo reward) =>
        reward.SpecialRewardId == "" ? null : all.Find(one => one.Id == reward.SpecialRewardId);
}
