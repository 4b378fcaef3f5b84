/*
 * Answers questions about gameMode: which family of modes it belongs to, what it allows and which
 * scene plays it. Nothing here changes state, so the answers follow gameMode as soon as another
 * method sets it.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Selection;

/// <summary>What the current mode means for a song.</summary>
public partial class LevelController
{
    /// <summary>
    /// The note-up story counts as story here, though GetSceneGameName gives it a scene of its own.
    /// </summary>
    public bool IsStoryMode() => gameMode is GameMode.StoryMode or GameMode.StoryModeNoteUp;

    public bool IsEventMode() => gameMode == GameMode.EventMode;

    public bool IsPracticeMode() => gameMode == GameMode.PracticeFreePlay;

    /// <summary>The player may put another song's music and chart on the stage.</summary>
    public bool CanCustomMusicSong() => !IsStoryMode() && gameMode != GameMode.Challenge;

    /// <summary>
    /// Without a controller the switch gets null and ends in the last case, the ordinary game
    /// scene. Story, event, practice and challenge modes end there too, so a new mode needs a case
    /// only if it has its own scene. The scene for Food is the ordinary name with "Food" added.
    /// </summary>
    public static string GetSceneGameName() =>
        ins?.gameMode switch
        {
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
            GameMode.Food => SceneController.SCENE_GAME + GameMode.Food,
            _ => SceneController.SCENE_GAME,
        };
}
