using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>How one side of a battle does. A long note counts for several here, and hits pay in their own way.</summary>
public abstract class BattleScore : IGameScoreCounter
{
    /// <summary>Without bad hits, which count neither way.</summary>
    protected Tally Tally { get; set; }

    public int Perfect => Tally.Perfect;
    public int Good => Tally.Good;
    public int Cool => Tally.Cool;
    public virtual int Miss
    {
        get => Tally.Miss;
        set => Tally = Tally with { Miss = value };
    }
    public int Hit
    {
        get;
        set => field = Math.Max(0, value);
    }
    public int TotalNotes { get; set; }
    public int TotalPlayedNotes { get; set; }
    public int TotalPlayedNotesNotCombined { get; set; }
    public int TotalUncombinedNotes { get; set; }
    public virtual int Score => 0;
    public virtual int RewardScore { get; set; }
    public abstract float Accuracy { get; }

    public float PerfectAccuracy =>
        TotalPlayedNotesNotCombined == 0 || Hit + Miss == 0
            ? 100
            : Math.Clamp(Perfect * 100f / TotalPlayedNotesNotCombined, 0, 100);

    public int PerfectContinueCount
    {
        get => Math.Min(PerfectStreak, GameConfig.Online.MAX_PERFECT_CONTINUOS);
        set => PerfectStreak = value;
    }

    protected virtual int PerfectStreak { get; set; }

    public int UpdateRewardScore(JudgementState state)
    {
        Count(state);
        return Pay(state);
    }

    /// <summary>Only perfect hits keep a streak alive.</summary>
    internal void Count(JudgementState state)
    {
        if (state == JudgementState.BAD)
            return;
        Tally = Tally.With(state);
        PerfectContinueCount = state == JudgementState.PERFECT ? PerfectContinueCount + 1 : 0;
    }

    /// <summary>For a hit that is counted already. Answers what it is worth.</summary>
    internal int Pay(JudgementState state)
    {
        int reward = state switch
        {
            JudgementState.PERFECT => GameConfig.SCORE_TOUCHED_PERFECT + PerfectContinueCount - 1,
            JudgementState.GOOD => GameConfig.SCORE_TOUCHED_GOOD,
            JudgementState.COOL => GameConfig.SCORE_TOUCHED_COOL,
            _ => 0,
        };
        RewardScore += reward;
        return reward;
    }
}
