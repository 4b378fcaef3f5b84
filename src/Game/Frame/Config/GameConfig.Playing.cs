/*
 * Gives a running song its starting geometry, timing and switches, with no logic of its own. Units
 * differ between neighbours: the beat and BPM counts are in beats, latencies in milliseconds,
 * other times in seconds. Beats become seconds as beats * 60 / tempo, so 4 beats at 120 a minute
 * last 2 seconds. The bounds in [Remote] work on one field at a time, so whoever changes a value
 * has to keep its relation to the others.
 */
namespace Lanternfall.Game.Frame;

/// <summary>Lanes, notes, camera and timing of a running song.</summary>
public static partial class GameConfig
{
    /// <summary>
    /// The floor of 1 keeps the speed above zero: a remote 0 becomes 1, and 100 becomes 40.
    /// </summary>
    [Remote("DBSPEED", 1, 40)]
    public static float DEFAULT_BOX_SPEED = 6.25f;

    [Remote("DBSIZE", 0.2, 10)]
    public static float DEFAULT_BOX_SIZE = 1.6f;

    /// <summary>
    /// Held to at least 0.1, so a remote value can neither shrink notes to nothing nor mirror them
    /// with a negative scale.
    /// </summary>
    [Remote("NOTESR", 0.1, 10)]
    public static float NOTE_SCALE_RATIO = 1;

    [Remote("OBOXT", 0.2, 5)]
    public static float OFFSET_BOX_TOUCHED = 1.5f;

    [Remote("LINEPOSY", -6, 6)]
    public static float LINE_POS_Y = -2.9f;

    /// <summary>
    /// The starting heights run from low to high as -4.5, -2.9 and -2. Each is clamped to -6 to 6
    /// by itself, which does not preserve that order.
    /// </summary>
    [Remote("LINEPOSYLOW", -6, 6)]
    public static float LINE_POS_Y_LOW = -4.5f;

    [Remote("LINEPOSYHI", -6, 6)]
    public static float LINE_POS_Y_HIGH = -2;

    [Remote("LINEPOSYOLOW", -6, 6)]
    public static float LINE_POS_Y_OFFSET_LOW = 2;

    [Remote("PLINEPOSY", -6, 6)]
    public static float PERFECT_LINE_POS_Y = 3.8f;

    [Remote("LLINEPOSY", -6, 6)]
    public static float LANDSCAPE_LINE_POS_Y = -2.7f;

    [Remote("LLINEPOSYO", -6, 6)]
    public static float LANDSCAPE_LINE_POS_Y_OFFSET = 1.3f;
    public static float LANDSCAPE_NOTE_UP_LINE_POS_Y = 3;

    [Remote("LANDCAMZOOM", 0.2, 5)]
    public static float LANDSCAPE_CAMERA_ZOOM_OUT = 1.3f;
    public static float SHOTTING_GAME_LINE_POS_Y = -2.2f;

    [Remote("TBLINEPY", -6, 6)]
    public static float TWO_BRAWLER_LINE_POS_Y = 4.2f;

    /// <summary>
    /// With a banner the line starts 0.4 units lower than the 4.2 above.
    /// </summary>
    [Remote("TBHBLINEPY", -6, 6)]
    public static float TWO_BRAWLER_HAS_BANNER_LINE_POS_Y = 3.8f;

    [Remote("CAMDEFWITH", 1, 10)]
    public static float CAMERA_DEFAULT_WIDTH = 3.2f;
    public static float MAX_DEVICE_ASPECT = 0.6f;

    [Remote("MAXMTTAREA")]
    public static float MAX_MULTI_TOUCH_AREA = 2;

    [Remote("MINTCF")]
    public static float MIN_TIME_CHANGE_FOCUS = 1;

    [Remote("TBMINTCF")]
    public static float TWO_BRAWLER_MIN_TIME_CHANGE_FOCUS = 0.5f;

    [Remote("TBMINDCF")]
    public static float TWO_BRAWLER_MIN_DIS_CHANGE_FOCUS = 0.5f;

    /// <summary>In beats.</summary>
    [Remote("NUMBCFCHAR", 1, 1000)]
    public static int NUM_BPM_CHANGE_FOCUS_CHARACTER = 4;

