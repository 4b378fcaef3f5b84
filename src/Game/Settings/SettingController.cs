using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Settings;

/// <summary>The player's preferences, read from the store at the moment of use.</summary>
public partial class SettingController
{
    /// <summary>Crowded chords are thinned out on easy and normal.</summary>
    public static bool IsCombineNote => IsOn("is_combine_note");

    /// <summary>The lesser notes of a chord are sung by shadows.</summary>
    public static bool MultiNoteHitEffectEnable => IsOn("multi_note_hit_effect");

    /// <summary>Flashing lights are welcome.</summary>
    public static bool isFlashLightEnable => IsOn("IsFlashLightEnable");

    /// <summary>Main addresses are tried before backup addresses.</summary>
    public static bool IsUseMainServer => IsOn("is_use_main_server");

    private static bool IsOn(string key) => World.Current.Preferences.GetInt(key, 1) > 0;
}
