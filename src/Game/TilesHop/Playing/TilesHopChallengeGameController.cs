using Lanternfall.Game.Achievements;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.TilesHop;

/// <summary>A challenge on the canal.</summary>
public sealed class TilesHopChallengeGameController : TilesHopGameController
{
    private ChallengePlay Play => Get<ChallengePlay>()!;

    /// <summary>The result follows when everybody has heard of the song.</summary>
    public override void GoToWinResult() => RecordFinishedGame();

    public override void GoToResultScreen(SongResult result) => Play.GoToResult(result);

    public override void FillResultData(SongResult result) => Play.FillResult(result);

    public override int GetSongCoinBonus(SongResult result) => Play.GetCoins(result);

    /// <summary>The same for all difficulties.</summary>
    public override int GetDefaultCoinBonus(GameDifficulty difficulty) =>
        GameConfig.NUM_COIN_BONUS_EACH_SONG_CHALLENGE;
}
