using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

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

    internal Tally Tally => new(perfectCount, goodCount, coolCount, badCount, missCount);

    /// <summary>In percent, with two decimals.</summary>
    public float GetAccuracy() => Tally.Accuracy;

    public string GetAccuracyRating() => Tally.Rating;

    public string GetRatingFC() => Tally.FullComboRating;

    public float GetPerfectPercent() => Tally.PerfectPercent(passedPlayerBoxCount);

    public int GetTopPercent() => Tally.TopPercent(passedPlayerBoxCount);

    /// <summary>What a judgement is worth. A perfect one counts the combo, itself included.</summary>
    public int GetScoreTouchedBonus(JudgementState state) =>
        state switch
        {
            JudgementState.PERFECT => comboCount + SCORE_TOUCHED_PERFECT - 1,
            JudgementState.GOOD => SCORE_TOUCHED_GOOD,
            JudgementState.COOL => SCORE_TOUCHED_COOL,
            _ => 0,
        };

    public int GetScoreBonusBySpeed() => (int)MathF.Max(boxSpeed - defaultBoxSpeed, 0);

    public int GetScoreBonusByGameSpeed() => (int)((gameSpeed - 1) * 10);

    /// <summary>Adds the points of a note. Lucky items multiply them.</summary>
    public void AddScore(
        int points,
        int lane,
        int combinedNotes,
        int boxId,
        JudgementState judgement
    )
    {
        float factor = LuckyItemManager.ins?.GetScoreBoost() ?? 1;
        updateScore(score + (int)(points * factor), lane, combinedNotes, boxId, judgement);
    }

    /// <summary>Nothing changes while the game plays by itself.</summary>
    public virtual void updateScore(int score)
    {
        if (LevelController.ins?.isBotPlay == true)
            return;
        this.score = PlayRecord.score = score;
        gameUI?.UpdateScoreInfo();
    }

    public virtual void updateScore(
        int score,
        int lane,
        int combinedNotes,
        int boxId,
        JudgementState judgement
    ) => updateScore(score);

    /// <summary>Tells the stage.</summary>
    public virtual void OnUpdateAccuracy()
    {
        if (mapData == null)
            return;
        float accuracy = GetAccuracy();
        foreach (var handler in mapData.listGameAccuracyChangeHandlers)
            if (handler.GameObject.IsActive)
                handler.OnGameValueChange(accuracy);
    }
}
