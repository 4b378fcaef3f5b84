namespace Lanternfall.Game.Settings;

/// <summary>How players fare on the challenge map. A challenge has several achievements.</summary>
public interface IChallengeEvent
{
    void OnStartedChallenge(string challengeId, string achievementId);
    void OnWatchAdsToPlay(string challengeId, string achievementId);
    void OnWatchAdsToGetOver(string challengeId, string achievementId);
    void OnChallengeCollected(string challengeId, string achievementId);
    void OnBrokeChallengePlaying(string challengeId, string achievementId);
    void OnBrokeChallengeEndGame(string challengeId, string achievementId);
}
