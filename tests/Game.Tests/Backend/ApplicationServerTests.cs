/*
 * Tests the server that stands behind online mode, reached through the ApplicationMonoServer
 * component, along with event rewards and the event list. The constructor puts a host into the
 * world, stores 500 coins, switches online mode on and runs one frame; the tests start from there.
 * Answers come through callbacks that are called at once, so results are checked without further
 * frames.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Backend;

public sealed class ApplicationServerTests : GameTest
{
    private readonly ApplicationMonoServer host;

    public ApplicationServerTests()
    {
        host = new GameObject("server").Add<ApplicationMonoServer>();
        LocalProgressStore.isDebugMode = true;
        LocalProgressStore.SetPlayerCoin(500);
        GameConfig.IS_ENABLE_ONLINE_MODE = 1;
        Play();
    }

    private IApplicationServer Server => host.Server!;

    [Fact]
    public void AppearsWithTheFirstRequestAfterOnlineModeCameOn()
    {
        // Online mode goes off and the old host is removed, with a frame to let it go, before the
        // new one is made. Reading Server twice shows that the first request creates it and the
        // next gets the same one.
        GameConfig.IS_ENABLE_ONLINE_MODE = 0;
        host.GameObject.Destroy();
        Play();
        var later = new GameObject("server").Add<ApplicationMonoServer>();
        Assert.Null(later.Server);
        GameConfig.IS_ENABLE_ONLINE_MODE = 1;
        Assert.Same(later.Server, later.Server);
        Assert.Same(later, ApplicationMonoServer.Instance);
    }

    [Fact]
    public void TellsOnceThatThePlayerIsThere()
    {
        Play(5);
        // The constructor has already run a frame and five more follow, yet the log may hold the
        // message only once.
        Assert.Single(Logged, line => line.EndsWith("MockStatement: BroadcastOnline called"));
    }

    [Fact]
    public void ForgetsWithTheSceneWhoListened()
    {
        int told = 0;
        Server.CoinSpent += _ => told++;
        Server.MatchMaking.Find(new FreeMatchRequest());
        World.Scenes.Define(
            new SceneDefinition("next", _ => new GameObject("server").Add<ApplicationMonoServer>())
        );
        World.Scenes.Load("next");
        Play(2);
        Server.SpendCoin(new SpendCoinRequest(), null, null);
        // Neither the listener nor the search for a match outlives the change of scene: the
        // spending is not told to the old listener.
        Assert.Equal((0, null), (told, Server.MatchMaking.CurrentRequest));
        Assert.Single(World.FindAll<ApplicationMonoServer>());
    }

    [Fact]
    public void AnswersWithoutTouchingTheCoins()
    {
        var heard = new List<object>();
        var server = new MockApplicationServer();
        server.PlayerChanged += heard.Add;
        server.GetPlayer(new GetPlayerRequest(), heard.Add, null);
        server.SpendCoin(
            new SpendCoinRequest { spendingCoin = 7 },
            a => heard.Add(a.remainCoin),
            null
        );
        // The player arrives twice, through the event and the callback, as the same object. The
        // 400 is a fixed answer, not 500 - 7 = 493, and the stored coins stay at 500.
        Assert.Equal([heard[0], heard[0], 400], heard);
        Assert.Equal(
            (500, 1000),
            (LocalProgressStore.GetPlayerCoin(), ((Player)heard[0]).TotalTrophy)
        );
    }

    [Fact]
    public void PaysTheCoinsOfAnEventOnce()
    {
        string outcome = "";
        var song = new SongEvent
        {
            coin = 50,
            rewardCharacter = new SongCharacter { characterId = "moth", name = "Moth" },
        };
        // The coins are claimed first and the character second. Only the coins change the purse,
        // from 500 to 550.
        foreach (var reward in song.Rewards)
            reward.Claim(() => outcome += reward.Title + " ", null);
        Assert.Equal(("50 Moth ", 550), (outcome, LocalProgressStore.GetPlayerCoin()));
    }

    [Fact]
    public void AClaimWithoutAServerFails()
    {
        host.GameObject.Destroy();
        Play();
        // Starts as null, so a claim that calls neither callback fails the test as well.
        bool? isPaid = null;
        new EventCoinReward(50).Claim(() => isPaid = true, () => isPaid = false);
        Assert.Equal((false, 500), (isPaid, LocalProgressStore.GetPlayerCoin()));
    }

    [Fact]
    public void FindsOnlyFilesThatAreOnTheDevice()
    {
        var path = World.Data.Path + "/one/two/file.json";
        string outcome = "";
        // Adds the file's text, or "none " when there is no file, so that outcome records the
        // steps in order.
        void Ask() =>
            Server.DownloadPublicFile("", path, text => outcome += text, () => outcome += "none ");

        Ask();
        // The folders one and two do not exist yet, so writing has to make them. The second write
        // replaces the text rather than adding to it.
        Server.Storage.Write("", path, "old"u8.ToArray(), null, null);
        Server.Storage.Write("", path, "new "u8.ToArray(), null, null);
        Ask();
        Server.Storage.Delete(path, null, null);
        // Deleting a file that is already gone calls the failure callback, and so does writing to
        // a path that is a folder.
        Server.Storage.Delete(path, null, () => outcome += "gone ");
        Server.Storage.Write("", World.Data.Path, [], null, () => outcome += "refused");
        Assert.Equal("none new gone refused", outcome);
    }

    [Fact]
    public void ShowsOnlyEventsThatItKnowsTheEarliestFirst()
    {
        RawEvent Event(string id, string type, string date) =>
            new()
            {
                eventId = id,
                type = type,
                publishDate = date,
            };

        var answer = new GetEventResponse
        {
            events =
            [
                Event("late", "Mode", "2026-12-24"),
                Event("login", "Login", "2026-01-01"),
                Event("early", "Mode", "2026-12-01"),
                Event("unread", "Mode", "soon"),
            ],
        };
        // The Login event is left out. A date that cannot be read does not drop its event but
        // sorts it before all the dated ones.
        Assert.Equal(["unread", "early", "late"], answer.ModeGameEvents.Select(one => one.EventId));
    }
}
