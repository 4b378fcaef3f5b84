/*
 * Sends requests to the test server without an identity, as a stranger and as the player of this
 * device, and compares what each is allowed. Most of them name the player's id in the body or the
 * query while somebody else signs them, so the outcome shows which of the two the server goes by.
 * Where a status alone would not prove it, a test reads back what was kept.
 */
using System.Net;
using System.Text.Json.Nodes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Tests.Backend;

/// <summary>Ids are there for everybody to see. Who knows one can still neither change nor read what is another's.</summary>
public sealed class StrangerTests : OnlineTest
{
    /// <summary>
    /// Hides System.IO.Path within this class, which is why the file system's Path is written out
    /// in full further down.
    /// </summary>
    private const string Path = "/songLeaderboard/leaderboard";
    private const string Song = ApplicationInfo.Identifier + "_FreePlay_marrowbeat";

    /// <summary>No disk takes a name of so many bytes.</summary>
    private const string Lanterns = "灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯灯";

    /// <summary>Stands for the id of the player, who is at home.</summary>
    private const string Victim = "VICTIM";

    private string Id => World.Data.DeviceId;

    /// <summary>
    /// Attributes take constants, so VICTIM is exchanged for the real id when the test runs. A
    /// stranger may write his own row on a song's board, and a song's row on the pp10 board that
    /// bears his name. The player's row, the player's board, a song's row on a song's board and the
    /// board of another game are refused.
    /// </summary>
    [Theory]
    [InlineData(Song, Victim + "_Ann_|default", HttpStatusCode.Forbidden)]
    [InlineData(Song, "marrowbeat_1_20_2", HttpStatusCode.Forbidden)]
    [InlineData(
        ApplicationInfo.Identifier + "_pp10_" + Victim,
        "marrowbeat_1_20_2",
        HttpStatusCode.Forbidden
    )]
    [InlineData(
        ApplicationInfo.Identifier + "_pp10_" + Victim,
        "stranger_Ann_",
        HttpStatusCode.Forbidden
    )]
    [InlineData(
        ApplicationInfo.Identifier + "_pp10_stranger",
        "marrowbeat_1_20_2",
        HttpStatusCode.OK
    )]
    [InlineData("another-game", "stranger_Ann_", HttpStatusCode.Forbidden)]
    [InlineData(Song, "stranger_Ann_", HttpStatusCode.OK)]
    [InlineData(Song + Lanterns, "stranger_Ann_", HttpStatusCode.OK)]
    public async Task NobodyWritesWhereAnotherOneStands(
        string board,
        string row,
        HttpStatusCode expected
    )
    {
        // The deviceId is the player's in each case, even in those that end with OK: this member
        // alone neither opens nor closes a board.
        var score = new
        {
            leaderboardKey = board.Replace(Victim, Id),
            userKey = row.Replace(Victim, Id),
            deviceId = Id,
            value = 9,
        };
        // Without an identity the same score is turned away as Unauthorized, whichever board and
        // row it names.
        Assert.Equal(HttpStatusCode.Unauthorized, (await Send(Path, score)).Status);
        Assert.Equal(expected, (await Send(Path, score, Stranger())).Status);
    }

    [Fact]
    public async Task NobodySaysHowManyRowsABoardKeeps()
    {
        // Each post asks for a maxRank of 1. Were that obeyed, bob's 7 would push ann off the
        // board. Her second score has to replace her first, so she has one row and not two.
        await Post("ann", 5);
        await Post("bob", 7);
        await Post("ann", 6);
        var board = (await Send($"{Path}?leaderboardKey={Song}&top=2000")).Text;
        Assert.Contains("ann_", board);
        Assert.Contains("bob_", board);
        Assert.Single(
            JsonNode.Parse(board)!["board"]!.AsArray(),
            row => row!["playerId"]!.ToString().StartsWith("ann_", StringComparison.Ordinal)
        );

        // The status is not looked at here; a post that failed would show as a row missing from
        // the board.
        Task Post(string who, int value) =>
            Send(
                Path,
                new
                {
                    leaderboardKey = Song,
                    userKey = who + "_Ann_",
                    value,
                    maxRank = 1,
                },
                Stranger(who)
            );
    }

    [Fact]
    public async Task NobodyReadsOrChangesTheMailOfAnother()
    {
        // The player at home leaves an address first, so that there is something to read and to
        // change.
        bool isSent = false;
        ApplicationClient.Instance.SupporterClient.FollowUs(
            new FollowUsRequest("linh@example.com"),
            _ => isSent = true,
            null
        );
        PlayUntil(() => isSent);
        var query = "/supporter/user-information?deviceId=" + Id;
        var change = new { deviceId = Id, email = "stranger@example.com" };

        Assert.Equal(HttpStatusCode.Unauthorized, (await Send(query)).Status);
        // The query names the player, yet the stranger gets an empty object: the answer follows
        // who signs and not the deviceId.
        Assert.Equal("{}", (await Send(query, identity: Stranger())).Text);
        // Both changes name the player's id. Their answers are not checked; the last question of
        // the test shows that his address is still there.
        await Send("/supporter/follow-us", change, Stranger());
        await Send("/supporter/unsubscribe", change, Stranger());
        // Knowing the id is not enough: a stranger who signs with it is refused, while
        // OnlineIdentity.OfDevice is let in.
        Assert.Equal(
            HttpStatusCode.Unauthorized,
            (await Send(query, identity: Stranger(Id))).Status
        );
        Assert.Contains(
            "linh@example.com",
            (await Send(query, identity: OnlineIdentity.OfDevice)).Text
        );
    }

    [Fact]
    public async Task NobodyFillsTheDiskOfTheHost()
    {
        const string Banner = "/adsBanners/view";
        var report = new { deviceId = Id, rawBannerIds = "spring" };
        Assert.Equal(HttpStatusCode.Unauthorized, (await Send(Banner, report)).Status);
        // So much is still being sent when the server refuses it.
        var endless = new { rawBannerIds = new string('x', 16 << 20) };
        // The body holds 16 << 20, that is 16,777,216 letters. The client must come away with the
        // status, though the server answers before it has taken them all.
        Assert.Equal(
            HttpStatusCode.RequestEntityTooLarge,
            (await Send(Banner, endless, Stranger())).Status
        );
        // All 60 reports are answered with OK, but 50 are kept. Who sends too many is not told so.
        for (int i = 0; i < 60; i++)
            Assert.Equal(HttpStatusCode.OK, (await Send(Banner, report, Stranger())).Status);
        // Single further down demands that all these reports lie in one file.
        var kept = Directory.GetFiles(System.IO.Path.Combine(Server.Folder, "banners"), "*.json");
        var stop = TestContext.Current.CancellationToken;
        var reports = JsonNode.Parse(await File.ReadAllTextAsync(kept.Single(), stop))!;
        Assert.Equal(50, reports.AsArray().Count);
        // Each report gave the player's id as its deviceId, and that must not be written down
        // under a stranger's signature.
        Assert.DoesNotContain(Id, reports.ToJsonString());
    }

    /// <summary>A server's disk may take large and small letters for the same.</summary>
    [Fact]
    public async Task NobodyLiesWhereAnotherLies()
    {
        var loud = Stranger("STRANGER");
        Assert.Equal(
            HttpStatusCode.Unauthorized,
            (await Send("/supporter/user-information", identity: loud)).Status
        );
    }
}
