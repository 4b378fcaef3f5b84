/*
 * Holds the counters of a play and derives its percentages from them. Score and
 * PerfectContinueCount are views of the score and comboCount fields, so ResetGame, which zeroes
 * those fields, resets both. Each percentage divides one tally by its own count of played notes.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>The numbers of a play.</summary>
public partial class GameController
{
    public static readonly int SCORE_TOUCHED_PERFECT = 3;
    public static readonly int SCORE_TOUCHED_GOOD = 2;
    public static readonly int SCORE_TOUCHED_COOL = 1;

    internal int score;
    internal int missCount;
    internal int perfectCount;
    internal int goodCount;
    internal int coolCount;
    internal int badCount;

    /// <summary>Notes of the player in a row that were hit.</summary>
    internal int comboCount;

    public int Perfect { get; set; }
    public int Good { get; set; }
    public int Cool { get; set; }
    public int Miss { get; set; }
    public int Hit
    {
        get;
        set => field = Math.Max(0, value);
    }
    public int TotalNotes { get; set; }
    public int TotalPlayedNotes { get; set; }
    public int TotalPlayedNotesNotCombined { get; set; }
    public int TotalUncombinedNotes { get; set; }
    public int RewardScore { get; set; }
    public int Score
    {
        get => score;
        set => score = Math.Max(0, value);
    }
    /// <summary>
    /// 100 until a note counts as played, where the division would give NaN; 45 hits in 60 notes
    /// give 75.
    /// </summary>
    public float Accuracy => TotalPlayedNotes == 0 ? 100 : Hit * 100f / TotalPlayedNotes;
    public float PerfectAccuracy =>
        TotalPlayedNotesNotCombined == 0 ? 100 : Perfect * 100f / TotalPlayedNotesNotCombined;
    /// <summary>
    /// Capped only on reading: the setter stores the full value, so comboCount may be higher than
    /// what this returns.
    /// </summary>
    public int PerfectContinueCount
    {
        get => Math.Min(comboCount, GameConfig.Online.MAX_PERFECT_CONTINUOS);
        set => comboCount = value;
    }

    public int UpdateRewardScore(JudgementState state) => 0;

    public virtual void updateScore(int score) { }

    /// <summary>
    /// Passes on only the score, so an override of the short overload receives these calls too.
    /// </summary>
    public virtual void updateScore(
        int score,
        int lane,
        int combinedNotes,
        int boxId,
        JudgementState judgement
    ) => updateScore(score);

    /// <summary>Tells the stage.</summary>
    public virtual void OnUpdateAccuracy() { }
}
