using System.Globalization;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>The promotional banners that were last received.</summary>
public class CloudAdsBannerCollection : IBackendRecord
{
    public RawCloudAdsBanner[] banners = [];
    public string[] bannerOrders = [];

    /// <summary>When they were read, unless they say so themselves.</summary>
    public string savedDate = World.Current.Device.Now.ToString("G", CultureInfo.InvariantCulture);

    public IEnumerable<CloudAdsBanner> All => banners.Select(banner => banner.ToBanner());

    public virtual bool Expired
    {
        get
        {
            if (savedDate.Length == 0)
                return false;
            if (!DateTime.TryParse(savedDate, CultureInfo.InvariantCulture, out var date))
            {
                DebugLog.Log("Invalid parse date");
                return true;
            }
            // A date that is yet to come was written by a clock that was wrong.
            double hours = Math.Abs((World.Current.Device.Now - date).TotalHours);
            int limit = GameConfig.CLOUD_ADS_BANNER_EXPIRED_HOURS;
            DebugLog.Log(
                $"Saved date: {savedDate} hours ago {hours} CLOUD ADS HOURS EXPIRED : {limit}"
            );
            return hours >= limit;
        }
    }

    /// <summary>Those that were tapped before come last.</summary>
    public List<CloudAdsBanner> GetBannersOfKind<T>()
        where T : CloudAdsBanner => [.. All.OfType<T>().OrderByDescending(one => one.IsNotClicked)];
}
