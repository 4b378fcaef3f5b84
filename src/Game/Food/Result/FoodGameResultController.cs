using Lanternfall.Game.Hud;

namespace Lanternfall.Game.Food;

/// <summary>Nobody is told of a run: its songs were only parts.</summary>
public sealed class FoodGameResultController : GameResultSceneController
{
    protected override void TellOfSong() { }
}
