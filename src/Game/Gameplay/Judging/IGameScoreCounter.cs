using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>What battles between players count. Kept apart from the counters that the player sees during a song.</summary>
public interface IGameScoreCounter
{
    int Perfect { get; set; }
    int Good { get; set; }
    int Cool { get; set; }
    int Miss { get; set; }
    int Hit { get; set; }
    int TotalNotes { get; }
    int TotalPlayedNotes { get; set; }
    int TotalPlayedNotesNotCombined { get; set; }
    int TotalUncombinedNotes { get; set; }
    int Score { get; set; }
    int RewardScore { get; set; }

    /// <summary>In percent; 100 before the first note.</summary>
    float Accuracy { get; }

    /// <inheritdoc cref="Accuracy"/>
    float PerfectAccuracy { get; }
    int PerfectContinueCount { get; set; }

    /// <summary>Counts a touch and gives what it was worth.</summary>
    int UpdateRewardScore(JudgementState state);
}

internal static class GameScoreRewards
{
    /// <summary>What a judgement is worth that is already counted.</summary>
    public static int RewardOf(this IGameScoreCounter side, JudgementState state) =>
        state switch
        {
            JudgementState.PERFECT => GameConfig.SCORE_TOUCHED_PERFECT
                + side.PerfectContinueCount
                - 1,
            JudgementState.GOOD => GameConfig.SCORE_TOUCHED_GOOD,
            JudgementState.COOL => GameConfig.SCORE_TOUCHED_COOL,
            _ => 0,
        };
}
