using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;

namespace Lanternfall.Game.Battles;

/// <summary>The end of a battle that was lost.</summary>
public sealed class BattleLoseResult : BattleEnd
{
    private const float Fanfare = 4.6f;

    /// <summary>The trophies lost, and then all that are left.</summary>
    public Label txtLoseCup = null!;

    /// <inheritdoc cref="txtLoseCup"/>
    public Label totalTrophy = null!;

    public void Show(
        int loseCup,
        float playerHealth,
        float playerAccuracy,
        float foeAccuracy,
        float foePerfectAccuracy,
        float playerPerfectAccuracy
    )
    {
        Open();
        AudioManager2.Instance.PlaySFX("loss_sfx");
        AudioManager2.Instance.PlaySFX("battleLost");
        StartRoutine(PlayMusic());
        StartRoutine(Reveal());

        IEnumerator Reveal()
        {
            yield return StartRoutine(RevealCups(txtLoseCup, totalTrophy, -loseCup));
            if (loseCup != 0)
                yield return Wait.Seconds(animTime);
            yield return StartRoutine(
                RevealSides(
                    playerHealth,
                    (playerAccuracy, playerPerfectAccuracy),
                    (foeAccuracy, foePerfectAccuracy)
                )
            );
        }
    }

    /// <summary>As soon as the fanfare of the beaten is over.</summary>
    private static IEnumerator PlayMusic()
    {
        yield return Wait.Seconds(Fanfare);
        AudioManager2.Instance.PlayBGMusic("gameOver");
    }
}
