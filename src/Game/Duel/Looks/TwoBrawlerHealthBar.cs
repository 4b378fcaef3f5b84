using System.Globalization;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Duel;

/// <summary>Shows the scores of two players where others see their health. Nothing that gives or costs health changes it.</summary>
public sealed class TwoBrawlerHealthBar : HealthBar
{
    private const float LowShare = 0.25f;
    private const float HighShare = 0.75f;

    /// <summary>Of the first player, who has the player's notes; the other ones are the second player's.</summary>
    public Label? txtPlayerHealth;
    public Label? txtOpponentHealth;

    /// <summary>What a note is worth to each of them.</summary>
    public Label? txtPlayerScoreRatio;

    /// <inheritdoc cref="txtPlayerScoreRatio"/>
    public Label? txtOpponentScoreRatio;

    /// <summary>The first player has the side from which the bar fills.</summary>
    public bool isMirrored;

    public override void Increase(int amount) { }

    public override void Decrease(float amount, int minimum) { }

    public override void Decrease(float amount) { }

    public override void UpdateBar(bool flag = false) { }

    public void UpdateBar(IDuelGamePlay duel)
    {
        var (first, second) = (duel.FirstPlayer.Score, duel.SecondPlayer.Score);
        float share = first + second >= 1 ? first / (float)(first + second) : 0.5f;
        MoveShares(isMirrored ? share : 1 - share, share);
        ShowFaces(share);
        UpdateHealthText(first, second);
    }

    public void UpdateHealthText(int playerScore, int opponentScore)
    {
        txtPlayerHealth?.Text = playerScore.ToString(CultureInfo.InvariantCulture);
        txtOpponentHealth?.Text = opponentScore.ToString(CultureInfo.InvariantCulture);
    }

    public void UpdateScoreRatioText(float playerMultiplier, float opponentMultiplier)
    {
        Tell(txtPlayerScoreRatio, playerMultiplier);
        Tell(txtOpponentScoreRatio, opponentMultiplier);
    }

    protected override void OnFirstFrame() => UpdateHealthText(0, 0);

    private static void Tell(Label? label, float multiplier) =>
        label?.Say(() =>
            string.Format(CultureInfo.InvariantCulture, "Score x{0}".Translated(), multiplier)
        );

    private void ShowFaces(float share)
    {
        if (mapData == null || myIcon == null || opIcon == null)
            return;
        myIcon.Sprite = FaceOf(mapData.myPlayer, share <= LowShare) ?? myIcon.Sprite;
        opIcon.Sprite = FaceOf(mapData.opPlayer, share >= HighShare) ?? opIcon.Sprite;
    }

    private static Sprite? FaceOf(Character? singer, bool isBeaten) =>
        isBeaten ? singer?.iconDie : singer?.icon;
}
