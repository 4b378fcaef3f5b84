/*
 * Lets the game stand as a score counter by passing each figure on to one PlayerBattleScore. The
 * game keeps no figures of its own here, so changes must be made on BattleScore.
 */
using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Gameplay;

/// <summary>A game tells how the player does in a battle, as his foe does.</summary>
public partial class GameController
{
    internal PlayerBattleScore BattleScore
    {
        // Made on first use, unless a derived game has set its own before.
        get => field ??= new(this);
        private protected set;
    }

    public int Perfect => BattleScore.Perfect;
    public int Good => BattleScore.Good;
    public int Cool => BattleScore.Cool;
    public int Miss => BattleScore.Miss;
    public int Hit => BattleScore.Hit;
    public int TotalNotes => BattleScore.TotalNotes;
    public int TotalPlayedNotes => BattleScore.TotalPlayedNotes;
    public int TotalPlayedNotesNotCombined => BattleScore.TotalPlayedNotesNotCombined;
    public int TotalUncombinedNotes => BattleScore.TotalUncombinedNotes;
    public int RewardScore => BattleScore.RewardScore;
    public float Accuracy => BattleScore.Accuracy;
    public float PerfectAccuracy => BattleScore.PerfectAccuracy;
    public int PerfectContinueCount => BattleScore.PerfectContinueCount;
    /// <summary>
    /// Reached only through the interface, because Score on the game itself is the object that
    /// holds points and combo.
    /// </summary>
    int IGameScoreCounter.Score => BattleScore.Score;

    public int UpdateRewardScore(JudgementState state) => BattleScore.UpdateRewardScore(state);
}
