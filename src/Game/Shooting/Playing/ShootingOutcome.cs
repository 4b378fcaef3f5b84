/*
 * Sets the usual coins for a song of the shooting mode by its difficulty and leaves the rest to
 * SongOutcome.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Shooting;

internal sealed class ShootingOutcome(GameController game) : SongOutcome(game)
{
    /// <summary>
    /// A difficulty without an amount of its own gets the general one, so a new value in the enum
    /// would not fail here.
    /// </summary>
    public override int UsualCoins(GameDifficulty difficulty) =>
        difficulty switch
        {
            GameDifficulty.easy => GameConfig.NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME_EASY,
            GameDifficulty.hard => GameConfig.NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME_HARD,
            GameDifficulty.hell => GameConfig.NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME_HELL,
            _ => GameConfig.NUM_COIN_BONUS_EACH_SONG_SHOOTING_GAME,
        };
}
