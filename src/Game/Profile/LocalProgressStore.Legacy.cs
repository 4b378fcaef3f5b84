/*
 * Builds the older key names and compares an old value with a current one. GetHighScore reads
 * through Larger, and SetHighScoreIfHigher writes the current key alone, so an old score stays
 * where it is and still counts until a higher one is set.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

/// <summary>Older versions named their keys in other ways. Those are still read, and the larger value counts.</summary>
public static partial class LocalProgressStore
{
    public static string MakeLegacyUnlockKey(GameMode mode, string songId) =>
        mode switch
        {
            GameMode.TilesHopFreePlay => GameStatic.MakeKeyForTilesHopMode(songId),
            GameMode.FreePlayShottingGame => GameStatic.MakeKeyForShottingGameMode(songId),
            GameMode.CharacterTest => GameStatic.MakeKeyForCharacterTestMode(songId, ""),
            GameMode.TwoBrawler => GameStatic.MakeKeyForTwoBrawlerMode(songId),
            _ => songId,
        };

    /// <summary>
    /// Both modes of the first case share a prefix, so an old score counts for each of them. Modes
    /// without a prefix use the score key as it is: GetHighScore then looks for "high_score_" and
    /// the key.
    /// </summary>
    public static string MakeLegacyScoreKey(GameMode mode, string scoreKey) =>
        mode switch
        {
            GameMode.TilesHopFreePlay or GameMode.TwoBrawler => GameStatic.PREFIX_TWO_BRAWLER,
            GameMode.FreePlayShottingGame => GameStatic.PREFIX_SHOTTING_GAME,
            GameMode.CharacterTest => GameStatic.PREFIX_CHARACTER_TEST,
            GameMode.StoryModeNoteUp => GameStatic.PREFIX_NOTE_UP,
            _ => "",
        } + scoreKey;

    private static int Larger(string key, string legacyKey) =>
        Math.Max(Preferences.GetInt(key), Preferences.GetInt(legacyKey));
}
