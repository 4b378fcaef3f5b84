using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Chart;

/// <summary>One hit of an opponent whose play was recorded.</summary>
public sealed class RecordingNote
{
    public int id;
    public int point;
    public int rewardScore;

    public JudgementState BoxState => StateOf(rewardScore);

    /// <summary>Which judgement brings that much in a battle.</summary>
    public static JudgementState StateOf(int rewardScore) =>
        rewardScore >= GameConfig.SCORE_TOUCHED_PERFECT ? JudgementState.PERFECT
        : rewardScore == GameConfig.SCORE_TOUCHED_GOOD ? JudgementState.GOOD
        : rewardScore == GameConfig.SCORE_TOUCHED_COOL ? JudgementState.COOL
        : JudgementState.BAD;
}
