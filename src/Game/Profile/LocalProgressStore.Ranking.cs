using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>Performance points (PP), and which of the player's statistics the server has.</summary>
public static partial class LocalProgressStore
{
    private const string TotalPPKey = "ToTalPPAllTimeCloud";
    private const string BestPPKey = "MaxPPOfSongCloud";
    private const string FavoriteKey = "FavoriteSongCloud";

    /// <summary>The total last sent.</summary>
    public static int GetCloudTotalPP() =>
        Preferences.GetInt(TotalPPKey + GameConfig.PLAYER_INFO_TABLE_KEY);

    public static void SetCloudTotalPP(int pp) =>
        Preferences.SetInt(TotalPPKey + GameConfig.PLAYER_INFO_TABLE_KEY, pp);

    /// <summary>The best song's points last sent.</summary>
    public static int GetCloudMaxSongPP() =>
        Preferences.GetInt(BestPPKey + GameConfig.PLAYER_INFO_TABLE_KEY);

    public static void SetCloudMaxSongPP(int pp) =>
        Preferences.SetInt(BestPPKey + GameConfig.PLAYER_INFO_TABLE_KEY, pp);

    /// <summary>The id of the song played most, last sent.</summary>
    public static string GetCloudFavoriteSongs() =>
        Preferences.GetText(FavoriteKey + GameConfig.PLAYER_INFO_TABLE_KEY);

    public static void SetCloudFavoriteSongs(string songId) =>
        Preferences.SetText(FavoriteKey + GameConfig.PLAYER_INFO_TABLE_KEY, songId);

    /// <summary>What a board of points has heard from this device.</summary>
    public static int GetPostedPoints(string board) => Preferences.GetInt("post_points_" + board);

    public static void SetPostedPoints(string board, int points) =>
        Preferences.SetInt("post_points_" + board, points);

    public static string GetCachedSongPPList(string playerId, string missing = "") =>
        Preferences.GetText("ListSongPPCached_" + playerId, missing);

    public static void SetCachedSongPPList(string playerId, string json) =>
        Preferences.SetText("ListSongPPCached_" + playerId, json);

    public static string GetCachedTotalPPList(string key) =>
        Preferences.GetText("ListTotalPPCached_" + key);

    public static void SetCachedTotalPPList(string key, string json) =>
        Preferences.SetText("ListTotalPPCached_" + key, json);

    public static string GetPlayerPPList(string key) => Preferences.GetText("listPlayerPP_" + key);

    public static void SetPlayerPPList(string key, string json)
    {
        Preferences.SetText("listPlayerPP_" + key, json);
        Preferences.Save();
    }

    /// <summary>The statistics made from the PP records have been on their way to the server once.</summary>
    public static bool IsStatisticsFromPPInfo() => IsOn("IsGetDataPlayerStatisticsFromPPInfo");

    public static void SetStatisticsFromPPInfo(int value = 1) =>
        Preferences.SetInt("IsGetDataPlayerStatisticsFromPPInfo", value);
}
