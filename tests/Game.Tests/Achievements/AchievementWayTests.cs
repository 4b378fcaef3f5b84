/*
 * Checks that following a story goal selects the week that holds its song. Songs a and b lie in
 * weeks 0 and 1 of the catalogue, while the story is opened with 2, so the furthest week would be
 * a wrong answer in both cases.
 */
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Selection;

namespace Lanternfall.Game.Tests.Achievements;

public sealed class AchievementWayTests : MenuTest
{
    /// <summary>The player may have come much further by now.</summary>
    [Theory]
    [InlineData("a", 0)]
    [InlineData("b", 1)]
    public void AGoalOfTheStoryLeadsToTheWeekOfItsSong(string song, int week)
    {
        Catalogue("t/a: a", "t/b: b", "u/c: c");
        Level.Story.Open(2, GameMode.StoryMode);
        Open(ModeSelectSubScreen.StoryMode);
        var goal = new GeneralAchievement
        {
            filters =
            [
                new SongFilter { targetSpecificSong = true, songId = song },
                new GameModeFilter { gameMode = GameMode.StoryMode, playedInMode = true },
            ],
        };
        AchievementWay.Follow(goal);
        Assert.Equal(week, Level.Play.Week);
    }
}
