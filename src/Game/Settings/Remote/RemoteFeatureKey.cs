/*
 * Ties each switchable feature to the remote key in its Description. RemoteConfig.IsOn looks a
 * feature up by that text and not by its number, so the text has to match the key of the remote
 * value. A whole number above 0 leaves the feature on and 0 or less turns it off; a value that is
 * missing or no whole number counts as 1, which is on.
 */
using System.ComponentModel;

namespace Lanternfall.Game.Settings;

/// <summary>Features that can be switched from afar. Each is described by its remote key.</summary>
public enum RemoteFeatureKey
{
    /// <summary>
    /// Has a key like the others, so IsOn(DEFAULT) asks for a remote value too.
    /// </summary>
    [Description("ODEFAULT")]
    DEFAULT = 0,

    [Description("ONOTEUP")]
    NOTE_UP_MODE = 1,

    [Description("OTWOBR")]
    TWO_BRAWLER_MODE = 2,

    [Description("OCHALLEGE")]
    CHALLENGE_MODE = 3,

    [Description("OTILESHOP")]
    TILES_HOP_MODE = 4,

    [Description("OSHOOTINGG")]
    SHOOTING_GAME_MODE = 5,

    [Description("OCHARTEST")]
    CHARACTER_TEST_MODE = 6,

    [Description("OLSBT")]
    LUCKY_STAR_BOOST_ITEM = 7,

    [Description("ISCLLAPI")]
    IS_CALL_API_REQUEST = 8,

    [Description("FOOD_MODE")]
    FOOD_MODE = 9,

    [Description("OCHARTEST2")]
    CHARACTER_TEST_MODE2 = 10,

    [Description("OFPLMODE")]
    FREE_PLAY_LANDSCAPE_MODE = 11,

    [Description("CUSTOMMOS")]
    CUSTOM_MAP_OR_SONG = 12,

    [Description("SONGOPTIONE")]
    CUSTON_SONG_OPTION_ENABLE = 13,

    [Description("CHEALTHBARE")]
    CUSTOM_HEALTH_BAR_ENABLE = 14,

    [Description("ISEOM")]
    ONLINE_MODE = 15,

    [Description("CTOUCHEFFE")]
    CUSTOM_TOUCH_EFFECT_ENABLE = 16,

    [Description("CCOMBOTE")]
    CUSTOM_COMBO_TEXT_ENABLE = 17,

    [Description("CPAUSEE")]
    CUSTOM_PAUSE_ENABLE = 18,

    [Description("ALACENTYE")]
    ADJUST_LACENTY_ENABLE = 1000,

    [Description("SLANGUAGEE")]
    SETTING_LANGUAGE_ENABLE = 1001,

    /// <summary>
    /// Twelve characters, just the length that GetRemoteString accepts without logging an error; a
    /// thirteenth would be logged at each lookup.
    /// </summary>
    [Description("COUNTDOWNSGE")]
    COUNT_DOWN_START_GAME_ENABLE = 1002,

    [Description("PRACMODEE")]
    PRACTICE_MODE_ENABLE = 1003,

    [Description("MNHFEE")]
    MULTI_NOTE_HIT_FADE_EFFECT_ENABLE = 1004,

    [Description("PPRANKINGE")]
    PP_RANKING_ENABLE = 1005,

    [Description("CSONGOE2")]
    CUSTOM_SONG_OPTION_2_ENABLE = 1006,

    [Description("CTAPAREAPE")]
    CUSTOM_TAP_AREA_POSITION_ENABLE = 1007,

    [Description("SONGMPE")]
    SONG_MUSIC_PREVIEW_ENABLE = 1015,

    [Description("CCTETE")]
    CUSTOM_COMBO_TEXT_EACH_TURN_ENABLE = 1016,

    [Description("CHARBUILDEN")]
    CHARACTER_BUILDER_ENABLE = 2001,
}
