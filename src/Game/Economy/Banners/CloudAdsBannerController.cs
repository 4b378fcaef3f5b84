/*
 * Each frame checks whether the song catalogue and the remote settings have settled, and the first
 * frame on which they have starts the work, once for this component. Counters of earlier views go
 * out first, then banners come from the cache or, when that has expired, from the server. Both
 * ways end in ShowBanners, which sorts them by kind into the views and counts the leading ones as
 * seen in the same storage that the next submission reads.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Economy;

/// <summary>Brings the server's banners to the first screen, once a visit, and tells what became of the last ones.</summary>
public sealed class CloudAdsBannerController : Component
{
    public required CloudAdsBannerItemController fullScreenAdsBanner;
    public required CloudAdsBannerItemController homeAdsBanner;
    public required CloudAdsBannerItemController supportAdsBanner;
    public required ForceUpdateCloudBannerItemController forceUpdateBanner;

    private bool isStarted;

    private static IAdsBannerStorage Storage => LocalStoreHub.Instance.GetAdsBannerStorage();
    private static IAdsBannerClient Client => ApplicationClient.Instance.AdsBannerClient;

    /// <summary>
    /// When USE_OWN_ADS_BANNER is above zero, this stays idle and the places of BannerAds may fetch
    /// instead.
    /// </summary>
    private static bool IsWanted =>
        GameConfig.USE_OWN_ADS_BANNER <= 0
        && GameConfig.IS_SHOW_MY_ADS_POPUP >= 1
        && GameConfig.IS_CALL_API_REQUEST >= 1;

    public void ShowBanners(CloudAdsBannerCollection collection)
    {
        // The server's answer can arrive after the scene has gone, and the views with it.
        if (IsDestroyed)
            return;
        DebugLog.Log(GameUtils.ToPrettyJson(collection));
        var full = collection.GetBannersOfKind<FullscreenAdsBanner>();
        var home = collection.GetBannersOfKind<HomeAdsBanner>();
        var support = collection.GetBannersOfKind<SupportAdsBanner>();
        var updates = collection.GetBannersOfKind<ForceUpdateAdsBanner>();
        if (GameConfig.CLOUD_ADS_BANNER_FULL_ENABLE > 0)
            ShowIn(fullScreenAdsBanner, full);
        ShowIn(homeAdsBanner, home);
        ShowIn(supportAdsBanner, support);
        ShowIn(forceUpdateBanner, updates);
        List<string> seen = [FirstId(full), FirstId(home), FirstId(support)];
        // An update that is not required is left out of the count, as its view refuses to show it.
        if (updates.FirstOrDefault() is ForceUpdateAdsBanner { IsUpdateRequired: true } update)
            seen.Add(update.Id);
        Storage.CountBannerViews([.. seen]);
    }

    protected override void OnFrame()
    {
        // With no loader at all the pattern does not match, so nothing is waited for.
        bool isCatalogueComing =
            SongDataLoaderController.ins is { isDownloadedSongData: false, isSkipDownload: false };
        if (isStarted || isCatalogueComing || RemoteConfig.ins is not { isLoad: true })
            return;
        // Set before the settings are checked, so an unwanted start or a failed request is not
        // tried again on later frames.
        isStarted = true;
        if (!IsWanted)
            return;
        // Must come before loading: cached banners are shown at once and would add their new views
        // to the counters being sent.
        SubmitCounters();
        LoadBanners();
    }

    private static void SubmitCounters()
    {
        if (!Storage.ShouldSubmitBannerEvents())
            return;
        var counters = Storage.TakeBannerCounters();
        DebugLog.Log("SUBMIT BANNER EVENT " + counters.Length);
        // Leaving before the date is saved means an empty submission does not count as one.
        if (counters.Length == 0)
            return;
        Storage.SaveBannerEventSubmissionDate();
        Client.SubmitEvents(new AdsBannerEventRequest { bannerCounters = counters });
    }

    private void LoadBanners()
    {
        var cached = Storage.GetCachedBanners();
        if (!cached.Expired)
        {
            DebugLog.Log("LOAD BANNER FROM CACHE");
            ShowBanners(cached);
            return;
        }
        Client.GetBanners(
            fresh =>
            {
                ShowBanners(fresh);
                Storage.SaveCachedBanners(fresh);
            },
            () => DebugLog.LogError("Could not get banner")
        );
    }

    private static void ShowIn(CloudAdsBannerItemController view, List<CloudAdsBanner> banners)
    {
        // The view pages by a remainder of the list's length, so an empty list would divide by
        // zero.
        if (banners.Count > 0)
            view.Show(banners);
    }

    private static string FirstId(List<CloudAdsBanner> banners) =>
        banners.FirstOrDefault()?.Id ?? "";
}
