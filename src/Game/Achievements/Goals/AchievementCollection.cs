using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Achievements;

/// <summary>All goals of the game.</summary>
public sealed class AchievementCollection : Asset
{
    public const string Path = "achievements/AchievementCollection";

    public BaseAchievement[] allAchievements = [];

    [Promised]
    public BaseAchievement[] BaseAchievementsData
    {
        get => allAchievements;
        set => allAchievements = value;
    }

    /// <summary>Those that announce new ways to play come first.</summary>
    public List<BaseAchievement> AllAchievements =>
        WithoutEmptyWeeks([
            GeneralAchievement.TwoBrawlerModeAchievement,
            GeneralAchievement.ShottingModeAchievement,
            GeneralAchievement.TilesHopModeAchievement,
            GeneralAchievement.ChallengeAchievement,
            GeneralAchievement.NodeUpModeAchievement,
            .. allAchievements,
        ]);

    public List<BaseAchievement> UncollectedAchievements =>
        AllAchievements.FindAll(one => !one.Collected);

    /// <summary>What this reaches. One that fails does not cost the others.</summary>
    public List<BaseAchievement> Evaluate(IGameActivity activity)
    {
        var reached = new List<BaseAchievement>();
        foreach (var one in UncollectedAchievements)
            Guard.Run(
                goal =>
                {
                    if (goal.Evaluate(activity))
                        reached.Add(goal);
                },
                one
            );
        return reached;
    }

    /// <summary>Leaves out what asks for a week of the story that has no songs.</summary>
    private static List<BaseAchievement> WithoutEmptyWeeks(List<BaseAchievement> all) =>
        all.FindAll(one =>
            one.filters.OfType<StoryModeWeekFilter>().FirstOrDefault() is not { } story
            || story.weekFilter.HasSongs
        );
}
