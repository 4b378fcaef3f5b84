/*
 * Stores options of play, the times of downloads and one abandoned online battle. The two switches
 * are numbers that count as on above 0 and when nothing is stored. Download times are written by
 * StoredTime, and HoursSince turns them into ages for the expiry checks. The battle takes four
 * entries that are written and deleted together, and its game id alone decides whether there is
 * one.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Profile;

/// <summary>Options of play, the age of downloads, and a battle that was left.</summary>
public sealed partial class PlayerDataStorage
{
    private const string AbandonedKey = "AbandonedGameIdKey";
    private const string PenaltyKey = "AbandonedGameCrownPenaltyKey";
    private const string AbandonedSongKey = "AbandonedGameSongIdKey";
    private const string CrownsKey = "AbandonedGameCrownsKey";
    private const string CatalogueKey = "CachedSongDataKey";
    private const string AdsCatalogueKey = "CachedSongDataAdsKey";
    private const string AssetKey = "SongAssetKey_";

    /// <summary>
    /// The key must keep its spelling, as stored choices are found by it.
    /// </summary>
    public bool IsContinuousComboEffect() => Get("IsContinuosComboEffectKey", 1) > 0;

    public void SetContinuousComboEffect(int value) => Set("IsContinuosComboEffectKey", value);

    /// <summary>
    /// Story mode overrules a stored 0 without changing it, so the player's choice holds again in
    /// other modes. Without a current play only the stored number counts.
    /// </summary>
    public bool IsMechanismEnabled() =>
        Get("IsEnableMechanismKey", 1) > 0 || PresentPlay.ins is { Mode: GameMode.StoryMode };

    public void SetMechanismEnabled(int value) => Set("IsEnableMechanismKey", value);

    public string GetCustomGamePause() => Get("CustomGamePauseKey", "");

    public void SetCustomGamePause(string id) => Set("CustomGamePauseKey", id);

    /// <summary>
    /// An entry without a readable time has a null age, which fails the pattern and so counts as
    /// expired.
    /// </summary>
    public bool IsCachedSongDataExpired() =>
        HoursSince(CatalogueKey) is not { } age || age > GameConfig.NUM_HOUR_EXPIRE_SONGDATA;

    public void SetCachedSongDataDate(DateTime date) => Set(CatalogueKey, StoredTime.Write(date));

    public bool IsCachedSongDataAdsExpired() =>
        HoursSince(AdsCatalogueKey) is not { } age || age > GameConfig.NUM_HOUR_EXPIRE_SONGDATA_ADS;

    public void SetCachedSongDataAdsDate(DateTime date) =>
        Set(AdsCatalogueKey, StoredTime.Write(date));

    /// <summary>
    /// Comparing a null age with a number is false, so a song without a stored time is not expired,
    /// unlike the catalogues above.
    /// </summary>
    public bool IsSongAssetExpired(string songId) =>
        HoursSince(AssetKey + songId) > GameConfig.NUM_HOUR_EXPIRE_DOWNLOAD_DATA;

    public void SetSongAssetDate(string songId, DateTime date) =>
        Set(AssetKey + songId, StoredTime.Write(date));

    public void ClearSongAssetDate(string songId) => Delete(AssetKey + songId);

    /// <summary>
    /// There is room for one battle, and a second call replaces the first. The id must not be
    /// empty, or HasAbandonedGame will not see the record.
    /// </summary>
    public void SaveAbandonedGame(string gameId, int crownPenalty, string songId, int crowns = 0)
    {
        Set(AbandonedKey, gameId);
        Set(PenaltyKey, crownPenalty);
        Set(AbandonedSongKey, songId);
        Set(CrownsKey, crowns);
        DebugLog.Log(
            $"Saved abandoned game: {gameId} with crown penalty: {crownPenalty}, song: {songId}"
        );
    }

    public bool HasAbandonedGame() => Get(AbandonedKey, "").Length > 0;

    public string GetAbandonedGameId() => Get(AbandonedKey, "");

    public int GetAbandonedGameCrowns() => Get(CrownsKey, 0);

    public int GetAbandonedGameCrownPenalty() => Get(PenaltyKey, 0);

    public string GetAbandonedGameSongId() => Get(AbandonedSongKey, "");

    /// <summary>
    /// The getters for penalty, crowns and song do not check HasAbandonedGame, so entries left here
    /// would still be reported.
    /// </summary>
    public void ClearAbandonedGame()
    {
        Delete(AbandonedKey);
        Delete(PenaltyKey);
        Delete(AbandonedSongKey);
        Delete(CrownsKey);
        DebugLog.Log("Cleared abandoned game information");
    }

    /// <summary>
    /// Measures against the local clock, so the setters need local times; one in UTC would be off
    /// by the device's offset.
    /// </summary>
    private double? HoursSince(string key) =>
        StoredTime.HoursBetween(Get(key, ""), World.Current.Device.Now);
}
