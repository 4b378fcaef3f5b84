using System.Globalization;

namespace Lanternfall.Game.Notes;

/// <summary>Points that were won or lost on a lane.</summary>
public sealed class TapScoreController : ScorePopup
{
    public void Show(float points)
    {
        if (points == 0)
            return;
        txtScore.Text = (points > 0 ? "+" : "") + points.ToString(CultureInfo.InvariantCulture);
        Jump();
    }
}
