using System.Net;
using Lanternfall.Driving;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Profile;

/// <summary>
/// A player moves from one device to another, while games and the server are killed: each begins anew with nothing but what lies
/// on its disk. In the end all that he has is on the new device, and on the old one somebody else begins.
/// </summary>
public sealed class TwoDevicesTests : IDisposable
{
    private const string Code = "7c1f9a52";
    private const int Coins = 5000;

    private static readonly HttpClient Http = new();

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lanternfall-move-");
    private readonly OnlineIdentity player;
    private GameServer server;

    public TwoDevicesTests()
    {
        server = StartServer();
        player = On(
            "old",
            () =>
            {
                LocalProgressStore.SetPlayerCoin(Coins);
                PlayerInfoController.CountTimePlaySong("marrowbeat");
                UnlockWeek();
                return OnlineIdentity.OfDevice;
            }
        );
    }

    private static IBackupClient Client => ApplicationClient.Instance.BackupClient;
    private static IApplicationServer Battles => ApplicationMonoServer.Instance!.Server!;
    private static bool HasProgress => LocalProgressStore.GetPlayerCoin() == Coins;

    private string ServerFolder => Path.Combine(folder.FullName, "server");

    public void Dispose()
    {
        Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", null);
        EndServer();
        folder.Delete(recursive: true);
    }

    public static readonly MatrixTheoryData<Trouble, int> Kills = new(
        [Trouble.Silence, Trouble.Cut],
        [1, 2, 3, 4, 5, 6]
    );

    /// <param name="trouble">The server is killed before it hears something, or before it has answered.</param>
    /// <param name="number">Which of all requests of the move that is. The game ends with it.</param>
    [Theory]
    [MemberData(nameof(Kills))]
    public async Task WhoeverIsKilledThePlayerIsInOnePlace(Trouble trouble, int number)
    {
        server.Troubles.Begin(trouble, number);
        On("old", Send);
        On("new", Fetch);
        EndServer();
        server = StartServer();
        On("old", () => Settle() && HasProgress && Send());
        On("new", () => HasProgress || Fetch());
        await CheckThatHeHasMoved();
    }

    /// <summary>A file that the disk does not take, and on which device.</summary>
    [Theory]
    [InlineData("old", "device-id.new")]
    [InlineData("old", "sent-backup.json.new")]
    [InlineData("old", "preferences", "preferences.copy")]
    [InlineData("new", "device-id.new")]
    [InlineData("new", "arrived/")]
    [InlineData("new", "preferences", "preferences.copy")]
    public async Task WhoeverIsKilledOnAFullDiskGoesOnAtTheNextStart(
        string device,
        params string[] files
    )
    {
        On("old", () => Blocked("old", Send));
        On("new", () => Blocked("new", Fetch));
        On("old", () => Settle() && HasProgress && Send());
        On("new", () => Settle() && (HasProgress || Fetch()));
        await CheckThatHeHasMoved();

        bool Blocked(string where, Func<bool> move) =>
            where == device ? OnFullDisk(device, files, move) : move();
    }

    /// <summary>A server that has lost the backup must not get it again from the old device once the new one has it.</summary>
    [Fact]
    public async Task TheCopyOfTheOldDeviceNeverMakesASecondPlayer()
    {
        On("old", Send);
        On("new", Fetch);
        Directory.Delete(Path.Combine(ServerFolder, "backups"), recursive: true);
        On("old", Settle);
        Assert.False(On("third", Fetch));
        await CheckThatHeHasMoved();
        Assert.False(File.Exists(Path.Combine(folder.FullName, "old", "sent-backup.json")));
    }

    /// <summary>The first device may have it, though it has not said so yet.</summary>
    [Theory]
    [InlineData(Trouble.Cut, true)]
    [InlineData(Trouble.Silence, false)]
    public void WhatOneDeviceMayHaveNoOtherGets(Trouble trouble, bool mayHaveIt)
    {
        On("old", Send);
        server.Troubles.Begin(trouble, 1);
        Assert.False(On("new", Fetch));
        Assert.Equal(!mayHaveIt, On("third", Fetch));
        Assert.Equal(mayHaveIt, On("new", Fetch));
    }