    [Remote("MINTSOAMN")]
    public static float MIN_TIME_SHOW_OP_AFTER_MY_NOTE = 0.5f;

    /// <summary>
    /// Ten milliseconds, written in seconds unlike the latency fields below.
    /// </summary>
    [Remote("TIMEB2NCI")]
    public static float TIME_BETWEEN_2_NOTE_CAN_IGNORE = 0.01f;

    [Remote("MTBTT")]
    public static float MIN_TIME_BETWEEN_TWO_TURN = 2;

    /// <summary>Speed units a second, each second.</summary>
    public static float MIN_TIME_CHANGE_SPEED_RATIO = 15;

    /// <summary>
    /// A fraction of a beat, so its length follows the tempo: 0.36 beats last 0.18 seconds at 120 a
    /// minute and 0.36 seconds at 60.
    /// </summary>
    [Remote("NUMBCN")]
    public static float NUM_BEAT_COMBINE_NOTE = 0.36f;

    [Remote("NUMBSSC")]
    [Promised]
    public static float NUM_BEAT_SHOW_SUB_CHAR = 0.13f;

    [Remote("MTSMNHFE")]
    public static float MIN_TIME_SHOW_MULTI_NOTE_HIT_FADE_EFFECT = 0.076f;

    [Remote("MNHFEE")]
    public static int MULTI_NOTE_HIT_FADE_EFFECT_ENABLE = 1;

    [Remote("SCOMBOITE")]
    public static int SHOW_COMBO_IN_TURN_ENABLE = 1;

    [Remote("COMBOETH")]
    public static int COMBO_EFFECT_THRESHOLD = 200;
    public static int MAX_COMBO_SCORE_BONUS = 5;
    public static int DEFAULT_NOTE_DIRECTION = 0;

    [Remote("TAPPOSSET")]
    public static int TAP_AREA_POS_SETTING = 1;

    [Remote("CTAPAREAPE")]
    public static int CUSTOM_TAP_AREA_POSITION_ENABLE = 1;

    /// <summary>In beats.</summary>
    [Remote("VOICEBEFORE")]
    public static float VOICE_BPM_BEFORE = 0.2f;

    /// <summary>In beats.</summary>
    [Remote("VOICEAFTER")]
    public static float VOICE_BPM_AFTER = 0.5f;

    /// <summary>What passes before a change of scene goes on.</summary>
    [Remote("ANIMTIME", 0, 3)]
    public static float ANIM_TIME = 0.1f;

    [Remote("ISSHOWCHAR")]
    public static int IS_SHOW_CHARACTER = 1;

    [Remote("ISOPNINTU")]
    public static int IS_SHOW_OP_NOTE_IN_TUTORIAL = 1;

    [Remote("ISASEIF")]
    public static int IS_SHOW_ANIMATION_START_END_IN_FREEPLAY = 1;

    /// <summary>
    /// Seconds, and the range allows negative values: -3 is held to -2.
    /// </summary>
    [Remote("DTPMUSIC", -2, 2)]
    public static float DELAY_TIME_PLAY_MUSIC = 0.05f;

    [Remote("DTCDEF", -2, 2)]
    public static float DELAY_TIME_CUSTOM_DEFAULT = 0.175f;

    [Remote("DLATENCYT")]
    public static float DEFAULT_LATENCY_TIME = 0;

    /// <summary>
    /// Milliseconds: 400 is 0.4 seconds. Divide by 1000 before combining it with the delays above,
    /// which are in seconds.
    /// </summary>
    [Remote("DLATENCYBT")]
    public static float DEFAULT_LATENCY_BLUETOOTH_TIME = 400;

    [Remote("MLATIME")]
    public static int MAX_LATENCY_AUDIO_TIME = 1000;
    /// <summary>
    /// In milliseconds like the maximum, so going from 0 to 1000 takes 100 steps.
    /// </summary>
    public static int ADJUST_LATENCY_TIME_STEP = 10;

    [Remote("ALACENTYE")]
    public static int ADJUST_LATENCY_ENABLE = 1;

    [Remote("TIMEYTLOAD", 0, 30)]
    [Promised]
    public static float TIME_WAIT_YOUTUBE_LOAD = 5;
}
