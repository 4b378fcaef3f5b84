using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Profile;

/// <summary>
/// What moves to another device: whatever is stored, so that nothing new to win can be forgotten, but for what belongs to the
/// machine. Settings stay here too.
/// </summary>
internal static class BackupPreferences
{
    /// <summary>What the server has to hear of the last move.</summary>
    public const string UnconfirmedKey = "UnconfirmedBackup";

    /// <summary>The screen that each scene opens by itself.</summary>
    private const string OpenScreen = "subScene";

    /// <summary>So begin the keys of what the game knows of this device, has on it, or has copied from servers.</summary>
    private static readonly string[] OfDevice =
    [
        "AdsBannersCacheKey",
        "BannerClickedKey_",
        "CachedAssetDataKey",
        "CachedSongData",
        "CurrentLanguage",
        "DEBUG_",
        "GetBackupDataIdKey",
        "GetBannerCounters_key",
        "IsConvertHighScoreOldToNew",
        "IsEnableRemoteConfig",
        "IsGetDataPlayerStatisticsFromPPInfo",
        "IsRePostStoryModeScoreToServer",
        "ListSongPPCached_",
        "ListTotalPPCached_",
        "LogCurrentEngineVersion",
        BackupFiles.OpenKey,
        "Rated",
        "RecentResourceCollectionKey",
        "SaveBannerEventSubmittionDate_Key",
        SentBackup.Key,
        "SongAssetKey_",
        "SongData",
        "StandInAds",
        UnconfirmedKey,
        "click_ads_",
        "country_code",
        "debug-offset-time",
        "gameintro-",
        "is-show-dialog-adjust-latency-audio",
        "is_banned",
        "is_bluetooth_output",
        "is_enable_remote_config",
        "is_use_main_server",
        "last_time_out_game",
        "last_time_show_rate_game",
        "list_song_extra_id",
        "number_time_play_",
        "recent_add_new_songs",
        "setting_fps",
        "setting_quality",
        "setup_song_data_version",
        "singer_name_",
        "song_info_",
        "song_name_",
        "sound_buffer",
        "timeNoteDelay",
    ];

    /// <summary>So begin the keys of what the player has set to his liking.</summary>
    private static readonly string[] Settings =
    [
        "ALL_SOUND_KEY",
        "AdditionalDPadMapping_",
        "AltControllerButtonMapping_",
        "BGM_ISLOOP_KEY",
        "CharacterVoice",
        "ControllerButtonMapping_",
        "ControllerEnabled",
        "CustomBoostSpeedRate",
        "EditorControllerMapping_",
        "IsCameraEffectEnable",
        "IsCameraMoveEffectEnable",
        "IsContinuosComboEffectKey",
        "IsEnableMechanismKey",
        "IsFlashLightEnable",
        "IsPlayRandomMusic",
        "KeyboardMapping_",
        "MUSIC_VOLUME_KEY",
        "ModPinStatus_",
        "ModPinnedIndex_",
        "PlayRepeatMusicType",
        "SFX_VOLUME_KEY",
        "Sound",
        "UseKeyboardAsController",
        "VOICES_VOLUME_KEY",
        "XboxDPadMapping_",
        "common_map_zoom",
        "currentNoteDirection",
        "custom_tap_area_position2",
        "isBgMusicOn",
        "isDisplayOpNote",
        "isGunSFXOn",
        "isSfxOn",
        "isVibration",
        "is_combine_note",
        "is_controller_enabled",
        "is_show_",
        "is_touch_effect_repeating",
        "map_zoom_",
        "multi_note_hit_effect",
        "player_sensitivity",
        "tap_area_",
        "volume_level",
    ];

    public static IEnumerable<BackupData> Enumerate()
    {
        var stored = World.Current.Preferences;
        return stored
            .Keys.Where(Moves)
            .Order(StringComparer.Ordinal)
            .Select(key => BackupData.Create(key, Type.GetTypeCode(stored.Find(key)?.GetType())));
    }

    public static bool Moves(string? key) =>
        !string.IsNullOrEmpty(key)
        && !BeginsLike(key, OfDevice)
        && !key.EndsWith(OpenScreen, StringComparison.Ordinal)
        && !RemoteConfig.IsKey(key);

    public static bool IsSetting(string? key) => key != null && BeginsLike(key, Settings);

    private static bool BeginsLike(string key, string[] beginnings) =>
        Array.Exists(beginnings, start => key.StartsWith(start, StringComparison.Ordinal));
}
