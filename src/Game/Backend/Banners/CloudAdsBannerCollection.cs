using System.Globalization;
using System.Text.RegularExpressions;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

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

/// <summary>There are none yet.</summary>
public sealed class EmptyCloudAdsBannerCollection : CloudAdsBannerCollection
{
    public override bool Expired => true;
}

/// <summary>A promotional banner as it is sent.</summary>
public sealed class RawCloudAdsBanner
{
    public string id = "";

    /// <summary>Its kind: "home-banner", "home-fullscreen", "support", "force-update" or "local".</summary>
    public string adsId = "";

    /// <summary>With escapes such as \n as they are written.</summary>
    public string text = "";
    public string url = "";
    public string bgUrl = "";
    public string imageUrl = "";
    public string[] gamePackageIds = [];
    public string gameVersion = "";

    /// <summary>A mod, week or event that it leads to.</summary>
    public string screenId = "";

    /// <summary>Comes before <see cref="screenType"/>.</summary>
    public string screenName = "";
    public int screenType;
    public string description = "";

    public CloudAdsBanner ToBanner() =>
        adsId switch
        {
            "home-banner" => Fill(new HomeAdsBanner()),
            "home-fullscreen" => Fill(new FullscreenAdsBanner()),
            "support" => Fill(new SupportAdsBanner()),
            "force-update" => Fill(
                new ForceUpdateAdsBanner
                {
                    gameVersion = gameVersion,
                    packageId = gamePackageIds.FirstOrDefault() ?? "",
                }
            ),
            "local" => Fill(new LocalAdsBanner(), screenName),
            _ => new EmptyBanner(),
        };

    private CloudAdsBanner Fill(CloudAdsBanner banner, string screen = "")
    {
        banner.Id = id;
        banner.AdsId = adsId;
        banner.Content = ResolveEscapes(text);
        banner.Description = description;
        banner.GameUrl = url;
        banner.BackgroundUrl = bgUrl;
        banner.IconUrl = imageUrl;
        banner.screenId = screenId;
        banner.screenType =
            screen.Length > 0 ? screen : ((ModeSelectSubScreen)screenType).ToString();
        return banner;
    }

    /// <summary>A text with a stray backslash stays as it is.</summary>
    private static string ResolveEscapes(string text)
    {
        try
        {
            return Regex.Unescape(text);
        }
        catch (ArgumentException)
        {
            return text;
        }
    }
}
