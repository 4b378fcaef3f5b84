/*
 * Settles a run: its stars go into the last result whatever the outcome, and to the song as well
 * if the run did not play itself, while coins come from a win alone.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.TilesHop;

internal sealed class HopOutcome(GameController game) : SongOutcome(game)
{
    /// <summary>The stars of a run are kept, however it ends.</summary>
    public override void Settle(SongResult result)
    {
        base.Settle(result);
        int stars = Last.hopStars = Game.musicController!.GetGameStarByNotePass(0);
        // Without a present play or a song, the stars stay in Last only.
        if (PresentPlay.ins is { Start.PlaysItself: false } play && play.Song is { } song)
            new SongTilesHop { name = song.songName }.Stars = stars;
    }

    /// <summary>Singers and boosts add nothing.</summary>
    public override int CoinsFor(SongResult result) =>
        result == SongResult.WIN && PresentPlay.ins is { } play
            ? play.GetCoins(UsualCoins(play.Difficulty))
            : 0;

    /// <summary>
    /// Any difficulty but easy, hard and hell gets the plain amount; CoinsFor passes the result
    /// through the play's GetCoins.
    /// </summary>
    public override int UsualCoins(GameDifficulty difficulty) =>
        difficulty switch
        {
            GameDifficulty.easy => GameConfig.NUM_COIN_BONUS_EACH_SONG_TILE_HOP_EASY,
            GameDifficulty.hard => GameConfig.NUM_COIN_BONUS_EACH_SONG_TILE_HOP_HARD,
            GameDifficulty.hell => GameConfig.NUM_COIN_BONUS_EACH_SONG_TILE_HOP_HELL,
            _ => GameConfig.NUM_COIN_BONUS_EACH_SONG_TILE_HOP,
        };
}
