namespace Lanternfall.Game.Frame;

/// <summary>What is earned, what it costs, and how things unlock. Without a difficulty in its name a value is for normal.</summary>
public static partial class GameConfig
{
    public static int NUM_COIN_BONUS_EACH_SONG = 5;
    public static int NUM_COIN_BONUS_EACH_SONG_EASY = 3;
    public static int NUM_COIN_BONUS_EACH_SONG_HARD = 10;
    public static int NUM_COIN_BONUS_EACH_SONG_HELL = 15;
    public static int NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR = 5;
    public static int NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR_EASY = 3;
    public static int NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR_HARD = 10;
    public static int NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR_HELL = 15;
    public static int NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME = 5;
    public static int NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME_EASY = 3;
    public static int NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME_HARD = 10;
    public static int NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME_HELL = 15;
    public static int NUM_COIN_BONUS_EACH_SONG_TILE_HOP = 5;
    public static int NUM_COIN_BONUS_EACH_SONG_TILE_HOP_EASY = 3;
    public static int NUM_COIN_BONUS_EACH_SONG_TILE_HOP_HARD = 10;
    public static int NUM_COIN_BONUS_EACH_SONG_TILE_HOP_HELL = 15;
    public static int NUM_COIN_BONUS_EACH_SONG_CHALLENGE = 10;
    public static int NUM_COIN_BONUS_EACH_SONG_CHALLENGE_EASY = 5;
    public static int NUM_COIN_BONUS_EACH_SONG_CHALLENGE_HARD = 15;
    public static int NUM_COIN_BONUS_EACH_SONG_CHALLENGE_HELL = 20;
    public static int NUM_COIN_BONUS_EACH_SONG_CHARACTER_TEST = 5;
    public static float REWARD_COIN_BOOST_RATIO = 2;
    public static float REWARD_ITEM_BOOST_RATIO = 2;

    public static int IS_COIN_SYSTEM_ENABLED = 1;
    public static int DEFAULT_PLAYER_COIN = 100;
    public static int NUM_COIN_UNLOCK_EACH_SONG = 120;
    public static int NUM_SONG_BEFORE_SONG_MUST_UNLOCK_BY_COIN = 5;
    public static int NUM_COIN_INCREASE_FOR_EACH_SONG_NEED_UNLOCK = 60;
    public static int MAX_COIN_NEED_TO_UNLOCK_SONG = 300;
    public static int NUM_CHARACTER_BEFORE_CHARACTER_MUST_UNLOCK_BY_COIN = 3;
    public static int NUM_COIN_INCREASE_FOR_EACH_CHARACTER_NEED_UNLOCK = 100;
    public static int NUM_COIN_UNLOCK_CHARACTER_DEFAULT = 200;
    public static int MAX_COIN_NEED_TO_UNLOCK_CHARACTER = 250;
    public static int NUM_GEM_UNLOCK_CHARACTER_DEFAULT = 1;
    public static int NUM_GEM_INCREASE_FOR_EACH_CHARACTER_NEED_UNLOCK = 0;
    public static int MAX_GEM_NEED_TO_UNLOCK_CHARACTER = 30;
    public static int NUM_COIN_UNLOCK_AVATAR = 300;
    public static int NUM_GEM_UNLOCK_AVATAR = 1;
    public static int NUM_GEM_UNLOCK_WEEK = 1;
    public static int NUM_COIN_PER_ITEM = 20;
    public static int NUMBER_ADS_TO_UNLOCK_SONG = 0;
    public static int NUMBER_STAR_TO_UNLOCK_SONG = 3;
    public static int NUMBER_SONG_LAST_UNLOCK = 2;
    public static int NUMBER_SONG_OFFLINE = 40;
    public static int CAN_UNLOCK_SONG_WHEN_PLAY_STORY_MODE = 0;
    public static int NEW_SONG_LOCK_ENABLE = 1;
    public static int NEW_SONG_LOCK_DAYS = 7;
    public static int NUM_SONGS_NEW_IN_LIST = 100;
    public static int MAX_WEEK_SHOW_IN_GAME = 100000;
    public static int MIN_WEEK_IN_MOD_TO_UNLOCK_FIRST_WEEK = 3;

    /// <summary>The characters that everybody has, separated by commas.</summary>
    public static string UNLOCK_CHARACTER_ID_DEFAULT = "bf,nell,baron";
    public static string DEFAULT_GUN_ID = "gun-1";
    public static int UNLOCK_CUSTOM_SONG_OPTION_DEFAULT = 1;
    public static int IS_LOCK_NOTE_UP = 1;
    public static int IS_LOCK_SWAP_CHARACTER = 1;

    /// <summary>Until one more energy item is there.</summary>
    public static int TIME_REFILL_ENERGY_ITEM = 1800;
    public static int TIME_REFILL_ENERGY_ITEM_BY_VIP = 600;
    public static int ENERGY_ITEM_MAX_NUM_BOOST_RATIO_BY_VIP = 4;
    public static int DAILY_GEM_FREE_BY_VIP = 10;
    public static int IS_LOGIN_BONUS_ENABLED = 1;
    public static int IS_REWARD_ACHIEVEMENT_ENABLED = 1;
    public static int GACHA_SYSTEM_ENABLE = 1;
    public static int EVENT_SYSTEM_ENABLE = 1;
    public static int EVENT_XMAS = 0;
    public static int GET_MORE_COIN_BY_ADS_ENABLE = 1;
    public static float COIN_BOOST_RATE_BY_ADS = 3;

    /// <summary>How many times the coins an advertisement may give.</summary>
    public static float[] LIST_COIN_BOOST_RATE_BY_ADS = [2, 2, 2, 3, 3, 4, 5, 4, 3, 3, 2, 2, 2];
    public static int NUM_COIN_GET_MORE_BY_ADS = 10;
    public static int NUM_TIME_GET_MORE_COIN_BY_ADS_PER_DAY = 10;
    public static int NUM_AD_ACCUMULATE_PER_REWARD = 5;
    public static int NUM_REWARD_OF_AD_ACCUMULATE_PER_DAY = 7;
}
