/*
 * Picks the stored preferences that travel with the player, by a list of what may go: a key that
 * fits nothing here stays behind. Enumerate runs the stored keys through Belongs, which tests one
 * ending and the joined beginnings of Won and Set, and turns each key that passes into a
 * BackupData. A new kind of key therefore moves only once its beginning is listed, while
 * BackupPreferences.Moves lets unknown keys through.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Profile;

/// <summary>
/// What else moves to another device: all that the player won or set, by how its keys begin. What belongs to the machine stays
/// there: the language, the delay of its sound, how fine its picture is.
/// </summary>
internal static class BackupRest
{
    /// <summary>
    /// Tested at the end of the key, because what is unlocked stands in front of it.
    /// </summary>
    private const string HardMode = "-hard-mode-unlock";

    private static readonly string[] Won =
    [
        "AchievementCounterKey_",
        "AchievementStorage_",
        "AvatarIdStatus_",
        "BF_Select_Count",
        "BattleAccount",
        "ChallengeStorage_",
        "EventPoint-",
        "EventRank-",
        "EventRewardClaimed-",
        "EventRewardReceived-",
        "GF_Select_Count",
        "LastCollectedLoginRewardKey",
        "NoMissedSongsInWeekKey_",
        "PlayerItem-",
        "Rating_",
        "ReceivedLoginRewardKey",
        "SongOption-",
        "UnlockAllChallengeKey",
        "UnlockWeapon",
        "WeekComplete-",
        "WeekUnlock-",
        "ads_song_",
        "favorite_song_",
        "gachaItem_",
        "high_score_",
        "last-time-login",
        "login-bonus-claimed-reward-",
        "login-day-",
        "played_song_event_",
        "unlock_char_",
        "unlock_song_",
    ];

    private static readonly string[] Set =
    [
        "AdditionalDPadMapping_",
        "AltControllerButtonMapping_",
        "ControllerButtonMapping_",
        "CustomBoostSpeedRate",
        "CustomGamePauseKey",
        "EditorControllerMapping_",
        "InUseWeapon",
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
        "current_gun_id",
        "custom_tap_area_position2",
        "isBgMusicOn",
        "isDisplayOpNote",
        "isGunSFXOn",
        "isSfxOn",
        "isVibration",
        "is_combine_note",
        "is_show_",
        "is_touch_effect_repeating",
        "map_zoom_",
        "multi_note_hit_effect",
        "player_sensitivity",
        "tap_area_",
        "volume_level",
    ];

    /// <summary>
    /// Has to stay below Won and Set: static fields are filled in the order of the text, and both
    /// arrays must exist before they are joined.
    /// </summary>
    private static readonly string[] Beginnings = [.. Won, .. Set];

    public static IEnumerable<BackupData> Enumerate()
    {
        var stored = World.Current.Preferences;
        // Ordinal order makes the sequence the same under any language of the device. The type
        // code comes from the stored value itself; if Find gives null, it is TypeCode.Empty.
        return stored
            .Keys.Where(Belongs)
            .Order(StringComparer.Ordinal)
            .Select(key => BackupData.Create(key, Type.GetTypeCode(stored.Find(key)?.GetType())));
    }

    /// <summary>
    /// Case counts: "high_score_7" belongs, "High_score_7" does not. A key that fits several
    /// beginnings is still listed once.
    /// </summary>
    private static bool Belongs(string key) =>
        key.EndsWith(HardMode, StringComparison.Ordinal)
        || Array.Exists(Beginnings, start => key.StartsWith(start, StringComparison.Ordinal));
}
