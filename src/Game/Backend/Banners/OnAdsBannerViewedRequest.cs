namespace Lanternfall.Game.Backend;

/// <param name="rawBannerIds">With commas between them.</param>
public sealed class OnAdsBannerViewedRequest(string rawBannerIds) : AdsBannerEventRequest
{
    public string rawBannerIds = rawBannerIds;
}
