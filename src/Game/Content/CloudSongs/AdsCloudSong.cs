namespace Lanternfall.Game.Content;

public sealed class AdsCloudSong
{
    public string identifier = "";

    /// <summary>How many ads are left to watch.</summary>
    public int requireAds;
}
