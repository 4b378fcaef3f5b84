using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>A challenge with falling notes.</summary>
public sealed class ChallengeGameController : GameController
{
    private ChallengePlay Play => Get<ChallengePlay>()!;

    /// <summary>The result follows when everybody has heard of the song.</summary>
    public override void GoToWinResult() => RecordFinishedGame();

    public override void GoToResultScreen(SongResult result) => Play.GoToResult(result);

    public override void FillResultData(SongResult result) => Play.FillResult(result);

    public override int GetSongCoinBonus(SongResult result) => Play.GetCoins(result);

    public override int GetDefaultCoinBonus(GameDifficulty difficulty) =>
        ChallengePlay.GetUsualCoins(difficulty);
}

/// <summary>A challenge with rising notes.</summary>
public sealed class DTUChallengeGameController : DTUGameController
{
    private ChallengePlay Play => Get<ChallengePlay>()!;

    /// <summary>The result follows when everybody has heard of the song.</summary>
    public override void GoToWinResult() => RecordFinishedGame();

    public override void GoToResultScreen(SongResult result) => Play.GoToResult(result);

    public override void FillResultData(SongResult result) => Play.FillResult(result);

    public override int GetSongCoinBonus(SongResult result) => Play.GetCoins(result);

    public override int GetDefaultCoinBonus(GameDifficulty difficulty) =>
        ChallengePlay.GetUsualCoins(difficulty);
}
