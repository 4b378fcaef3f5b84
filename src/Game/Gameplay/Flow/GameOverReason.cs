namespace Lanternfall.Game.Gameplay;

/// <summary>What took the last of the player's health.</summary>
public enum GameOverReason
{
    NONE = 0,
    MISS_NOTE = 1,

    /// <summary>A press on a lane without a note.</summary>
    WRONG_NOTE = 2,

    /// <summary>The opponent's notes.</summary>
    OP_DAMAGE = 3,

    /// <summary>A note that must not be touched.</summary>
    HURT_NOTE = 4,
}
