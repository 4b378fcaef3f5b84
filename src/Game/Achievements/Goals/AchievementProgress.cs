namespace Lanternfall.Game.Achievements;

/// <summary>How far a goal that counts has come.</summary>
public readonly record struct AchievementProgress(int Current, int Target)
{
    public static AchievementProgress None => default;

    public static AchievementProgress operator +(
        AchievementProgress one,
        AchievementProgress other
    ) => new(one.Current + other.Current, one.Target + other.Target);
}
