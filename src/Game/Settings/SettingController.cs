/*
 * Gives the settings their common way to the store, where on and off are the numbers 1 and 0. The
 * AndSave helpers also save at once, which Switch alone does not. When the process state is reset,
 * the static state goes back to its starting values.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Settings;

/// <summary>The player's preferences, read from the store at the moment of use, and the screen that changes them.</summary>
public sealed partial class SettingController : Component
{
    static SettingController() => ProcessState.OnReset(ResetRun);

    private static Preferences Preferences => World.Current.Preferences;

    /// <summary>
    /// A key that was never stored counts as on.
    /// </summary>
    private static bool IsOn(string key) => Preferences.GetInt(key, 1) > 0;

    private static void Switch(string key, bool isOn) => Preferences.SetInt(key, isOn ? 1 : 0);

    private static void SwitchAndSave(string key, bool isOn)
    {
        Switch(key, isOn);
        Preferences.Save();
    }

    private static void SetAndSave(string key, int value)
    {
        Preferences.SetInt(key, value);
        Preferences.Save();
    }

    private static void SetAndSave(string key, float value)
    {
        Preferences.SetFloat(key, value);
        Preferences.Save();
    }

    private static void ResetRun()
    {
        instance = asleep = null;
        CurrentVolume = 1;
        CurrentAudioOutputDeviceSelected = "";
        cachedMaxFPS = -1;
        // Listeners from the run before are let go too.
        VolumeChanged = DeleteLooks = null;
    }
}
