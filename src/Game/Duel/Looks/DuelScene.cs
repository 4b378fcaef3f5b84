using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Duel;

/// <summary>
/// The scene in which two play against each other. In an upright window their lanes have all of it; in a wide one they stand
/// <see cref="SideBySide"/>.
/// </summary>
public static class DuelScene
{
    public static readonly SceneDefinition Definition = new(
        SceneController.SCENE_GAME_TWO_BRAWLER,
        Build,
        Orientation: null,
        SongReading.Run
    );

    /// <summary>Notes set out behind the ribbon, this far on the other side of the middle.</summary>
    private const float Start = 0.6f;

    /// <summary>Larger than any window.</summary>
    private const float MaskSize = 60;

    /// <summary>Who has come here with a finger plays with fingers, and then the screen lies between the players.</summary>
    private static void Build(Scene scene)
    {
        var game = new TwoBrawlerGameController
        {
            isTwoBrawlerMode = true,
            isFaceToFace = scene.World.Input.Touches.AreFingers,
        };
        GameScene.Build(
            game,
            root =>
            {
                // The stage plays on for its singers, even where the lanes cover it.
                game.mapCamera!.GameObject.SetActive(game.IsWide);
                if (game.IsWide)
                    game.aside = SideBySide.Add(game);
                AddUpperHalf(game, root);
                DuelHud.Add(game);
            }
        );
    }

    private static void AddUpperHalf(TwoBrawlerGameController game, GameObject root)
    {
        foreach (var start in game.defaulBoxPos)
            start.LocalPosition = start.LocalPosition with { Y = Start };
        game.boxsContainer2 = new GameObject("upper notes", root);
        game.defaulBoxPos2 =
        [
            .. LaneTemplate.Places.Select(
                // Whoever sees them from the other side has the first one at his left too.
                (x, lane) =>
                    GameScene.AddPoint(
                        root,
                        "upper lane " + lane,
                        new(game.IsWide ? -x : x, -Start)
                    )
            ),
        ];
        game.bottom2Transform = GameScene.AddPoint(
            root,
            "upper end",
            -game.bottom1Transform.LocalPosition
        );
        var half = GameScene.AddPoint(root, "upper half", new(0, MaskSize / 2));
        half.GameObject.Add(new SpriteMask { size = new(MaskSize) });
    }
}
