using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Simulator;

/// <summary>
/// A lantern tries its voice. Four pads are its footlights: whichever is pressed, the next note sounds and colours the singer.
/// </summary>
public static class SimulatorScene
{
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_GAME_CHARACTER_TEST,
        Build,
        Prepare: SongReading.Run
    );

    private static void Build(Scene scene)
    {
        var game = new CharacterTestSimulatorGameController();
        GameScene.Build(
            game,
            _ =>
            {
                // The singer stands between the lanes: one camera sees them all.
                game.mapCamera!.GameObject.SetActive(false);
                game.mapData = SimulatorStage.Add(game);
                SimulatorHud.Add(game);
            },
            new CharacterSimulatorMusicController()
        );
    }
}
