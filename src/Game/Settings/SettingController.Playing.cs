using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

/// <summary>How notes come, look and are hit.</summary>
public sealed partial class SettingController
{
    private const int CustomPreset = 3;
    private const float NoCustomPosition = -999;
    private const float PortraitAspect = 0.5625f;

    /// <summary>The height of the screen for which the player's own tap line is stored.</summary>
    private const float StoredScreenHeight = 1280;

    public static bool isDisplayOpNote
    {
        get => IsOn("isDisplayOpNote");
        set => Switch("isDisplayOpNote", value);
    }

    public static bool IsShowNoteSplash
    {
        get => IsOn("is_show_note_splash");
        set => Switch("is_show_note_splash", value);
    }

    /// <summary>Crowded chords are thinned out on easy and normal.</summary>
    public static bool IsCombineNote
    {
        get => IsOn("is_combine_note");
        set => SwitchAndSave("is_combine_note", value);
    }

    /// <summary>The lesser notes of a chord are sung by shadows.</summary>
    public static bool MultiNoteHitEffectEnable
    {
        get => IsOn("multi_note_hit_effect");
        set => Switch("multi_note_hit_effect", value);
    }

    /// <summary>The touch animation repeats while a long note is held.</summary>
    public static bool IsTouchEffectRepeatingEnable
    {
        get => IsOn("is_touch_effect_repeating");
        set => Switch("is_touch_effect_repeating", value);
    }

    public static bool TapAreaTransparentEnabled
    {
        get => IsOn("tap_area_transparent");
        set => Switch("tap_area_transparent", value);
    }

    /// <summary>The tap line: 0 low, 1 medium, 2 high, 3 where the player put it.</summary>
    public static int TapAreaPositionSetting
    {
        get => Preferences.GetInt("tap_area_position", GameConfig.TAP_AREA_POS_SETTING);
        set => SetAndSave("tap_area_position", value);
    }

    /// <summary>
    /// Where the player put the tap line, in pixels of the present screen from below; -999 for nowhere. On a screen of
    /// another size it keeps its place.
    /// </summary>
    public static float CustomTapAreaPosition
    {
        get
        {
            float stored = Preferences.GetFloat("custom_tap_area_position2", NoCustomPosition);
            return GameConfig.CUSTOM_TAP_AREA_POSITION_ENABLE == 0 || stored == NoCustomPosition
                ? NoCustomPosition
                : stored * ScreenHeight / StoredScreenHeight;
        }
        set =>
            SetAndSave(
                "custom_tap_area_position2",
                value == NoCustomPosition ? value : value * StoredScreenHeight / ScreenHeight
            );
    }

    private static float ScreenHeight => World.Current.Screen.Size.Y;

    public static bool HasCustomTapAreaPosition => CustomTapAreaPosition != NoCustomPosition;

    /// <summary>The tap line is where the player put it, and at no preset.</summary>
    public static bool IsTapAreaPositionOwn =>
        TapAreaPositionSetting == CustomPreset && HasCustomTapAreaPosition;

    /// <summary>The height of the tap line, in the units of <see cref="GameConfig.LINE_POS_Y"/>.</summary>
    public static float TapAreaPosition =>
        TapAreaPositionSetting switch
        {
            _ when IsTapAreaPositionOwn && Camera.Main is { } camera => PositionSeenBy(camera),
            1 => GameConfig.LINE_POS_Y,
            2 => GameConfig.LINE_POS_Y_HIGH,
            _ => GameConfig.LINE_POS_Y_LOW,
        };

    internal static TapMode TapMode
    {
        get => (TapMode)Preferences.GetInt("tap_area_control_mode", (int)TapMode.Lanes);
        set => SetAndSave("tap_area_control_mode", (int)value);
    }

    /// <summary>Of every song that has none of its own.</summary>
    public static float CommonMapZoom
    {
        get => Preferences.GetFloat("common_map_zoom", 1);
        set => Preferences.SetFloat("common_map_zoom", value);
    }

    public static int CurrentNoteDirection
    {
        get => Preferences.GetInt("currentNoteDirection", GameConfig.DEFAULT_NOTE_DIRECTION);
        set => SetAndSave("currentNoteDirection", value);
    }

    /// <summary>How readily the ball of the hop game follows, from 0.5 to 10.</summary>
    public static float PlayerSensitivity
    {
        get => Preferences.GetFloat("player_sensitivity", 2.7f);
        set => SetAndSave("player_sensitivity", value);
    }

    /// <summary>The player wants to play with a game pad.</summary>
    public static bool IsControllerEnabled
    {
        get => IsOn("is_controller_enabled");
        set => Switch("is_controller_enabled", value);
    }

    /// <summary>Main addresses are tried before backup addresses.</summary>
    public static bool IsUseMainServer
    {
        get => IsOn("is_use_main_server");
        set => Switch("is_use_main_server", value);
    }

    public static float GetMapZoomSetting(string songId) =>
        Preferences.GetFloat("map_zoom_" + songId, CommonMapZoom);

    public static void SetMapZoomSetting(string songId, float zoom) =>
        Preferences.SetFloat("map_zoom_" + songId, zoom);

    private static float PositionSeenBy(Camera camera)
    {
        float height = camera.ScreenToWorld(new Vector2(0, CustomTapAreaPosition)).Y;
        float scale = Game?.WindowFit.Scale ?? PortraitAspect / camera.Aspect;
        return (int)(height / scale * 100) / 100f;
    }
}
