using Lanternfall.Game.Content;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

/// <summary>
/// The player's profile and choices. A cosmetic resource is custom when it is not the default of its kind.
/// </summary>
public interface IPlayerDataStorage : IApplicationStorage
{
    /// <summary>The combo effect stays on.</summary>
    bool IsContinuousComboEffect();
    void SetContinuousComboEffect(int value);

    string GetInUseMap();
    string GetInUseNote();
    bool HasCustomNote();
    string GetInUseBoyfriend();
    bool HasCustomBoyfriend();
    string GetInUseOpponent();
    bool HasCustomOpponent();
    string GetInUseGirlfriend();
    bool HasCustomGirlfriend();
    string GetInUseHealthBar();

    [Promised]
    bool HasCustomHealthBar();
    string GetInUseTouchEffect();

    [Promised]
    bool HasCustomTouchEffect();
    string GetInUseComboText();

    [Promised]
    bool HasCustomComboText();
    string GetInUseCountdown();

    [Promised]
    bool HasCustomCountdown();

    /// <summary>The player leaves an online battle before its end, and owes crowns for it.</summary>
    /// <param name="crowns">All that the player had when the game began, so that nothing is taken twice.</param>
    void SaveAbandonedGame(string gameId, int crownPenalty, string songId, int crowns = 0);
    string GetAbandonedGameId();
    int GetAbandonedGameCrowns();
    bool HasAbandonedGame();
    int GetAbandonedGameCrownPenalty();

    [Promised]
    string GetAbandonedGameSongId();
    void ClearAbandonedGame();

    string GetInUseComboTextEachTurn();

    [Promised]
    bool HasCustomComboTextEachTurn();

    /// <summary>The highest week reached; every live event has its own.</summary>
    int GetStoryWeekUnlock();

    /// <summary>How many weeks of an event the player has cleared, whether it is being played or not.</summary>
    int GetEventCurrentWeekUnlock(string eventId);

    /// <summary>Songs keep what makes them special. Always so in story mode.</summary>
    bool IsMechanismEnabled();
    void SetMechanismEnabled(int value);
    void SetStoryWeekUnlock(int week);

    [Promised]
    void ClearInUseMap();

    /// <summary>Player, opponent and girlfriend are the default ones again.</summary>
    void ClearInUseCharacters();

    void AddFavoriteSong(string id);
    void RemoveFavoriteSong(string id);

    /// <summary>Each once, in the order in which they were added.</summary>
    IEnumerable<string> GetFavoriteSongs();

    [Promised]
    void SetWatchedCloudSongs(AdsCloudSongWrapper songs);
    AdsCloudSongWrapper GetWatchedCloudSongs();
    void SetDislikedCloudSongs(DislikedCloudSongWrapper songs);
    DislikedCloudSongWrapper GetDislikedCloudSongs();
    void SetLikedCloudSongs(LikedCloudSongWrapper songs);
    LikedCloudSongWrapper GetLikedCloudSongs();

    /// <summary>The player was told about shared songs.</summary>
    void SetCloudSongAboutShown();
    bool IsCloudSongAboutShown();

    /// <summary>The player has chosen a character for shared songs.</summary>
    [Promised]
    void SetCloudCharacterSelected();

    [Promised]
    bool IsCloudCharacterSelected();

    void SetSongEventPlayed(string songEventId);
    bool IsSongEventPlayed(string songEventId);

    [Promised]
    void SetSelectedCloudSong(SongCharacter character);
    SongCharacter GetSelectedCloudSong();

    RecentResourceCollection GetRecentResourceCollection();
    void SetRecentResourceCollection(RecentResourceCollection collection);

    /// <summary>As <see cref="GetStoryWeekUnlock"/>, for the story with rising notes.</summary>
    void SetNoteUpWeekUnlock(int week);
    int GetNoteUpWeekUnlock();

    void SetPlayerName(string name);
    string GetPlayerName();

    /// <summary>The player is not called "Anonymous".</summary>
    bool HasPlayerName();

    /// <summary>It is too old, or was never downloaded. Times are the device's own.</summary>
    bool IsCachedSongDataExpired();
    void SetCachedSongDataDate(DateTime date);
    bool IsCachedSongDataAdsExpired();
    void SetCachedSongDataAdsDate(DateTime date);

    /// <summary>They are too old. What was never downloaded is not.</summary>
    bool IsSongAssetExpired(string songId);
    void SetSongAssetDate(string songId, DateTime date);
    void ClearSongAssetDate(string songId);

    [Promised]
    int GetPlayerAvatarIndex();

    /// <summary>The name of a character's icon, or the id of an uploaded picture.</summary>
    string GetPlayerAvatarId();

    [Promised]
    void SetPlayerAvatarIndex(int index);
    void SetPlayerAvatarId(string id);

    /// <summary>Made when it is first asked for, then the same for as long as the game is installed.</summary>
    string GetBackupDataId();

    void SetCustomGamePause(string id);
    string GetCustomGamePause();
}
