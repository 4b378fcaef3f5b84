namespace Lanternfall.Game.Frame;

/// <summary>Lanes, notes, camera and timing of a running song.</summary>
public static partial class GameConfig
{
    public static float DEFAULT_BOX_SPEED = 6.25f;
    public static float DEFAULT_BOX_SIZE = 1.6f;
    public static float NOTE_SCALE_RATIO = 1;
    public static float OFFSET_BOX_TOUCHED = 1.5f;
    public static float LINE_POS_Y = -2.9f;
    public static float LINE_POS_Y_LOW = -4.5f;
    public static float LINE_POS_Y_HIGH = -2;
    public static float LINE_POS_Y_OFFSET_LOW = 2;
    public static float PERFECT_LINE_POS_Y = 3.8f;
    public static float LANDSCAPE_LINE_POS_Y = -2.7f;
    public static float LANDSCAPE_LINE_POS_Y_OFFSET = 1.3f;
    public static float LANDSCAPE_NOTE_UP_LINE_POS_Y = 3;
    public static float LANDSCAPE_CAMERA_ZOOM_OUT = 1.3f;
    public static float SHOTTING_GAME_LINE_POS_Y = -2.2f;
    public static float TWO_BRAWLER_LINE_POS_Y = 4.2f;
    public static float TWO_BRAWLER_HAS_BANNER_LINE_POS_Y = 3.8f;
    public static float CAMERA_DEFAULT_WIDTH = 3.2f;
    public static float MAX_DEVICE_ASPECT = 0.6f;
    public static float MAX_MULTI_TOUCH_AREA = 2;
    public static float MIN_TIME_CHANGE_FOCUS = 1;
    public static float TWO_BRAWLER_MIN_TIME_CHANGE_FOCUS = 0.5f;
    public static float TWO_BRAWLER_MIN_DIS_CHANGE_FOCUS = 0.5f;

    /// <summary>In beats.</summary>
    public static int NUM_BPM_CHANGE_FOCUS_CHARACTER = 4;
    public static float MIN_TIME_SHOW_OP_AFTER_MY_NOTE = 0.5f;
    public static float TIME_BETWEEN_2_NOTE_CAN_IGNORE = 0.01f;
    public static float MIN_TIME_BETWEEN_TWO_TURN = 2;

    /// <summary>Speed units a second, each second.</summary>
    public static float MIN_TIME_CHANGE_SPEED_RATIO = 15;
    public static float NUM_BEAT_COMBINE_NOTE = 0.36f;
    public static float NUM_BEAT_SHOW_SUB_CHAR = 0.13f;
    public static float MIN_TIME_SHOW_MULTI_NOTE_HIT_FADE_EFFECT = 0.076f;
    public static int MULTI_NOTE_HIT_FADE_EFFECT_ENABLE = 1;
    public static int SHOW_COMBO_IN_TURN_ENABLE = 1;
    public static int COMBO_EFFECT_THRESHOLD = 200;
    public static int MAX_COMBO_SCORE_BONUS = 5;
    public static int DEFAULT_NOTE_DIRECTION = 0;
    public static int TAP_AREA_POS_SETTING = 1;
    public static int CUSTOM_TAP_AREA_POSITION_ENABLE = 1;

    /// <summary>In beats.</summary>
    public static float VOICE_BPM_BEFORE = 0.2f;
    public static float VOICE_BPM_AFTER = 0.5f;

    /// <summary>What passes before a change of scene goes on.</summary>
    public static float ANIM_TIME = 0.1f;
    public static int IS_SHOW_CHARACTER = 1;
    public static int IS_SHOW_OP_NOTE_IN_TUTORIAL = 1;
    public static int IS_SHOW_ANIMATION_START_END_IN_FREEPLAY = 1;

    public static float DELAY_TIME_PLAY_MUSIC = 0.05f;
    public static float DELAY_TIME_CUSTOM_DEFAULT = 0.175f;
    public static float DEFAULT_LATENCY_TIME = 0;
    public static float DEFAULT_LATENCY_BLUETOOTH_TIME = 400;
    public static int MAX_LATENCY_AUDIO_TIME = 1000;
    public static int ADJUST_LATENCY_TIME_STEP = 10;
    public static int ADJUST_LATENCY_ENABLE = 1;
    public static float TIME_WAIT_YOUTUBE_LOAD = 5;
}
