using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Food;

/// <summary>The scene of a whole run: a kitchen at midnight, and under it the lanes of every song.</summary>
public static class FoodScene
{
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_GAME + GameMode.Food,
        Build,
        Orientation: null,
        SongReading.Run
    );

    private static void Build(Scene scene)
    {
        var game = new FoodGameController { listFoodDefault = Treats.All() };
        GameScene.Build(
            game,
            root =>
            {
                // The kitchen is the stage, and lies on the screen itself.
                game.mapCamera!.GameObject.SetActive(false);
                RestingLanes.Add(root, LaneTemplate.Places, isRising: false);
                PlayingHud.Add(game, new FoodGameUI());
                game.gameUI!.Get<TutorialController>()?.Destroy();
                KitchenLook.Add(game);
            },
            new FoodMusicController()
        );
    }
}
