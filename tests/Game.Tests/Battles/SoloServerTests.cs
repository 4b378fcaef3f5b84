/*
 * Checks the rules that SoloServer keeps for trophies, weeks and adverts. Several reads go through
 * a new SoloServer, which shows that the state outlives the instance that changed it. Answers come
 * through callbacks and are used right after the call, so the server has to answer before it
 * returns.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Tests.Battles;

public sealed class SoloServerTests : GameTest
{
    private static readonly SongTrophy Sung = new()
    {
        accuracy = 0.8f,
        health = 0.4f,
        recordingNotes = [new RecordingNote()],
    };

    private int Trophies
    {
        get
        {
            // No real count is -1, so an answer that never came shows.
            int trophies = -1;
            new SoloServer().GetPlayer(
                new GetPlayerRequest(),
                player => trophies = player.TotalTrophy,
                null
            );
            return trophies;
        }
    }

    [Fact]
    public void KeepsWhatBattlesBringAndCost()
    {
        var results = new List<(int, int)>();
        var server = new SoloServer();
        // A loss at 0 takes nothing, each win brings 12 and the last loss takes 8.
        server.LoseSong(Sung, Note, null);
        server.WinSong(Sung, Note, null);
        server.WinSong(Sung, Note, null);
        server.LoseSong(Sung, Note, null);

        Assert.Equal([(0, 0), (12, 12), (24, 12), (16, -8)], results);
        Assert.Equal(16, Trophies);

        void Note(BattleResultResponse result) =>
            results.Add((result.totalTrophy, result.changedTrophy));
    }

    /// <summary>The battle tells of it, and the lobby may ask for the same crowns again.</summary>
    [Fact]
    public void TakesTheCrownsForLeavingOnce()
    {
        var server = new SoloServer();
        server.WinSong(Sung, null, null);
        server.WinSong(Sung, null, null);

        // The wins gave 24 and this empty song takes 10. The first CheatTrophy after it changes
        // nothing, because the loss is already taken.
        server.LoseSong(new SongTrophy(), null, null);
        Assert.Equal(14, Trophies);
        server.CheatTrophy("", 4, null);
        Assert.Equal(14, Trophies);

        // The window was closed before anybody could tell.
        server.CheatTrophy("", 4, null);
        Assert.Equal(4, Trophies);
    }

    [Fact]
    public void KeepsBoughtWeeksOpen()
    {
        new SoloServer().UnlockWeek(new UnlockWeekRequest { maxWeek = 3 }, null, null);

        // Asking for less than is open closes nothing: the answer is 3, not 2.
        int open = 0;
        new SoloServer().UnlockWeek(
            new UnlockWeekRequest { maxWeek = 2 },
            answer => open = answer.maxWeek,
            null
        );

        Assert.Equal(3, open);
    }

    [Fact]
    public void PaysForAFewAdvertsADay()
    {
        // Select is lazy, so the seven watches run inside Assert.Equal, still before the clock
        // moves. Five are granted, leaving 4 down to 0, and then -1 comes back.
        var left = Enumerable.Range(0, 7).Select(_ => Watch());
        Assert.Equal([4, 3, 2, 1, 0, -1, -1], left);

        Time.Advance(TimeSpan.FromHours(12));
        Assert.Equal(4, Watch());

        static int Watch()
        {
            int left = int.MinValue;
            new SoloServer().OnWatchedCoinAds(
                new(),
                answer => left = answer.availableCoinAds,
                null
            );
            return left;
        }
    }
}
