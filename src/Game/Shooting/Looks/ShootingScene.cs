/*
 * Defines the two scenes of the shooting mode, the ordinary song and the challenge. Both load
 * through Read and are put together by Build, each with a controller of its own; the challenge
 * goes through BuildChallenge, which adds its extras after Build.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Shooting;

/// <summary>The scenes in which notes are hit with a light.</summary>
public static class ShootingScene
{
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_GAME_SHOTTING_GAME,
        _ => Build(new ShottingGameController()),
        Orientation: null,
        Read
    );

    public static readonly SceneDefinition Challenge = new(
        SceneController.SCENE_GAME_CHALLENGE_SHOOTING_GAME,
        _ => BuildChallenge(new ShootingChallengeGameController()),
        Orientation: null,
        Read
    );

    private static IEnumerable<float> Read(World world)
    {
        // Read does not yield, so the preload is asked for at the call itself, before the reading
        // of the song is set going.
        world.Resources.Preload<Engine.Drawing.SpriteSheet>("pictures/contraptions");
        return SongReading.Run(world);
    }

    private static void BuildChallenge(ShottingGameController game)
    {
        Build(game);
        // Comes after Build, since it adds to the game that Build has set up.
        GameScene.MakeChallenge(game, game.Theatre());
    }

    private static void Build(ShottingGameController game) =>
        GameScene.Build(
            game,
            root =>
            {
                ShootingField.Add(game, root);
                ShootingHud.Add(game);
                LuckTemplates.Add(root);
            }
        );
}
