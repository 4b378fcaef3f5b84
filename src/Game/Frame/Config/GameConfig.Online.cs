/*
 * Keeps the values of online battles in a nested class, apart from those of the same name for
 * ordinary play. Callers read them as GameConfig.Online fields, and the first access runs this
 * class's own static constructor, which registers the type after its initializers have run.
 * FindNumber searches the outer class alone, so it does not find these fields. The week table is
 * JSON inside a string: the compiler checks nothing in it, and a slip shows up only when it is
 * parsed. In it, week 2 stands at 40 trophies or 400 coins.
 */
namespace Lanternfall.Game.Frame;

public static partial class GameConfig
{
    /// <summary>The values of online battles.</summary>
    public static class Online
    {
        [Remote("USEOGP")]
        public static int USE_ORIGINAL_GAME_PLAY = 1;
        /// <summary>
        /// Hides the outer MAX_HEALTH inside this class: the bare name means 200 here, while
        /// GameConfig.MAX_HEALTH is 30.
        /// </summary>
        public static int MAX_HEALTH = 200;

        [Promised]
        public static int MAX_HEALTH_BAR = 50;
        public static float FIND_FOE_TIMEOUT_SECONDS = 10;

        [Promised]
        public static float FIND_BOT_TIMEOUT_SECONDS = 4;
        public static float END_SONG_TIMEOUT_SECONDS = 3;
        public static float PAUSE_GAME_TIMEOUT_SECONDS = 5;
        /// <summary>
        /// One second longer than the 5 seconds of the player's own pause; keep the two in step
        /// when changing either.
        /// </summary>
        public static float FOE_PAUSE_GAME_TIMEOUT_SECONDS = 6;
        /// <summary>
        /// Five minutes, and separate from ROOM_INVITATION_TIMEOUT, which is 10 seconds.
        /// </summary>
        public static float MATCH_INVITATION_EXPIRATION_TIMEOUT_SECONDS = 300;
        public static int SEARCHED_PLAYER_PAGE_SIZE = 10;

        [Promised]
        public static int ALLOW_TO_VIEW_LEADER_BOARD = 1;

        [Promised]
        public static int MAX_LEVEL_PLAY_WITH_CUP = 9;
        public static int CUSTOM_BATTLE_ADS_REWARD = 0;
        public static int MAX_PERFECT_CONTINUOS = 5;
        /// <summary>
        /// A switch, off at 0.
        /// </summary>
        public static int END_GAME_WHEN_OUT_OF_HEALTH = 0;
        public static int MISS_POINT_BY_NOTE = 1;

        [Remote("UNLOCKISMW")]
        [Promised]
        public static int UNLOCKED_IN_STORY_MODE_WEEK = 0;

        /// <summary>
        /// A positive number of crowns, so whoever applies the penalty subtracts it.
        /// </summary>
        [Remote("QUITGAMECP")]
        public static int QUIT_GAME_CROWN_PENALTY = 10;

        [Promised]
        public static int ROOM_CHAT_COLLAPSE_HEIGHT = 300;

        [Promised]
        public static int ROOM_CHAT_EXPAND_HEIGHT = 600;

        [Remote("CADSB")]
        public static int COIN_ADS_BONUS = 10;
        public static int WIN_SONG_COIN = 50;

        [Remote("RINVT")]
        [Promised]
        public static float ROOM_INVITATION_TIMEOUT = 10;
        public static int REQUIRE_ADS_TO_UNLOCK_CLOUD_SONG = 1;

        [Remote("BPERR")]
        [Promised]
        public static int BOT_PERFECT_RANGE = 450;

        /// <summary>The trophies or coins that open each week to battles.</summary>
        public static string WEEK_CONFIGURATION = """
            {"weeks": [
              {"number": 1, "trophy": 0, "coin": 0},
              {"number": 2, "trophy": 40, "coin": 400},
              {"number": 3, "trophy": 70, "coin": 700},
              {"number": 4, "trophy": 110, "coin": 750},
              {"number": 5, "trophy": 150, "coin": 800},
              {"number": 6, "trophy": 200, "coin": 850},
              {"number": 7, "trophy": 300, "coin": 900},
              {"number": 8, "trophy": 400, "coin": 950},
              {"number": 9, "trophy": 500, "coin": 1000},
              {"number": 10, "trophy": 600, "coin": 1100},
              {"number": 11, "trophy": 700, "coin": 1200},
              {"number": 12, "trophy": 800, "coin": 1200},
              {"number": 13, "trophy": 900, "coin": 1200},
              {"number": 14, "trophy": 1000, "coin": 1200},
              {"number": 15, "trophy": 1100, "coin": 1200},
              {"number": 16, "trophy": 1200, "coin": 1200},
              {"number": 17, "trophy": 1300, "coin": 1200},
              {"number": 18, "trophy": 1500, "coin": 1200}
            ]}
            """;

        /// <summary>
        /// Runs after the initializers above, so Keep receives a type whose fields already hold
        /// their starting values. The outer constructor passes only its own type, which is why this
        /// class needs a call of its own.
        /// </summary>
        static Online() => FirstValues.Keep(typeof(Online));
    }
}
