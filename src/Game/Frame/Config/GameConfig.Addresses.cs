namespace Lanternfall.Game.Frame;

/// <summary>Where content, songs and pages come from. What leads to a page that has no address is left out.</summary>
public static partial class GameConfig
{
    /// <summary>The store that has the game, without a slash at the end. Players are asked for a word there.</summary>
    [Remote("STOREURL")]
    public static string STORE_URL = "";

    [Remote("CHACU")]
    public static string CHARACTER_CLOUD_URL = OnContentNetwork(
        "/characterBundles/resourceManagers/5.5/com.quilloryStd.Lanternfall.characternew/Android/resourceManager"
    );

    [Remote("NOTCU")]
    public static string NOTE_CLOUD_URL = Collection("ListNoteResourceCollection", "5.2");

    [Remote("HEACU")]
    public static string HEALTHBAR_CLOUD_URL = OnContentNetwork(
        "/HealthBarResourceCollection2/5.2/com.PellwickStd.Lanternfall/Android/HealthBarResourceCollection"
    );

    [Remote("TOUEU")]
    public static string TOUCH_EFFECT_CLOUD_URL = Collection(
        "TouchEffectResourceCollection",
        "5.4"
    );

    [Remote("CBTCU")]
    public static string COMBO_TEXT_EFFECT_CLOUD_URL = Collection(
        "ComboTextResourceCollection",
        "1.0"
    );

    [Remote("CDSGCU")]
    public static string COUNT_DOWN_START_GAME_CLOUD_URL = Collection(
        "CountDownStartGameResourceCollection",
        "5.2"
    );

    [Remote("CBTETCU")]
    public static string COMBO_TEXT_EACH_TURN_CLOUD_URL = "";

    /// <summary>A sheet of characters that players built, as JSON.</summary>
    [Remote("CCHARACU")]
    public static string CUSTOM_CHARACTER_CLOUD_URL = OnContentNetwork(
        "/customCharacters/characters.json"
    );

    [Remote("SONGDTURL")]
    public static string SONG_DATA_URL = "";

    [Remote("SONGDTBURL")]
    public static string SONG_DATA_BACKUP_URL = "";

    [Remote("ETLSD")]
    public static int ENABLE_TO_LOAD_SONG_DATA = 1;

    [Remote("ETLSDA")]
    public static int ENABLE_TO_LOAD_SONG_DATA_ADS = 1;

    /// <summary>A second catalogue, of advertised songs. Who has one names it in the remote values.</summary>
    [Remote("SONGDTAURL")]
    public static string SONG_DATA_ADS_URL = "";

    /// <summary>What an advertised song opens.</summary>
    [Remote("DSONGATU")]
    public static string DEFAULT_SONG_ADS_TARGET_URL = "";

    /// <summary>Hours for which a download stays fresh.</summary>
    [Remote("NHEXSONG")]
    public static int NUM_HOUR_EXPIRE_SONGDATA = 12;
    public static int NUM_HOUR_EXPIRE_SONGDATA_ADS = 48;

    [Remote("NHEDD")]
    public static int NUM_HOUR_EXPIRE_DOWNLOAD_DATA = 999999;

    /// <summary>How long a download may run before the backup server is offered.</summary>
    [Remote("TIMEWDTCS")]
    public static int TIME_WAIT_DOWNLOAD_TO_CHANGE_SERVER = 30;

    [Remote("ISUSEBSER")]
    public static int IS_USE_BACKUP_SERVER = 0;

    [Remote("DOWNWEEKE")]
    public static int DOWNLOAD_WEEK_ENABLE = 1;

    /// <summary>Stages come from the store's asset packs.</summary>
    [Remote("EGABL")]
    [Promised]
    public static int ENABLE_GOOGLE_ASSET_BUNDLE = 0;

    [Remote("GABDG")]
    [Promised]
    public static int GOOGLE_ASSET_BUNDLE_DEBUG_1 = 1;

    /// <summary>Where players build songs and share them.</summary>
    [Remote("CSSTU")]
    public static string CLOUD_SONG_STORE_URL = "";

    [Remote("CSDISU")]
    public static string DISCORD_URL = "";

    [Remote("CSFBU")]
    public static string FACEBOOK_URL = "";

    [Remote("CSYTU")]
    public static string YOUTUBE_URL = "";

    [Remote("CSTTU")]
    public static string TIKTOK_URL = "";

    [Remote("CREDITURL")]
    [Promised]
    public static string CREDIT_URL = "";

    [Remote("POLICYURL")]
    public static string PRIVACY_POLICY_URL = "";

    [Remote("PPRANKINGHU")]
    public static string PP_RANKING_HELP_URL = "";

    [Remote("FEHURL")]
    public static string FARMING_EVENT_HELP_URL = "";

    [Remote("PPRHEURL")]
    public static string PPRANKING_EVENT_HELP_URL = "";

    [Remote("GVPNU")]
    public static string GUIDE_USE_VPN_URL = "";

    [Remote("NEWVGURL")]
    public static string NEW_VERSION_GAME_URL = "";

    [Remote("NEWVGFUURL")]
    public static string NEW_VERSION_GAME_URL_FORCE_UPDATE = "";

    private static string Collection(string name, string version) =>
        OnContentNetwork($"/{name}/{version}/{ApplicationInfo.Identifier}/Android/{name}");

    /// <summary>Empty where the installation names no content network: the game then has what is built in.</summary>
    private static string OnContentNetwork(string path) =>
        LocalSettings.GetAddress("CONTENT_ROOT", "/content") is { Length: > 0 } root
            ? root + path
            : "";
}
