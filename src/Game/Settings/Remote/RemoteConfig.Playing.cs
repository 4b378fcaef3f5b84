/*
 * Sets how a running song looks and feels: speed and size of the notes, where the lines lie, when
 * the camera changes its focus, and how sound and picture are kept together. LoadPlaying goes
 * through the fields once and hands each to Take, many with a lower and an upper limit. Each pair
 * is for one value alone, and no line checks how two values fit together. The latencies at the end
 * are the exception in order, as LoadLatencies builds on them.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

/// <summary>Lanes, notes, camera and timing of a running song.</summary>
public sealed partial class RemoteConfig
{
    private static void LoadPlaying()
    {
        Take("DBSPEED", ref GameConfig.DEFAULT_BOX_SPEED, 1, 40);
        // The limits for size, scale and zoom begin above 0, so a size of nothing lies outside
        // them.
        Take("DBSIZE", ref GameConfig.DEFAULT_BOX_SIZE, 0.2f, 10);
        Take("NOTESR", ref GameConfig.NOTE_SCALE_RATIO, 0.1f, 10);
        Take("OBOXT", ref GameConfig.OFFSET_BOX_TOUCHED, 0.2f, 5);
        // Positions and offsets of the lines share the limits -6 and 6. They hold for each number
        // and not for a sum: a position of 6 with an offset of 6 would make 12.
        Take("LINEPOSY", ref GameConfig.LINE_POS_Y, -6, 6);
        Take("LINEPOSYLOW", ref GameConfig.LINE_POS_Y_LOW, -6, 6);
        Take("LINEPOSYHI", ref GameConfig.LINE_POS_Y_HIGH, -6, 6);
        Take("LINEPOSYOLOW", ref GameConfig.LINE_POS_Y_OFFSET_LOW, -6, 6);
        Take("PLINEPOSY", ref GameConfig.PERFECT_LINE_POS_Y, -6, 6);
        Take("LLINEPOSY", ref GameConfig.LANDSCAPE_LINE_POS_Y, -6, 6);
        Take("LLINEPOSYO", ref GameConfig.LANDSCAPE_LINE_POS_Y_OFFSET, -6, 6);
        Take("LANDCAMZOOM", ref GameConfig.LANDSCAPE_CAMERA_ZOOM_OUT, 0.2f, 5);
        Take("TBLINEPY", ref GameConfig.TWO_BRAWLER_LINE_POS_Y, -6, 6);
        Take("TBHBLINEPY", ref GameConfig.TWO_BRAWLER_HAS_BANNER_LINE_POS_Y, -6, 6);
        Take("CAMDEFWITH", ref GameConfig.CAMERA_DEFAULT_WIDTH, 1, 10);
        Take("MAXMTTAREA", ref GameConfig.MAX_MULTI_TOUCH_AREA);
        Take("MINTCF", ref GameConfig.MIN_TIME_CHANGE_FOCUS);
        Take("TBMINTCF", ref GameConfig.TWO_BRAWLER_MIN_TIME_CHANGE_FOCUS);
        Take("TBMINDCF", ref GameConfig.TWO_BRAWLER_MIN_DIS_CHANGE_FOCUS);
        Take("NUMBCFCHAR", ref GameConfig.NUM_BPM_CHANGE_FOCUS_CHARACTER, 1, 1000);
        Take("MINTSOAMN", ref GameConfig.MIN_TIME_SHOW_OP_AFTER_MY_NOTE);
        Take("TIMEB2NCI", ref GameConfig.TIME_BETWEEN_2_NOTE_CAN_IGNORE);
        Take("MTBTT", ref GameConfig.MIN_TIME_BETWEEN_TWO_TURN);
        Take("NUMBCN", ref GameConfig.NUM_BEAT_COMBINE_NOTE);
        Take("NUMBSSC", ref GameConfig.NUM_BEAT_SHOW_SUB_CHAR);
        Take("MTSMNHFE", ref GameConfig.MIN_TIME_SHOW_MULTI_NOTE_HIT_FADE_EFFECT);
        Take("MNHFEE", ref GameConfig.MULTI_NOTE_HIT_FADE_EFFECT_ENABLE);
        Take("SCOMBOITE", ref GameConfig.SHOW_COMBO_IN_TURN_ENABLE);
        Take("COMBOETH", ref GameConfig.COMBO_EFFECT_THRESHOLD);
        Take("TAPPOSSET", ref GameConfig.TAP_AREA_POS_SETTING);
        Take("CTAPAREAPE", ref GameConfig.CUSTOM_TAP_AREA_POSITION_ENABLE);
        Take("VOICEBEFORE", ref GameConfig.VOICE_BPM_BEFORE);
        Take("VOICEAFTER", ref GameConfig.VOICE_BPM_AFTER);
        Take("ANIMTIME", ref GameConfig.ANIM_TIME, 0, 3);
        Take("ISSHOWCHAR", ref GameConfig.IS_SHOW_CHARACTER);
        Take("ISOPNINTU", ref GameConfig.IS_SHOW_OP_NOTE_IN_TUTORIAL);
        Take("ISASEIF", ref GameConfig.IS_SHOW_ANIMATION_START_END_IN_FREEPLAY);
        // These two delays may be negative, down to -2.
        Take("DTPMUSIC", ref GameConfig.DELAY_TIME_PLAY_MUSIC, -2, 2);
        Take("DTCDEF", ref GameConfig.DELAY_TIME_CUSTOM_DEFAULT, -2, 2);
        // LoadLatencies writes this field and the next for the device's model, and keeps what it
        // finds if the model is not listed. General values therefore have to be in place before it
        // runs: with 0.1 from here and 0.25 for the model, 0.25 must be written last.
        Take("DLATENCYT", ref GameConfig.DEFAULT_LATENCY_TIME);
        Take("DLATENCYBT", ref GameConfig.DEFAULT_LATENCY_BLUETOOTH_TIME);
        Take("MLATIME", ref GameConfig.MAX_LATENCY_AUDIO_TIME);
        Take("ALACENTYE", ref GameConfig.ADJUST_LATENCY_ENABLE);
        Take("TIMEYTLOAD", ref GameConfig.TIME_WAIT_YOUTUBE_LOAD, 0, 30);
    }
}
