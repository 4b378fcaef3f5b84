/*
 * Shows every achievement of the game, twenty prizes and one singer in one notification, on a
 * screen of 1366 by 768. The heading must be visible and OK within reach however long the list is.
 * Tapping OK hides the notification, and only then is the singer looked for.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Tests.Achievements;

public sealed class AchievementNewsTests
{
    /// <summary>As after some weeks of the story, sung in one go.</summary>
    [Fact]
    public void HoweverMuchIsReachedAtOnceTheScreenShowsHeadingAndButton()
    {
        using var driver = new Driver(new() { Width = 1366, Height = 768 });
        driver.See("Press to start", 5);
        var goals = driver.World.Resources.Load<AchievementCollection>(AchievementCollection.Path)!;
        var news = AchievementNotificationController.Add(new GameObject("achievements"));
        var prizes = Enumerable.Repeat((new RewardPopupEntry(), "Coins"), 20);
        var singer = new RewardPopupEntry { name = "Skerry" };
        news.Show(goals.allAchievements, [.. prizes], [singer]);
        driver.Wait(1);
        driver.See("Well sung!", 1);
        driver.Tap("OK");
        Assert.False(news.GameObject.IsActive);
        driver.See("Skerry", 1);
    }
}
