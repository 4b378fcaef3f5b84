/*
 * Reports what happens in a challenge as design events. The public methods only choose a name and
 * pass on the two ids, and Send joins them behind one prefix for the shared AnalyticsService.
 */
namespace Lanternfall.Game.Settings;

public sealed class ChallengeEvents : IChallengeEvent
{
    public void OnStartedChallenge(string challengeId, string achievementId) =>
        Send("OnStartedChallenge", challengeId, achievementId);

    public void OnWatchAdsToPlay(string challengeId, string achievementId) =>
        Send("OnWatchAdsToPlay", challengeId, achievementId);

    public void OnWatchAdsToGetOver(string challengeId, string achievementId) =>
        Send("OnWatchAdsToGetOver", challengeId, achievementId);

    public void OnChallengeCollected(string challengeId, string achievementId) =>
        Send("OnChallengeCollected", challengeId, achievementId);

    /// <summary>
    /// Shares its event name with OnBrokeChallengeEndGame; the end of the id tells them apart, as
    /// in "IChallengeEvent:OnBrokeChallenge:c1:a2:playing" against "...:a2:endGame".
    /// </summary>
    public void OnBrokeChallengePlaying(string challengeId, string achievementId) =>
        Send("OnBrokeChallenge", challengeId, achievementId + ":playing");

    public void OnBrokeChallengeEndGame(string challengeId, string achievementId) =>
        Send("OnBrokeChallenge", challengeId, achievementId + ":endGame");

    private static void Send(string what, string challengeId, string achievementId) =>
        AnalyticsService.Instance.SendDesignEvent(
            $"IChallengeEvent:{what}:{challengeId}:{achievementId}"
        );
}
