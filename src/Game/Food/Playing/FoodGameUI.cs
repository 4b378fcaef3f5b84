using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Food;

public sealed class FoodGameUI : GameUI
{
    /// <summary>In a wide window, the score hangs over the dishes too.</summary>
    public Engine.Interface.Label? tableInfo;

    /// <summary>At the table, the pause names no song: none is sung. A skin that is worn lies beside the usual screen.</summary>
    public override void OnPauseButtonClick(GameObject pauseScreen)
    {
        base.OnPauseButtonClick(pauseScreen);
        bool isSinging = Game is FoodGameController { currentDisk: not null };
        foreach (var song in pauseScreen.Parent!.AllInChildren<SongTag>(includeInactive: true))
            song.GameObject.SetActive(isSinging);
    }

    /// <summary>Between two songs, what was written last stays.</summary>
    public override void UpdateScoreInfo()
    {
        if (
            Game is not FoodGameController { currentDisk: not null } game
            || LevelController.ins is not { } level
        )
            return;
        // In a wide window the song has a sign of its own above it, so it tells who sings.
        textInfo?.Say(() => Write(game.IsWide ? "{3}" : "{4}"));
        tableInfo?.Text = Write("{4}");

        string Write(string name) =>
            WriteScore(
                "{4} | Speed:x{5:0.#}\n Score:{0} | Misses:{1} | Accuracy:{2}% | Rating:{7}"
                    .Translated()
                    .Replace("{4}", name),
                game,
                level
            );
    }
}
