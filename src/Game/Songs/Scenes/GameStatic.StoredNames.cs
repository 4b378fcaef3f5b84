namespace Lanternfall.Game.Songs;

/// <summary>How the side games name a song in what is stored.</summary>
public sealed partial class GameStatic
{
    public const string PREFIX_TWO_BRAWLER = "-2brawler";

    [Promised]
    public const string PREFIX_TILES_HOP = "tileshop-";
    public const string PREFIX_SHOTTING_GAME = "shotting-";
    public const string PREFIX_CHARACTER_TEST = "ctest-";
    public const string PREFIX_NOTE_UP = "note-up";

    public static string MakeKeyForTwoBrawlerMode(string songId) => songId + PREFIX_TWO_BRAWLER;

    /// <summary>The two-player key turned round, as it has always been stored.</summary>
    public static string MakeKeyForTilesHopMode(string songId) => PREFIX_TWO_BRAWLER + songId;

    public static string MakeKeyForShottingGameMode(string songId) => PREFIX_SHOTTING_GAME + songId;

    public static string MakeKeyForCharacterTestMode(string songId, string key) =>
        $"{PREFIX_CHARACTER_TEST}{key}-{songId}";
}
