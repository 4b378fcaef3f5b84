namespace Lanternfall.Game.Content;

public sealed class TrendingCloudSong : CloudSong
{
    /// <summary>How often it was played.</summary>
    public int totalPlayed;
}
