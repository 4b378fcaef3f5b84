/*
 * Holds the names by which scenes are loaded and recognised. SongScenes picks among them for the
 * present song, and SetScreenOrientation compares against one of them. SubSceneKeyOf also builds a
 * stored key from the active scene's name, so renaming a scene loses which of its screens was left
 * open.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Songs;

/// <summary>Leads one scene of the game.</summary>
public partial class SceneController : Component
{
    public static readonly string SCENE_HOME = "Home";
    /// <summary>
    /// The suffix comes from the configuration, and the stored key of the open screen changes with
    /// it.
    /// </summary>
    public static readonly string SCENE_MODE_SELECT = "ModeSelect" + GameConfig.MODE_SELECT_3;
    public static readonly string SCENE_GAME = "Game";
    /// <summary>
    /// SetScreenOrientation turns the screen to landscape when it is given exactly this name.
    /// </summary>
    public static readonly string SCENE_GAME_LANDSCAPE = "GameLandscape";
    public static readonly string SCENE_GAME_NOTE_UP = "GameDownToUp";
    public static readonly string SCENE_GAME_NOTE_UP_LANDSCAPE = "GameDownToUpLandscape";
    public static readonly string SCENE_GAME_TWO_BRAWLER = "GameTwoBrawler";
    /// <summary>
    /// Also a stem: SongScenes.Challenge appends the present mode to it when the way of playing
    /// names no challenge scene.
    /// </summary>
    public static readonly string SCENE_GAME_CHALLENGE = "GameChallenge";
    public static readonly string SCENE_GAME_TILES_HOP = "TilesHopGame";
    public static readonly string SCENE_GAME_SHOTTING_GAME = "ShottingGame";
    public static readonly string SCENE_GAME_CHARACTER_TEST = "GameCharTestSimulator";
    public static readonly string SCENE_SELECT_CHARACTER = "SelectCharacter";
    /// <summary>
    /// Below 1 there is no suffix: 0 gives "GameResult", 2 gives "GameResult2".
    /// </summary>
    public static readonly string SCENE_GAME_RESULT =
        "GameResult" + (GameConfig.GAME_RESULT < 1 ? "" : GameConfig.GAME_RESULT);
    public static readonly string SCENE_CHALLENGE_GAME_RESULT = "ChallengeGameResult";
    public static readonly string SCENE_LEADERBOARD = "Leaderboard";
    public static readonly string SCENE_TWO_BRAWLER_GAME_RESULT = "TwoBrawlerGameResult";
    public static readonly string SCENE_GAME_CHALLENGE_NOTE_UP = "GameChallengeDownToUp";
    public static readonly string SCENE_GAME_CHALLENGE_TILES_HOP = "GameChallengeTilesHop";
    public static readonly string SCENE_GAME_CHALLENGE_SHOOTING_GAME = "GameChallengeShooting";
    public static readonly string SCENE_FOOD_GAME_RESULT = "GameResultFood";
    public static readonly string SCENE_GAME_CHARACTER_TEST_V2 = "GameCharTestSimulatorV2";
    public static readonly string SCENE_EVENT_REGULAR = "EventRegular";
    /// <summary>
    /// The way back from a shared song, unless it was chosen among the events or the battle scene
    /// is open.
    /// </summary>
    public static readonly string SCENE_CLOUD_SONG = "CloudSong";
    public static readonly string SCENE_CLOUD_GAME = "CloudGame";
    public static readonly string SCENE_BATTLE = "Battle";
    public static readonly string SCENE_GAME_BATTLE = "BattleGame";
    public static readonly string SCENE_LEVEL_SELECT = "LevelSelect";

    /// <summary>Whether a tapped banner rewards the player there.</summary>
    public static bool IsSceneCanGetRewardFromBannerAd(string name) =>
        GameModes.HasBannerReward(name);
}
