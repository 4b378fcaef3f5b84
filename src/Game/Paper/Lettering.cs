namespace Lanternfall.Game.Paper;

/// <summary>
/// The two faces that carry the look of one language: fat letters for titles, round ones for reading.
/// </summary>
public sealed record Lettering(string Code, Letters Title, Letters Text)
{
    /// <summary>The Chinese face draws them thin, and its 0 as an empty box.</summary>
    private const string Latin =
        "0123456789%+.,'&ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz";

    private static readonly Letters Cherry = new("CherryBomb-Regular.otf")
    {
        // It has a hole there.
        Except = ("đ", new("CherryBombOne_400Regular.ttf")),
    };
    private static readonly Letters Nunito = new("Nunito_900Black.ttf", .95f, .06f);
    private static readonly Letters Jua = new("BMJUA_ttf.ttf");
    private static readonly Letters Balsamiq = new("BalsamiqSans_700Bold.ttf", .93f);
    private static readonly Letters RoundedPlus = new("MPLUSRounded1c_800ExtraBold.ttf", .9f);
    private static readonly Letters KuaiLe = new("ZCOOLKuaiLe_400Regular.ttf", .97f, .01f);

    /// <summary>For grades and ratings: in other fat letters a B looks like an 8.</summary>
    public static readonly Letters Grades = Nunito;

    public static readonly Lettering[] All =
    [
        new("de", Cherry, Balsamiq),
        new("en", Cherry, Jua),
        new("es", Cherry, Balsamiq),
        new("fr", Cherry, Balsamiq),
        new("it", Cherry, Balsamiq),
        new("pt", Cherry, Balsamiq),
        new("vi", Cherry, RoundedPlus),
        new("ru", Nunito, Balsamiq),
        new("ja", new("MochiyPopOne_400Regular.ttf", .86f, .02f), RoundedPlus),
        new("ko", new("BagelFatOne_400Regular.ttf"), Jua),
        new(
            "zh-CN",
            KuaiLe with
            {
                Thicken = .025f,
                Except = (Latin, Cherry),
            },
            KuaiLe with
            {
                Except = (Latin, Jua),
            }
        ),
    ];

    /// <summary>By language code; fails for one that the game does not speak.</summary>
    public static Lettering Of(string code) => All.First(lettering => lettering.Code == code);
}
