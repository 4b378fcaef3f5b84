/*
 * Fires a range's signal when accuracy enters it, and stays silent while accuracy moves within it.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>Answers to the player's accuracy, in percent.</summary>
public sealed class GameAccuracyHandler : GameValueChangeEventHandler
{
    public override void OnGameValueChange(float value) => Follow(value);

    protected override void OnFirstFrame()
    {
        // Sets the starting range without firing it.
        if (GameStatic.Game is { } game)
            currentValue = game.Score.Tally.Accuracy;
    }
}
