/*
 * Builds filters by hand and checks their verdicts on single plays, their wording in German and
 * the point at which they can no longer be met. The table in Cases feeds JudgesAPlay, with Evening
 * and More as helpers for its rows. The last two tests send several plays through one filter,
 * whose answer depends on what it has already counted, so the order of those plays matters.
 */
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Songs;

namespace Lanternfall.Game.Tests.Achievements;

public sealed class FilterTests : LevelTest
{
    /// <summary>
    /// Each row is a filter, a play and the expected verdict. Many rows sit on either side of a
    /// limit: 9 misses pass a limit of 10 and 10 do not; an accuracy of 90 is not more than 90, but
    /// 90.1 is. A duel record fails the percentage filter even at 1, and an OrFilter without
    /// choices does not hold.
    /// </summary>
    public static TheoryData<BaseAchievementFilter, GamePlayRecord, bool> Cases =>
        new()
        {
            {
                new MissFilter { totalMiss = 10 },
                new() { missCount = 9 },
                true
            },
            {
                new MissFilter { totalMiss = 10 },
                new() { missCount = 10 },
                false
            },
            {
                More(new AccuracyFilter { accuracy = 90 }),
                new() { accuracy = 90 },
                false
            },
            {
                More(new AccuracyFilter { accuracy = 90 }),
                new() { accuracy = 90.1f },
                true
            },
            {
                new TopPercentFilter { rating = 10 },
                new() { topPercent = 9 },
                true
            },
            {
                new TopPercentFilter { rating = 10 },
                new() { topPercent = 10 },
                false
            },
            {
                new TopPercentFilter { rating = 10 },
                new DuelGamePlayRecord { topPercent = 1 },
                false
            },
            {
                new MaxTopPercentFilter(),
                new() { topPercent = 1 },
                true
            },
            {
                Evening,
                new() { date = new(2026, 12, 26, 20, 59, 0) },
                true
            },
            {
                Evening,
                new() { date = new(2026, 12, 26, 21, 0, 0) },
                false
            },
            {
                Evening,
                new() { date = new(2026, 12, 27, 19, 0, 0) },
                false
            },
            {
                DifficultyModeFilter.Hard,
                new() { difficulty = GameDifficulty.hard },
                true
            },
            {
                new GameModeFilter { playedInMode = false },
                new() { gameMode = GameMode.Food },
                true
            },
            { new OrFilter(), new(), false },
        };

    /// <summary>
    /// The last hour counts in full: 20:59 on the Saturday passes and 21:00 does not. 19:00 on the
    /// Sunday fails by its day alone.
    /// </summary>
    private static PlayAtDayOfWeekFilter Evening =>
        new()
        {
            dayOfWeek = DayOfWeek.Saturday,
            fromHour = 18,
            toHour = 20,
        };

    [Theory]
    [MemberData(nameof(Cases), DisableDiscoveryEnumeration = true)]
    public void JudgesAPlay(BaseAchievementFilter filter, GamePlayRecord record, bool holds)
    {
        Assert.Equal(holds, filter.Evaluate(new SongPlayContext(record)));
        // The same filter must refuse an event that is no song play, even in rows where the play
        // itself passes.
        Assert.False(filter.Evaluate(new ActionEventContext(new ActionEvent())));
    }

    [Fact]
    public void SaysAllOfItInThePlayersLanguage()
    {
        SettingController.CurrentLanguage = Array.IndexOf(GameConfig.LANGUAGES_CODE, "de");
        Assert.Equal("Spiele im Modus schwer", DifficultyModeFilter.Hard.Description);
        Assert.Equal("Samstag: Spiele von 18 bis 20 Uhr", Evening.Description);
        Assert.Equal("Spiele die Woche 3", new WeekFilter { week = 3 }.Description);
    }

    /// <summary>
    /// A count only grows during a play, so fewer than 3 is lost at 3 and exactly 3 is lost at 4,
    /// while more than 3 cannot be lost by counting on.
    /// </summary>
    [Theory]
    [InlineData(CompareOperator.LESS_THAN, 2, false)]
    [InlineData(CompareOperator.LESS_THAN, 3, true)]
    [InlineData(CompareOperator.EQUALS, 3, false)]
    [InlineData(CompareOperator.EQUALS, 4, true)]
    [InlineData(CompareOperator.MORE_THAN, 99, false)]
    public void KnowsWhenItCanNoLongerHold(CompareOperator comparison, int count, bool isBroken)
    {
        var filter = new PerfectFilter { perfect = 3, compareModes = comparison };

        Assert.Equal(isBroken, filter.IsBroken(new() { perfectCount = count }));
    }

    [Fact]
    public void CountsOnlyWhatItsTargetsWant()
    {
        var filter = new NoneVolatineCountableFilter
        {
            achievementId = "warm",
            count = 2,
            targets = [new MissFilter { totalMiss = 1 }],
        };

        // The play with 5 misses neither counts nor resets the count. The third play brings it to
        // 2 and gets the only true; the fourth still raises Progress to 3 but is not announced
        // again.
        bool[] answers = [.. new[] { 0, 5, 0, 0 }.Select(Play)];

        Assert.Equal([false, false, true, false], answers);
        Assert.Equal(3, filter.Progress.Current);

        bool Play(int misses) => filter.Evaluate(new SongPlayContext(new() { missCount = misses }));
    }

    [Fact]
    public void AWeekIsCleanWhenEachOfItsSongsOnceWas()
    {
        var songs = Catalogue("town/harbour: salt tide match").listSong;
        int week = songs[0].week;
        var filter = new StoryModeWeekFilter
        {
            achievementId = "clean",
            weekFilter = new() { week = week },
            missFilter = new() { totalMiss = 1 },
        };

        // Clean plays of all the songs are not enough while none of them is marked as clearing the
        // week.
        foreach (var song in songs)
            Assert.False(Sing(song.id, misses: 0, isLast: false));
        // The last song was already sung cleanly in the loop, so only the flags and misses matter
        // from here: a clean try is refused, a clearing play with one miss is refused, and a clean
        // clearing play is accepted.
        Assert.False(Sing(songs[^1].id, misses: 0, isLast: true, isTried: true));
        Assert.False(Sing(songs[^1].id, misses: 1, isLast: true));
        Assert.True(Sing(songs[^1].id, misses: 0, isLast: true));

        bool Sing(string song, int misses, bool isLast, bool isTried = false) =>
            filter.Evaluate(
                new SongPlayContext(
                    new()
                    {
                        songId = song,
                        week = week,
                        gameMode = GameMode.StoryMode,
                        missCount = misses,
                        isClearWeek = isLast,
                        isTryWeek = isTried,
                    }
                )
            );
    }

    /// <summary>
    /// Changes the filter it is given and returns that same one, so that the call fits inside a row
    /// of Cases.
    /// </summary>
    private static AccuracyFilter More(AccuracyFilter filter)
    {
        filter.compareModes = CompareOperator.MORE_THAN;
        return filter;
    }
}
