using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Food;

public sealed class FoodGameUI : GameUI
{
    /// <summary>In a wide window, the score hangs over the dishes too.</summary>
    public Engine.Interface.Label? tableInfo;

    /// <summary>Between two songs, what was written last stays.</summary>
    public override void UpdateScoreInfo()
    {
        if (
            Game is not FoodGameController { currentDisk: not null } game
            || LevelController.ins is not { } level
        )
            return;
        textInfo?.Say(Write);
        tableInfo?.Text = Write();

        string Write() =>
            WriteScore(
                "{4} | Speed:x{5:0.#}\n Score:{0} | Misses:{1} | Accuracy:{2}% | Rating:{7}".Translated(),
                game,
                level
            );
    }
}
