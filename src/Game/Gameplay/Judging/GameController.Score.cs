using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Gameplay;

/// <summary>What notes, stages and other ways to play ask of the score.</summary>
public partial class GameController
{
    /// <summary>Points of a touch in a song. Battles count by those of <see cref="Frame.GameConfig"/>.</summary>
    public static readonly int SCORE_TOUCHED_PERFECT = 3;
    public static readonly int SCORE_TOUCHED_GOOD = 2;
    public static readonly int SCORE_TOUCHED_COOL = 1;

    internal SongScore Score => field ??= new(this);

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
