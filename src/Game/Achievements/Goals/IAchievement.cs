using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Achievements;

/// <summary>A goal as the screens see it.</summary>
public interface IAchievement
{
    [Promised]
    string Id { get; }
    Sprite? Icon { get; }

    /// <summary>Whose song or week it is about. Only where <see cref="UseAvatarAchievementFilter"/> says so.</summary>
    Sprite? SecondaryIcon { get; }

    /// <summary>In the player's language, as the description is.</summary>
    string Title { get; }
    string Content { get; }
    bool Collected { get; }
    AchievementProgress Progress { get; }
    bool UseAvatarAchievementFilter { get; }
    List<RewardData> Rewards { get; }

    /// <summary>Whether this reaches the goal, which is then collected.</summary>
    bool Evaluate(IGameActivity? activity);
}

/// <summary>How far a goal that counts has come.</summary>
public readonly record struct AchievementProgress(int Current, int Target)
{
    public static AchievementProgress None => default;

    public static AchievementProgress operator +(
        AchievementProgress one,
        AchievementProgress other
    ) => new(one.Current + other.Current, one.Target + other.Target);
}
