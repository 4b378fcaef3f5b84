/*
 * Opens, closes and tunes parts of the game through GameConfig: custom content, buttons, the weeks
 * that unlock modes, and the rankings. LoadFeatures only hands the fields to Take; acting on a
 * switch is left to the code that reads it. A value therefore counts from the next time its field
 * is read, and code that has read it earlier keeps what it saw.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

/// <summary>Features, modes and rankings.</summary>
public sealed partial class RemoteConfig
{
    private static void LoadFeatures()
    {
        Take("CUSTOMMOS", ref GameConfig.CUSTOM_MAP_OR_SONG_ENABLE);
        Take("CHEALTHBARE", ref GameConfig.CUSTOM_HEALTH_BAR_ENABLE);
        Take("CTOUCHEFFE", ref GameConfig.CUSTOM_TOUCH_EFFECT_ENABLE);
        Take("CCOMBOTE", ref GameConfig.CUSTOM_COMBO_TEXT_ENABLE);
        Take("CCTETE", ref GameConfig.CUSTOM_COMBO_TEXT_EACH_TURN_ENABLE);
        // The second option has its own key and field, CSONGOE2, so switching this one off does
        // not switch off the other.
        Take("CSONGOE", ref GameConfig.CUSTOM_SONG_OPTION_ENABLE);
        Take("CSONGOE2", ref GameConfig.CUSTOM_SONG_OPTION_2_ENABLE);
        Take("COUNTDOWNSGE", ref GameConfig.COUNT_DOWN_START_GAME_ENABLE);
        Take("EDCHARBTN", ref GameConfig.ENABLE_DOWNLOAD_CHARACTER_BUTTON);
        Take("EDSONGBTN", ref GameConfig.ENABLE_DOWNLOAD_SONG_BUTTON);
        Take("ERSONGIR", ref GameConfig.ENABLE_RECOMMEND_SONG_IN_RESULT);
        Take("SONGMPE", ref GameConfig.SONG_MUSIC_PREVIEW_ENABLE);
        Take("SONGUIC", ref GameConfig.SONG_UI_CUSTOM);
        Take("PRACMODEE", ref GameConfig.PRACTICE_MODE_ENABLE);
        Take("CHARBUILDEN", ref GameConfig.CHARACTER_BUILDER_ENABLE);
        Take("ISSHCHSELEC", ref GameConfig.IS_SHOW_CHARCTER_SELECTION);
        Take("ISEOM", ref GameConfig.IS_ENABLE_ONLINE_MODE);
        Take("IENSLE", ref GameConfig.IS_ENABLE_SONG_LEADERBOARD);
        Take("REPLDLGTYPE", ref GameConfig.REPLAY_DIALOG_TYPE);
        Take("EINTROTEXT", ref GameConfig.ENABLE_INTRO_TEXT);
        Take("IGTSGIFT", ref GameConfig.IS_GO_TO_SCENE_GAME_IN_FIRST_TIME);
        Take("TUTOSID", ref GameConfig.TUTORIAL_SONG_ID);
        Take("LMODIS", ref GameConfig.LIST_MOD_ID_SORTED);
        Take("MODESELECT3", ref GameConfig.MODE_SELECT_3);
        Take("GAME_RESULT", ref GameConfig.GAME_RESULT);
        Take("TBMUW", ref GameConfig.TWO_BRAWLER_MODE_UNLOCK_WEEK);
        // The field ends in a small k, and C# tells case apart, so copy the name as it stands.
        Take("NUMUW", ref GameConfig.NODE_UP_MODE_UNLOCK_WEEk);
        Take("CHMUW", ref GameConfig.CHALLENGE_UNLOCK_WEEK);
        // TILES_HOP here, but TILE_HOP in the coin fields of LoadEconomy: a search for one misses
        // the other.
        Take("THMUW", ref GameConfig.TILES_HOP_MODE_UNLOCK_WEEK);
        Take("SGMUW", ref GameConfig.SHOTTING_GAME_MODE_UNLOCK_WEEK);
        Take("CTMUW", ref GameConfig.CHARACTER_TEST_MODE_UNLOCK_WEEK);
        Take("PPRANKINGE", ref GameConfig.PP_RANKING_ENABLE);
        Take("TOPPPR", ref GameConfig.TOP_PLAYER_PP_RANKING);
        Take("TOTALPPR", ref GameConfig.TOTAL_PLAYER_PP_RANKING);
        Take("NUMPPPB", ref GameConfig.NUM_PLAYER_PP_BEFORE);
        Take("TOPPPCSP", ref GameConfig.TOP_PERCENT_PLAYER_CAN_SUBMIT_PP);
        // NORMAL is written out in these four, whereas the coin fields in LoadEconomy have EASY,
        // HARD, HELL and one name without a suffix.
        Take("MAXPPRE", ref GameConfig.MAX_PP_RATIO_EASY);
        Take("MAXPPRN", ref GameConfig.MAX_PP_RATIO_NORMAL);
        Take("MAXPPRH", ref GameConfig.MAX_PP_RATIO_HARD);
        Take("MAXPPRHE", ref GameConfig.MAX_PP_RATIO_HELL);
    }
}
