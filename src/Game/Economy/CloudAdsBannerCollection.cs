using System.Globalization;
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Economy;

/// <summary>The promotional banners that were last received.</summary>
public class CloudAdsBannerCollection : IBackendRecord
{
    public RawCloudAdsBanner[] banners = [];
    public string[] bannerOrders = [];

    /// <summary>When they were read, unless they say so themselves.</summary>
    public string savedDate = DateTime.Now.ToString("G", CultureInfo.InvariantCulture);
}
