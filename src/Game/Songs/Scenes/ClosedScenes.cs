using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Songs;

/// <summary>
/// Places that the game names and that nobody has opened yet: a door with a way back, so that no way ends in the dark. Whoever
/// builds such a scene defines it before these.
/// </summary>
internal static class ClosedScenes
{
    private static readonly string[] Names =
    [
        SceneController.SCENE_MODE_SELECT,
        SceneController.SCENE_GAME,
        SceneController.SCENE_GAME_LANDSCAPE,
        SceneController.SCENE_GAME_NOTE_UP,
        SceneController.SCENE_GAME_NOTE_UP_LANDSCAPE,
        SceneController.SCENE_GAME_TWO_BRAWLER,
        SceneController.SCENE_GAME_CHALLENGE,
        SceneController.SCENE_GAME_CHALLENGE_NOTE_UP,
        SceneController.SCENE_GAME_CHALLENGE_TILES_HOP,
        SceneController.SCENE_GAME_CHALLENGE_SHOOTING_GAME,
        SceneController.SCENE_GAME_TILES_HOP,
        SceneController.SCENE_GAME_SHOTTING_GAME,
        SceneController.SCENE_GAME_CHARACTER_TEST,
        SceneController.SCENE_GAME_CHARACTER_TEST_V2,
        SceneController.SCENE_GAME_RESULT,
        SceneController.SCENE_CHALLENGE_GAME_RESULT,
        SceneController.SCENE_TWO_BRAWLER_GAME_RESULT,
        SceneController.SCENE_FOOD_GAME_RESULT,
        SceneController.SCENE_LEADERBOARD,
        SceneController.SCENE_EVENT_REGULAR,
        SceneController.SCENE_CLOUD_GAME,
        SceneController.SCENE_BATTLE,
        SceneController.SCENE_GAME_BATTLE,
        SceneController.SCENE_LEVEL_SELECT,
    ];

    public static void Define(SceneDirector scenes)
    {
        foreach (var name in Names)
            if (!scenes.Knows(name))
                scenes.Define(new SceneDefinition(name, Build));
    }

    /// <summary>Whether somebody has built the place, so that a way there is worth showing.</summary>
    public static bool IsOpen(SceneDirector scenes, string name) =>
        scenes.DefinitionOf(name) is { } scene && scene.Build != Build;

    private static void Build(Scene scene)
    {
        Screens.AddCamera();
        var canvas = Screens.AddCanvas("Closed");
        canvas.AddNight();
        var door = new GameObject("SceneController").Add<ClosedDoor>();
        var note = canvas.SafeArea().AddPopup(Icon.Moon, Skin.Violet);
        note.AddText("Still asleep", TextStyle.Subject, 300, 0.5f);
        note.AddButton("Home", Popups.Answer, Skin.Amber).Clicked.Bind(door.GoHome);
    }

    private sealed class ClosedDoor : SceneController
    {
        public void GoHome() => ChangeScene(SCENE_HOME);

        protected override void OnFirstFrame()
        {
            base.OnFirstFrame();
            SceneLoading.Instance.EndLoading();
        }
    }
}
