using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>Counters, the music player, and what the game noted about this device.</summary>
public static partial class LocalProgressStore
{
    private const string VersionKey = "LogCurrentEngineVersion";
    private const string LatencyAdvice = "is-show-dialog-adjust-latency-audio";

    public static bool IsPlayRandomMusic() => IsOn("IsPlayRandomMusic");

    public static void SetPlayRandomMusic(int value) =>
        Preferences.SetInt("IsPlayRandomMusic", value);

    public static int GetPlayRepeatMusicType() => Preferences.GetInt("PlayRepeatMusicType", 2);

    public static void SetPlayRepeatMusicType(int type) =>
        Preferences.SetInt("PlayRepeatMusicType", type);

    /// <summary>How often the game was started.</summary>
    public static int GetNumberTimePlayGame() => Preferences.GetInt("number_time_play_game");

    public static void IncreaseNumberTimePlayGame() =>
        SetAndSave("number_time_play_game", GetNumberTimePlayGame() + 1);

    public static int GetNumberTimePlaySong() => Preferences.GetInt("number_time_play_song");

    public static void IncreaseNumberTimePlaySong() =>
        SetAndSave("number_time_play_song", GetNumberTimePlaySong() + 1);

    /// <summary>The first start led into the lesson, and the player left it before its end.</summary>
    public static bool IsLessonOpen() => IsOn("is_lesson_open");

    public static void SetLessonOpen(int value) => SetAndSave("is_lesson_open", value);

    public static int GetPlayerExp() => Preferences.GetInt(playerExpKey);

    public static string GetLastTimeOutGame() => Preferences.GetText("last_time_out_game");

    public static void SetLastTimeOutGame(string time) =>
        Preferences.SetText("last_time_out_game", time);

    public static string GetCountryCode() => Preferences.GetText("country_code");

    public static void SetCountryCode(string code) => Preferences.SetText("country_code", code);

    /// <summary>Whether the game is the same version as last time; if not, notes the new one.</summary>
    public static bool CheckAndLogAppVersion()
    {
        if (Preferences.GetText(VersionKey) == ApplicationInfo.Version)
            return true;
        Preferences.SetText(VersionKey, ApplicationInfo.Version);
        return false;
    }

    /// <summary>The player was once advised to adjust the latency.</summary>
    public static bool IsShowDialogAdjustLatencyAudio() => IsOn(LatencyAdvice);

    public static void SetShowDialogAdjustLatencyAudio(int value = 1) =>
        Preferences.SetInt(LatencyAdvice, value);

    public static string GetSongDataUrlDownloaded() => Preferences.GetText("SongDataUrlDownloaded");

    public static void SetSongDataUrlDownloaded(string address) =>
        Preferences.SetText("SongDataUrlDownloaded", address);

    public static string GetSongDataAdsUrlDownloaded() =>
        Preferences.GetText("SongDataAdsUrlDownloaded");

    public static void SetSongDataAdsUrlDownloaded(string address) =>
        Preferences.SetText("SongDataAdsUrlDownloaded", address);
}
