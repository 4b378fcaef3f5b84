using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Home;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Songs;

/// <summary>Which scene plays the current mode.</summary>
public partial class LevelController
{
    /// <summary>The list of songs has to be made anew when the next scene outside a song begins.</summary>
    public bool needUpdateListSong;

    /// <summary>Whether the list has to be made anew now that this scene begins.</summary>
    public bool CanUpdateListSongInScene(string sceneName) =>
        needUpdateListSong
        && sceneName != SceneController.SCENE_GAME
        && sceneName != SceneController.SCENE_GAME_NOTE_UP
        && sceneName != SceneController.SCENE_GAME_RESULT;

    public static string GetSceneGameName() =>
        ins?.gameMode switch
        {
            null
            or GameMode.FreePlay
            or GameMode.StoryMode
            or GameMode.EventMode
            or GameMode.PracticeFreePlay => SceneController.SCENE_GAME,
            GameMode.Challenge => GetSceneGameChallengeName(),
            GameMode.TilesHopFreePlay => SceneController.SCENE_GAME_TILES_HOP,
            GameMode.FreePlayShottingGame => SceneController.SCENE_GAME_SHOTTING_GAME,
            GameMode.CharacterTest => SceneController.SCENE_GAME_CHARACTER_TEST,
            GameMode.CharacterTestV2 => SceneController.SCENE_GAME_CHARACTER_TEST_V2,
            GameMode.FreePlayNoteUp or GameMode.StoryModeNoteUp =>
                SceneController.SCENE_GAME_NOTE_UP,
            GameMode.TwoBrawler => SceneController.SCENE_GAME_TWO_BRAWLER,
            GameMode.FreePlayLandscape => SceneController.SCENE_GAME_LANDSCAPE,
            GameMode.FreePlayNoteUpLandscape => SceneController.SCENE_GAME_NOTE_UP_LANDSCAPE,
            GameMode.Cloud => SceneController.SCENE_CLOUD_GAME,
            GameMode.Online => SceneController.SCENE_BATTLE,
            var other => SceneController.SCENE_GAME + other,
        };

    /// <summary>Where the player chooses what to play next.</summary>
    public static string GetSceneMenuName() =>
        ins switch
        {
            { gameMode: GameMode.Cloud } when IsBackToEvents => SceneController.SCENE_MODE_SELECT,
            { gameMode: GameMode.Cloud } => GetSceneLobbyName(SceneController.SCENE_CLOUD_SONG),
            { gameMode: GameMode.EventMode } level
                when level.eventService.IsCurrentRegularEvent(level.eventId) =>
                SceneController.SCENE_EVENT_REGULAR,
            _ => SceneController.SCENE_MODE_SELECT,
        };

    /// <summary>A shared song was chosen among the events, where the player goes on.</summary>
    public static bool IsBackToEvents =>
        ModeSelectController.preSubscene == nameof(Destination.Events);

    /// <summary>Where players meet.</summary>
    /// <param name="otherwise">Where to go as long as there is no such place.</param>
    public static string GetSceneLobbyName(string otherwise) =>
        ClosedScenes.IsOpen(World.Current.Scenes, SceneController.SCENE_BATTLE)
            ? SceneController.SCENE_BATTLE
            : otherwise;

    public static string GetSceneGameChallengeName() =>
        ins?.gameModeChallenge switch
        {
            null or GameMode.FreePlay or GameMode.StoryMode => SceneController.SCENE_GAME_CHALLENGE,
            GameMode.TilesHopFreePlay => SceneController.SCENE_GAME_CHALLENGE_TILES_HOP,
            GameMode.FreePlayShottingGame => SceneController.SCENE_GAME_CHALLENGE_SHOOTING_GAME,
            GameMode.FreePlayNoteUp => SceneController.SCENE_GAME_CHALLENGE_NOTE_UP,
            _ => SceneController.SCENE_GAME_CHALLENGE + ins.gameMode,
        };
}
