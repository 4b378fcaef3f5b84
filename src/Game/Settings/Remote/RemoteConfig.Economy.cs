/*
 * Replaces the numbers and switches of the game's economy in GameConfig: coins earned by song,
 * what songs, characters, avatars and weeks cost, energy, daily gifts and coins for watching ads.
 * LoadEconomy passes one field after another to Take by reference and works nothing out between
 * them, so no line reads what another has set. Prices, steps and maximums therefore arrive as
 * separate values, and code that combines them finds whatever mix of old and new ones is there.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

/// <summary>What is earned, what it costs, and how things unlock.</summary>
public sealed partial class RemoteConfig
{
    private static void LoadEconomy()
    {
        // Coins for a song come in families: a field without a suffix, then EASY, HARD and HELL.
        // In this first family the keys add E, HA and HE to NCOINBES, which makes NCOINBESHA the
        // key for hard. A new difficulty would need a field and a line in each family that has
        // them.
        Take("NCOINBES", ref GameConfig.NUM_COIN_BONUS_EACH_SONG);
        Take("NCOINBESE", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_EASY);
        Take("NCOINBESHA", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_HARD);
        Take("NCOINBESHE", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_HELL);
        // WC goes before the difficulty: NCOINBES, WC and HA make NCOINBESWCHA.
        Take("NCOINBESWC", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR);
        Take("NCOINBESWCE", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR_EASY);
        Take("NCOINBESWCHA", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR_HARD);
        Take("NCOINBESWCHE", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_WEEK_CLEAR_HELL);
        Take("NCOINBESSG", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME);
        Take("NCOINBESSGE", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME_EASY);
        Take("NCOINBESSGHA", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME_HARD);
        Take("NCOINBESSGHE", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME_HELL);
        Take("NCOINBESTH", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_TILE_HOP);
        Take("NCOINBESTHE", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_TILE_HOP_EASY);
        Take("NCOINBESTHH", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_TILE_HOP_HARD);
        Take("NCOINBESTHE", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_TILE_HOP_HELL);
        // The other challenge keys and NCOINBESCT, the one for the character test, begin with this
        // key too, so a search for it finds them all and a rename has to match whole keys.
        Take("NCOINBESC", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_CHALLENGE);
        Take("NCOINBESCE", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_CHALLENGE_EASY);
        Take("NCOINBESCHA", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_CHALLENGE_HARD);
        Take("NCOINBESCHE", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_CHALLENGE_HELL);
        // The character test has a single amount here, without fields for the difficulties.
        Take("NCOINBESCT", ref GameConfig.NUM_COIN_BONUS_EACH_SONG_CHARACTER_TEST);
        Take("RCOINBR", ref GameConfig.REWARD_COIN_BOOST_RATIO);
        Take("RITEMBR", ref GameConfig.REWARD_ITEM_BOOST_RATIO);
        Take("ICOINSE", ref GameConfig.IS_COIN_SYSTEM_ENABLED);
        Take("NCOINUES", ref GameConfig.NUM_COIN_UNLOCK_EACH_SONG);
        // This count, the increase and the maximum below it form a set for songs. Characters have
        // their own set, from NCBCMUBC on, so a change to one set leaves the fields of the other
        // alone.
        Take("NSBSMUBC", ref GameConfig.NUM_SONG_BEFORE_SONG_MUST_UNLOCK_BY_COIN);
        Take("NCIFESNU", ref GameConfig.NUM_COIN_INCREASE_FOR_EACH_SONG_NEED_UNLOCK);
        Take("MAXCNTUS", ref GameConfig.MAX_COIN_NEED_TO_UNLOCK_SONG);
        Take("NCBCMUBC", ref GameConfig.NUM_CHARACTER_BEFORE_CHARACTER_MUST_UNLOCK_BY_COIN);
        Take("NCIFECNU", ref GameConfig.NUM_COIN_INCREASE_FOR_EACH_CHARACTER_NEED_UNLOCK);
        Take("NCUCHARD", ref GameConfig.NUM_COIN_UNLOCK_CHARACTER_DEFAULT);
        Take("MAXCNTUC", ref GameConfig.MAX_COIN_NEED_TO_UNLOCK_CHARACTER);
        // Gems have a default, an increase and a maximum of their own; nothing here derives them
        // from the prices in coins.
        Take("NGEMUCD", ref GameConfig.NUM_GEM_UNLOCK_CHARACTER_DEFAULT);
        Take("NGIFCNEU", ref GameConfig.NUM_GEM_INCREASE_FOR_EACH_CHARACTER_NEED_UNLOCK);
        Take("MAXGEMTUC", ref GameConfig.MAX_GEM_NEED_TO_UNLOCK_CHARACTER);
        Take("NCOINUA", ref GameConfig.NUM_COIN_UNLOCK_AVATAR);
        Take("NGEMUA", ref GameConfig.NUM_GEM_UNLOCK_AVATAR);
        Take("NGEMUW", ref GameConfig.NUM_GEM_UNLOCK_WEEK);
        Take("NCPITEM", ref GameConfig.NUM_COIN_PER_ITEM);
        Take("NATUSONG", ref GameConfig.NUMBER_ADS_TO_UNLOCK_SONG);
        Take("NSTUSONG", ref GameConfig.NUMBER_STAR_TO_UNLOCK_SONG);
        Take("CUSWPSM", ref GameConfig.CAN_UNLOCK_SONG_WHEN_PLAY_STORY_MODE);
        Take("NEWSONGLE", ref GameConfig.NEW_SONG_LOCK_ENABLE);
        Take("NEWSONGLD", ref GameConfig.NEW_SONG_LOCK_DAYS);
        Take("NSNIL", ref GameConfig.NUM_SONGS_NEW_IN_LIST);
        Take("MAXWSIGAME", ref GameConfig.MAX_WEEK_SHOW_IN_GAME);
        Take("MWIMTUFW", ref GameConfig.MIN_WEEK_IN_MOD_TO_UNLOCK_FIRST_WEEK);
        Take("UNLOCKCID", ref GameConfig.UNLOCK_CHARACTER_ID_DEFAULT);
        Take("UCSOD", ref GameConfig.UNLOCK_CUSTOM_SONG_OPTION_DEFAULT);
        Take("ISLOCKNTUP", ref GameConfig.IS_LOCK_NOTE_UP);
        Take("ISLKSWCH", ref GameConfig.IS_LOCK_SWAP_CHARACTER);
        // The time for VIPs is a field of its own and not a share of this one, so changing TIMEREI
        // does not shorten or lengthen it.
        Take("TIMEREI", ref GameConfig.TIME_REFILL_ENERGY_ITEM);
        Take("TIMEREIBV", ref GameConfig.TIME_REFILL_ENERGY_ITEM_BY_VIP);
        Take("EIMNBRBV", ref GameConfig.ENERGY_ITEM_MAX_NUM_BOOST_RATIO_BY_VIP);
        Take("DGEMFBV", ref GameConfig.DAILY_GEM_FREE_BY_VIP);
        Take("ISLOGINBE", ref GameConfig.IS_LOGIN_BONUS_ENABLED);
        Take("ISRAE", ref GameConfig.IS_REWARD_ACHIEVEMENT_ENABLED);
        Take("GACHASE", ref GameConfig.GACHA_SYSTEM_ENABLE);
        Take("EVENTSE", ref GameConfig.EVENT_SYSTEM_ENABLE);
        // Spelled just like its field, unlike the short keys around it.
        Take("EVENT_XMAS", ref GameConfig.EVENT_XMAS);
        Take("GMCOINBAE", ref GameConfig.GET_MORE_COIN_BY_ADS_ENABLE);
        Take("COINBRBA", ref GameConfig.COIN_BOOST_RATE_BY_ADS);
        Take("NCOINGMBA", ref GameConfig.NUM_COIN_GET_MORE_BY_ADS);
        Take("NTGMCBAPD", ref GameConfig.NUM_TIME_GET_MORE_COIN_BY_ADS_PER_DAY);
        Take("NAAPR", ref GameConfig.NUM_AD_ACCUMULATE_PER_REWARD);
        Take("NROAAPD", ref GameConfig.NUM_REWARD_OF_AD_ACCUMULATE_PER_DAY);
    }
}
