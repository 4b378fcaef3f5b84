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

    public float GetAccuracy() => Score.Tally.Accuracy;

    public string GetAccuracyRating() => Score.Tally.Rating;

    public string GetRatingFC() => Score.Tally.FullComboRating;

    public float GetPerfectPercent() => Score.Tally.PerfectPercent(Score.Passed);

    public int GetTopPercent() => Score.TopPercent;

    public int GetScoreTouchedBonus(JudgementState state) => Score.BonusFor(state);

    public int GetScoreBonusBySpeed() =>
        (int)MathF.Max(Travel.Speed - GameConfig.DEFAULT_BOX_SPEED, 0);

    public int GetScoreBonusByGameSpeed() => (int)((gameSpeed - 1) * 10);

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
