/*
 * Asks one cloud function for banners and reports back to paths below its address what the player
 * did with them. The reports share Post, while GetBanners sends its own query; both end in the
 * inherited Send. What is reported derives from AdsBannerEventRequest, so it also carries the
 * device, package and system that its base fills in.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Backend;

/// <summary>The game's own promotional banners.</summary>
public interface IAdsBannerClient
{
    void GetBanners(Action<CloudAdsBannerCollection>? onSuccess, Action? onFailed);

    void Click(OnAdsBannerClickedRequest request);

    [Promised]
    void View(OnAdsBannerViewedRequest request);

    void SubmitEvents(AdsBannerEventRequest request);
}

public sealed class AdsBannerApiClient(Component host) : ApiClientBase(host), IAdsBannerClient
{
    /// <summary>
    /// The first word picks the settings BANNERS_URL and BANNERS_TOKEN; the second gives the path
    /// "/adsBanners".
    /// </summary>
    private static readonly CloudFunction Banners = new("BANNERS", "adsBanners");

    public void GetBanners(Action<CloudAdsBannerCollection>? onSuccess, Action? onFailed)
    {
        var queries = new Dictionary<string, string>
        {
            ["gamePackageId"] = GamePlayer.GamePackageId,
            ["os"] = "android",
        };
        Send(HttpClient.Get(Banners.Address, Banners.Headers, queries), onSuccess, onFailed);
    }

    /// <summary>
    /// Without callbacks, the caller learns neither of arrival nor of failure.
    /// </summary>
    public void Click(OnAdsBannerClickedRequest request) => Post("/click", request, null, null);

    public void View(OnAdsBannerViewedRequest request)
    {
        DebugLog.Log("VIEW: " + GameUtils.ToPrettyJson(request));
        Post("/view", request, null, null);
    }

    public void SubmitEvents(AdsBannerEventRequest request)
    {
        DebugLog.Log("Events: " + GameUtils.ToPrettyJson(request));
        Post(
            "/events",
            request,
            answer => DebugLog.Log("Submit banner events successfully!" + answer.success),
            () => DebugLog.LogError("Submit banner events failed!")
        );
    }

    /// <summary>
    /// The path is appended to the address as it stands, so it must open with a slash.
    /// </summary>
    private void Post<T>(
        string path,
        T request,
        Action<GeneralResponse>? onSuccess,
        Action? onFailed
    ) =>
        Send(
            HttpClient.Post(Banners.Address + path, request, Banners.OwnHeaders),
            onSuccess,
            onFailed
        );
}

/// <summary>What became of the banners since the last time.</summary>
public class AdsBannerEventRequest : ExtendedRequest
{
    /// <summary>
    /// Empty unless set, so a click or a view is sent with no counters.
    /// </summary>
    public BannerCounter[] bannerCounters = [];
}

public sealed class OnAdsBannerClickedRequest(string bannerId) : AdsBannerEventRequest
{
    public string bannerId = bannerId;
}

/// <param name="rawBannerIds">With commas between them.</param>
public sealed class OnAdsBannerViewedRequest(string rawBannerIds) : AdsBannerEventRequest
{
    public string rawBannerIds = rawBannerIds;
}
