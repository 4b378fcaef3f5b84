using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Gameplay;

/// <summary>What notes, stages and other ways to play ask of the score.</summary>
public partial class GameController
{
    public static readonly int SCORE_TOUCHED_PERFECT = 3;
    public static readonly int SCORE_TOUCHED_GOOD = 2;
    public static readonly int SCORE_TOUCHED_COOL = 1;

    internal SongScore Score => field ??= new(this);

    [Promised]
    public float GetAccuracy() => Score.Tally.Accuracy;

    [Promised]
    public string GetAccuracyRating() => Score.Tally.Rating;

    [Promised]
    public string GetRatingFC() => Score.Tally.FullComboRating;

    [Promised]
    public float GetPerfectPercent() => Score.Tally.PerfectPercent(Score.Passed);

    [Promised]
    public int GetTopPercent() => Score.TopPercent;

    [Promised]
    public int GetScoreTouchedBonus(JudgementState state) => Score.BonusFor(state);

    [Promised]
    public int GetScoreBonusBySpeed() =>
        (int)MathF.Max(Travel.Speed - GameConfig.DEFAULT_BOX_SPEED, 0);

    [Promised]
    public int GetScoreBonusByGameSpeed() => (int)((gameSpeed - 1) * 10);

    [Promised]
    public void OnUpdateAccuracy() => Score.TellStage();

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
        updateScore(Score.Points + (int)(points * factor), lane, combinedNotes, boxId, judgement);
    }

    public virtual void updateScore(int score) => Score.Set(score);

    public virtual void updateScore(
        int score,
        int lane,
        int combinedNotes,
        int boxId,
        JudgementState judgement
    ) => updateScore(score);
}
