/*
 * Names the phases of a play; isPlaying accepts only PLAYING.
 */
namespace Lanternfall.Game.Gameplay;

public enum GameState
{
    PREPARING = 0,
    PLAYING = 1,
    PAUSE = 2,
    GAME_OVER = 3,
    PRE_GAME_OVER = 4,
    PAUSE_TUTORIAL = 5,
}
