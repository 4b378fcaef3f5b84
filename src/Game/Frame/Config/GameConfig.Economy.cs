namespace Lanternfall.Game.Frame;

/// <summary>What is earned, what it costs, and how things unlock. Without a difficulty in its name a value is for normal.</summary>
public static partial class GameConfig
{
    [Remote("NCOINBES")]
    public static int NUM_COIN_BONUS_EACH_SONG = 5;

    [Remote("NCOINBESE")]
    public static int NUM_COIN_BONUS_EACH_SONG_EASY = 3;

    [Remote("NCOINBESHA")]
    public static int NUM_COIN_BONUS_EACH_SONG_HARD = 10;

    [Remote("NCOINBESHE")]
    public static int NUM_COIN_BONUS_EACH_SONG_HELL = 15;

    [Remote("NCOINBESWC")]
    public static int NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR = 5;

    [Remote("NCOINBESWCE")]
    public static int NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR_EASY = 3;

    [Remote("NCOINBESWCHA")]
    public static int NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR_HARD = 10;

    [Remote("NCOINBESWCHE")]
    public static int NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR_HELL = 15;

    [Remote("NCOINBESSG")]
    public static int NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME = 5;

    [Remote("NCOINBESSGE")]
    public static int NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME_EASY = 3;

    [Remote("NCOINBESSGHA")]
    public static int NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME_HARD = 10;

    [Remote("NCOINBESSGHE")]
    public static int NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME_HELL = 15;

    [Remote("NCOINBESTH")]
    public static int NUM_COIN_BONUS_EACH_SONG_TILE_HOP = 5;

    [Remote("NCOINBESTHE")]
    public static int NUM_COIN_BONUS_EACH_SONG_TILE_HOP_EASY = 3;

    [Remote("NCOINBESTHH")]
    public static int NUM_COIN_BONUS_EACH_SONG_TILE_HOP_HARD = 10;

    /// <summary>Has the key of easy: one remote value is for both.</summary>
    [Remote("NCOINBESTHE")]
    public static int NUM_COIN_BONUS_EACH_SONG_TILE_HOP_HELL = 15;

    [Remote("NCOINBESC")]
    public static int NUM_COIN_BONUS_EACH_SONG_CHALLENGE = 10;

    [Remote("NCOINBESCE")]
    public static int NUM_COIN_BONUS_EACH_SONG_CHALLENGE_EASY = 5;

    [Remote("NCOINBESCHA")]
    public static int NUM_COIN_BONUS_EACH_SONG_CHALLENGE_HARD = 15;

    [Remote("NCOINBESCHE")]
    public static int NUM_COIN_BONUS_EACH_SONG_CHALLENGE_HELL = 20;

    [Remote("NCOINBESCT")]
    public static int NUM_COIN_BONUS_EACH_SONG_CHARACTER_TEST = 5;

    [Remote("RCOINBR")]
    public static float REWARD_COIN_BOOST_RATIO = 2;

    [Remote("RITEMBR")]
    [Promised]
    public static float REWARD_ITEM_BOOST_RATIO = 2;

    [Remote("ICOINSE")]
    public static int IS_COIN_SYSTEM_ENABLED = 1;
    public static int DEFAULT_PLAYER_COIN = 100;

    [Remote("NCOINUES")]
    public static int NUM_COIN_UNLOCK_EACH_SONG = 120;

    [Remote("NSBSMUBC")]
    public static int NUM_SONG_BEFORE_SONG_MUST_UNLOCK_BY_COIN = 5;

    [Remote("NCIFESNU")]
    public static int NUM_COIN_INCREASE_FOR_EACH_SONG_NEED_UNLOCK = 60;

    [Remote("MAXCNTUS")]
    public static int MAX_COIN_NEED_TO_UNLOCK_SONG = 300;

    [Remote("NCBCMUBC")]
    public static int NUM_CHARACTER_BEFORE_CHARACTER_MUST_UNLOCK_BY_COIN = 3;

    [Remote("NCIFECNU")]
    public static int NUM_COIN_INCREASE_FOR_EACH_CHARACTER_NEED_UNLOCK = 100;

    [Remote("NCUCHARD")]
    public static int NUM_COIN_UNLOCK_CHARACTER_DEFAULT = 200;

    [Remote("MAXCNTUC")]
    public static int MAX_COIN_NEED_TO_UNLOCK_CHARACTER = 250;

    [Remote("NGEMUCD")]
    public static int NUM_GEM_UNLOCK_CHARACTER_DEFAULT = 1;

    [Remote("NGIFCNEU")]
    public static int NUM_GEM_INCREASE_FOR_EACH_CHARACTER_NEED_UNLOCK = 0;

