/*
 * Checks who is let into the lobby and what is shown to those who are not. Doorkeeper answers the
 * version check with a chosen advice or with failure, and the lobby opens the search button or one
 * of the door's popups. One test uses a real game server instead, because it is about a device id
 * that the server knows with a different key. The last ones follow the ways out, to training and
 * home.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Battles;

public sealed class LobbyDoorTests : LobbyTest
{
    private readonly Doorkeeper server = new();

    /// <summary>
    /// The base constructor has already created the ApplicationMonoServer, so here only its server
    /// is exchanged. This has to happen before a lobby opens and asks for the version.
    /// </summary>
    public LobbyDoorTests() => ApplicationMonoServer.Instance!.Server = server;

    /// <summary>
    /// The two known words keep the player out. The capital letter in the third case shows that the
    /// comparison is exact, and any advice that is not recognised lets him in.
    /// </summary>
    [Theory]
    [InlineData("flexible", false)]
    [InlineData("immediate", false)]
    [InlineData("Immediate", true)]
    [InlineData("", true)]
    public void OnlyNewGamesComeIn(string advice, bool isNew)
    {
        server.advice = advice;
        OpenLobby();
        Assert.Equal(isNew, Lobby.findBattleBtn.IsActive);
        Assert.Equal(!isNew, Lobby.door.updatePopup.IsActive);
    }

    [Fact]
    public void ASilentServerCanBeAskedAgain()
    {
        OpenLobby();
        Assert.True(Lobby.door.offlinePopup.IsActive);
        Assert.False(Lobby.gUnlockByCoin.IsActive);
        // An empty advice, unlike null, is an answer, so the second Enter succeeds and must also
        // take the popup away.
        server.advice = "";
        Lobby.Enter();
        Play();
        Assert.False(Lobby.door.offlinePopup.IsActive);
        Assert.True(Lobby.findBattleBtn.IsActive);
    }

    [Fact]
    public async Task WhomTheServerKnowsFromAnotherDeviceCanBeginAnew()
    {
        await using var online = await GameServer.Start();
        var (host, id) = (Level, World.Data.DeviceId);
        Player? player = null;
        // Makes the server know this device id with another key. The device's own key then no
        // longer fits, which is what makes it a stranger.
        Meet("another key").GetPlayer(new(), known => player = known, null);
        PlayUntil(() => player != null);

        Meet(World.Data.DeviceKey);
        OpenLobby();
        PlayUntil(() => Lobby.door.strangerPopup.IsActive);
        Lobby.BeginAnew();
        Assert.NotEqual(id, World.Data.DeviceId);
        // A BattleServer takes its identity when it is made, so the new device id needs a new one.
        Meet(World.Data.DeviceKey);
        PlayUntil(() => Lobby.findBattleBtn.IsActive);

        BattleServer Meet(string key)
        {
            var server = new BattleServer(
                host,
                online.Address + "/battles",
                "",
                new OnlineIdentity(World.Data.DeviceId, key)
            );
            ApplicationMonoServer.Instance!.Server = server;
            return server;
        }

        void PlayUntil(Func<bool> condition)
        {
            // The server is real and answers in its own time, so each round waits briefly for an
            // answer before playing on. The bound turns a missing answer into a failed test
            // instead of an endless one.
            for (int i = 0; i < 2000 && !condition(); i++)
            {
                World.Web.Answers.Wait(10);
                Play();
            }
            Assert.True(condition());
        }
    }

    [Fact]
    public void WhoeverIsNotLetInCanTrain()
    {
        World.Scenes.Define(new SceneDefinition(SceneController.SCENE_LEVEL_SELECT, _ => { }));
        OpenLobby();
        Lobby.door.GoToTrainingScene();
        Play(60);
        Assert.Equal(SceneController.SCENE_LEVEL_SELECT, World.Scenes.Active.Name);
        Assert.True(Battle.IsOfflinePlayer);
    }

    [Fact]
    public void WhoeverHasTurnedBackCannotTrainToo()
    {
        World.Scenes.Define(new SceneDefinition(SceneController.SCENE_MODE_SELECT, _ => { }));
        OpenLobby();
        // The order matters: home was chosen first, so the later tap on training must neither
        // change the target nor leave a second loading screen behind.
        Lobby.OnHomeButtonClicked();
        Lobby.OnTrainingButtonClicked();
        Play(100);
        Assert.Equal(SceneController.SCENE_MODE_SELECT, World.Scenes.Active.Name);
        Assert.Empty(World.FindAll<AlphaLoading>());
    }

    private sealed class Doorkeeper : MockApplicationServer
    {
        /// <summary>None for silence.</summary>
        public string? advice;

        public override void CheckGameVersion(
            Action<GameVersionResponse>? onSuccess,
            Action? onFailed
        )
        {
            if (advice == null)
                onFailed?.Invoke();
            else
                onSuccess?.Invoke(new() { updateOption = advice });
        }
    }
}
