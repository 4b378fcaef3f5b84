using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Economy;

/// <summary>Shows one of several banners, and leads where it says. It hides until it has one.</summary>
public class CloudAdsBannerItemController : Component
{
    /// <summary>Below it each banner has a folder for its pictures.</summary>
    public const string CacheImageFolder = "CloudBannerImage";

    public ImageLoader? iconLoader;
    public ImageLoader? backgroundLoader;
    public Label? content;
    public Button? btnNext;
    public Button? btnPrev;

    /// <summary>For banners of this very game, which need no browser.</summary>
    public Action<MatchedGameEventModel>? onMatchedGameClicked;

    public CloudAdsBanner? currentBanner { get; private set; }
    protected List<CloudAdsBanner> banners { get; private set; } = [];
    protected int bannerIndex { get; private set; }

    /// <param name="list">At least one.</param>
    public virtual void Show(List<CloudAdsBanner> list)
    {
        (banners, bannerIndex) = (list, 0);
        btnNext?.GameObject.SetActive(list.Count > 1);
        btnPrev?.GameObject.SetActive(list.Count > 1);
        Turn(0);
    }

    public virtual void Show(CloudAdsBanner banner)
    {
        content?.Text = banner.Content;
        GameObject.SetActive(true);
        Load(iconLoader, banner.IconUrl, "icon");
        Load(backgroundLoader, banner.BackgroundUrl, "bg");
    }

    public virtual void OnClick()
    {
        if (currentBanner is not { } banner)
            return;
        Log.Info($"On banner clicked: {banner.AdsId}, {banner.GetPackageIdOfUrl()}");
        banner.OnClick();
        if (onMatchedGameClicked != null && banner.IsOwnGame)
            onMatchedGameClicked(new("FreePlay", banner.screenId));
        else
            World.Device.OpenLink(banner.GameUrl);
        AnalyticsEvents.BannerAds.OnClick(banner.AdsId);
    }

    /// <summary>Whoever looks for a banner has seen it: it need not come first again.</summary>
    public void OnNext() => Page(1);

    /// <inheritdoc cref="OnNext"/>
    public void OnPrevious() => Page(-1);

    protected void Turn(int step)
    {
        bannerIndex = (bannerIndex + step + banners.Count) % banners.Count;
        currentBanner = banners[bannerIndex];
        Show(currentBanner);
    }

    private void Page(int step)
    {
        Turn(step);
        LocalStoreHub.Instance.GetAdsBannerStorage().MarkBannerClicked(currentBanner!.Id);
    }

    /// <summary>A banner whose id would lead out of the folder has no picture.</summary>
    private void Load(ImageLoader? loader, string address, string kind)
    {
        var path = Uri.TryCreate(address, UriKind.Absolute, out var link)
            ? DataPaths.OfDownload(
                $"{CacheImageFolder}/{currentBanner?.Id}/{kind}/{link.Host}{link.AbsolutePath}"
            )
            : "";
        loader?.LoadFromUrl(
            path.Length > 0 ? address : "",
            path,
            GameConfig.BANNER_IMAGE_CACHE_IN_HOURS
        );
    }
}