    [Remote("MAXGEMTUC")]
    public static int MAX_GEM_NEED_TO_UNLOCK_CHARACTER = 30;

    [Remote("NCOINUA")]
    public static int NUM_COIN_UNLOCK_AVATAR = 300;

    [Remote("NGEMUA")]
    public static int NUM_GEM_UNLOCK_AVATAR = 1;

    [Remote("NGEMUW")]
    public static int NUM_GEM_UNLOCK_WEEK = 1;

    [Remote("NCPITEM")]
    [Promised]
    public static int NUM_COIN_PER_ITEM = 20;

    [Remote("NATUSONG")]
    public static int NUMBER_ADS_TO_UNLOCK_SONG = 0;

    [Remote("NSTUSONG")]
    public static int NUMBER_STAR_TO_UNLOCK_SONG = 3;
    public static int NUMBER_SONG_LAST_UNLOCK = 2;

    [Promised]
    public static int NUMBER_SONG_OFFLINE = 40;

    [Remote("CUSWPSM")]
    public static int CAN_UNLOCK_SONG_WHEN_PLAY_STORY_MODE = 0;

    [Remote("NEWSONGLE")]
    [Promised]
    public static int NEW_SONG_LOCK_ENABLE = 1;

    [Remote("NEWSONGLD")]
    public static int NEW_SONG_LOCK_DAYS = 7;

    [Remote("NSNIL")]
    public static int NUM_SONGS_NEW_IN_LIST = 100;

    [Remote("MAXWSIGAME")]
    public static int MAX_WEEK_SHOW_IN_GAME = 100000;

    [Remote("MWIMTUFW")]
    public static int MIN_WEEK_IN_MOD_TO_UNLOCK_FIRST_WEEK = 3;

    /// <summary>The characters that everybody has, separated by commas.</summary>
    [Remote("UNLOCKCID")]
    public static string UNLOCK_CHARACTER_ID_DEFAULT = "bf,nell,baron";
    public static string DEFAULT_GUN_ID = "gun-1";

    [Remote("UCSOD")]
    public static int UNLOCK_CUSTOM_SONG_OPTION_DEFAULT = 1;

    [Remote("ISLOCKNTUP")]
    public static int IS_LOCK_NOTE_UP = 1;

    [Remote("ISLKSWCH")]
    public static int IS_LOCK_SWAP_CHARACTER = 1;

    /// <summary>Until one more energy item is there.</summary>
    [Remote("TIMEREI")]
    [Promised]
    public static int TIME_REFILL_ENERGY_ITEM = 1800;

    [Remote("TIMEREIBV")]
    public static int TIME_REFILL_ENERGY_ITEM_BY_VIP = 600;

    [Remote("EIMNBRBV")]
    public static int ENERGY_ITEM_MAX_NUM_BOOST_RATIO_BY_VIP = 4;

    [Remote("DGEMFBV")]
    [Promised]
    public static int DAILY_GEM_FREE_BY_VIP = 10;

    [Remote("ISLOGINBE")]
    public static int IS_LOGIN_BONUS_ENABLED = 1;

    [Remote("ISRAE")]
    public static int IS_REWARD_ACHIEVEMENT_ENABLED = 1;

    [Remote("GACHASE")]
    public static int GACHA_SYSTEM_ENABLE = 1;

    [Remote("EVENTSE")]
    public static int EVENT_SYSTEM_ENABLE = 1;

    [Remote("EVENT_XMAS")]
    public static int EVENT_XMAS = 0;

    [Remote("GMCOINBAE")]
    public static int GET_MORE_COIN_BY_ADS_ENABLE = 1;

    [Remote("COINBRBA")]
    public static float COIN_BOOST_RATE_BY_ADS = 3;

    /// <summary>How many times the coins an advertisement may give.</summary>
    [Remote("LCOINBRBA")]
    public static float[] LIST_COIN_BOOST_RATE_BY_ADS = [2, 2, 2, 3, 3, 4, 5, 4, 3, 3, 2, 2, 2];

    [Remote("NCOINGMBA")]
    [Promised]
    public static int NUM_COIN_GET_MORE_BY_ADS = 10;

    [Remote("NTGMCBAPD")]
    public static int NUM_TIME_GET_MORE_COIN_BY_ADS_PER_DAY = 10;

    [Remote("NAAPR")]
    public static int NUM_AD_ACCUMULATE_PER_REWARD = 5;

    [Remote("NROAAPD")]
    public static int NUM_REWARD_OF_AD_ACCUMULATE_PER_DAY = 7;
}
