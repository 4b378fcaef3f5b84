/*
 * Holds the starting settings, notice texts, language lists and colours. Plain values are set by
 * their initializers; the brighter and darker colours have none and are filled by the static
 * constructor, which runs after every initializer and so finds mainColor and brighterOffset ready.
 * Colours are built from byte values through Bytes and stored as fractions, where 1 is full
 * strength.
 */
using SkiaSharp;

namespace Lanternfall.Game.Frame;

/// <summary>Settings, notices, languages and colours.</summary>
public static partial class GameConfig
{
    [Remote("DEFQLTLV")]
    public static int DEFAULT_QUALITY_LEVEL = 2;

    [Remote("DFPS")]
    public static int DEFAULT_FPS = 60;

    [Remote("COUNTRYNCA")]
    public static string COUNTRY_NEED_CONTACT_ADMIN = "CN";

    [Remote("WEEKIDHNV")]
    public static string WEEK_ID_HAS_NEW_VERSION = "";

    /// <summary>
    /// There is no $ before the text, so the names in braces stay as typed for the code that shows
    /// it to replace. A remote text needs the same two markers to name the song and week.
    /// </summary>
    [Remote("NEWVGDM")]
    public static string NEW_VERSION_GAME_DIALOG_MESSAGE =
        "We have new version of {song_name} of {week_name}, do you want to try?";

    [Remote("ISSFUWCW")]
    public static int IS_SHOW_FORCE_UPDATE_WHEN_CLEAR_WEEK = 0;

    /// <summary>
    /// No count of cleared weeks can equal -1.
    /// </summary>
    [Remote("NWEEKCWSFU")]
    public static int NUM_WEEK_CLEARED_WILL_SHOW_FORCE_UPDATE = -1;

    [Remote("RATEAPPTP")]
    public static int RATE_APP_TOP_PERCENT = 10;

    /// <summary>
    /// Hours, unlike the times in seconds elsewhere.
    /// </summary>
    [Remote("MINHTHRA")]
    public static int MIN_HOUR_TO_SHOW_RATE_APP = 24;

    /// <summary>At 0 every text shows as it was written.</summary>
    [Remote("SLANGUAGEE")]
    public static int SETTING_LANGUAGE_ENABLE = 1;

    [Remote("LLRCFM")]
    public static int LOAD_LAST_REMOTE_CONFIG_FROM_MEMORY = 0;

    [Promised]
    public static int AUTO_OPTIMIZE_CHARACTER_ICONS = 1;

    [Promised]
    public static int CHARACTER_ICON_MAX_SIZE = 128;

    /// <summary>In the order of the stored language number, as are the names.</summary>
    public static string[] LANGUAGES_CODE =
    [
        "de",
        "en",
        "es",
        "fr",
        "it",
        "ja",
        "ko",
        "pt",
        "ru",
        "vi",
        "zh-CN",
    ];
    /// <summary>
    /// Entry for entry the same order as the codes: index 1 is "en" and "English". Add new
    /// languages at the end of both lists; one inserted before "pt" would make a stored 7 mean
    /// another language.
    /// </summary>
    public static string[] LANGUAGES_NAME =
    [
        "Deutsch",
        "English",
        "Español",
        "Français",
        "Italiano",
        "日本語",
        "한국어",
        "Português",
        "Русский",
        "Tiếng Việt",
        "简体中文",
    ];

    [Remote("maColor")]
    public static SKColorF mainColor = Bytes(160, 221, 255);

    [Remote("disColor")]
    [Promised]
    public static SKColorF disableColor = Bytes(107, 107, 107);
    /// <summary>
    /// As fractions about (0.549, 0.275, 0.431). Added to the first main colour, (160, 221, 255)
    /// gives (300, 291, 365) / 255, or about (1.18, 1.14, 1.43). It is read in the static
    /// constructor, so a later change moves neither derived colour.
    /// </summary>
    public static Vector3 brighterOffset = new Vector3(140, 70, 110) / 255;

    [Remote("buColor")]
    [Promised]
    public static SKColorF buttonColor = Bytes(0, 0, 0);

    [Promised]
    public static SKColorF uiButtonColor = Bytes(8, 160, 221);

    /// <summary>Made of the first main colour; a later one changes neither this nor the darker one.</summary>
    [Remote("brColor")]
    public static SKColorF brighterColor;

    /// <summary>
    /// The first main colour less the offset: (20, 151, 145) / 255, or about (0.08, 0.59, 0.57).
    /// </summary>
    [Remote("daColor")]
    public static SKColorF darkerColor;

    /// <summary>
    /// The f in 255f matters: whole-number division would turn 160 / 255 into 0. Nothing is
    /// clamped, so pass 0 to 255; alpha becomes 1.
    /// </summary>
    private static SKColorF Bytes(int red, int green, int blue) =>
        new(red / 255f, green / 255f, blue / 255f);
}
