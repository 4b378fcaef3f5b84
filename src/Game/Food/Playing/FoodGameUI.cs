using Lanternfall.Game.Hud;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Food;

public sealed class FoodGameUI : GameUI
{
    /// <summary>Between two songs, what was written last stays.</summary>
    public override void UpdateScoreInfo()
    {
        if (
            textInfo != null
            && Game is FoodGameController { currentDisk: not null } game
            && LevelController.ins is { } level
        )
            textInfo.Say(() =>
                WriteScore(
                    "{4} | Speed:x{5:0.#}\n Score:{0} | Misses:{1} | Accuracy:{2}% | Rating:{7}".Translated(),
                    game,
                    level
                )
            );
    }
}
