namespace Lanternfall.Game.Backend.Banners;

public sealed class OnAdsBannerClickedRequest(string bannerId) : AdsBannerEventRequest
{
    public string bannerId = bannerId;
}
