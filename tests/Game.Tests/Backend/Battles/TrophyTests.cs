/*
 * Checks what the server books for a player: trophies, adverts for coins, recorded battles and the
 * ranking. Totals books one song through WinSong or LoseSong and returns the new total with its
 * change, Lower asks for a lower total, and FoeFor fetches a recorded opponent. The amounts build
 * on each other within a test, so the order of the calls matters.
 */
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;

namespace Lanternfall.Game.Tests.Backend.Battles;

public sealed class TrophyTests : TwoGamesTest
{
    /// <summary>
    /// Health decides the amount and whether a win is believed: 0.7 wins 12, 0.3 loses 8, and 0.4
    /// is refused as a win.
    /// </summary>
    private static SongTrophy Song(float health) =>
        new()
        {
            songId = "marrowbeat",
            difficulty = GameDifficulty.hard,
            character = 1,
            accuracy = 0.9f,
            health = health,
            recordingNotes = [new RecordingNote { id = 4, point = 1 }],
        };

    /// <summary>
    /// A song without a result stands for a battle that was left, which costs 10.
    /// </summary>
    private static SongTrophy Left => new() { songId = "marrowbeat" };

    [Fact]
    public void BattlesWinAndCostTrophies()
    {
        Assert.Equal((12, 12), Totals(Ann.Server.WinSong, Song(0.7f)));
        Assert.Equal((24, 12), Totals(Ann.Server.WinSong, Song(0.7f)));
        Assert.Equal((16, -8), Totals(Ann.Server.LoseSong, Song(0.3f)));
        Assert.Equal((6, -10), Totals(Ann.Server.LoseSong, Left));
        // Only 6 trophies are left, so the loss of 10 is cut to 6 and the total stops at 0.
        Assert.Equal((0, -6), Totals(Ann.Server.LoseSong, Left));
        Assert.Null(
            Ask<BattleResultResponse>((done, no) => Ann.Server.WinSong(Song(0.4f), done, no))
        );
        var player = Ask<Player>((done, failed) => Ann.Server.GetPlayer(new(), done, failed))!;
        Assert.Equal((0, 2), (player.TotalTrophy, player.level));
    }

    [Fact]
    public void ABattleThatWasLeftIsPaidOnce()
    {
        Totals(Ann.Server.WinSong, Song(0.7f));
        Totals(Ann.Server.WinSong, Song(0.7f));
        Totals(Ann.Server.LoseSong, Left);
        // Two wins and a left battle make 24 - 10 = 14. The game asks for 4, taking off the same
        // 10 again, and stays at 14. The next request is not covered by that battle and gets its
        // 4.
        Assert.Equal(14, Lower(4));
        Assert.Equal(4, Lower(4));
        // A higher number does not raise the total.
        Assert.Equal(4, Lower(1000));
    }

    [Fact]
    public void WhoeverDoesNotKnowHisTrophiesLosesNoMoreThanABattle()
    {
        for (int i = 0; i < 5; i++)
            Totals(Ann.Server.WinSong, Song(0.7f));
        // Five wins make 60. Asked for 0, the server takes off 10 at most, the price of one left
        // battle.
        Assert.Equal(50, Lower(0));
    }

    [Fact]
    public async Task AnAnswerThatKnowsNoPlayerIsNone()
    {
        var builder = WebApplication.CreateSlimBuilder();
        // Port 0 lets the system choose a free port, so the address can be read only after the
        // start.
        builder.WebHost.UseUrls("http://127.0.0.1:0");
        await using var stranger = builder.Build();
        // Answers every question with an empty object, which is valid JSON but names no player.
        // The client must treat it as a failure.
        stranger.MapFallback(() => Results.Text("{}", "application/json"));
        await stranger.StartAsync(TestContext.Current.CancellationToken);
        using var player = Join("eve", address: stranger.Urls.First());

        Assert.Null(Ask<Player>((done, no) => player.Server.GetPlayer(new(), done, no)));
        Assert.Null(
            Ask<BattleResultResponse>((done, no) => player.Server.WinSong(Song(0.7f), done, no))
        );
    }

