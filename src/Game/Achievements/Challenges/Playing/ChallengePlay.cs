using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>
/// What makes a song a challenge, whichever way its notes come: it ends when its conditions are broken. The controller beside
/// it has only to bring a <see cref="ChallengeOutcome"/>.
/// </summary>
[ActivityHandles(typeof(ChallengeResultActivity), typeof(FinishedSongActivity))]
public sealed class ChallengePlay : Component, IGameActivityHandler
{
    private bool isOver;

    /// <summary>What was told last.</summary>
    private (int Score, Tally Tally, int Lanes) told;

    private GameController game = null!;

    public string Id { get; } = Guid.NewGuid().ToString();

    /// <summary>Ends the game once: when its conditions are broken, or when its song was judged.</summary>
    public void Handle(IGameActivity activity)
    {
        switch (activity)
        {
            case ChallengeResultActivity { Record: var record } when IsOwn(record):
                isOver = true;
                game.PauseGame();
                // Or else who presses "Leave" now would be on two ways at once.
                if (!game.Leave())
                    break;
                DataTransaction.Instance.onBrokeChallengeContext =
                    activity.CreateContext() as BrokeChallengeContext;
                game.Outcome.GoToResult(SongResult.CHALLENGE_BROKEN);
                break;
            case FinishedSongActivity { Record: var record } when IsOwn(record):
                isOver = true;
                game.Outcome.GoToResult(record.isWin ? SongResult.WIN : SongResult.LOSE);
                break;
        }
    }

    public void Dispose() => GameActivityCenter.Instance.Unregister(this);

    protected override void OnWake() => game = Get<GameController>()!;

    protected override void OnFirstFrame() => GameActivityCenter.Instance.Register(this);

    protected override void OnDestroyed() => Dispose();

    /// <summary>Tells how the conditions stand, as soon as anything has happened that may count.</summary>
    protected override void OnFrame()
    {
        var now = (game.Score.Points, game.Score.Tally, game.PlayRecord.GetPressedLaneCount());
        if (now == told)
            return;
        told = now;
        game.Outcome.FillRecord();
        GameActivityCenter.Instance.PushActivity(new ChallengeGameActivity(game.PlayRecord));
    }

    private bool IsOwn(GamePlayRecord record) => !isOver && record == game.PlayRecord;
}
