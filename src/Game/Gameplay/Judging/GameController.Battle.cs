using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>What battles between players count.</summary>
public partial class GameController
{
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
    public float Accuracy => TotalPlayedNotes == 0 ? 100 : Hit * 100f / TotalPlayedNotes;
    public float PerfectAccuracy =>
        TotalPlayedNotesNotCombined == 0 ? 100 : Perfect * 100f / TotalPlayedNotesNotCombined;
    public int PerfectContinueCount
    {
        get => Math.Min(comboCount, GameConfig.Online.MAX_PERFECT_CONTINUOS);
        set => comboCount = value;
    }

    public int UpdateRewardScore(JudgementState state)
    {
        switch (state)
        {
            case JudgementState.PERFECT:
                Perfect++;
                break;
            case JudgementState.GOOD:
                Good++;
                comboCount = 0;
                break;
            case JudgementState.COOL:
                Cool++;
                comboCount = 0;
                break;
        }
        int reward = this.RewardOf(state);
        RewardScore += reward;
        return reward;
    }
}