    /// <summary>His old device meets another server, which has never heard of the backup, before the new one has fetched it.</summary>
    [Fact]
    public async Task NoOtherServerGetsTheCopyOrDecidesOnIt()
    {
        On("old", Send);
        var first = server.Address;
        await using (var other = await GameServer.Start())
        {
            Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", other.Address);
            Assert.True(On("old", IsToldWhereItIs));
            Assert.False(On("third", Fetch));
            // An earlier one with the same code was fetched there.
            On("fourth", () => Send() && Fetch());
            Assert.True(On("old", IsToldWhereItIs));
        }
        Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", first);
        Directory.Delete(Path.Combine(ServerFolder, "backups"), recursive: true);
        On("old", Settle);
        On("new", Fetch);
        await CheckThatHeHasMoved();

        static bool IsToldWhereItIs() => !Send() && Client.IsElsewhere && !Client.IsAstray;
    }

    /// <summary>The old server may never come back: it must not keep him from sending what he has won since.</summary>
    [Fact]
    public async Task WhoSaysThatItHasArrivedSendsAgainElsewhere()
    {
        On("old", Send);
        On("new", Fetch);
        await using var other = await GameServer.Start();
        Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", other.Address);
        Assert.True(On("old", () => !Send() && Client.IsElsewhere));
        Assert.True(
            On(
                "old",
                () =>
                {
                    Client.LetBe();
                    return Send();
                }
            )
        );
    }

    /// <summary>His new device has fetched it, but could not say so before it met another server.</summary>
    [Fact]
    public async Task WhatAServerHasToHearWaitsForIt()
    {
        On("old", Send);
        server.Troubles.Begin(Trouble.Silence, 2);
        On("new", Fetch);
        server.Troubles.End();
        var first = server.Address;
        await using (var other = await GameServer.Start())
        {
            Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", other.Address);
            Assert.True(On("new", Settle));
        }
        Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", first);
        On("new", Settle);
        Assert.False(On("new", Fetch));
        await CheckThatHeHasMoved();
    }

    /// <summary>No device could ever fetch it: the old one takes it back, and sends it again.</summary>
    /// <param name="computer">Has the next server. That of the first one has two names.</param>
    [Theory]
    [InlineData("127.0.0.1")]
    [InlineData("localhost")]
    public async Task WhatAHostHasLostOnItsWayComesBack(string computer)
    {
        On("old", Send);
        EndServer();
        Directory.Delete(ServerFolder, recursive: true);
        server = StartServer();
        var address = server.Address.Replace("127.0.0.1", computer);
        Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", address);
        Assert.False(On("new", Fetch));
        Assert.False(On("old", Send));
        string[] saved = ["preferences", "preferences.copy"];
        On("old", () => Settle() && OnFullDisk("old", saved, Client.TakeBack));
        Assert.True(On("old", () => Settle() && Client.IsAstray && Client.TakeBack()));
        Assert.Equal(Coins, On("old", () => LocalProgressStore.GetPlayerCoin()));
        On("old", UnlockWeek);
        On("old", Send);
        On("new", Fetch);
        await CheckThatHeHasMoved();
    }

    /// <summary>It seemed to be gone for good, and may not give his progress to a second device.</summary>
    [Fact]
    public async Task AServerThatIsThereAgainLetsGoOfWhatWasTakenBack()
    {
        On("old", Send);
        EndServer();
        await using (var other = await GameServer.Start())
        {
            Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", other.Address);
            Assert.True(On("old", () => !Send() && Client.IsAstray && Client.TakeBack()));
        }
        server = StartServer();
        On("old", Settle);
        Assert.False(On("third", Fetch));
        Assert.True(On("old", Send));
        On("new", Fetch);
        await CheckThatHeHasMoved();
    }

    /// <summary>The copy is from before he has sent his progress, or from while it was waiting for the new device.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task AHostWhoGoesBackToACopyLocksNobodyOut(bool isSent)
    {
        if (isSent)
            On("old", Send);
        EndServer();
        Copy(ServerFolder, ServerFolder + "-copy");
        server = StartServer();
        if (!isSent)
            On("old", Send);
        On("new", Fetch);
        EndServer();
        Directory.Delete(ServerFolder, recursive: true);
        Directory.Move(ServerFolder + "-copy", ServerFolder);
        server = StartServer();
        On("old", Settle);
        Assert.Equal(4, On("new", FindWeek));
        Assert.False(On("third", Fetch));
        await CheckThatHeHasMoved();
    }

    [Fact]
    public void WeeksThatWereBoughtAloneAreOpenWithFriends()
    {
        Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", null);
        On("alone", UnlockWeek);
        Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", server.Address);
        Assert.Equal(4, On("alone", FindWeek));
    }

