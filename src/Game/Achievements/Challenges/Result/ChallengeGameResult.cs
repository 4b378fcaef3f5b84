using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>After a song that was played to its end, or lost.</summary>
public sealed class ChallengeGameResult : ChallengeResultPanel
{
    public void Show(
        BaseChallenge played,
        ChallengeAchievement goal,
        FinishedSongActivity? finished
    )
    {
        (challenge, achievement) = (played, goal);
        var last = DataTransaction.Instance;
        bool hasPassed = last.IsWin() && finished != null && played.Evaluate(finished);
        last.gameResult = hasPassed ? SongResult.WIN : SongResult.LOSE;
        var conditions = goal.ResultText(finished?.CreateContext() as SongPlayContext);
        var bill = new ChallengeBill(GameObject, goal);
        bill.AddFinale(hasPassed ? Outcome.Win : Outcome.Loss);
        bill.AddConditions(conditions);
        if (last.coinBonus <= 0 && CanPassByAdvert)
            bill.AddUnlock(OnClickBtnUnlockAndNext);
        if (hasPassed)
            bill.AddWays("Next", Paper.Icon.Next, OnClickBtnNext, OnClickBtnHome);
        else
            bill.AddWays("Again", Paper.Icon.Replay, OnClickBtnReplay, OnClickBtnHome);
        GameObject.SetActive(true);
        // They fly only on a screen that is open.
        if (last.coinBonus > 0)
            bill.AddCoins(last.coinBonus, last.listGachaItemRewards);
    }
}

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
