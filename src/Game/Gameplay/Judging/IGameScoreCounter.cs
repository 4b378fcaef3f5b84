using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Gameplay;

/// <summary>What a side of a battle tells of how it does.</summary>
public interface IGameScoreCounter
{
    int Perfect { get; }
    int Good { get; }
    int Cool { get; }
    int Miss { get; }
    int Hit { get; }
    int TotalNotes { get; }
    int TotalPlayedNotes { get; }
    int TotalPlayedNotesNotCombined { get; }
    int TotalUncombinedNotes { get; }
    int Score { get; }
    int RewardScore { get; }

    /// <summary>In percent; 100 before the first note.</summary>
    float Accuracy { get; }

    /// <inheritdoc cref="Accuracy"/>
    float PerfectAccuracy { get; }
    int PerfectContinueCount { get; }

    /// <summary>Counts a touch and gives what it was worth.</summary>
    int UpdateRewardScore(JudgementState state);
}