    private async Task CheckThatHeHasMoved()
    {
        var (left, coinsLeft) = On("old", Describe);
        var (moved, coins) = On("new", Describe);
        Assert.Equal((GameConfig.DEFAULT_PLAYER_COIN, Coins), (coinsLeft, coins));
        Assert.Equal(player.PlayerId, moved.PlayerId);
        Assert.NotEqual(player.PlayerId, left.PlayerId);
        Assert.Equal((4, 0), (On("new", FindWeek), On("old", FindWeek)));
        Assert.Equal("marrowbeat", On("new", PlayerInfoController.GetSongPlayMost)?.songId);
        Assert.Null(On("old", PlayerInfoController.GetSongPlayMost));

        // His old device still knows its key, and is not him any more.
        using var request = new HttpRequestMessage(
            HttpMethod.Post,
            server.Address + "/battles/friends"
        );
        request.Headers.Add("Authorization", player.Headers["Authorization"]);
        request.Content = new StringContent("{}");
        using var answer = await Http.SendAsync(request, TestContext.Current.CancellationToken);
        Assert.Equal(HttpStatusCode.Unauthorized, answer.StatusCode);

        static (OnlineIdentity, int) Describe() =>
            (OnlineIdentity.OfDevice, LocalProgressStore.GetPlayerCoin());
    }

    /// <param name="files">The disk does not take these.</param>
    private bool OnFullDisk(string device, string[] files, Func<bool> act)
    {
        var paths = files.Select(file => Path.Combine(folder.FullName, device, file)).ToList();
        paths.ForEach(Block);
        bool hasWorked = act();
        paths.ForEach(Free);
        return hasWorked;

        static void Block(string path)
        {
            if (File.Exists(path))
                File.Move(path, path + ".kept");
            // Where a folder is to be, a file is in the way, and where a file is to be, a folder.
            if (Path.EndsInDirectorySeparator(path))
                File.WriteAllText(Path.TrimEndingDirectorySeparator(path), "");
            else
                Directory.CreateDirectory(Path.Combine(path, "full"));
        }

        static void Free(string path)
        {
            if (Path.EndsInDirectorySeparator(path))
                File.Delete(Path.TrimEndingDirectorySeparator(path));
            else
                Directory.Delete(path, recursive: true);
            if (File.Exists(path + ".kept"))
                File.Move(path + ".kept", path);
        }
    }

    private static UnlockWeekResponse? UnlockWeek() =>
        Await<UnlockWeekResponse>((yes, no) => Battles.UnlockWeek(new() { maxWeek = 4 }, yes, no));

    private static int FindWeek() =>
        Await<Player>((yes, no) => Battles.GetPlayer(new(), yes, no))!.playerTrophy!.maxWeek;

    private static bool Settle() => Try((yes, no) => Client.Settle(yes, no));

    private static bool Send() => Try((yes, no) => Client.Backup(Code, _ => yes(), no));

    private static bool Fetch() => Try((yes, no) => Client.Restore(Code, yes, no));

    private static bool Try(Action<Action, Action> ask) =>
        Await<object>((yes, no) => ask(() => yes(""), no)) != null;

    /// <summary>Plays on until there is an answer; null for none.</summary>
    private static T? Await<T>(Action<Action<T>, Action> ask)
        where T : class
    {
        T? answer = null;
        bool isDone = false;
        ask(given => (answer, isDone) = (given, true), () => isDone = true);
        for (int i = 0; i < 5000 && !isDone; i++)
        {
            World.Current.Web.Answers.Wait(10);
            World.Current.RunFrame(0.02);
        }
        Assert.True(isDone);
        return answer;
    }

    /// <summary>Starts the game on a device, and kills it when the action is through.</summary>
    private T On<T>(string device, Func<T> act)
    {
        var data = Path.Combine(folder.FullName, device);
        ProcessState.Reset();
        var world = new World(new WorldOptions { Seed = 1, Data = new DataFolder(data) });
        KeptFiles.Use(world);
        GameStart.Prepare(world);
        GameConfig.IS_CALL_API_REQUEST = GameConfig.IS_ENABLE_ONLINE_MODE = 1;
        BackupFiles.Settle();
        new GameObject("level").Add<LevelController>();
        new GameObject("server").Add<ApplicationMonoServer>();
        var result = act();
        var killed = data + "-killed";
        Copy(data, killed);
        world.Close();
        ProcessState.Reset();
        Directory.Delete(data, recursive: true);
        Directory.Move(killed, data);
        return result;
    }

    private static void Copy(string from, string to)
    {
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }

    private GameServer StartServer()
    {
        var started = GameServer.Start(folder: ServerFolder).GetAwaiter().GetResult();
        Environment.SetEnvironmentVariable("LANTERNFALL_SERVER", started.Address);
        return started;
    }

    private void EndServer() => server.DisposeAsync().AsTask().GetAwaiter().GetResult();
}
