/*
 * Separates what the debug controls store from what the game is told. The setters for switches and
 * addresses write to Preferences, but the matching getters return constants and read nothing back.
 * The time offset is different: both its getter and its setter go to GameTimeUtils.
 */
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Profile;

/// <summary>What the settings screen's debug controls write. Remote values always apply, whatever they say.</summary>
public static partial class LocalProgressStore
{
    public static bool IsEnableRemoteConfig() => true;

    public static void SetEnableRemoteConfig(int value) =>
        Preferences.SetInt("is_enable_remote_config", value);

    public static bool IsEnableRemoteConfigLoadSongData() => true;

    public static void SetEnableRemoteConfigLoadSongData(int value) =>
        Preferences.SetInt("IsEnableRemoteConfig_ENABLE_TO_LOAD_SONG_DATA", value);

    public static bool IsEnableRemoteConfigCharacterCloudUrl() => true;

    public static void SetEnableRemoteConfigCharacterCloudUrl(int value) =>
        Preferences.SetInt("IsEnableRemoteConfig_CHARACTER_CLOUD_URL", value);

    /// <summary>
    /// Empty whatever SetDebugCharacterCloudUrl has stored; the getters for song data addresses
    /// work the same way.
    /// </summary>
    public static string GetDebugCharacterCloudUrl() => "";

    public static void SetDebugCharacterCloudUrl(string address) =>
        Preferences.SetText("DEBUG_CHARACTER_CLOUD_URL", address);

    public static string GetDebugSongDataUrl() => "";

    public static void SetDebugSongDataUrl(string address) =>
        Preferences.SetText("DEBUG_SONGDATAURL", address);

    [Promised]
    public static string GetDebugSongDataBackupUrl() => "";

    /// <summary>
    /// A TimeSpan here, whereas the setter takes ticks as text: one hour is 36000000000.
    /// </summary>
    [Promised]
    public static TimeSpan GetDebugOffsetTime() => GameTimeUtils.DebugOffset;

    /// <param name="ticks">A signed number of 100 ns, or empty for none.</param>
    [Promised]
    public static void SetDebugOffsetTime(string ticks) => GameTimeUtils.DebugOffsetTicks = ticks;
}
