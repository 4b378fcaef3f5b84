using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>The result of a challenge: won only by who has kept its conditions.</summary>
/// <param name="paysAlike">All difficulties pay the same.</param>
internal sealed class ChallengeOutcome(GameController game, bool paysAlike = false)
    : SongOutcome(game)
{
    /// <summary>The result follows when everybody has heard of the song.</summary>
    public override void GoOnFromWin() => RecordFinished();

    public override void GoToResult(SongResult result)
    {
        if (result != SongResult.WIN)
            Settle(result);
        if (result == SongResult.LOSE)
            TellLost();
        Game.LoadScene(SceneController.SCENE_CHALLENGE_GAME_RESULT);
    }

    /// <summary>Judges the song and pays for it in one piece, before its stage closes.</summary>
    public override void Settle(SongResult result)
    {
        Keep(result);
        Last.onFinishedSongActivity = new FinishedSongActivity(Game.PlayRecord);
        Game.World.Preferences.SaveTogether(() =>
        {
            Pay(result);
            if (result != SongResult.CHALLENGE_BROKEN)
                CountForGoals(result);
        });
    }

    /// <summary>Only who keeps the conditions is paid. His singer adds nothing.</summary>
    public override int CoinsFor(SongResult result)
    {
        Last.xCoinTimes = 1;
        if (
            result != SongResult.WIN
            || Last.onFinishedSongActivity is not { } finished
            || BaseChallenge.PlayingChallenge?.Evaluate(finished) != true
        )
            return 0;
        var play = PresentPlay.ins!;
        int coins = play.GetCoins(UsualCoins(play.Difficulty));
        return (int)(coins * GameConfig.REWARD_COIN_BOOST_RATIO);
    }

    public override int UsualCoins(GameDifficulty difficulty) =>
        difficulty switch
        {
            _ when paysAlike => GameConfig.NUM_COIN_BONUS_EACH_SONG_CHALLENGE,
            GameDifficulty.easy => GameConfig.NUM_COIN_BONUS_EACH_SONG_CHALLENGE_EASY,
            GameDifficulty.hard => GameConfig.NUM_COIN_BONUS_EACH_SONG_CHALLENGE_HARD,
            GameDifficulty.hell => GameConfig.NUM_COIN_BONUS_EACH_SONG_CHALLENGE_HELL,
            _ => GameConfig.NUM_COIN_BONUS_EACH_SONG_CHALLENGE,
        };
}
