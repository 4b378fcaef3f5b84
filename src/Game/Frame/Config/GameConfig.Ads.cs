namespace Lanternfall.Game.Frame;

/// <summary>Advertising. The identifiers of the networks' places come with the remote values.</summary>
public static partial class GameConfig
{
    public static int NUMBER_TIME_PLAY_GAME_CAN_SHOW_ADS = 0;
    public static int TIME_BETWEEN_TWO_ADS_VIDEO = 5;
    public static int TIME_BETWEEN_TWO_ADS_VIDEO_2 = 60;

    /// <summary>A number of starts of the game.</summary>
    public static int TIME_PLAY_GAME_SHOW_CHANGE_SCREEN_ADS = 2;
    public static int TIME_BETWEEN_NORMAL_ADS_AND_APP_OPEN_ADS = 10;
    public static int TIME_WAIT_LOAD_APP_OPEN_ADS = 1;
    public static int NUMBER_TIME_SHOW_APP_OPEN_ADS = 100;
    public static int NUMBER_TIME_PLAY_GAME_CAN_SHOW_OPEN_ADS = 5;
    public static int IS_SHOW_BANNER_IN_GAME = 0;
    public static int NUM_LEVEL_SHOW_BANNER_IN_GAME = 20;
    public static int USE_BANNER_ADS_NO_REFRESH_IN_GAME = 0;
    public static int IS_ENABLE_COLLAPSIBLE_BANNER = 1;
    public static int IS_LOAD_ADS_SINGLE = 1;
    public static int IS_SHOW_ADS_WHEN_DOWNLOAD_SONG = 1;
    public static int ENABLE_BANNER_IN_TWO_BRAWLER = 1;
    public static int ENABLE_BANNER_IN_LANDSCAPE_CONTROL_2 = 1;
    public static int ENABLE_BANNER_IN_LANDSCAPE_CONTROL_3 = 1;
    public static float AD_NETWORK_ADS_VOLUME = 0.5f;
    public static int AD_NETWORK_ADS_EXPIRED_MINUTES = 60;
    public static string AD_NETWORK_BANNER_ID = "";
    public static string AD_NETWORK_BANNER_NO_REFRESH_ID = "";
    public static string AD_NETWORK_FULL_ID = "";
    public static string AD_NETWORK_REWARD_ID = "";
    public static string AD_NETWORK_REWARD_FULL_ID = "";
    public static string AD_NETWORK_OPEN_ADS_ID = "";
    public static string SECOND_NETWORK_ADS_ID = "";
    public static int IS_GET_BANNER_FROM_SECOND_NETWORK = 0;
    public static int IS_FORCE_SHOW_SECOND_NETWORK_ADS = 0;
    public static int IS_SHOW_MY_ADS_POPUP = 1;
    public static int USE_OWN_ADS_BANNER = 0;
    public static int LOCAL_ADS_BANNER_ENABLE = 1;
    public static int CLOUD_ADS_BANNER_EXPIRED_HOURS = 24;
    public static int CLOUD_ADS_BANNER_FULL_ENABLE = 1;
    public static int BANNER_IMAGE_CACHE_IN_HOURS = 72;
    public static int NUMBER_TIME_PLAY_GAME_TO_SHOW_BANNER_REWARD = 15;
    public static int TIME_OUT_GAME_AFTER_CLICK_BANNER = 10;
    public static float IS_GDPR_ENABLE = 0;
}
