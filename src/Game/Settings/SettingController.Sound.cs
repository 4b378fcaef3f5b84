using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

/// <summary>What the player hears and feels, and how late it comes.</summary>
public sealed partial class SettingController
{
    public const int MaxVolumeLevel = 10;

    /// <summary>For whoever is heard beside the game's usual music and effects.</summary>
    internal static event Action? VolumeChanged;

    /// <summary>A factor on every volume, from 0 to 1.</summary>
    public static float CurrentVolume { get; private set; } = 1;

    /// <summary>
    /// Whose note delay the settings screen edits: empty for the device's own output, "bluetooth" for a Bluetooth one.
    /// </summary>
    public static string CurrentAudioOutputDeviceSelected { get; set; } = "";

    public static bool isSfxOn
    {
        get => IsOn("isSfxOn");
        set => Switch("isSfxOn", value);
    }

    public static bool isBgMusicOn
    {
        get => IsOn("isBgMusicOn");
        set => Switch("isBgMusicOn", value);
    }

    public static bool isVibration
    {
        get => IsOn("isVibration");
        set => Switch("isVibration", value);
    }

    public static bool IsGunSFXOn
    {
        get => IsOn("isGunSFXOn");
        set => Switch("isGunSFXOn", value);
    }

    /// <summary>From 0 to <see cref="MaxVolumeLevel"/>.</summary>
    public static int VolumeLevel
    {
        get => Preferences.GetInt("volume_level", MaxVolumeLevel);
        set => Preferences.SetInt("volume_level", value);
    }

    /// <summary>The latency of one audio output, in milliseconds.</summary>
    /// <param name="device">Empty for the device's own output, "bluetooth" for a Bluetooth one.</param>
    public static float GetTimeNoteDelay(string device) =>
        Preferences.GetFloat("timeNoteDelay" + device, GetUsualDelay(device));

    /// <summary>What an output has until the player changes it.</summary>
    /// <inheritdoc cref="GetTimeNoteDelay"/>
    internal static float GetUsualDelay(string device) =>
        device.Length == 0
            ? GameConfig.DEFAULT_LATENCY_TIME
            : GameConfig.DEFAULT_LATENCY_BLUETOOTH_TIME;

    public static void SetTimeNoteDelay(float delay, string device) =>
        Preferences.SetFloat("timeNoteDelay" + device, delay);

    public static void ApplyVolume()
    {
        CurrentVolume = VolumeLevel / (float)MaxVolumeLevel;
        AudioManager2.Instance.SetGameVolume(CurrentVolume);
        VolumeChanged?.Invoke();
    }
}
