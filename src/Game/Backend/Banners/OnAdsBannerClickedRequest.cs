/*
 * Reports one tapped banner by id, with the inherited device details.
 */
namespace Lanternfall.Game.Backend;

public sealed class OnAdsBannerClickedRequest(string bannerId) : AdsBannerEventRequest
{
    public string bannerId = bannerId;
}
