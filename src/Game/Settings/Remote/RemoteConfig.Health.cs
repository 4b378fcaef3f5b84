/*
 * Retunes health, damage, revival and item bonuses in GameConfig. LoadHealth gives Take a key and
 * a field, and for some numbers a pair of limits as well, the lower one first. The pair belongs to
 * the call alone: Read, which serves LoadNewConfig, holds numbers to the range of their
 * RemoteAttribute, so a limit changed here does not reach it.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

/// <summary>Health, scoring, difficulty, revival and boosts.</summary>
public sealed partial class RemoteConfig
{
    private static void LoadHealth()
    {
        Take("MAXHEL", ref GameConfig.MAX_HEALTH, 1, 10000);
        Take("HINSAM", ref GameConfig.HEALTH_INCREASE_AMOUNT);
        Take("HDCSAM", ref GameConfig.HEALTH_DESCREASE_AMOUNT);
        Take("MAXHLNC", ref GameConfig.MAX_HEALTH_LONG_NOTE_CHANGE, 1, 1000);
        // From 0 to 3 there are four whole numbers, so a fifth mode would need a higher limit.
        Take("DGDMODE", ref GameConfig.DEFAULT_GAME_DIFFICULT_MODE, 0, 3);
        Take("HELLMED", ref GameConfig.HELL_MODE_ENEMY_DAMAGE);
        Take("HELLMEDMH", ref GameConfig.HELL_MODE_ENEMY_DAMAGE_MIN_HEALTH);
        Take("HELLMMINS", ref GameConfig.HELL_MODE_MIN_SPEED);
        Take("MAXHLFS", ref GameConfig.MAX_HEALTH_FOOD_SONG);
        Take("DFHTHINCF", ref GameConfig.DEFAULT_HEALTH_INCREASE_FOOD);
        Take("TIMEFOODS", ref GameConfig.TIME_FOOD_SONG, 1, 600);
        Take("TIMECTS", ref GameConfig.TIME_CHARACTER_TEST_SONG, 1, 600);
        Take("OMNIW", ref GameConfig.OFFSET_MIDI_NOTE_ID_WRONG);
        Take("OTMUMT", ref GameConfig.OFFSET_TIME_MUST_UPDATE_MUSIC_TIME);
        Take("OPTPY", ref GameConfig.OFFSET_PAUSE_TUTORIAL_POS_Y);
        Take("OTTOBFV", ref GameConfig.OFFSET_TIME_TURN_OFF_BF_VOICE);
        Take("NUMREVIVAL", ref GameConfig.NUMBER_REVIVAL_TIME);
        Take("TIMEPGFR", ref GameConfig.TIME_PLAY_GAME_FREE_REVIVAL);
        Take("TIMEPSFR", ref GameConfig.TIME_PLAY_SONG_FREE_REVIVAL);
        // Both revival times have 0 as their lower limit, so no time at all is within range; the
        // song times above begin at 1.
        Take("TIMEUDAR", ref GameConfig.TIME_UNDYING_AFTER_REVIVAL, 0, 60);
        Take("TIMEMRBAR", ref GameConfig.TIME_MUSIC_ROLLBACK_AFTER_REVIVAL, 0, 60);
        Take("NGEMR", ref GameConfig.NUM_GEM_REVIVAL);
        Take("MAXNIBES", ref GameConfig.MAX_NUM_ITEM_BONUS_EACH_SONG);
        Take("MAXNIBESE", ref GameConfig.MAX_NUM_ITEM_BONUS_EACH_SONG_EASY);
        Take("MAXNIBESHA", ref GameConfig.MAX_NUM_ITEM_BONUS_EACH_SONG_HARD);
        Take("MAXNIBESHE", ref GameConfig.MAX_NUM_ITEM_BONUS_EACH_SONG_HELL);
        Take("SKILLENABLE", ref GameConfig.ENABLE_CHARACTER_SKILL);
    }
}
