/*
 * Sets the numbers that a song's health, points, revivals and boosts begin with; nothing is
 * computed here. A field with [Remote] carries a key and, where given, bounds that the attribute's
 * Hold method clamps to; without bounds a number passes unchanged. These have to stay writable
 * public static fields: a const could not be replaced at run time, and FindNumber looks a field up
 * by its exact name, so a rename makes it return null without any compile error.
 */
namespace Lanternfall.Game.Frame;

/// <summary>Health, scoring, difficulty, revival and boosts.</summary>
public static partial class GameConfig
{
    /// <summary>
    /// Hold keeps this within 1 to 10000: a remote 0 becomes 1 and 20000 becomes 10000.
    /// </summary>
    [Remote("MAXHEL", 1, 10000)]
    public static int MAX_HEALTH = 30;

    [Remote("HINSAM")]
    public static int HEALTH_INCREASE_AMOUNT = 1;

    /// <summary>
    /// Stored as a positive amount, so the code that applies it has to subtract.
    /// </summary>
    [Remote("HDCSAM")]
    public static int HEALTH_DESCREASE_AMOUNT = 1;

    [Remote("MAXHLNC", 1, 1000)]
    public static int MAX_HEALTH_LONG_NOTE_CHANGE = 3;
    public static float HP_BONUS_BY_LONG_NOTE_RATIO = 1;

    /// <summary>Points a touch.</summary>
    public static int SCORE_TOUCHED_PERFECT = 3;
    public static int SCORE_TOUCHED_GOOD = 2;
    public static int SCORE_TOUCHED_COOL = 1;

    [Promised]
    public static int SCORE_STAR_1 = 10;

    [Promised]
    public static int SCORE_STAR_2 = 20;

    [Promised]
    public static int SCORE_STAR_3 = 1000;

    /// <summary>Easy 0, normal 1, hard 2, hell 3.</summary>
    [Remote("DGDMODE", 0, 3)]
    public static int DEFAULT_GAME_DIFFICULT_MODE = 1;

    [Remote("HELLMED")]
    public static int HELL_MODE_ENEMY_DAMAGE = 2;

    [Remote("HELLMEDMH")]
    public static int HELL_MODE_ENEMY_DAMAGE_MIN_HEALTH = 5;

    [Remote("HELLMMINS")]
    public static int HELL_MODE_MIN_SPEED = 3;

    [Remote("MAXHLFS")]
    public static int MAX_HEALTH_FOOD_SONG = 100;

    [Remote("DFHTHINCF")]
    public static int DEFAULT_HEALTH_INCREASE_FOOD = 3;

    /// <summary>
    /// Seconds, held to 1 to 600, so 0 gives 1 and 900 gives 600.
    /// </summary>
    [Remote("TIMEFOODS", 1, 600)]
    public static float TIME_FOOD_SONG = 30;

    [Remote("TIMECTS", 1, 600)]
    [Promised]
    public static float TIME_CHARACTER_TEST_SONG = 45;
    public static int TWO_BRAWLER_MAX_HEALTH = 200;

    /// <summary>
    /// A quarter of the 200 above, which leaves room to move both ways.
    /// </summary>
    [Promised]
    public static int TWO_BRAWLER_START_HEALTH = 50;

    [Remote("OMNIW")]
    public static int OFFSET_MIDI_NOTE_ID_WRONG = 6;

    [Remote("OTMUMT")]
    public static float OFFSET_TIME_MUST_UPDATE_MUSIC_TIME = 0.4f;

    [Remote("OPTPY")]
    public static float OFFSET_PAUSE_TUTORIAL_POS_Y = 0.1f;

    [Remote("OTTOBFV")]
    public static float OFFSET_TIME_TURN_OFF_BF_VOICE = 0;

    [Remote("NUMREVIVAL")]
    public static int NUMBER_REVIVAL_TIME = 2;

    /// <summary>A number of plays, as is the next one.</summary>
    [Remote("TIMEPGFR")]
    public static int TIME_PLAY_GAME_FREE_REVIVAL = 3;

    [Remote("TIMEPSFR")]
    public static int TIME_PLAY_SONG_FREE_REVIVAL = 5;

    [Remote("TIMEUDAR", 0, 60)]
    public static float TIME_UNDYING_AFTER_REVIVAL = 3;

    /// <summary>
    /// At the starting values these 2 seconds are shorter than the 3 undying ones; the two are
    /// bounded separately, so changing one does not move the other.
    /// </summary>
    [Remote("TIMEMRBAR", 0, 60)]
    public static float TIME_MUSIC_ROLLBACK_AFTER_REVIVAL = 2;

    [Remote("NGEMR")]
    public static int NUM_GEM_REVIVAL = 1;
    public static float BOOST_HEALTH_RATE = 2;

    [Promised]
    public static float BOOST_SPEED_DOWN_RATE = 0.8f;
    public static float BOOST_SPEED_UP_RATE = 2;

    [Remote("MAXNIBES")]
    public static int MAX_NUM_ITEM_BONUS_EACH_SONG = 10;

    /// <summary>
    /// The caps rise by five: 5 here, 10 for the field without a suffix, 15 for hard and 20 for
    /// hell.
    /// </summary>
    [Remote("MAXNIBESE")]
    public static int MAX_NUM_ITEM_BONUS_EACH_SONG_EASY = 5;

    [Remote("MAXNIBESHA")]
    public static int MAX_NUM_ITEM_BONUS_EACH_SONG_HARD = 15;

    [Remote("MAXNIBESHE")]
    public static int MAX_NUM_ITEM_BONUS_EACH_SONG_HELL = 20;

    /// <summary>
    /// Off at 0. Being an int, it can be found by FindNumber, which gives null for a bool.
    /// </summary>
    [Remote("SKILLENABLE")]
    public static int ENABLE_CHARACTER_SKILL = 0;
}
