/*
 * Checks the leaderboards for story, songs, events and cups against the server that OnlineTest
 * provides. The services answer through callbacks, so a test sets a flag or a variable in the
 * callback and lets PlayUntil run the game until it is set; Load and Submit wrap this for the
 * story board. Fail is handed over wherever a callback must not be called. Other tests turn the
 * online side off in GameConfig and expect the answer at once, without playing on.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Backend;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Songs;

public sealed class BoardTests : OnlineTest
{
    private static ILeaderboardService Story =>
        ScoreSubmitterRegistry.Instance.GetSubmitter(GameMode.StoryMode);

    [Fact]
    public async Task AFullBoardIsSentOnlyWhatBeatsItsLowestScore()
    {
        // Fills the board with a hundred strangers of equal score, each sent under an identity of
        // its own, so that 5000 is the score to beat.
        for (int i = 0; i < 100; i++)
            await Send(
                "/songLeaderboard/leaderboard",
                new
                {
                    leaderboardKey = ApplicationInfo.Identifier + "_StoryMode",
                    userKey = $"x{i}_Moth_",
                    value = 5000,
                },
                Stranger($"x{i}")
            );
        Load();
        Assert.Equal(100, Story.Board.Length);
        Assert.Equal(5000, Story.Board[^1].score);
        Assert.Equal([.. Story.Board.OrderByDescending(one => one.score)], Story.Board);

        // A tie with the lowest score does not get in, while 5001 does. The later 5000 must not
        // replace the stored best either.
        Submit(5000);
        Submit(5001);
        Load();
        Assert.Equal(5001, Story.Board.Single(one => one.IsMainPlayer).score);
        Submit(5000);
        Assert.Equal(5001, World.Preferences.GetInt("LeaderboardStoryMode"));
    }

    [Fact]
    public void TheWayToOnesOwnRowOnAnEventsBoardLeavesTwoAboveIt()
    {
        // The name is set before LoadLocalIdentity, so that the row takes up the player who owns
        // it.
        LocalStoreHub.Instance.GetPlayerDataStorage().SetPlayerName("Juniper");
        var own = new SongLeaderboardPlayer();
        own.LoadLocalIdentity();
        var board = EventLeaderboardController.Build();
        board.GameObject.SetActive(true);
        // The own row has index 30 and rank 31. Rows 28 and 29 stand above it after scrolling, and
        // 27 is partly visible, which makes it the lowest row that has a cell.
        board.list.Show([
            .. Enumerable
                .Range(0, 60)
                .Select(row => new RankedPlayer(row + 1, row == 30 ? own : new())),
        ]);
        Play();
        board.list.OnScrollToMyPlayerIndex();
        Play(50);
        // The foot of a third one still shows.
        Assert.Equal(27, board.list.scroller.Cells.Min(cell => cell.Row));
    }

    [Fact]
    public void WithoutAnOnlineSideEverybodyIsAnsweredAtOnce()
    {
        GameConfig.IS_CALL_API_REQUEST = 0;
        int failures = 0;
        // No frame is played between the calls and the check, so both failures have to be reported
        // before the calls return.
        Story.LoadBoard(_ => Assert.Fail(), () => failures++);
        Story.SubmitScore(1, Fail, () => failures++);
        Assert.Equal(2, failures);

        bool isSent = false;
        var other = ScoreSubmitterRegistry.Instance.GetSubmitter(GameMode.Challenge);
        // This board answers differently: it succeeds with no rows instead of failing.
        other.LoadBoard(board => isSent = board.Length == 0, Fail);
        Assert.True(isSent);
    }

    [Theory]
    [InlineData(EventMasterType.FARMING)]
    [InlineData(EventMasterType.PP_RANKING)]
    public void PointsThatNobodyHeardOfAreSentAgain(EventMasterType type)
    {
        var events = new GameObject("level").Add<LevelController>().eventService;
        var live = EventCatalogue.Current.Find(one => one.eventType == type)!;
        // Moves the clock to the start of the event, so that it is running when its points are
        // sent.
        Time.AdjustTime(new(live.StartsAt!.Value, TimeSpan.Zero));
        // Points are stored in both places, so the same steps serve either type of event.
        LocalProgressStore.SetEventPoint(live.eventId, 70);
        PPRankingService.UpdatePlayerPPList(live.eventId, "marrowbeat", 70);
        Server.Troubles.Begin(Trouble.Failure, 1);
        events.SendOpenPoints();
        PlayUntil(() => Server.Troubles.Count == 1);
        // Gives the failed answer time to arrive; the points must still count as not posted.
        Play(5);
        Assert.Equal(0, LocalProgressStore.GetPostedPoints(live.eventId));

        events.SendOpenPoints();
        PlayUntil(() => LocalProgressStore.GetPostedPoints(live.eventId) == 70);
        events.SendOpenPoints();
        Play(5);
        // One failed request and one repeated make two. The third call has nothing left to send
        // and adds none.
        Assert.Equal(2, Server.Troubles.Count);
    }

    /// <summary>
    /// Scores from the story and from free play go to the same board, which is read below under
    /// FreePlay. The last two rows change the song or the mode and must send nothing.
    /// </summary>
    [Theory]
    [InlineData(GameMode.StoryMode, "b1", true)]
    [InlineData(GameMode.FreePlay, "b1", true)]
    [InlineData(GameMode.FreePlay, "a1", false)]
    [InlineData(GameMode.FreePlayNoteUp, "b1", false)]
    public void ABestScoreGoesToTheBoardOfItsSong(GameMode mode, string song, bool isSent)
    {
        LocalStoreHub.Instance.GetPlayerDataStorage().SetPlayerName("Juniper");
        var level = new GameObject("level").Add<LevelController>();
        var catalogue = new SongData();
        catalogue.listSong.Add(new Song { id = "a1", weekId = "a" });
        catalogue.listSong.Add(new Song { id = "b1", weekId = "b" });
        level.PrepareListSong(catalogue);
        level.Play.Begin(mode, song);
        level.Score.Add(30_000, skipStoring: false);

        // Waits just where a post is expected, since in the other rows there is nothing that would
        // end the waiting.
        if (isSent)
            PlayUntil(() => LocalProgressStore.IsHighScorePosted(GameMode.FreePlay, song, 30_000));
        SongLeaderboardPlayer[]? board = null;
        ApplicationClient.Instance.LeaderboardClient.GetSongLeaderboard(
            new(song, GameMode.FreePlay),
            answer => board = answer.board,
            Fail
        );
        PlayUntil(() => board != null);
        Assert.Equal(isSent, board![0].IsMainPlayer);
    }

    [Fact]
    public void WhoWonABattleStandsAmongTheOthersByHisCups()
    {
        LocalStoreHub.Instance.GetPlayerDataStorage().SetPlayerName("Juniper");
        var cups = new CupBoard();
        int failures = 0;
        // The online mode is still off here, so loading fails at once; it is turned on before the
        // server object is made.
        cups.Load(_ => Assert.Fail(), () => failures++);
        Assert.Equal(1, failures);

        GameConfig.IS_ENABLE_ONLINE_MODE = 1;
        var server = new GameObject("server").Add<ApplicationMonoServer>().Server!;
        bool isBooked = false;
        var battle = new SongTrophy
        {
            songId = "marrowbeat",
            accuracy = 0.9f,
            health = 0.7f,
        };
        server.WinSong(battle, _ => isBooked = true, Fail);
        PlayUntil(() => isBooked);
        SongLeaderboardPlayer[]? board = null;
        cups.Load(players => board = players, Fail);
        PlayUntil(() => board != null);
        Assert.Equal([.. board!.OrderByDescending(player => player.score)], board!);
        // Single also checks that the winner stands on the board once and not twice.
        var own = board!.Single(player => player.IsMainPlayer);
        Assert.True(own.score > 0);
        Assert.Equal("Juniper", own.Name);
    }

    /// <summary>
    /// Throws inside the callback, so an unexpected answer is reported as a failed assertion and
    /// not as a wait without end.
    /// </summary>
    private static void Fail() => Assert.Fail();

    private void Load()
    {
        bool isLoaded = false;
        Story.LoadBoard(_ => isLoaded = true, Fail);
        PlayUntil(() => isLoaded);
    }

    private void Submit(int score)
    {
        bool isDone = false;
        Story.SubmitScore(score, () => isDone = true, Fail);
        PlayUntil(() => isDone);
    }
}
