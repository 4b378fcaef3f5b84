/*
 * Checks the rules of events against a clock that the tests set: when an event runs, who may play
 * it, how points are kept, and how the board looks without a server. The event in the field live
 * is the same object that the service finds in the level's catalogue, so a test changes its type,
 * dates or rewards and then asks the service again. TimeIs moves the game's clock. Progress is
 * written to and read from LocalProgressStore.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Songs;

namespace Lanternfall.Game.Tests.Events;

public sealed class EventServiceTests : LevelTest
{
    /// <summary>
    /// Runs for seven days, then has a closing time until the midnight given in closeTime. Tests
    /// change single values of it to make their case.
    /// </summary>
    private readonly EventDataMaster live = new()
    {
        eventId = "moths",
        eventType = EventMasterType.FARMING,
        startTime = "07/01/2025 09:00:00AM",
        endTime = "07/08/2025 09:00:00AM",
        closeTime = "07/10/2025 12:00:00AM",
    };

    private EventLeaderboardService Service => Level.eventService;

    public EventServiceTests() => Catalogue("town/a: a1").eventDataMasters.Add(live);

    /// <summary>
    /// The start belongs to the event and the end does not: at 09:00:00 on the last day it is
    /// closing, and at closeTime that is over too. It counts as recently ended for exactly 30 days
    /// after its end, and one second later it is forgotten.
    /// </summary>
    [Theory]
    [InlineData("2025-07-01 08:59:59", false, false, 0)]
    [InlineData("2025-07-01 09:00:00", true, false, 0)]
    [InlineData("2025-07-08 08:59:59", true, false, 0)]
    [InlineData("2025-07-08 09:00:00", false, true, 1)]
    [InlineData("2025-07-10 00:00:00", false, false, 1)]
    [InlineData("2025-08-07 09:00:00", false, false, 1)]
    [InlineData("2025-08-07 09:00:01", false, false, 0)]
    public void AnEventRunsClosesAndIsRemembered(string now, bool runs, bool closes, int ended)
    {
        TimeIs(now);
        Assert.Equal((runs, closes), (live.IsRunning, live.IsClosing));
        Assert.Equal(runs, Service.SelectEvent("moths"));
        Assert.Equal(ended, Service.GetRecentlyEndedEvents(30).Count);
    }

    /// <summary>
    /// The event's times are read as UTC. One second before nine o'clock UTC it still runs, and at
    /// nine it is over, be the player's zone 13 hours ahead or 11 behind.
    /// </summary>
    [Theory]
    [InlineData(13)]
    [InlineData(-11)]
    public void AnEventEndsEverywhereAtOnceEvenWithoutAServer(int zone)
    {
        TravelTo(zone);
        Time.AdjustTime(new(2025, 7, 8, 8, 59, 59, TimeSpan.Zero));
        Assert.True(live.IsRunning);
        Time.Advance(TimeSpan.FromSeconds(1));
        Assert.False(live.IsRunning);
    }

    [Fact]
    public void OnlyAnEventThatCanBePlayedIsTakenUp()
    {
        TimeIs("2025-07-02 00:00:00");
        live.eventType = EventMasterType.RANKING;
        Assert.False(Service.SelectEvent("moths"));
        // Put back before the next case, so that each refusal has one cause.
        live.eventType = EventMasterType.FARMING;
        GameConfig.EVENT_SYSTEM_ENABLE = 0;
        Assert.False(Service.SelectEvent("moths"));
        // Events are switched on again, so that the last refusal is due to the end time, which
        // cannot be read as a date.
        GameConfig.EVENT_SYSTEM_ENABLE = 1;
        live.endTime = "soon";
        Assert.False(Service.SelectEvent("moths"));
    }

    [Fact]
    public void OnlyTheEventThatIsPlayedTakesPoints()
    {
        TimeIs("2025-07-02 00:00:00");
        // Nothing is selected yet, so these 5 points are dropped. After the selection 5 and 7 add
        // up to 12.
        Service.AddEventPoints("moths", "a1", 5);
        Assert.Equal(0, LocalProgressStore.GetEventPoint("moths"));
        Service.SelectEvent("moths");
        Service.AddEventPoints("moths", "a1", 5);
        Service.AddEventPoints("moths", "a1", 7);
        Assert.Equal(12, LocalProgressStore.GetEventPoint("moths"));
    }

    /// <summary>They have more with every day, and the place that counts is settled when the event ends.</summary>
    [Theory]
    [InlineData(EventMasterType.FARMING)]
    [InlineData(EventMasterType.PP_RANKING)]
    public void WithoutAServerThePlayerSingsAgainstHisNeighbours(EventMasterType type)
    {
        live.eventType = type;
        // Farming and PP ranking take their score from different places, so both get 400 and the
        // same checks fit either type.
        LocalProgressStore.SetEventPoint("moths", 400);
        PPRankingService.UpdatePlayerPPList("moths", "a1", 400);
        List<int> places = [];
        // The first two moments lie within the event and the third in its closing time.
        foreach (var now in new[] { "07-01 12:00", "07-04 12:00", "07-09 12:00" })
        {
            TimeIs("2025-" + now);
            var board = GetBoard();
            // The sort keeps the order of equal scores, so the board passes exactly when it
            // already runs from high to low.
            Assert.Equal([.. board.OrderByDescending(one => one.score)], board);
            Assert.Equal(board.Length, board.Select(one => one.Name).Distinct().Count());
            var own = board.Single(one => one.IsMainPlayer);
            // While the event runs the place does not count yet and is -1; afterwards it is the
            // player's index on the board.
            Assert.Equal(live.IsRunning ? -1 : own.index, own.EventRankReward);
            // FindPlace must agree with the full ranking, also for a score that ties with the top
            // of the board.
            foreach (int points in new[] { 400, (int)board[0].score })
                Assert.Equal(
                    NeighbourRanks.Rank(live, points).board.Single(one => one.IsMainPlayer).index,
                    NeighbourRanks.FindPlace(live, points)
                );
            places.Add(own.index);
        }
        // With his 400 points unchanged, the player may only stay or sink as the neighbours gain.
        Assert.Equal(places.Order(), places);
        Assert.InRange(places[^1], 2, 99);
        var last = GetBoard().Select(one => one.score);
        TimeIs("2025-07-20");
        // Well after the end the scores are still those of the closing time, so the neighbours
        // stopped gaining.
        Assert.Equal(last, GetBoard().Select(one => one.score));

        // Without a server the answer comes before GetLeaderboard returns. If it came later, this
        // would return an empty board and the search for the player's row would fail.
        EventLeaderboardPlayer[] GetBoard()
        {
            EventLeaderboardPlayer[] board = [];
            Service.GetLeaderboard("moths", answer => board = answer.board, () => Assert.Fail());
            return board;
        }
    }

    /// <summary>
    /// Each month is an event of its own, with the year and month added to the id. Asking twice
    /// within a month gives the same object. In September the August event keeps its 5 points and
    /// counts as ended, without a closing time, while the new one starts at 0. At the end time of
    /// the whole event no month runs any more.
    /// </summary>
    [Fact]
    public void AMonthlyEventBeginsAnewWithEachMonth()
    {
        live.isMonthly = true;
        live.endTime = live.closeTime = "01/01/2040 12:00:00AM";
        TimeIs("2025-08-31 23:59:59");
        var august = Service.GetRunningEvents().Single();
        Assert.Same(august, Service.GetRunningEvents().Single());
        Assert.Equal("moths-2025-08", august.eventId);
        Assert.True(Service.SelectEvent(august.eventId));
        Service.AddEventPoints(august.eventId, "a1", 5);

        TimeIs("2025-09-01 00:00:00");
        var september = Service.GetRunningEvents().Single();
        Assert.Equal((5, 0), (PointsIn(august), PointsIn(september)));
        Assert.Equal([august], Service.GetRecentlyEndedEvents(30));
        Assert.Null(Service.GetClosingEvent());
        TimeIs("2040-01-01 00:00:00");
        Assert.Empty(Service.GetRunningEvents());

        static int PointsIn(EventDataMaster month) => EventLeaderboardService.GetPoints(month);
    }

    /// <summary>
    /// Points and rewards saved under the plain id pass to the first month that is asked for. The
    /// loop sees 5 points and the received reward in August, then 0 points and no reward in
    /// September.
    /// </summary>
    [Fact]
    public void TheFirstMonthOfAnEventHasWhatWasEarnedBefore()
    {
        TimeIs("2025-08-31 00:00:00");
        LocalProgressStore.SetEventPoint("moths", 5);
        LocalProgressStore.SetEventRewardReceived("moths", "first", 1);
        live.eventWeeksData = [new() { weekId = "first" }];
        live.isMonthly = true;
        live.endTime = "01/01/2040 12:00:00AM";
        foreach (int points in new[] { 5, 0 })
        {
            var month = Service.GetRunningEvents().Single();
            Assert.Equal(points, EventLeaderboardService.GetPoints(month));
            bool isReceived = LocalProgressStore.IsEventRewardReceived(month.eventId, "first");
            Assert.Equal(points > 0, isReceived);
            TimeIs("2025-09-01 00:00:00");
        }
    }

    /// <summary>Weeks and songs, and other events, may have its id in their own.</summary>
    [Fact]
    public void AMonthlyEventTakesOverNothingButItsOwn()
    {
        TimeIs("2025-08-31 00:00:00");
        LocalProgressStore.SetWeekUnlock(GameMode.StoryMode, "moths", 1);
        LocalProgressStore.SetEventPoint("moths-at-noon", 3);
        LocalProgressStore.SetHighScoreIfHigher(GameMode.EventMode, "mothsa1", 9);
        // Points that the month already has must not be replaced by taking over older progress.
        LocalProgressStore.SetEventPoint("moths-2025-08", 500);
        live.isMonthly = true;
        live.endTime = "01/01/2040 12:00:00AM";
        var month = Service.GetRunningEvents().Single();
        Assert.True(LocalProgressStore.IsWeekUnlocked(GameMode.StoryMode, "moths"));
        Assert.Equal(3, LocalProgressStore.GetEventPoint("moths-at-noon"));
        // The high score of a song in the event moves along: it was saved under the plain id and
        // is found under the month's.
        Assert.Equal(9, LocalProgressStore.GetHighScore(GameMode.EventMode, month.eventId + "a1"));
        Assert.Equal(500, EventLeaderboardService.GetPoints(month));
    }

    /// <summary>
    /// Rank 3 fits the second and the third band, and the earlier one in the list is taken. Rank 11
    /// fits none, which gives null.
    /// </summary>
    [Theory]
    [InlineData(1, "first")]
    [InlineData(3, "second")]
    [InlineData(11, null)]
    public void TheFirstBandWithThePlaceHolds(int rank, string? reward)
    {
        live.rankingRewards =
        [
            new()
            {
                rankFrom = 1,
                rankTo = 1,
                rewards = [new("first", default, 1)],
            },
            new()
            {
                rankFrom = 2,
                rankTo = 3,
                rewards = [new("second", default, 1)],
            },
            new()
            {
                rankFrom = 3,
                rankTo = 10,
                rewards = [new("third", default, 1)],
            },
        ];
        Assert.Equal(reward, live.GetRankingRewards(rank)?[0].id);
    }

    /// <summary>
    /// The first two "_" end the id and the name, and what follows up to the "|" is the avatar, so
    /// "Ki_m_7" gives the name "Ki" and the avatar "m_7". A missing frame becomes "default", and a
    /// rank that is missing or no number becomes -1. Empty parts show up as double spaces.
    /// </summary>
    [Theory]
    [InlineData("abc_Kim_7|gold|3", "abc Kim 7 gold 3")]
    [InlineData("abc_Kim", "abc Kim  default -1")]
    [InlineData("abc_Kim_7|gold|x", "abc Kim 7 gold -1")]
    [InlineData("abc_Ki_m_7|gold|3", "abc Ki m_7 gold 3")]
    [InlineData("abc", "abc   default -1")]
    public void ARowIsUnpacked(string packed, string row)
    {
        var player = new EventLeaderboardPlayer { playerId = packed };
        Assert.Equal(
            row,
            $"{player.PlayerId} {player.Name} {player.AvatarId} {player.FrameId} {player.EventRankReward}"
        );
    }

    [Fact]
    public void TheEventsThatShipCanBePlayedAndPay()
    {
        var songs = World.Resources.Load<SongData>("SongData")!.listSong;
        var events = World.Resources.Load<EventCatalogue>(EventCatalogue.Path)!.eventDataMasters;
        // Has to be changed along with the catalogue when an event is added or removed.
        Assert.Equal(4, events.Count);
        foreach (var week in events.SelectMany(one => one.eventWeeksData))
            Assert.Contains(songs, song => song.weekId == week.weekId);
        var rewards = events
            .SelectMany(one => one.eventWeeksData.SelectMany(week => week.rewards))
            .Concat(events.SelectMany(one => one.rankingRewards.SelectMany(band => band.rewards)));
        Assert.All(rewards, reward => Assert.NotNull(reward.icon));
    }

    /// <summary>
    /// Parsed with the invariant culture; a text without a time of day means midnight.
    /// </summary>
    private static void TimeIs(string now) =>
        GameTimeManager.Instance.Initialize(
            DateTime.Parse(now, System.Globalization.CultureInfo.InvariantCulture)
        );
}
