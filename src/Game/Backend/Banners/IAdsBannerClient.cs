/*
 * Lets screens fetch banners and report clicks, views and counters; only fetching tells its caller
 * how it went.
 */
using Lanternfall.Game.Economy;

namespace Lanternfall.Game.Backend;

/// <summary>The game's own promotional banners.</summary>
public interface IAdsBannerClient
{
    void GetBanners(Action<CloudAdsBannerCollection>? onSuccess, Action? onFailed);

    void Click(OnAdsBannerClickedRequest request);

    void View(OnAdsBannerViewedRequest request);

    void SubmitEvents(AdsBannerEventRequest request);
}
