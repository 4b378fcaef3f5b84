using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Food;

/// <summary>Health is all that there is to win, and a song is only a part of a run.</summary>
internal sealed class FoodOutcome(FoodGameController game) : SongOutcome(game)
{
    public override void GoOnFromWin() => game.PutSongAway();

    /// <summary>However it ends, every run is a feast.</summary>
    public override void GoToResult(SongResult result)
    {
        Settle(SongResult.WIN);
        game.LoadScene(SceneController.SCENE_FOOD_GAME_RESULT);
    }

    public override void Pay(SongResult result) { }

    public override void CountForGoals(SongResult result) { }

    public override void TellFinished() { }

    public override void TellLost() { }
}
