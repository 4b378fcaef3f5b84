/*
 * Wraps the banner counters as one backend record, empty at first.
 */
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Economy;

public sealed class BannerCounterCollection : IBackendRecord
{
    public BannerCounter[] bannerCounters = [];
}
