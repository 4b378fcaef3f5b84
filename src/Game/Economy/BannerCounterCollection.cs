namespace Lanternfall.Game.Economy;

public sealed class BannerCounterCollection
{
    public BannerCounter[] bannerCounters = [];
}
