using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Achievements;

/// <summary>After a condition was broken in the middle of the song. It tells how all of them stood then.</summary>
public sealed class ChallengeBrokenGameResult : ChallengeResultPanel
{
    public void Show(BaseChallenge played, ChallengeAchievement goal, BrokeChallengeContext? broke)
    {
        (challenge, achievement) = (played, goal);
        var bill = new ChallengeBill(GameObject, goal);
        bill.AddFinale(Outcome.Loss, "Not quite");
        bill.AddConditions(goal.LiveText(broke?.Record ?? new()));
        if (CanPassByAdvert)
            bill.AddUnlock(OnClickBtnUnlockAndNext);
        bill.AddWays("Again", Paper.Icon.Replay, OnClickBtnReplay, OnClickBtnHome);
        GameObject.SetActive(true);
    }
}
