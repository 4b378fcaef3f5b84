using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Profile;

/// <summary>The promotional banners, and what players did with them since the server was last told.</summary>
public interface IAdsBannerStorage : IApplicationStorage
{
    void MarkBannerClicked(string bannerId);
    bool IsBannerClicked(string bannerId);
    void CountBannerViews(string[] bannerIds);
    BannerCounterCollection GetBannerCounters();

    /// <summary>Counting begins anew.</summary>
    BannerCounter[] TakeBannerCounters();
    CloudAdsBannerCollection GetCachedBanners();
    void SaveCachedBanners(CloudAdsBannerCollection collection);
    void SaveBannerEventSubmissionDate();

    /// <summary>Once a day.</summary>
    bool ShouldSubmitBannerEvents();
}
