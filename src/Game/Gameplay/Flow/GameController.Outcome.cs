/*
 * Passes calls about a finished song on to the objects that do the work: Outcome for result,
 * record and coins, Loss for the losing side, RankingPoints for the player's points and SongGifts
 * for rewards. Outcome, RankingPoints and LastWords are created at first access and kept from then
 * on, so they share one controller and its state. A subclass changes how a song is settled by
 * supplying another SongOutcome through MakeOutcome.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>What others ask of a song that is over.</summary>
public partial class GameController
{
    /// <summary>
    /// MakeOutcome runs at the first read, not during construction, so an override may rely on a
    /// fully constructed controller.
    /// </summary>
    internal SongOutcome Outcome => field ??= MakeOutcome();
    internal RankingPoints RankingPoints => field ??= new(this);
    internal LastWords LastWords => field ??= new(this);

    /// <inheritdoc cref="SongLoss.CloseStage"/>
    public void PlayLoseSequence() => Loss.CloseStage();

    public virtual void ShowGameOver() => Loss.ShowScreen();

    /// <inheritdoc cref="SongLoss.OfferRevival"/>
    public void CheckAndShowRevivalPopup() => Loss.OfferRevival();

    /// <inheritdoc cref="SongLoss.Accept"/>
    public void gameOver() => Loss.Accept();

    /// <inheritdoc cref="SongOutcome.GoOnFromWin"/>
    [Promised]
    public void GoToWinResult() => Outcome.GoOnFromWin();

    /// <inheritdoc cref="SongOutcome.GoToResult"/>
    [Promised]
    public void GoToResultScreen(SongResult result) => Outcome.GoToResult(result);

    /// <inheritdoc cref="SongOutcome.Settle"/>
    [Promised]
    public void FillResultData(SongResult result) => Outcome.Settle(result);

    /// <inheritdoc cref="SongOutcome.FillRecord"/>
    [Promised]
    public void FillGameRecord() => Outcome.FillRecord();

    /// <inheritdoc cref="SongOutcome.RecordFinished"/>
    [Promised]
    public void RecordFinishedGame() => Outcome.RecordFinished();

    [Promised]
    public void PushFinishedGameActivity() => Outcome.TellFinished();

    [Promised]
    public void PushLostGameActivity() => Outcome.TellLost();

    [Promised]
    public void GrantSongCoins(SongResult result) => Outcome.Pay(result);

    [Promised]
    public int GetSongCoinBonus(SongResult result) => Outcome.CoinsFor(result);

    /// <inheritdoc cref="SongOutcome.UsualCoins"/>
    [Promised]
    public int GetDefaultCoinBonus(GameDifficulty difficulty) => Outcome.UsualCoins(difficulty);

    /// <inheritdoc cref="SongGifts"/>
    [Promised]
    public void GrantGachaRewards(SongResult result) => SongGifts.Grant(this, result);

    /// <summary>
    /// Earn only returns the points; storing them here replaces those of the song before.
    /// </summary>
    [Promised]
    public void ComputePlayerPP(SongResult result) =>
        DataTransaction.Instance.playerPP = RankingPoints.Earn(result);

    /// <inheritdoc cref="RankingPoints.FindSpeed"/>
    [Promised]
    public float GetPPSpeedValue() => RankingPoints.FindSpeed();

    /// <summary>
    /// Called once per controller, as the property keeps what it returns. Only subclasses in the
    /// same assembly can override it.
    /// </summary>
    private protected virtual SongOutcome MakeOutcome() => new(this);
}
