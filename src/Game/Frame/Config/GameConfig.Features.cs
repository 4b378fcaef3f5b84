namespace Lanternfall.Game.Frame;

/// <summary>Features, modes and rankings.</summary>
public static partial class GameConfig
{
    /// <summary>The values of <see cref="CUSTOM_MAP_OR_SONG_ENABLE"/>.</summary>
    public const int DISABLE_ALL = 0;
    public const int ENABLE_ALL = 1;
    public const int CUSTOM_MAP_ENABLE = 2;
    public const int CUSTOM_SONG_ENABLE = 3;

    [Remote("CUSTOMMOS")]
    public static int CUSTOM_MAP_OR_SONG_ENABLE = ENABLE_ALL;

    [Remote("CHEALTHBARE")]
    public static int CUSTOM_HEALTH_BAR_ENABLE = 1;

    [Remote("CTOUCHEFFE")]
    public static int CUSTOM_TOUCH_EFFECT_ENABLE = 1;

    [Remote("CCOMBOTE")]
    public static int CUSTOM_COMBO_TEXT_ENABLE = 1;

    [Remote("CCTETE")]
    public static int CUSTOM_COMBO_TEXT_EACH_TURN_ENABLE = 1;

    [Remote("CSONGOE")]
    public static int CUSTOM_SONG_OPTION_ENABLE = 0;

    [Remote("CSONGOE2")]
    [Promised]
    public static int CUSTOM_SONG_OPTION_2_ENABLE = 1;

    [Remote("COUNTDOWNSGE")]
    public static int COUNT_DOWN_START_GAME_ENABLE = 1;

    [Remote("EDCHARBTN")]
    public static int ENABLE_DOWNLOAD_CHARACTER_BUTTON = 1;

    [Remote("EDSONGBTN")]
    public static int ENABLE_DOWNLOAD_SONG_BUTTON = 1;

    [Remote("ERSONGIR")]
    public static int ENABLE_RECOMMEND_SONG_IN_RESULT = 1;

    [Remote("SONGMPE")]
    public static int SONG_MUSIC_PREVIEW_ENABLE = 1;

    [Remote("SONGUIC")]
    public static int SONG_UI_CUSTOM = 1;

    [Remote("PRACMODEE")]
    public static int PRACTICE_MODE_ENABLE = 1;

    [Remote("CHARBUILDEN")]
    public static int CHARACTER_BUILDER_ENABLE = 1;

    [Remote("ISSHCHSELEC")]
    [Promised]
    public static int IS_SHOW_CHARCTER_SELECTION = 1;

    [Remote("ISEOM")]
    public static int IS_ENABLE_ONLINE_MODE = 0;

    [Remote("IENSLE")]
    public static int IS_ENABLE_SONG_LEADERBOARD = 1;

    [Remote("REPLDLGTYPE")]
    public static int REPLAY_DIALOG_TYPE = 0;

    [Remote("EINTROTEXT")]
    public static int ENABLE_INTRO_TEXT = 1;

    [Remote("IGTSGIFT")]
    public static int IS_GO_TO_SCENE_GAME_IN_FIRST_TIME = 1;

    /// <summary>The song that the very first start opens, if the catalogue has it.</summary>
    [Remote("TUTOSID")]
    public static string TUTORIAL_SONG_ID = "";

    [Remote("LMODIS")]
    public static string LIST_MOD_ID_SORTED = "";

    [Promised]
    public static int NUMBER_TIME_PLAY_GAME_TO_LOGIN_GS = 1;

    /// <summary>The number at the end of a scene's name, as is the next one.</summary>
    [Remote("MODESELECT3")]
    public static int MODE_SELECT_3 = 5;

    [Remote("GAME_RESULT")]
    public static int GAME_RESULT = 0;

    [Remote("TBMUW")]
    public static int TWO_BRAWLER_MODE_UNLOCK_WEEK = 0;

    [Remote("NUMUW")]
    public static int NODE_UP_MODE_UNLOCK_WEEk = 0;

    [Remote("CHMUW")]
    public static int CHALLENGE_UNLOCK_WEEK = 0;

    [Remote("THMUW")]
    public static int TILES_HOP_MODE_UNLOCK_WEEK = 0;

    [Remote("SGMUW")]
    public static int SHOTTING_GAME_MODE_UNLOCK_WEEK = 0;

    [Remote("CTMUW")]
    public static int CHARACTER_TEST_MODE_UNLOCK_WEEK = -1;

    public static int TOP_PLAYER_IN_LEADERBOARD = 100;
    public static int NUM_PLAYER_IN_LEADERBOARD_BEFORE = 2;

    [Remote("PPRANKINGE")]
    public static int PP_RANKING_ENABLE = 1;
    public static int TOP_PP_EACH_PLAYER = 25;

    [Remote("TOPPPR")]
    public static int TOP_PLAYER_PP_RANKING = 100;

    [Remote("TOTALPPR")]
    public static int TOTAL_PLAYER_PP_RANKING = 1000;

    [Remote("NUMPPPB")]
    public static int NUM_PLAYER_PP_BEFORE = 2;

    [Remote("TOPPPCSP")]
    public static int TOP_PERCENT_PLAYER_CAN_SUBMIT_PP = 10;

    [Remote("MAXPPRE")]
    public static float MAX_PP_RATIO_EASY = 0.5f;

    [Remote("MAXPPRN")]
    public static float MAX_PP_RATIO_NORMAL = 1.5f;

    [Remote("MAXPPRH")]
    public static float MAX_PP_RATIO_HARD = 2;

    [Remote("MAXPPRHE")]
    public static float MAX_PP_RATIO_HELL = 3;
}
