namespace Lanternfall.Game.Gameplay;

/// <summary>How a song ended. Stored by number.</summary>
public enum SongResult
{
    WIN = 0,
    LOSE = 1,
    CHALLENGE_BROKEN = 2,
}
