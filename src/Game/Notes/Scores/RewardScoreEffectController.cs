using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Notes;

/// <summary>How well a note was hit, and what that was worth.</summary>
public sealed class RewardScoreEffectController : ScorePopup
{
    public Label txtBoxState = null!;

    /// <param name="perfectStreak">How many in a row were perfect, this one included.</param>
    public void Show(JudgementState state, int perfectStreak, float points)
    {
        if (state == JudgementState.BAD)
            return;
        bool isStreak = state == JudgementState.PERFECT && perfectStreak >= 2;
        txtBoxState.Text = isStreak ? $"{state} x{perfectStreak}" : state.ToString();
        txtScore.Text = "+" + points.ToString(CultureInfo.InvariantCulture);
        Jump();
    }
}
