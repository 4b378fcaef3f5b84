/*
 * Checks how points for a song are worked out, kept and shown. CalculatePP and CalculateMaxPP give
 * the numbers; UpdatePlayerPPList keeps a short list of the best songs, while UpdateAllSongPP
 * keeps every song it is given. Both lists are stored under the name of a table and read back from
 * there. The last tests read the key of an entry and work the ranking screen with a board from the
 * cache.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Songs;

public sealed class PPRankingTests : GameTest
{
    private const string Table = "table";

    private static string Best =>
        string.Join(
            ' ',
            PPRankingService.LoadPlayerPPList(Table).listPlayerPP.Select(s => $"{s.songId}{s.pp}")
        );

    /// <summary>
    /// A streak over all 500 notes gives the full 135 points, half of it about an eighth less, and
    /// none leaves about three quarters, 102.
    /// </summary>
    [Theory]
    [InlineData(500, 135)]
    [InlineData(250, 119)]
    [InlineData(0, 102)]
    public void AStreakIsWorthAQuarterOfThePoints(int streak, int points)
    {
        int most = (int)(PPRankingService.GetMaxPPRatio(GameDifficulty.normal) * 100);
        var song = new PPRankingService { notesSpawned = 500, maxCombo = streak };
        Assert.Equal(points, song.CalculatePP(90, most));
    }

    /// <summary>
    /// With 0 as the last argument the worth is computed from the other values, and a time that is
    /// not a number must still lead to a usable result.
    /// </summary>
    [Theory]
    [InlineData(0.25f, 105)]
    [InlineData(float.NaN, 65)]
    public void ASongThatDoesNotSayWhatItIsWorthIsMeasured(float averageTime, int points) =>
        Assert.Equal(points, PPRankingService.CalculateMaxPP(120, 1.5f, 3, averageTime, 0));

    [Fact]
    public void OnlyTheBestSongsCountAndEachLessThanTheOneBefore()
    {
        GameConfig.TOP_PP_EACH_PLAYER = 3;
        // The first three songs fill the list. Then d only equals the lowest, c, and can't push it
        // out, and the second result of a is below its 60 and changes nothing.
        foreach (var (song, pp) in new[] { ("a", 60), ("b", 100), ("c", 40), ("d", 40), ("a", 50) })
            PPRankingService.UpdatePlayerPPList(Table, song, pp);
        Assert.Equal("b100 a60 c40", Best);
        Assert.True(PPRankingService.UpdatePlayerPPList(Table, "d", 41));
        Assert.False(PPRankingService.UpdatePlayerPPList(Table, "e", 0));
        Assert.Equal("b100 a60 d41", Best);
        // After b in full, the 60 points of a count as 41 and the 41 of d as 14.
        Assert.Equal(100 + 41 + 14, PPRankingService.GetWeightedTotalPP(Table));
        // A stored list that can't be parsed reads as an empty one instead of throwing.
        LocalProgressStore.SetPlayerPPList(Table, "{damaged");
        Assert.Equal("", Best);
    }

    [Fact]
    public void WhatEverySongBroughtIsKept()
    {
        Assert.Null(PPRankingService.GetBestSongPP(Table));
        // The better result of a stays, so the total is 60 + 0 + 70; b is kept although it brought
        // nothing.
        foreach (var (song, pp) in new[] { ("a", 60), ("b", 0), ("a", 50), ("c", 70) })
            PPRankingService.UpdateAllSongPP(Table, song, pp);
        Assert.Equal("c", PPRankingService.GetBestSongPP(Table)!.songId);
        Assert.Equal(130, PPRankingService.GetTotalPP(Table));
        Assert.Equal(3, PPRankingService.LoadAllSongPP(Table).listPlayerPP.Count);
    }

    /// <summary>
    /// The key is split at underscores, so one inside the id is written as "+", and the decimal
    /// point of the speed as ",". A key that is only an id gets 0, 0 and "1".
    /// </summary>
    [Theory]
    [InlineData("my+song_2_150_1,2", "my_song", 2, 150, "1.2")]
    [InlineData("moth", "moth", 0, 0, "1")]
    public void ReadsASongFromTheKeyOfItsEntry(
        string key,
        string song,
        int difficulty,
        int most,
        string speed
    )
    {
        var entry = new LeaderboardSongPP { playerId = key };
        Assert.Equal(
            (song, difficulty, most, speed),
            (entry.PlayerId, entry.GameDifficult, entry.MaxScore, entry.Speed)
        );
    }

    [Fact]
    public void ABestSongTellsMoreOnceItIsChosenAndThenLeadsOn()
    {
        var board = new GetPlayerPPLeaderboardResponse
        {
            board =
            [
                new() { playerId = "moth", score = 9 },
                new() { playerId = "comet", score = 5 },
            ],
        };
        LocalProgressStore.SetCachedSongPPList("tom", JsonRecords.Write(board, indented: false));
        var screen = SongPPRankingController.Instance;
        screen.Open(Table, "tom", "Tom", "default", face: null);
        Play(2);
        Assert.Equal((true, false), (TellsMore(0), TellsMore(1)));

        Song(1).Get<Button>()!.Press();
        Play(2);
        Assert.Equal((false, true), (TellsMore(0), TellsMore(1)));
        Assert.True(screen.GameObject.IsActive);

        // The first press on a row only chooses it; this second one on the chosen row leads on and
        // closes the screen.
        Song(1).Get<Button>()!.Press();
        Assert.False(screen.GameObject.IsActive);

        // The cell is looked up at each call, so the test doesn't depend on which cell holds a row
        // at the moment.
        SongPPRankingItemUI Song(int row) =>
            (SongPPRankingItemUI)screen.scroller.Cells.Single(cell => cell.Row == row);
        bool TellsMore(int row) => Song(row).details.IsActive;
    }
}
