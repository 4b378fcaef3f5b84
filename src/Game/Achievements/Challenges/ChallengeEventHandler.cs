/*
 * Connects the running challenge to the activity center, registering on the first frame and
 * leaving when destroyed. During play it asks the challenge whether its goal is broken and
 * announces that once; when the song is finished it lets the challenge judge the result and
 * reports a failure to analytics.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>Watches the conditions while a challenge is played, and keeps what was passed.</summary>
[ActivityHandles(typeof(ChallengeGameActivity), typeof(FinishedSongActivity))]
public sealed class ChallengeEventHandler : Component, IGameActivityHandler
{
    /// <summary>
    /// Not set back, so one component announces at most one broken challenge.
    /// </summary>
    private bool isBroken;

    public string Id { get; } = Guid.NewGuid().ToString();

    /// <summary>News of another song may still be on its way: only that of the running one counts.</summary>
    public void Handle(IGameActivity activity)
    {
        if (
            BaseChallenge.PlayingChallenge is not { } challenge
            || BaseChallenge.PlayingChallengeAchievement is not { } goal
        )
            return;
        if (activity is ChallengeGameActivity { Record: var running } && IsPlaying(running))
            Watch(challenge, goal.id, running);
        else if (activity is FinishedSongActivity { Record: var record } && IsPlaying(record))
            if (!challenge.Evaluate(activity))
                AnalyticsEvents.Challenge.OnBrokeChallengeEndGame(challenge.id, goal.id);
    }

    /// <summary>
    /// A second call does no harm: the center then finds no handler with this Id to remove.
    /// </summary>
    public void Dispose() => GameActivityCenter.Instance.Unregister(this);

    protected override void OnFirstFrame() => GameActivityCenter.Instance.Register(this);

    protected override void OnDestroyed() => Dispose();

    private static bool IsPlaying(GamePlayRecord record) => GameStatic.Game?.PlayRecord == record;

    private void Watch(BaseChallenge challenge, string goal, GamePlayRecord record)
    {
        if (isBroken || !challenge.IsBroken(record))
            return;
        isBroken = true;
        // The center delivers from a copy of its queue, so news pushed from Handle waits for a
        // later frame.
        GameActivityCenter.Instance.PushActivity(new ChallengeResultActivity(challenge, record));
        AnalyticsEvents.Challenge.OnBrokeChallengePlaying(challenge.id, goal);
    }
}
