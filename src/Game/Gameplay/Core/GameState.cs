namespace Lanternfall.Game.Gameplay;

public enum GameState
{
    /// <summary>Loading, the stage's opening, or a countdown.</summary>
    PREPARING = 0,
    PLAYING = 1,
    PAUSE = 2,

    /// <summary>Lost, until a revival or the result.</summary>
    GAME_OVER = 3,

    /// <summary>The song is over, or the player is on the way to another one.</summary>
    PRE_GAME_OVER = 4,

    /// <summary>Notes stand still until the player has touched the right lane.</summary>
    PAUSE_TUTORIAL = 5,
}
