/*
 * Keeps what this device knows of ad banners in the preferences: click marks, counters, a cached
 * collection and the time of the last submission. Counters are stored together as one JSON text,
 * so each count reads all of them, changes some and writes them back. The click marks have keys of
 * their own and outlast the counters.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

public sealed class AdsBannerStorage : PrefsValue, IAdsBannerStorage
{
    private const string ClickedKey = "BannerClickedKey_";
    private const string CountersKey = "GetBannerCounters_key";
    private const string BannersKey = "AdsBannersCacheKey";
    private const string SubmissionKey = "SaveBannerEventSubmittionDate_Key";
    private const int MostCounters = 100;
    private const int HoursBetweenSubmissions = 24;

    public void MarkBannerClicked(string bannerId)
    {
        // Separate from the counter, so IsBannerClicked still holds after TakeBannerCounters has
        // emptied those.
        Set(ClickedKey + bannerId, 1);
        CountBannerEvent([bannerId], BannerEventKind.Click);
    }

    public bool IsBannerClicked(string bannerId) => Get(ClickedKey + bannerId, 0) > 0;

    public void CountBannerViews(string[] bannerIds) =>
        CountBannerEvent(bannerIds, BannerEventKind.View);

    public BannerCounterCollection GetBannerCounters() =>
        JsonRecords.ReadOrNull<BannerCounterCollection>(Get(CountersKey, "")) ?? new();

    /// <summary>
    /// Reads and deletes in one go, so nothing is handed out twice. Afterwards the caller has the
    /// only copy.
    /// </summary>
    public BannerCounter[] TakeBannerCounters()
    {
        var counters = GetBannerCounters().bannerCounters;
        Delete(CountersKey);
        return counters;
    }

    public CloudAdsBannerCollection GetCachedBanners() =>
        JsonRecords.ReadOrNull<CloudAdsBannerCollection>(Get(BannersKey, ""))
        ?? new EmptyCloudAdsBannerCollection();

    public void SaveCachedBanners(CloudAdsBannerCollection collection) =>
        Set(BannersKey, GameUtils.ToPrettyJson(collection));

    public void SaveBannerEventSubmissionDate() =>
        Set(SubmissionKey, StoredTime.Write(World.Current.Device.UtcNow));

    /// <summary>
    /// Without a usable earlier time the answer is yes. Otherwise more than 24 hours must have
    /// passed; exactly 24 is not enough.
    /// </summary>
    public bool ShouldSubmitBannerEvents() =>
        StoredTime.HoursBetween(Get(SubmissionKey, ""), World.Current.Device.UtcNow) is not { } age
        || age > HoursBetweenSubmissions;

    private void CountBannerEvent(string[] bannerIds, string kind)
    {
        var counters = GetBannerCounters().bannerCounters.ToList();
        foreach (var id in bannerIds)
        {
            // A new counter joins the list at once, so an id that comes twice in one call is found
            // again and counts 2.
            var counter = counters.Find(one => one.bannerId == id);
            if (counter == null)
                counters.Add(counter = new BannerCounter { bannerId = id });
            if (kind == BannerEventKind.View)
                counter.viewed++;
            else
                counter.clicked++;
        }
        // New banners go to the end and the first 100 stay. With 100 stored, those go on counting,
        // while a further banner is cut off again.
        var kept = new BannerCounterCollection
        {
            bannerCounters = [.. counters.Take(MostCounters)],
        };
        Set(CountersKey, GameUtils.ToPrettyJson(kept));
    }
}
