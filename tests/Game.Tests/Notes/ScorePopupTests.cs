/*
 * Shows points and judgements over the lanes and reads back the texts of the labels. Add builds
 * the controller on a canvas, with one safe area serving as the screen, the player's side and the
 * foe's side.
 */
using Lanternfall.Game.Chart;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Tests.Notes;

public sealed class ScorePopupTests : GameTest
{
    [Theory]
    [InlineData(0, "")]
    [InlineData(12, "+12")]
    [InlineData(2.5f, "+2.5")]
    [InlineData(-10, "-10")]
    public void PointsSayWhetherTheyWereWon(float points, string shown)
    {
        var scores = Add();
        scores.ShowScoreEffect(points, 3);
        // Lanes count from 0 and there are four, so lane 4 has no label: the call must neither
        // throw nor write elsewhere.
        scores.ShowScoreEffect(points, 4);
        Assert.Equal(
            ["", "", "", shown],
            scores.tapScoreControllers.Select(one => one.txtScore.Text)
        );
    }

    /// <summary>
    /// PERFECT carries its streak, but not a streak of 1; GOOD leaves it out, and BAD shows
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData(JudgementState.PERFECT, 1, "PERFECT")]
    [InlineData(JudgementState.PERFECT, 3, "PERFECT x3")]
    [InlineData(JudgementState.GOOD, 5, "GOOD")]
    [InlineData(JudgementState.BAD, 0, "")]
    public void AHitSaysHowGoodItWas(JudgementState state, int streak, string shown)
    {
        var scores = Add();
        scores.ShowFoeBoxEffect(1, state, streak, 2);
        Play(60);
        Assert.Equal(shown, scores.foeRewardScoreEffectControllers[1].txtBoxState.Text);
        Assert.Equal("", scores.playerRewardScoreEffectControllers[1].txtBoxState.Text);
    }

    private static TapScoreCenterController Add()
    {
        var screen = Screens.AddCanvas("lanes").SafeArea();
        return TapScoreCenterController.Add(screen, player: screen, foe: screen);
    }
}
