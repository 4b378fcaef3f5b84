namespace Lanternfall.Game.Profile;

/// <summary>Which achievements of which challenges the player has got over, by playing or by watching an ad.</summary>
public interface IChallengeStorage : IApplicationStorage
{
    void SetGotOver(string challengeId, string achievementId);
    bool IsGotOver(string challengeId, string achievementId);
    void SetGotOverByAds(string challengeId, string achievementId);
    bool IsGotOverByAds(string challengeId, string achievementId);
    void ClearGotOverByAds(string challengeId, string achievementId);
    void UnlockAllChallenges();
    bool IsAllChallengesUnlocked();
}
