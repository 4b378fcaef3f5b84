/*
 * Covers what is left over: default quality and frame rate, update notices, when to ask for a
 * rating, colours, and the rules of online battles. LoadSettings hands each field to Take, and the
 * classes that use the values read them from GameConfig later.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

/// <summary>Settings, notices, colours, the build and online battles.</summary>
public sealed partial class RemoteConfig
{
    private static void LoadSettings()
    {
        // QualityLevels.Apply uses this in place of a number that is no level: 0 then gives a
        // particle share of 0.25, and 2 a share of 1.
        Take("DEFQLTLV", ref GameConfig.DEFAULT_QUALITY_LEVEL);
        Take("DFPS", ref GameConfig.DEFAULT_FPS);
        Take("COUNTRYNCA", ref GameConfig.COUNTRY_NEED_CONTACT_ADMIN);
        Take("WEEKIDHNV", ref GameConfig.WEEK_ID_HAS_NEW_VERSION);
        Take("NEWVGDM", ref GameConfig.NEW_VERSION_GAME_DIALOG_MESSAGE);
        Take("ISSFUWCW", ref GameConfig.IS_SHOW_FORCE_UPDATE_WHEN_CLEAR_WEEK);
        Take("NWEEKCWSFU", ref GameConfig.NUM_WEEK_CLEARED_WILL_SHOW_FORCE_UPDATE);
        // RatePopup reads this and the hours below on its first frame, and both limits count as
        // met when just reached.
        Take("RATEAPPTP", ref GameConfig.RATE_APP_TOP_PERCENT);
        Take("MINHTHRA", ref GameConfig.MIN_HOUR_TO_SHOW_RATE_APP);
        Take("SLANGUAGEE", ref GameConfig.SETTING_LANGUAGE_ENABLE);
        // Case is part of a key: IsKey would not take MACOLOR for maColor.
        Take("maColor", ref GameConfig.mainColor);
        Take("disColor", ref GameConfig.disableColor);
        Take("buColor", ref GameConfig.buttonColor);
        Take("brColor", ref GameConfig.brighterColor);
        Take("daColor", ref GameConfig.darkerColor);
        Take("DEBUGMODEE", ref GameConfig.DEBUG_MODE_ENABLE);
        Take("PLAYERICE", ref GameConfig.PLAYER_INFO_CLOUD_ENABLE);
        Take("IDBAKD", ref GameConfig.IS_DOWNLOAD_BACKUP_DATA);
        Take("ISCLLAPI", ref GameConfig.IS_CALL_API_REQUEST);
        // Online is a type nested in GameConfig, so GetFields on GameConfig leaves its fields out,
        // and the candidates for LoadNewConfig name it separately.
        Take("USEOGP", ref GameConfig.Online.USE_ORIGINAL_GAME_PLAY);
        Take("UNLOCKISMW", ref GameConfig.Online.UNLOCKED_IN_STORY_MODE_WEEK);
        Take("QUITGAMECP", ref GameConfig.Online.QUIT_GAME_CROWN_PENALTY);
        Take("CADSB", ref GameConfig.Online.COIN_ADS_BONUS);
        Take("RINVT", ref GameConfig.Online.ROOM_INVITATION_TIMEOUT);
        Take("BPERR", ref GameConfig.Online.BOT_PERFECT_RANGE);
    }
}
