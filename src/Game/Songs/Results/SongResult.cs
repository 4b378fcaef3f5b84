namespace Lanternfall.Game.Songs;

/// <summary>How a song ended. Stored by number.</summary>
public enum SongResult
{
    WIN = 0,
    LOSE = 1,
    CHALLENGE_BROKEN = 2,
}
