/*
 * Tells whether a song is open to the player in a mode and how many ads were watched towards it,
 * from numbers in the preferences. Songs tried with a character use the same keys, with the
 * character's id joined to the song's. Reads of unlocks and ads also look at an older form of the
 * key, while writes go to the newer one alone and are saved at once through SetAndSave.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

/// <summary>Unlocks, favourites and options of songs.</summary>
public static partial class LocalProgressStore
{
    /// <summary>
    /// At a price of 0 ads or less, a check that starts with this passes without reading the
    /// preferences.
    /// </summary>
    private static bool AreSongsFree => GameConfig.NUMBER_ADS_TO_UNLOCK_SONG < 1;

    /// <summary>
    /// The free setting opens only kinds 0 and 1. A song of kind 2 still needs its stored unlock,
    /// even where songs cost 0 ads.
    /// </summary>
    public static bool IsSongUnlocked(GameMode mode, Song song) =>
        (song.unlockType is 0 or 1 && AreSongsFree) || HasUnlock(mode, song.id);

    /// <summary>Without the song's record its kind of unlock is unknown: where songs cost no ads, all are unlocked.</summary>
    public static bool IsSongUnlocked(GameMode mode, string songId) =>
        AreSongsFree || HasUnlock(mode, songId);

    public static void SetSongUnlock(GameMode mode, string songId, int value) =>
        SetAndSave(UnlockKey(mode, songId), value);

    public static bool IsCharacterTestSongUnlocked(string songId, string characterId) =>
        AreSongsFree
        || IsOn(UnlockKey(GameMode.CharacterTest, OfCharacter(songId, characterId)))
        || IsOn("unlock_song_" + GameStatic.MakeKeyForCharacterTestMode(songId, characterId));

    public static void SetCharacterTestSongUnlock(string songId, string characterId, int value) =>
        SetSongUnlock(GameMode.CharacterTest, OfCharacter(songId, characterId), value);

    /// <summary>How many ads the player has watched towards the unlock.</summary>
    public static int GetAdsWatchedForSong(GameMode mode, string songId) =>
        Larger(AdsKey(mode, songId), "ads_song_" + MakeLegacyUnlockKey(mode, songId));

    public static void SetAdsWatchedForSong(GameMode mode, string songId, int count) =>
        SetAndSave(AdsKey(mode, songId), count);

    public static int GetAdsWatchedForCharacterTestSong(string songId, string characterId) =>
        Larger(
            AdsKey(GameMode.CharacterTest, OfCharacter(songId, characterId)),
            "ads_song_" + GameStatic.MakeKeyForCharacterTestMode(songId, characterId)
        );

    public static void SetAdsWatchedForCharacterTestSong(
        string songId,
        string characterId,
        int count
    ) => SetAdsWatchedForSong(GameMode.CharacterTest, OfCharacter(songId, characterId), count);

    public static bool IsFavoriteSong(GameMode mode, string songId) =>
        IsOn($"favorite_song_{mode}_{songId}");

    public static void SetFavoriteSong(GameMode mode, string songId, int value) =>
        SetAndSave($"favorite_song_{mode}_{songId}", value);

    /// <summary>
    /// A missing entry takes the configured default, while a stored 0 keeps the option locked even
    /// where that default is above 0.
    /// </summary>
    public static bool IsSongOptionUnlocked(GameMode mode, string songId) =>
        IsOn($"SongOption-{mode}-{songId}", GameConfig.UNLOCK_CUSTOM_SONG_OPTION_DEFAULT);

    public static void SetSongOptionUnlocked(GameMode mode, string songId, int value) =>
        SetAndSave($"SongOption-{mode}-{songId}", value);

    private static string UnlockKey(GameMode mode, string songId) => $"unlock_song_{mode}_{songId}";

    private static string AdsKey(GameMode mode, string songId) => $"ads_song_{mode}_{songId}";

    /// <summary>
    /// Song "a" with character "b" gives "b_a", and so the key "unlock_song_CharacterTest_b_a".
    /// Reads and writes must both come through here to meet at one key.
    /// </summary>
    private static string OfCharacter(string songId, string characterId) =>
        $"{characterId}_{songId}";

    private static bool HasUnlock(GameMode mode, string songId) =>
        IsOn(UnlockKey(mode, songId)) || IsOn("unlock_song_" + MakeLegacyUnlockKey(mode, songId));
}