    [Fact]
    public void EachPlayerHasAFewAdvertsForCoinsADay()
    {
        // There are five a day. The sixth viewing answers -1 to say that it does not count, while
        // the account still shows 0.
        for (int left = 4; left >= -1; left--)
            Assert.Equal(left, Watch(Ann));
        Assert.Equal((0, 5), (AdsOf(Ann), AdsOf(Bob)));

        Time.Advance(TimeSpan.FromHours(12));
        Assert.Equal(5, AdsOf(Ann));

        int Watch(OnlinePlayer player) =>
            Ask<OnWatchedCoinAdsResponse>(
                (done, failed) => player.Server.OnWatchedCoinAds(new(), done, failed)
            )!.availableCoinAds;

        int AdsOf(OnlinePlayer player) =>
            Ask<Player>(
                (done, failed) => player.Server.GetPlayer(new(), done, failed)
            )!.availableCoinAds;
    }

    [Fact]
    public void ARecordedBattleIsAnOpponentForOthers()
    {
        Totals(Ann.Server.WinSong, Song(0.7f));
        // Ann has sung the opponent's part, so she can only meet who sings the other one.
        var foe = FoeFor(Bob, side: 0);
        Assert.Equal(("ann", 1, 4), (foe.id, foe.character, foe.recordingNotes.Single().id));
        var other = FoeFor(Bob, side: 1);
        // Nobody has recorded the other part, so the server must offer someone else who sings side
        // 0.
        Assert.Equal((false, 0), (other.id == "ann", other.character));
        var rival = FoeFor(Ann, side: 0);
        // Ann's own recording would fit this side, but she must not meet herself.
        Assert.NotEqual("ann", rival.id);
        Assert.InRange(rival.touchAccuracy, 0.6f, 1);
    }

    [Fact]
    public void TheBestStandsFirst()
    {
        var none = Ask<GetPlayerRankResponse>(
            (done, failed) => Ann.Server.GetPlayerRank(new(), done, failed)
        )!;
        // Without any trophies won, a player has no rank.
        Assert.False(none.IsInRanking);
        Totals(Ann.Server.WinSong, Song(0.7f));
        var top = Ask<LeaderBoardResponse>(
            (done, failed) => Ann.Server.GetLeaderBoard(new(), done, failed)
        )!.topRank;
        Assert.Equal(top.OrderByDescending(one => one.trophy), top);
        Assert.Equal(12, top.Single(one => one.playerId == "ann").trophy);
    }

    /// <summary>
    /// Relies on the booking being accepted: a refusal gives null and throws here, so refusals are
    /// checked with Ask directly.
    /// </summary>
    private (int Total, int Change) Totals(
        Action<SongTrophy, Action<BattleResultResponse>?, Action?> book,
        SongTrophy song
    )
    {
        var result = Ask<BattleResultResponse>((done, failed) => book(song, done, failed))!;
        return (result.totalTrophy, result.changedTrophy);
    }

    /// <summary>
    /// This call reports no failure, so a refusal would not end the wait.
    /// </summary>
    private int Lower(int trophies) =>
        Ask<PlayerTrophy>((done, _) => Ann.Server.CheatTrophy("ann", trophies, done))!.totalTrophy;

    /// <summary>
    /// The foe arrives as JSON text and is read here; the side in the request is the asking
    /// player's own.
    /// </summary>
    private FakeFoe FoeFor(OnlinePlayer player, int side)
    {
        var request = new FakeFoeRequest
        {
            songId = "marrowbeat",
            difficulty = (int)GameDifficulty.hard,
            character = side,
        };
        var json = Ask<string>((done, failed) => player.Server.GetFakeFoe(request, done, failed))!;
        return JsonRecords.Read<FakeFoe>(json)!;
    }
}
