using System.Globalization;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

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
    public Tally Tally { get; private set; }
    public int HitCount { get; set; }
    public float HealthPerNote { get; } = GameConfig.TWO_BRAWLER_MAX_HEALTH / (float)totalNotes;
    public int Score { get; set; }
    public int Combo { get; set; }
    public float ScoreMultiplier => scoreMultiplier;

    public void Touched(int notes, JudgementState judgement)
    {
        HitCount += notes;
        Combo++;
        Tally = Tally.With(judgement);
        Score += (int)Math.Round((double)scoreMultiplier * PointsFor(judgement));
    }

    public void Miss()
    {
        Combo = 0;
        Tally = Tally with { Miss = Tally.Miss + 1 };
        HitCount--;
    }

    public override string ToString() =>
        string.Format(
            CultureInfo.InvariantCulture,
            "miss: {0}, hit: {1}, perfect: {2}, total notes: {3}, note score: {4}",
            Tally.Miss,
            HitCount,
            Tally.Perfect,
            TotalNotes,
            HealthPerNote
        );

    /// <summary>A bad hit earns as much as a cool one.</summary>
    private int PointsFor(JudgementState judgement) =>
        judgement switch
        {
            JudgementState.PERFECT => GameController.SCORE_TOUCHED_PERFECT
                + Math.Min(Combo, GameConfig.MAX_COMBO_SCORE_BONUS),
            JudgementState.GOOD => GameController.SCORE_TOUCHED_GOOD,
            _ => GameController.SCORE_TOUCHED_COOL,
        };
}
