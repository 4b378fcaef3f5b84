using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Backend;

/// <summary>What became of the banners since the last time.</summary>
public class AdsBannerEventRequest : ExtendedRequest
{
    public BannerCounter[] bannerCounters = [];
}
