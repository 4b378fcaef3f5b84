namespace Lanternfall.Game.Frame;

/// <summary>Advertising. The identifiers of the networks' places come with the remote values.</summary>
public static partial class GameConfig
{
    [Remote("NTPGCSADS")]
    public static int NUMBER_TIME_PLAY_GAME_CAN_SHOW_ADS = 0;

    [Remote("TBTAVIDEO")]
    public static int TIME_BETWEEN_TWO_ADS_VIDEO = 5;

    [Remote("TBTAVIDEO2")]
    public static int TIME_BETWEEN_TWO_ADS_VIDEO_2 = 60;

    /// <summary>A number of starts of the game.</summary>
    [Remote("TPGSCSA")]
    public static int TIME_PLAY_GAME_SHOW_CHANGE_SCREEN_ADS = 2;

    [Remote("TBNAAAOA")]
    [Promised]
    public static int TIME_BETWEEN_NORMAL_ADS_AND_APP_OPEN_ADS = 10;

    [Remote("TIMEWLAOA")]
    [Promised]
    public static int TIME_WAIT_LOAD_APP_OPEN_ADS = 1;

    [Remote("NTSAOD")]
    [Promised]
    public static int NUMBER_TIME_SHOW_APP_OPEN_ADS = 100;

    [Remote("NTPGCSOADS")]
    [Promised]
    public static int NUMBER_TIME_PLAY_GAME_CAN_SHOW_OPEN_ADS = 5;

    [Remote("ISBINGAME")]
    public static int IS_SHOW_BANNER_IN_GAME = 0;

    [Remote("NUMLVSBING")]
    public static int NUM_LEVEL_SHOW_BANNER_IN_GAME = 20;

    [Remote("UBANRIG")]
    public static int USE_BANNER_ADS_NO_REFRESH_IN_GAME = 0;

    [Remote("IECB")]
    [Promised]
    public static int IS_ENABLE_COLLAPSIBLE_BANNER = 1;

    [Remote("ISLDADSSG")]
    [Promised]
    public static int IS_LOAD_ADS_SINGLE = 1;

    [Remote("ISSAWDS")]
    public static int IS_SHOW_ADS_WHEN_DOWNLOAD_SONG = 1;

    [Remote("EBANTB")]
    public static int ENABLE_BANNER_IN_TWO_BRAWLER = 1;

    [Remote("EBANLC2")]
    public static int ENABLE_BANNER_IN_LANDSCAPE_CONTROL_2 = 1;

    [Remote("EBANLC3")]
    public static int ENABLE_BANNER_IN_LANDSCAPE_CONTROL_3 = 1;

    [Remote("ADSVOLUME")]
    public static float AD_NETWORK_ADS_VOLUME = 0.5f;

    [Remote("ADNETAEM")]
    public static int AD_NETWORK_ADS_EXPIRED_MINUTES = 60;

    [Remote("ADSBANNER")]
    public static string AD_NETWORK_BANNER_ID = "";

    [Remote("ADSBANNERNR")]
    public static string AD_NETWORK_BANNER_NO_REFRESH_ID = "";

    [Remote("ADSFULLID")]
    public static string AD_NETWORK_FULL_ID = "";

    [Remote("ADSREWARD")]
    public static string AD_NETWORK_REWARD_ID = "";

    [Remote("ADSREFULL")]
    public static string AD_NETWORK_REWARD_FULL_ID = "";

    [Remote("ADSOPENID")]
    public static string AD_NETWORK_OPEN_ADS_ID = "";

    [Remote("SECONDNETADS")]
    public static string SECOND_NETWORK_ADS_ID = "";

    [Remote("ISGBANNERFU")]
    public static int IS_GET_BANNER_FROM_SECOND_NETWORK = 0;

    [Remote("ISFSUADS")]
    public static int IS_FORCE_SHOW_SECOND_NETWORK_ADS = 0;

    [Remote("ISSHADSPU")]
    public static int IS_SHOW_MY_ADS_POPUP = 1;

    [Remote("UNAB")]
    public static int USE_OWN_ADS_BANNER = 0;

    [Remote("LOCALABE")]
    public static int LOCAL_ADS_BANNER_ENABLE = 1;

    [Remote("CLADSBNHRS")]
    public static int CLOUD_ADS_BANNER_EXPIRED_HOURS = 24;

    [Remote("CLADSBNFEN")]
    public static int CLOUD_ADS_BANNER_FULL_ENABLE = 1;

    [Remote("BICINH")]
    public static int BANNER_IMAGE_CACHE_IN_HOURS = 72;

    [Remote("NTPGTSHBR")]
    public static int NUMBER_TIME_PLAY_GAME_TO_SHOW_BANNER_REWARD = 15;

    [Remote("TOGACB")]
    public static int TIME_OUT_GAME_AFTER_CLICK_BANNER = 10;

    [Remote("GDPRENABLE")]
    [Promised]
    public static float IS_GDPR_ENABLE = 0;
}
