/*
 * Replaces the score line and the health bar for trying out a character. The score text is built
 * by WriteScore inside the function given to Say, and the health bar's update and first frame do
 * nothing.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Simulator;

public sealed class CharacterTestGameUI : GameUI
{
    /// <summary>Misses are not counted.</summary>
    public override void UpdateScoreInfo()
    {
        // Without a text, a game or a level nothing is written. The numbers in the format pick
        // from the values WriteScore supplies, and 1, 3 and 6 are left out.
        if (textInfo != null && Game is { } game && LevelController.ins is { } level)
            textInfo.Say(() =>
                WriteScore(
                    "{4} | Speed:x{5:0.#}\n Score:{0} | Accuracy:{2}% | Rating:{7}".Translated(),
                    game,
                    level
                )
            );
    }
}

/// <summary>Nobody can lose, so there is no health to be seen.</summary>
public sealed class CharacterTestHealthBar : HealthBar
{
    public override void UpdateBar(bool flag = false) { }

    protected override void OnFirstFrame() { }
}
