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
    /// <summary>Far beyond what can be won, and before what a computer cannot write exactly.</summary>
    private const int ExactDecimals = 6;

    /// <summary>What a point counts, where that is known better than <see cref="ScoreMultiplier"/> tells it.</summary>
    public double worth = scoreMultiplier;

    private int points;

    public string Id { get; } = Guid.NewGuid().ToString();
    public string Name => name;
    public string ShortName => shortName;
    public Sprite? Icon => icon;
    public int TotalNotes => totalNotes;
    public int TotalBoxes => totalBoxes;
    public Tally Tally { get; private set; }
    public int HitCount { get; set; }
    public float HealthPerNote { get; } = GameConfig.TWO_BRAWLER_MAX_HEALTH / (float)totalNotes;

    /// <summary>Only the sum is rounded: rounded notes would decide a duel.</summary>
    public int Score => (int)Math.Round(Math.Round(points * worth, ExactDecimals));
    public int Combo { get; set; }
    public float ScoreMultiplier => scoreMultiplier;

    public void Touched(int notes, JudgementState judgement)
    {
        HitCount += notes;
        Combo++;
        Tally = Tally.With(judgement);
        points += PointsFor(judgement, Combo);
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

    /// <summary>Of somebody who hits so many notes perfectly, and nothing else.</summary>
    public static int MostPoints(int boxes) =>
        Enumerable.Range(1, boxes).Sum(combo => PointsFor(JudgementState.PERFECT, combo));

    /// <summary>A bad hit earns as much as a cool one.</summary>
    private static int PointsFor(JudgementState judgement, int combo) =>
        judgement switch
        {
            JudgementState.PERFECT => GameController.SCORE_TOUCHED_PERFECT
                + Math.Min(combo, GameConfig.MAX_COMBO_SCORE_BONUS),
            JudgementState.GOOD => GameController.SCORE_TOUCHED_GOOD,
            _ => GameController.SCORE_TOUCHED_COOL,
        };
}
