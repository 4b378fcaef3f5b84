/*
 * Hands the fields of GameConfig that hold addresses and download settings to Take, one key to one
 * field. LoadAddresses passes each by reference, so Take can read the value that is there and put
 * another in its place. No key or field comes twice here, so the lines can stand in any order.
 * LoadNewConfig goes by the RemoteAttribute of a field and not by this list.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

/// <summary>Where content, songs and pages come from.</summary>
public sealed partial class RemoteConfig
{
    private static void LoadAddresses()
    {
        // The compiler checks the field but not the key, so a misspelt key still builds and just
        // asks for another value.
        Take("NOTCU", ref GameConfig.NOTE_CLOUD_URL);
        Take("HEACU", ref GameConfig.HEALTHBAR_CLOUD_URL);
        Take("TOUEU", ref GameConfig.TOUCH_EFFECT_CLOUD_URL);
        Take("CBTCU", ref GameConfig.COMBO_TEXT_EFFECT_CLOUD_URL);
        Take("CDSGCU", ref GameConfig.COUNT_DOWN_START_GAME_CLOUD_URL);
        Take("CBTETCU", ref GameConfig.COMBO_TEXT_EACH_TURN_CLOUD_URL);
        Take("CCHARACU", ref GameConfig.CUSTOM_CHARACTER_CLOUD_URL);
        Take("ETLSDA", ref GameConfig.ENABLE_TO_LOAD_SONG_DATA_ADS);
        Take("SONGDTAURL", ref GameConfig.SONG_DATA_ADS_URL);
        Take("DSONGATU", ref GameConfig.DEFAULT_SONG_ADS_TARGET_URL);
        Take("NHEXSONG", ref GameConfig.NUM_HOUR_EXPIRE_SONGDATA);
        Take("NHEDD", ref GameConfig.NUM_HOUR_EXPIRE_DOWNLOAD_DATA);
        Take("TIMEWDTCS", ref GameConfig.TIME_WAIT_DOWNLOAD_TO_CHANGE_SERVER);
        Take("ISUSEBSER", ref GameConfig.IS_USE_BACKUP_SERVER);
        Take("DOWNWEEKE", ref GameConfig.DOWNLOAD_WEEK_ENABLE);
        Take("EGABL", ref GameConfig.ENABLE_GOOGLE_ASSET_BUNDLE);
        Take("GABDG", ref GameConfig.GOOGLE_ASSET_BUNDLE_DEBUG_1);
        Take("CSDISU", ref GameConfig.DISCORD_URL);
        Take("CSFBU", ref GameConfig.FACEBOOK_URL);
        Take("CSYTU", ref GameConfig.YOUTUBE_URL);
        Take("CSTTU", ref GameConfig.TIKTOK_URL);
        Take("CREDITURL", ref GameConfig.CREDIT_URL);
        Take("POLICYURL", ref GameConfig.PRIVACY_POLICY_URL);
        Take("PPRANKINGHU", ref GameConfig.PP_RANKING_HELP_URL);
        Take("FEHURL", ref GameConfig.FARMING_EVENT_HELP_URL);
        Take("PPRHEURL", ref GameConfig.PPRANKING_EVENT_HELP_URL);
        // The usual page and the one for a forced update are separate fields: a value for NEWVGURL
        // leaves the other as it was.
        Take("NEWVGURL", ref GameConfig.NEW_VERSION_GAME_URL);
        Take("NEWVGFUURL", ref GameConfig.NEW_VERSION_GAME_URL_FORCE_UPDATE);
    }
}
