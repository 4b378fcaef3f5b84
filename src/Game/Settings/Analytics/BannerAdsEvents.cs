/*
 * Sends a click on a banner as a design event that ends in the ad's id.
 */
namespace Lanternfall.Game.Settings;

public sealed class BannerAdsEvents : IBannerAdsEvent
{
    public void OnClick(string adsId) =>
        AnalyticsService.Instance.SendDesignEvent("BannerAds:Click-" + adsId);
}
