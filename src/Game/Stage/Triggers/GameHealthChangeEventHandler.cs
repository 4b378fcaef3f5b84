/*
 * Fires a range's signal when health enters it from outside, with the starting health taken over
 * silently.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>Answers to the player's health, from 0 to 1.</summary>
public sealed class GameHealthChangeEventHandler : GameValueChangeEventHandler
{
    public override void OnGameValueChange(float value) => Follow(value);

    protected override void OnFirstFrame()
    {
        // Scaled to the same 0 to 1 as the ranges.
        if (GameStatic.Game?.healthBar is { } bar)
            currentValue = bar.currentHealth / bar.MAX_HEALTH;
    }
}
