/*
 * Defines the battle scene by what it reads beforehand and how it is built. Read preloads sounds
 * and pictures and passes on the steps of SongReading, while Build gives a new
 * BattleGameController to the common GameScene and adds lanes, timers and HUD to its root.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Battles;

/// <summary>The scene in which a battle is sung. Who meets whom is in the <see cref="Online.BattleGameConfiguration"/>.</summary>
public static class BattleScene
{
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_GAME_BATTLE,
        Build,
        Orientation: null,
        Read
    );

    /// <summary>
    /// Has no yield of its own, so the preloads are requested at the call, before the first step of
    /// the song's reading.
    /// </summary>
    private static IEnumerable<float> Read(World world)
    {
        world.Resources.Preload<AudioClip>("Audio/battleWon", "Audio/battleLost", "Audio/loss_sfx");
        // Behind its end.
        world.Resources.Preload<Sprite>(WeekPlaces.Pictures);
        return SongReading.Run(world);
    }

    private static void Build(Scene scene)
    {
        var game = new BattleGameController();
        GameScene.Build(
            game,
            root =>
            {
                RestingLanes.Add(root, LaneTemplate.Places, isRising: false);
                game.timerController = root.Add<TimerController>();
                BattleHud.Add(game);
            }
        );
    }
}
