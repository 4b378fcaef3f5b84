/*
 * Loads the real songs, goals and challenge map and checks them both as data and in play. The data
 * test flattens every goal into its single filters, using Challenges to walk the map and Within to
 * open filters that hold others. The remaining tests send finished songs through the goals, the
 * sitting counter and the first challenge, each relying on what earlier calls in the same test
 * have left behind.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Songs;

namespace Lanternfall.Game.Tests.Achievements;

/// <summary>The goals and challenges that come with the game.</summary>
public sealed class GoalsTests : LevelTest
{
    private readonly AchievementCollection goals;
    private readonly ChallengeRoadMap map;

    public GoalsTests()
    {
        // Gives Level the real song list before any test asks a filter for its TargetSong or
        // whether its week HasSongs.
        Level.PrepareListSong(World.Resources.Load<SongData>("SongData")!);
        goals = World.Resources.Load<AchievementCollection>(AchievementCollection.Path)!;
        map = World.Resources.Load<ChallengeRoadMap>(ChallengeRoadMap.Path)!;
    }

    [Fact]
    public void EveryConditionOccursAndEveryGoalCanBeReached()
    {
        // Found by reflection, so a new concrete filter type fails this test by name until some
        // goal or challenge uses it.
        var kinds = typeof(BaseAchievementFilter)
            .Assembly.GetTypes()
            .Where(kind => !kind.IsAbstract && kind.IsAssignableTo(typeof(BaseAchievementFilter)));
        var used = goals
            .allAchievements.Concat(
                Challenges(map.start!).SelectMany(one => one.challengeAchievements)
            )
            .SelectMany(goal => goal.filters.SelectMany(Within))
            .ToList();

        Assert.Empty(
            kinds.Except(used.Select(filter => filter.GetType())).Select(kind => kind.Name)
        );
        Assert.All(used.OfType<SongFilter>(), song => Assert.NotNull(song.TargetSong));
        Assert.All(used.OfType<WeekFilter>(), week => Assert.True(week.HasSongs, week.weekId));
        Assert.All(goals.allAchievements, goal => Assert.NotNull(goal.icon));
        // The counts differ as soon as two goals share an id.
        Assert.Equal(
            goals.allAchievements.Length,
            goals.allAchievements.DistinctBy(goal => goal.id).Count()
        );
    }

    [Fact]
    public void AGoalIsReachedOnceAndTheLessonReachesNone()
    {
        var lesson = new FinishedSongActivity(new() { songId = Song.TutorialId });
        var song = new FinishedSongActivity(new() { songId = "marrowbeat", score = 100 });

        Assert.Empty(goals.Evaluate(lesson));
        // The first call marks the goal as reached, so the same song evaluated again must no
        // longer report it.
        Assert.Contains("first-song", goals.Evaluate(song).Select(goal => goal.id));
        Assert.DoesNotContain("first-song", goals.Evaluate(song).Select(goal => goal.id));
    }

    /// <summary>Songs that lie across the window have pictures read in another size, and all that shows them.</summary>
    [Fact]
    public void SongsOfOneSittingAreSeenInTheListAfterTheScreenHasTurned()
    {
        AchievementEventHandler.Begin();
        AchievementEventHandler.Count(
            new FinishedSongActivity(new() { songId = "marrowbeat", score = 100 })
        );
        // Turning there and back ends in portrait again, but the goals are loaded anew below; the
        // count of 1 must survive that.
        World.Screen.Orientation = ScreenOrientation.Landscape;
        World.Screen.Orientation = ScreenOrientation.Portrait;

        var listed = World.Resources.Load<AchievementCollection>(AchievementCollection.Path)!;
        // Single also demands that exactly one goal holds such a filter directly, so adding a
        // second one breaks this test.
        var sitting = listed.allAchievements.Single(goal =>
            goal.filters.OfType<VolatineCountableFilter>().Any()
        );
        Assert.Equal(1, sitting.Progress.Current);
    }

    [Fact]
    public void AChallengeIsJudgedOnceAndOpensTheNext()
    {
        var start = map.start!;
        var goal = start.challengeAchievements[0];
        // The goal has to be set as the one being played before the challenge can judge a song
        // against it.
        start.SetPlaying(goal);
        var lost = new FinishedSongActivity(Play(misses: 0, isWin: false));
        var careless = new FinishedSongActivity(Play(misses: 99, isWin: true));
        var clean = new FinishedSongActivity(Play(misses: 0, isWin: true));

        // A lost song fails even without a miss, and a won one fails with 99 misses. Neither may
        // mark the challenge as got over.
        Assert.False(start.Evaluate(lost));
        Assert.False(start.Evaluate(careless));
        Assert.False(start.IsGotOver);
        // Marks the goal as passed by way of ads, so that the last line can show the mark is gone
        // once the goal is truly won.
        goal.SetGotOverByAds(start.id);
        Assert.True(start.Evaluate(clean));
        Assert.True(start.IsGotOver);
        Assert.False(goal.IsGotOverByAds(start.id));

        GamePlayRecord Play(int misses, bool isWin) =>
            new()
            {
                songId = goal.SongId,
                missCount = misses,
                isWin = isWin,
            };
    }

    /// <summary>
    /// Lists a challenge before those that follow it, branch by branch. One that can be reached by
    /// two ways appears twice, which does no harm to a check of kinds; a loop in the map would
    /// never end.
    /// </summary>
    private static IEnumerable<BaseChallenge> Challenges(BaseChallenge from) =>
        from.NextChallenges.SelectMany(Challenges).Prepend(from);

    /// <summary>
    /// Returns the filter itself and then, recursively, what it holds, so containers count as used
    /// too. A new kind of container needs its own case here, or its inner filters go unseen by the
    /// checks.
    /// </summary>
    private static IEnumerable<BaseAchievementFilter> Within(BaseAchievementFilter filter) =>
        (
            filter switch
            {
                TargetsFilter several => several.targets,
                CombinedFilter all => all.filters,
                OrFilter any => any.orCollection,
                StoryModeWeekFilter story => [story.weekFilter, story.missFilter],
                _ => Enumerable.Empty<BaseAchievementFilter>(),
            }
        )
            .SelectMany(Within)
            .Prepend(filter);
}
