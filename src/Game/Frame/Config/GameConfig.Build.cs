namespace Lanternfall.Game.Frame;

/// <summary>The build, the cloud tables and the account.</summary>
public static partial class GameConfig
{
    /// <summary>The game plays every note by itself.</summary>
    public static bool AUTO_PLAY = false;
    public static string GAME_VERSION_STR = ApplicationInfo.Version;

    [Promised]
    public static int SONG_DATA_VERSION = 5;

    [Promised]
    public static int YOUTUBE_SONG_DATA_VERSION = 1;

    /// <summary>Allows the hidden way into debug mode.</summary>
    [Remote("DEBUGMODEE")]
    public static int DEBUG_MODE_ENABLE = 1;

    /// <summary>In milliseconds.</summary>
    [Promised]
    public static int request_time_out = 15000;

    public static string PLAYER_INFO_TABLE_KEY = "PlayerInfo1";
    public static string PP_RANKING_TABLE_KEY = "pp10";

    [Remote("PLAYERICE")]
    public static int PLAYER_INFO_CLOUD_ENABLE = 1;

    [Remote("IDBAKD")]
    [Promised]
    public static int IS_DOWNLOAD_BACKUP_DATA = 1;

    /// <summary>While it is 0 no request reaches the backend.</summary>
    [Remote("ISCLLAPI")]
    public static int IS_CALL_API_REQUEST = 0;

    [Promised]
    public static string[] LIST_KEYS = [LocalSettings.Get("ACCOUNT_KEY")];

    [Promised]
    public static string[] LIST_SECRETS = [LocalSettings.Get("ACCOUNT_SECRET")];
}
