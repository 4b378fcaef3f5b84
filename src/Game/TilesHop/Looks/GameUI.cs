using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.TilesHop;

/// <summary>Tells how far the run has come, and what it has brought.</summary>
public sealed class GameUI : Component
{
    private const float Leap = 3;
    private const float LeapTime = 0.15f;

    /// <summary>None where a sign tells it.</summary>
    public Label? scoreText;
    public ProgressBar progressStar = null!;

    /// <summary>Lies over its place as soon as it is earned.</summary>
    public GameObject star1 = null!;

    /// <inheritdoc cref="star1"/>
    public GameObject star2 = null!;

    /// <inheritdoc cref="star1"/>
    public GameObject star3 = null!;

    private int shownStars = -1;

    public void UpdateScoreUI(int score) => scoreText?.Text = TextFormatUtil.FormatThousands(score);

    /// <param name="part">From 0 to 1.</param>
    public void UpdateProgressStar(float part) => progressStar.Part = part;

    /// <summary>A new one leaps into its place.</summary>
    public void UpdateStarUI(int stars)
    {
        if (stars == shownStars)
            return;
        shownStars = stars;
        GameObject[] all = [star1, star2, star3];
        for (int i = 0; i < all.Length; i++)
            all[i].SetActive(stars > i);
        if (stars is < 1 or > 3)
            return;
        AudioManager2.Instance.PlaySFX("hop/star");
        var newest = all[stars - 1].Transform;
        newest.LocalScale = default;
        World
            .Tweens.Sequence()
            .Append(newest.ScaleTo(Leap, LeapTime))
            .Append(newest.ScaleTo(1, LeapTime));
    }
}
