using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>
/// What makes a song a challenge, whichever way its notes come. The controller beside it has only to ask it for the result.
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
                game.GoToResultScreen(SongResult.CHALLENGE_BROKEN);
                break;
            case FinishedSongActivity { Record: var record } when IsOwn(record):
                isOver = true;
                game.GoToResultScreen(record.isWin ? SongResult.WIN : SongResult.LOSE);
                break;
        }
    }

    public void Dispose() => GameActivityCenter.Instance.Unregister(this);

    /// <summary>Judges the song and pays for it in one piece, before its stage closes.</summary>
    public void FillResult(SongResult result)
    {
        game.KeepOutcome(result);
        DataTransaction.Instance.onFinishedSongActivity = new FinishedSongActivity(game.PlayRecord);
        game.World.Preferences.SaveTogether(() =>
        {
            game.GrantSongCoins(result);
            if (result != SongResult.CHALLENGE_BROKEN)
                game.CountForGoals(result);
        });
    }

    /// <summary>Only who keeps the conditions is paid. His singer adds nothing.</summary>
    public int GetCoins(SongResult result)
    {
        var last = DataTransaction.Instance;
        last.xCoinTimes = 1;
        if (
            result != SongResult.WIN
            || last.onFinishedSongActivity is not { } finished
            || BaseChallenge.PlayingChallenge?.Evaluate(finished) != true
        )
            return 0;
        var level = LevelController.ins!;
        int coins = level.GetSongCoins(game.GetDefaultCoinBonus(level.gameDifficultMode));
        return (int)(coins * GameConfig.REWARD_COIN_BOOST_RATIO);
    }

    public static int GetUsualCoins(GameDifficulty difficulty) =>
        difficulty switch
        {
            GameDifficulty.easy => GameConfig.NUM_COIN_BONUS_EACH_SONG_CHALLENGE_EASY,
            GameDifficulty.hard => GameConfig.NUM_COIN_BONUS_EACH_SONG_CHALLENGE_HARD,
            GameDifficulty.hell => GameConfig.NUM_COIN_BONUS_EACH_SONG_CHALLENGE_HELL,
            _ => GameConfig.NUM_COIN_BONUS_EACH_SONG_CHALLENGE,
        };

    public void GoToResult(SongResult result)
    {
        if (result != SongResult.WIN)
            FillResult(result);
        if (result == SongResult.LOSE)
            game.PushLostGameActivity();
        game.LoadScene(SceneController.SCENE_CHALLENGE_GAME_RESULT);
    }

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
        game.FillGameRecord();
        GameActivityCenter.Instance.PushActivity(new ChallengeGameActivity(game.PlayRecord));
    }

    private bool IsOwn(GamePlayRecord record) => !isOver && record == game.PlayRecord;
}
