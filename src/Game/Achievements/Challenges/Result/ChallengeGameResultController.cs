/*
 * Chooses what to show after a challenge. A broken one gets its own panel with the context that
 * ChallengePlay kept; a finished one goes to ChallengeGameResult, which evaluates the conditions
 * again.
 */
using Lanternfall.Game.Hud;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>Leads the scene after a challenge. What there is to tell of its song has been told already.</summary>
public sealed class ChallengeGameResultController : GameResultSceneController
{
    public ChallengeBrokenGameResult? challengeBrokenGameResult;
    public ChallengeGameResult? challengeGameResult;

    protected override void ShowResult()
    {
        var last = DataTransaction.Instance;
        // Both panels need a challenge and a goal, so without either the scene goes straight home.
        if (
            BaseChallenge.PlayingChallenge is not { } challenge
            || BaseChallenge.PlayingChallengeAchievement is not { } goal
        )
            OnBtnHomeClick();
        else if (last.gameResult == SongResult.CHALLENGE_BROKEN)
        {
            challengeBrokenGameResult!.Show(challenge, goal, last.onBrokeChallengeContext);
            ActiveBoosts.Reset();
        }
        else
            challengeGameResult!.Show(challenge, goal, last.onFinishedSongActivity);
    }

    protected override void TellOfSong() { }
}
