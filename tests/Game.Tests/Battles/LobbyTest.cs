using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Tests.Sound;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Selection;

namespace Lanternfall.Game.Tests.Battles;

/// <summary>Has the lobby with the server that is built in, and behind it a battle that does nothing.</summary>
public abstract class LobbyTest : MenuTest
{
    protected LobbyTest()
    {
        World.Resources.Put("Audio/battleTheme", TestClips.Silence(1));
        World.Scenes.Define(LobbyScene.Definition);
        World.Scenes.Define(new SceneDefinition(SceneController.SCENE_GAME_BATTLE, _ => { }));
        GameConfig.IS_ENABLE_ONLINE_MODE = 1;
        new GameObject("server").Add(
            new ApplicationMonoServer { Server = new MockApplicationServer() }
        );
        Level.GameObject.KeepAcrossScenes();
        Catalogue("m/one: a", "m/two: b c", "m/three: d", "m/four: e f");
    }

    protected static BattleGameConfiguration Battle => BattleGameConfiguration.Instance;

    internal BattleController Lobby => Find<BattleController>();

    internal CustomBattleController Setup => Lobby.customBattleController;

    /// <summary>As on a later visit: the server has told who plays.</summary>
    protected static void PlayerHas(int trophies) =>
        Battle.Player = new Player { playerTrophy = new PlayerTrophy { totalTrophy = trophies } };

    protected void OpenLobby()
    {
        World.Scenes.Load(SceneController.SCENE_BATTLE);
        Play(3);
    }
}
