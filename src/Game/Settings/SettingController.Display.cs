/*
 * Static access to the stored choices about the picture: parts of the HUD, effects, quality and
 * frame rate. Nearly all of them are read from storage on each access, so a change counts from the
 * next read on; only the refresh rate of the screen is kept in a field. Setting Quality or FPS
 * merely stores the number, and the caller has to apply it, through QualityLevels.Apply or SetFPS.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Settings;

/// <summary>What the player sees. A Status is on only while the whole HUD is.</summary>
public sealed partial class SettingController
{
    /// <summary>
    /// Below 0 means that the screen has not been asked yet.
    /// </summary>
    private static int cachedMaxFPS = -1;

    public static bool IsShowHUD
    {
        get => IsOn("is_show_hud");
        set => Switch("is_show_hud", value);
    }

    public static bool IsShowRating
    {
        get => IsOn("is_show_rating");
        set => Switch("is_show_rating", value);
    }

    /// <summary>
    /// Hiding the HUD leaves the choice itself alone: with the rating on and the HUD off this is
    /// false, and it is true again once the HUD returns.
    /// </summary>
    public static bool IsShowRatingStatus => IsShowRating && IsShowHUD;

    public static bool IsShowCombo
    {
        get => IsOn("is_show_combo");
        set => Switch("is_show_combo", value);
    }

    public static bool IsShowComboStatus => IsShowCombo && IsShowHUD;

    /// <summary>Off until somebody wants it.</summary>
    public static bool IsShowFPS
    {
        // Reads the number itself, with 0 where nothing is stored, and only a number above 0 is
        // on.
        get => Preferences.GetInt("is_show_fps", 0) > 0;
        set => Switch("is_show_fps", value);
    }

    public static bool IsShowFPSStatus => IsShowFPS && IsShowHUD;

    public static bool IsShowSongLength
    {
        get => IsOn("is_show_song_length");
        set => Switch("is_show_song_length", value);
    }

    public static bool IsShowSongLengthStatus => IsShowSongLength && IsShowHUD;

    public static bool isFlashLightEnable
    {
        get => IsOn("IsFlashLightEnable");
        set => SwitchAndSave("IsFlashLightEnable", value);
    }

    /// <summary>
    /// Lives in the player data storage and not in the preferences; its setter takes 1 or 0.
    /// </summary>
    public static bool IsContinuosComboEffectEnable
    {
        get => LocalStoreHub.Instance.GetPlayerDataStorage().IsContinuousComboEffect();
        set =>
            LocalStoreHub.Instance.GetPlayerDataStorage().SetContinuousComboEffect(value ? 1 : 0);
    }

    /// <summary>The camera and the HUD zoom.</summary>
    public static bool IsCameraEffectEnable
    {
        get => IsOn("IsCameraEffectEnable");
        set => SwitchAndSave("IsCameraEffectEnable", value);
    }

    /// <summary>The camera moves with notes that are hit.</summary>
    public static bool IsCameraMoveEffectEnable
    {
        get => IsOn("IsCameraMoveEffectEnable");
        set => SwitchAndSave("IsCameraMoveEffectEnable", value);
    }

    /// <summary>The number of a <see cref="QualityLevel"/>.</summary>
    public static int Quality
    {
        // The default is not written back, so until the player chooses, a changed
        // DEFAULT_QUALITY_LEVEL takes effect.
        get => Preferences.GetInt("setting_quality", GameConfig.DEFAULT_QUALITY_LEVEL);
        set => SetAndSave("setting_quality", value);
    }

    /// <summary>How many frames a second the game wants.</summary>
    public static int FPS
    {
        // Only the default is held to what the screen can show: a default of 120 becomes 60 on a
        // 60 Hz screen. A stored rate comes back as it is, even above maxFPS.
        get => Preferences.GetInt("setting_fps", Math.Min(GameConfig.DEFAULT_FPS, maxFPS));
        set => SetAndSave("setting_fps", value);
    }

    /// <summary>What the screen can show.</summary>
    public static int maxFPS
    {
        get
        {
            // Rounded, since screens report rates such as 59.94, which a plain cast would make 59.
            // Later calls return this first reading.
            if (cachedMaxFPS < 0)
                cachedMaxFPS = (int)MathF.Round(World.Current.Screen.RefreshRate);
            return cachedMaxFPS;
        }
    }

    /// <summary>
    /// Has to be called after FPS is stored, as ChooseFPS does, or the screen gets the old rate.
    /// </summary>
    public static void SetFPS() => World.Current.Screen.FrameRate = FPS;
}
