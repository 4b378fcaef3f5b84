namespace Lanternfall.Game.Frame;

/// <summary>Features, modes and rankings.</summary>
public static partial class GameConfig
{
    /// <summary>The values of <see cref="CUSTOM_MAP_OR_SONG_ENABLE"/>.</summary>
    public const int DISABLE_ALL = 0;
    public const int ENABLE_ALL = 1;
    public const int CUSTOM_MAP_ENABLE = 2;
    public const int CUSTOM_SONG_ENABLE = 3;

    public static int CUSTOM_MAP_OR_SONG_ENABLE = ENABLE_ALL;
    public static int CUSTOM_HEALTH_BAR_ENABLE = 1;
    public static int CUSTOM_TOUCH_EFFECT_ENABLE = 1;
    public static int CUSTOM_COMBO_TEXT_ENABLE = 1;
    public static int CUSTOM_COMBO_TEXT_EACH_TURN_ENABLE = 1;
    public static int CUSTOM_SONG_OPTION_ENABLE = 0;
    public static int CUSTOM_SONG_OPTION_2_ENABLE = 1;
    public static int COUNT_DOWN_START_GAME_ENABLE = 1;
    public static int ENABLE_DOWNLOAD_CHARACTER_BUTTON = 1;
    public static int ENABLE_DOWNLOAD_SONG_BUTTON = 1;
    public static int ENABLE_RECOMMEND_SONG_IN_RESULT = 1;
    public static int SONG_MUSIC_PREVIEW_ENABLE = 1;
    public static int SONG_UI_CUSTOM = 1;
    public static int PRACTICE_MODE_ENABLE = 1;
    public static int CHARACTER_BUILDER_ENABLE = 1;
    public static int IS_SHOW_CHARCTER_SELECTION = 1;
    public static int IS_ENABLE_ONLINE_MODE = 0;
    public static int IS_ENABLE_SONG_LEADERBOARD = 1;
    public static int REPLAY_DIALOG_TYPE = 0;
    public static int ENABLE_INTRO_TEXT = 1;
    public static int IS_GO_TO_SCENE_GAME_IN_FIRST_TIME = 1;

    /// <summary>The song that the very first start opens, if the catalogue has it.</summary>
    public static string TUTORIAL_SONG_ID = "";
    public static string LIST_MOD_ID_SORTED = "";
    public static int NUMBER_TIME_PLAY_GAME_TO_LOGIN_GS = 1;

    /// <summary>The number at the end of a scene's name, as is the next one.</summary>
    public static int MODE_SELECT_3 = 5;
    public static int GAME_RESULT = 0;

    public static int TWO_BRAWLER_MODE_UNLOCK_WEEK = 0;
    public static int NODE_UP_MODE_UNLOCK_WEEk = 0;
    public static int CHALLENGE_UNLOCK_WEEK = 0;
    public static int TILES_HOP_MODE_UNLOCK_WEEK = 0;
    public static int SHOTTING_GAME_MODE_UNLOCK_WEEK = 0;
    public static int CHARACTER_TEST_MODE_UNLOCK_WEEK = -1;

    public static int TOP_PLAYER_IN_LEADERBOARD = 100;
    public static int NUM_PLAYER_IN_LEADERBOARD_BEFORE = 2;
    public static int PP_RANKING_ENABLE = 1;
    public static int TOP_PP_EACH_PLAYER = 25;
    public static int TOP_PLAYER_PP_RANKING = 100;
    public static int TOTAL_PLAYER_PP_RANKING = 1000;
    public static int NUM_PLAYER_PP_BEFORE = 2;
    public static int TOP_PERCENT_PLAYER_CAN_SUBMIT_PP = 10;
    public static float MAX_PP_RATIO_EASY = 0.5f;
    public static float MAX_PP_RATIO_NORMAL = 1.5f;
    public static float MAX_PP_RATIO_HARD = 2;
    public static float MAX_PP_RATIO_HELL = 3;
}
