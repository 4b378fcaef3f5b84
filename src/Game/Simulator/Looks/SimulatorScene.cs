using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Simulator;

/// <summary>
/// A lantern tries its voice. Four pads are its footlights: whichever is pressed, the next note sounds and colours the singer.
/// </summary>
public static class SimulatorScene
{
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_GAME_CHARACTER_TEST,
        Build,
        Orientation: null,
        Read
    );

    private static IEnumerable<float> Read(World world)
    {
        if (world.Screen.WindowOrientation == ScreenOrientation.Landscape)
            world.Resources.Preload<Template>(SimulatorStage.Theatre);
        return SongReading.Run(world);
    }

    private static void Build(Scene scene)
    {
        var game = new CharacterTestSimulatorGameController();
        GameScene.Build(
            game,
            _ =>
            {
                // In an upright window the singer stands between the lanes: one camera sees them all.
                game.mapCamera!.GameObject.SetActive(game.IsWide);
                game.mapData = SimulatorStage.Add(game);
                SimulatorHud.Add(game);
            },
            new CharacterSimulatorMusicController()
        );
    }
}
