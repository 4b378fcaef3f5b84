namespace Lanternfall.Game.Gameplay;

/// <summary>Can play the player's notes by itself for a while.</summary>
public interface IAutoPlayable
{
    void AutoPlay();
    void StopAutoPlay();
}
