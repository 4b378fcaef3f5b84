namespace Lanternfall.Game.Songs;

/// <summary>Which catalogue a song is from.</summary>
public enum SongType
{
    NORMAL = 0,

    /// <summary>The advertised songs.</summary>
    ADS = 1,
}
