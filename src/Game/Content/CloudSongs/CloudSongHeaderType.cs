namespace Lanternfall.Game.Content;

/// <summary>The lists of songs that players share.</summary>
public enum CloudSongHeaderType
{
    All = 0,
    Newest = 1,
    Favorite = 2,
    About = 3,
    Hottest = 4,
    Trending = 5,
    Events = 6,
}
