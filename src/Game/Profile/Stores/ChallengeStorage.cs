/*
 * Stores challenge progress as integer flags, where 1 means set and a missing key reads as 0.
 * Getting over by playing and by an ad have separate keys for a pair of ids, so neither changes
 * the other. Unlocking everything sets one more flag, which IsGotOver and IsGotOverByAds do not
 * consult.
 */
namespace Lanternfall.Game.Profile;

public sealed class ChallengeStorage : PrefsValue, IChallengeStorage
{
    private const string AllUnlockedKey = "UnlockAllChallengeKey";

    public void SetGotOver(string challengeId, string achievementId) =>
        Set(PlayedKey(challengeId, achievementId), 1);

    public bool IsGotOver(string challengeId, string achievementId) =>
        Get(PlayedKey(challengeId, achievementId), 0) == 1;

    public void SetGotOverByAds(string challengeId, string achievementId) =>
        Set(AdsKey(challengeId, achievementId), 1);

    public bool IsGotOverByAds(string challengeId, string achievementId) =>
        Get(AdsKey(challengeId, achievementId), 0) == 1;

    /// <summary>
    /// Writes 0 and keeps the key; IsGotOverByAds reads that the same as a missing one.
    /// </summary>
    public void ClearGotOverByAds(string challengeId, string achievementId) =>
        Set(AdsKey(challengeId, achievementId), 0);

    public void UnlockAllChallenges() => Set(AllUnlockedKey, 1);

    public bool IsAllChallengesUnlocked() => Get(AllUnlockedKey, 0) == 1;

    private static string PlayedKey(string challengeId, string achievementId) =>
        $"ChallengeStorage_GetOver_{challengeId}_{achievementId}";

    private static string AdsKey(string challengeId, string achievementId) =>
        $"ChallengeStorage_GetOverByAds_{challengeId}_{achievementId}";
}
