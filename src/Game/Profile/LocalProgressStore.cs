using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Profile;

/// <summary>
/// Everything that the player has reached, kept in the preferences; and what is remembered for one run only. A flag is
/// stored as a number and is on above 0.
/// </summary>
public static partial class LocalProgressStore
{
    static LocalProgressStore() => ProcessState.OnReset(ResetRun);

    private static Preferences Preferences => World.Current.Preferences;

    private static bool IsOn(string key, int missing = 0) => Preferences.GetInt(key, missing) > 0;

    private static void SetAndSave(string key, int value)
    {
        Preferences.SetInt(key, value);
        Preferences.Save();
    }
}
