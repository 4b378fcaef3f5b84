using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

public sealed class BannerCounterCollection : IBackendRecord
{
    public BannerCounter[] bannerCounters = [];
}

/// <summary>How often a banner was seen and tapped.</summary>
public sealed class BannerCounter
{
    public string bannerId = "";
    public int clicked;
    public int viewed;
}
