/*
 * Lets remote values replace the advertising settings in GameConfig: how often ads may come, where
 * banners stand and which ids the networks get. LoadAds makes one Take call after another, and
 * they share nothing but GameConfig, so none depends on a line above it. A ref argument needs a
 * field that can be written, so turning one of these into a const, a readonly field or a property
 * breaks the build here.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

/// <summary>Advertising.</summary>
public sealed partial class RemoteConfig
{
    private static void LoadAds()
    {
        Take("NTPGCSADS", ref GameConfig.NUMBER_TIME_PLAY_GAME_CAN_SHOW_ADS);
        // This key and TBTAVIDEO2 are two whole keys with a field each, so a new time for one does
        // not move the other.
        Take("TBTAVIDEO", ref GameConfig.TIME_BETWEEN_TWO_ADS_VIDEO);
        Take("TBTAVIDEO2", ref GameConfig.TIME_BETWEEN_TWO_ADS_VIDEO_2);
        Take("TPGSCSA", ref GameConfig.TIME_PLAY_GAME_SHOW_CHANGE_SCREEN_ADS);
        Take("TBNAAAOA", ref GameConfig.TIME_BETWEEN_NORMAL_ADS_AND_APP_OPEN_ADS);
        Take("TIMEWLAOA", ref GameConfig.TIME_WAIT_LOAD_APP_OPEN_ADS);
        Take("NTSAOD", ref GameConfig.NUMBER_TIME_SHOW_APP_OPEN_ADS);
        Take("NTPGCSOADS", ref GameConfig.NUMBER_TIME_PLAY_GAME_CAN_SHOW_OPEN_ADS);
        Take("ISBINGAME", ref GameConfig.IS_SHOW_BANNER_IN_GAME);
        Take("NUMLVSBING", ref GameConfig.NUM_LEVEL_SHOW_BANNER_IN_GAME);
        Take("UBANRIG", ref GameConfig.USE_BANNER_ADS_NO_REFRESH_IN_GAME);
        Take("IECB", ref GameConfig.IS_ENABLE_COLLAPSIBLE_BANNER);
        Take("ISLDADSSG", ref GameConfig.IS_LOAD_ADS_SINGLE);
        Take("ISSAWDS", ref GameConfig.IS_SHOW_ADS_WHEN_DOWNLOAD_SONG);
        // Two brawler and the two landscape controls have a switch each; a further one needs its
        // own field in GameConfig as well as a line here.
        Take("EBANTB", ref GameConfig.ENABLE_BANNER_IN_TWO_BRAWLER);
        Take("EBANLC2", ref GameConfig.ENABLE_BANNER_IN_LANDSCAPE_CONTROL_2);
        Take("EBANLC3", ref GameConfig.ENABLE_BANNER_IN_LANDSCAPE_CONTROL_3);
        Take("ADSVOLUME", ref GameConfig.AD_NETWORK_ADS_VOLUME);
        Take("ADNETAEM", ref GameConfig.AD_NETWORK_ADS_EXPIRED_MINUTES);
        // ADSBANNERNR begins with this key, so match whole keys when renaming, or the id of the
        // banner without refresh changes along with it.
        Take("ADSBANNER", ref GameConfig.AD_NETWORK_BANNER_ID);
        Take("ADSBANNERNR", ref GameConfig.AD_NETWORK_BANNER_NO_REFRESH_ID);
        Take("ADSFULLID", ref GameConfig.AD_NETWORK_FULL_ID);
        Take("ADSREWARD", ref GameConfig.AD_NETWORK_REWARD_ID);
        Take("ADSREFULL", ref GameConfig.AD_NETWORK_REWARD_FULL_ID);
        Take("ADSOPENID", ref GameConfig.AD_NETWORK_OPEN_ADS_ID);
        Take("SECONDNETADS", ref GameConfig.SECOND_NETWORK_ADS_ID);
        Take("ISGBANNERFU", ref GameConfig.IS_GET_BANNER_FROM_SECOND_NETWORK);
        Take("ISFSUADS", ref GameConfig.IS_FORCE_SHOW_SECOND_NETWORK_ADS);
        Take("ISSHADSPU", ref GameConfig.IS_SHOW_MY_ADS_POPUP);
        Take("UNAB", ref GameConfig.USE_OWN_ADS_BANNER);
        Take("LOCALABE", ref GameConfig.LOCAL_ADS_BANNER_ENABLE);
        Take("CLADSBNHRS", ref GameConfig.CLOUD_ADS_BANNER_EXPIRED_HOURS);
        Take("CLADSBNFEN", ref GameConfig.CLOUD_ADS_BANNER_FULL_ENABLE);
        Take("BICINH", ref GameConfig.BANNER_IMAGE_CACHE_IN_HOURS);
        Take("NTPGTSHBR", ref GameConfig.NUMBER_TIME_PLAY_GAME_TO_SHOW_BANNER_REWARD);
        Take("TOGACB", ref GameConfig.TIME_OUT_GAME_AFTER_CLICK_BANNER);
        Take("GDPRENABLE", ref GameConfig.IS_GDPR_ENABLE);
    }
}
