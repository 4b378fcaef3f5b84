using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Battles;

/// <summary>The end of a battle that was won, or that nobody has won.</summary>
public sealed class BattleResult : BattleEnd
{
    private const int MostTicks = 10;

    public GameObject gCoin = null!;

    /// <summary>The trophies won, and then all that the player has.</summary>
    public Label txtCup = null!;

    /// <inheritdoc cref="txtCup"/>
    public Label totalCup = null!;

    /// <summary>All coins that the player has, and those of them that were won.</summary>
    public Label txtCoin = null!;

    /// <inheritdoc cref="txtCoin"/>
    public Label txtCoinBonus = null!;

    public void Show(
        int cupReward,
        float playerHealth,
        float playerAccuracy,
        float foeAccuracy,
        int coin,
        int coinBonus,
        float foePerfectAccuracy,
        float playerPerfectAccuracy
    )
    {
        Open();
        AudioManager2.Instance.PlaySFX("cheeringppl");
        if (outcome == Outcome.Win)
            AudioManager2.Instance.PlaySFX("battleWon");
        StartRoutine(Reveal());

        IEnumerator Reveal()
        {
            txtCoin.Text = $"{coin - coinBonus}";
            yield return StartRoutine(RevealCups(txtCup, totalCup, Math.Max(0, cupReward)));

            gCoin.SetActive(coin >= 1 && coinBonus > 0);
            for (int i = 1; i <= coinBonus; i += Math.Max(coinBonus / MostTicks, 1))
            {
                (txtCoinBonus.Text, txtCoin.Text) = ($"+{i}", $"{coin - coinBonus + i}");
                yield return Tick();
            }
            (txtCoinBonus.Text, txtCoin.Text) = ($"+{coinBonus}", $"{coin}");
            yield return Step();

            yield return StartRoutine(
                RevealSides(
                    playerHealth,
                    (playerAccuracy, playerPerfectAccuracy),
                    (foeAccuracy, foePerfectAccuracy)
                )
            );
        }
    }
}
