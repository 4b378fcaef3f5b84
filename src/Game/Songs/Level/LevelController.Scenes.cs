using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Songs;

/// <summary>Which scene plays the current mode.</summary>
public partial class LevelController
{
    public static string GetSceneGameName() =>
        ins?.gameMode == GameMode.Challenge
            ? GetSceneGameChallengeName()
            : GameModes.Of(ins?.gameMode ?? GameMode.FreePlay).Scene.Name;

    /// <summary>The song that is chosen is being played, or about to be. Battles begin in their lobby.</summary>
    public static bool IsInSong =>
        ins is { gameMode: not GameMode.Online }
        && World.Current.Scenes.Active.Name == GetSceneGameName();

    /// <summary>Where the player chooses what to play next.</summary>
    public static string GetSceneMenuName() =>
        ins switch
        {
            { gameMode: GameMode.Cloud } when IsBackToEvents => SceneController.SCENE_MODE_SELECT,
            { gameMode: GameMode.Cloud } => GetSceneLobbyName(SceneController.SCENE_CLOUD_SONG),
            { gameMode: GameMode.CharacterTest } => SceneController.SCENE_SELECT_CHARACTER,
            { gameMode: GameMode.EventMode } level
                when level.eventService.IsCurrentRegularEvent(level.eventId) =>
                SceneController.SCENE_EVENT_REGULAR,
            _ => SceneController.SCENE_MODE_SELECT,
        };

    /// <summary>A shared song was chosen among the events, where the player goes on.</summary>
    public static bool IsBackToEvents => ins?.start.BackTo == nameof(Destination.Events);

    /// <summary>Where players meet.</summary>
    /// <param name="otherwise">Where to go as long as there is no such place.</param>
    public static string GetSceneLobbyName(string otherwise) =>
        ClosedScenes.IsOpen(World.Current.Scenes, SceneController.SCENE_BATTLE)
            ? SceneController.SCENE_BATTLE
            : otherwise;

    public static string GetSceneGameChallengeName()
    {
        var scene = GameModes.Of(ins?.gameModeChallenge ?? GameMode.FreePlay).Challenge;
        return scene?.Name ?? SceneController.SCENE_GAME_CHALLENGE + ins?.gameMode;
    }
}
