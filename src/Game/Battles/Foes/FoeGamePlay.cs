using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Battles;

/// <summary>The other side of a battle: how each of its notes went, and what that adds up to.</summary>
public abstract class FoeGamePlay(BaseUser foe) : IGameScoreCounter
{
    private int perfectStreak;

    public BaseUser Foe { get; } = foe;
    public int Score { get; set; }
    public int Hit { get; set; }
    public virtual int Miss { get; set; }
    public int TotalNotes { get; set; }
    public int TotalPlayedNotes { get; set; }
    public int TotalPlayedNotesNotCombined { get; set; }
    public int TotalUncombinedNotes { get; set; }
    public virtual int RewardScore { get; set; }
    public int Perfect { get; set; }
    public int Good { get; set; }
    public int Cool { get; set; }

    /// <summary>Better judgements count more. In percent, cut off after two decimals.</summary>
    public virtual float Accuracy => (int)(JudgedPart * 10000) / 100f;

    public float PerfectAccuracy =>
        TotalPlayedNotesNotCombined == 0 || Hit + Miss == 0
            ? 100
            : Math.Clamp(Perfect * 100f / TotalPlayedNotesNotCombined, 0, 100);

    public int PerfectContinueCount
    {
        get => Math.Min(perfectStreak, GameConfig.Online.MAX_PERFECT_CONTINUOS);
        set => perfectStreak = value;
    }

    /// <summary><see cref="Accuracy"/> from 0 to 1.</summary>
    protected float JudgedPart
    {
        get
        {
            int total = Perfect + Good + Cool + Miss;
            return total == 0 ? 1 : (Perfect + 0.75f * Good + 0.5f * Cool) / total;
        }
    }

    public abstract void MarkBoxMissed(BoxBase box);

    /// <summary>Plays a note that has come to the hit line. Gives the notes that it hit, or 0 or less for a miss.</summary>
    /// <param name="healthRate">The player's share of the health.</param>
    public abstract int JudgeFoeBox(BoxBase box, float boxSpeed, float healthRate);

    public int UpdateRewardScore(JudgementState state)
    {
        Count(state);
        int reward = this.RewardOf(state);
        RewardScore += reward;
        return reward;
    }

    /// <summary>Adds a hit to its counter. Only perfect ones keep a streak alive.</summary>
    internal void Count(JudgementState state)
    {
        switch (state)
        {
            case JudgementState.PERFECT:
                Perfect++;
                PerfectContinueCount++;
                break;
            case JudgementState.GOOD:
                Good++;
                PerfectContinueCount = 0;
                break;
            case JudgementState.COOL:
                Cool++;
                PerfectContinueCount = 0;
                break;
        }
    }
}
