using System.Globalization;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Duel;

public sealed class DuelPlayerState(
    string name,
    string shortName,
    int totalNotes,
    int totalBoxes,
    Sprite? icon,
    float scoreMultiplier
) : IDuelPlayer
{
    public string Id { get; } = Guid.NewGuid().ToString();
    public string Name => name;
    public string ShortName => shortName;
    public Sprite? Icon => icon;
    public int TotalNotes => totalNotes;
    public int TotalBoxes => totalBoxes;
    public int MissCount { get; set; }
    public int HitCount { get; set; }
    public int PerfectCount { get; set; }
    public int GoodCount { get; set; }
    public int CoolCount { get; set; }
    public int BadCount { get; set; }
    public float HealthPerNote { get; } = GameConfig.TWO_BRAWLER_MAX_HEALTH / (float)totalNotes;
    public int Score { get; set; }
    public int Combo { get; set; }
    public float ScoreMultiplier => scoreMultiplier;

    public void Touched(int notes, JudgementState judgement)
    {
        HitCount += notes;
        Combo++;
        Score += (int)Math.Round((double)scoreMultiplier * Count(judgement));
    }

    public void Miss()
    {
        Combo = 0;
        MissCount++;
        HitCount--;
    }

    public override string ToString() =>
        string.Format(
            CultureInfo.InvariantCulture,
            "miss: {0}, hit: {1}, perfect: {2}, total notes: {3}, note score: {4}",
            MissCount,
            HitCount,
            PerfectCount,
            TotalNotes,
            HealthPerNote
        );

    /// <summary>Answers what the judgement is worth. A bad one earns as much as a cool one.</summary>
    private int Count(JudgementState judgement)
    {
        switch (judgement)
        {
            case JudgementState.PERFECT:
                PerfectCount++;
                return GameController.SCORE_TOUCHED_PERFECT
                    + Math.Min(Combo, GameConfig.MAX_COMBO_SCORE_BONUS);
            case JudgementState.GOOD:
                GoodCount++;
                return GameController.SCORE_TOUCHED_GOOD;
            case JudgementState.COOL:
                CoolCount++;
                return GameController.SCORE_TOUCHED_COOL;
            case JudgementState.BAD:
                BadCount++;
                return GameController.SCORE_TOUCHED_COOL;
            default:
                return 0;
        }
    }
}
