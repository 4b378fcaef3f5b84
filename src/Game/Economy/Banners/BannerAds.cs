using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Economy;

/// <summary>
/// A place for a banner of the outside service, which <see cref="GameConfig.USE_OWN_ADS_BANNER"/> wants in place of the server's.
/// The first one fetches them for all.
/// </summary>
public sealed partial class BannerAds : Component
{
    /// <summary>The place over the whole first screen. It is filled once a run.</summary>
    public const string Fullscreen = "home-fullscreen";

    private const string AnyGame = "Android";

    /// <summary>None until they are there.</summary>
    public static List<BannerData>? listBanner;

    /// <summary>For weeks that this game does not have. They follow its own.</summary>
    public static List<BannerData> listWeekBanner
    {
        get => SongList.WeeksElsewhere;
        set => SongList.WeeksElsewhere = value;
    }

    private static bool isFetchStarted;
    private static bool isHomeFullscreenShown;

    /// <summary>Hidden while there is no banner.</summary>
    public required GameObject gShow;
    public required Image image;
    public required Image imageBg;
    public required Label text;

    /// <summary>Names the place.</summary>
    public string id = "";
    public bool isLoadFromServer = true;

    private string url = "";
    private bool isShown;
    private int latestBanner;

    static BannerAds() =>
        ProcessState.OnReset(() =>
            (listBanner, isFetchStarted, isHomeFullscreenShown) = (null, false, false)
        );

    private static string GameId => ApplicationInfo.Identifier + ".Android";

    public void SetData(BannerData banner)
    {
        isShown = true;
        url = banner.url;
        text.Text = banner.text;
        gShow.SetActive(true);
        latestBanner++;
        Load(image, banner.imageUrl, id);
        Load(imageBg, banner.bgUrl, id + "bg");
    }

    public void OnClick()
    {
        World.Device.OpenLink(url);
        AnalyticsEvents.BannerAds.OnClick(id);
        CountClick();
    }

    /// <summary>The player has put away the banner that took the place of the usual adverts.</summary>
    public void Close() => AdsManager.ins?.showBannerView(checkInGame: false);

    protected override void OnFrame()
    {
        if (isShown)
            return;
        if (listBanner == null)
            TryFetchBanners();
        else
            ShowBanner(listBanner);
    }

    private void TryFetchBanners()
    {
        bool isWanted =
            GameConfig.USE_OWN_ADS_BANNER != 0
            && GameConfig.IS_SHOW_MY_ADS_POPUP > 0
            && RemoteConfig.ins is { isLoad: true };
        if (!isWanted || isFetchStarted || !isLoadFromServer)
            return;
        isFetchStarted = true;
        if (GameConfig.IS_GET_BANNER_FROM_SECOND_NETWORK > 0 && GameConfig.IS_CALL_API_REQUEST > 0)
            listBanner = ReadRemoteValue();
        else
            GSHelper.Instance.RQGetAdsData(GameId, id, answer => listBanner = answer?.list);
    }

    private static List<BannerData>? ReadRemoteValue() =>
        JsonRecords
            .ReadOrNull<BannerDataList>(RemoteConfig.GetRemoteString(RemoteConfig.BannersKey, "{}"))
            ?.list;

    private void ShowBanner(List<BannerData> all)
    {
        isShown = true;
        var own = LevelController.ins?.Songs.GetSingers() ?? [];
        listWeekBanner =
        [
            .. all.Where(one =>
                    one.week.Length > 0
                    && one.gameId.Contains(AnyGame, StringComparison.OrdinalIgnoreCase)
                    && !own.Contains(one.week)
                )
                .DistinctBy(one => one.week),
        ];
        var found =
            all.Find(one => one.gameId == GameId && one.adsId == id)
            ?? all.Find(one => id.Equals("result-" + one.week, StringComparison.OrdinalIgnoreCase))
            ?? all.Find(one => one.gameId == AnyGame && one.adsId == id);
        bool isFull = id == Fullscreen;
        if (found == null || isFull && isHomeFullscreenShown)
        {
            gShow.SetActive(false);
            return;
        }
        if (isFull)
        {
            isHomeFullscreenShown = true;
            AdsManager.ins?.hideBannerView(force: true);
        }
        SetData(found);
    }

    /// <summary>Until the picture is there, the view keeps the last one; one that comes too late is only kept.</summary>
    private void Load(Image view, string address, string file)
    {
        if (address.Length == 0)
            return;
        int asked = latestBanner;
        ImageDownloader.download(
            address,
            file,
            "image",
            _ =>
            {
                if (!IsDestroyed && asked == latestBanner)
                    view.GameObject.SetActive(ImageDownloader.loadImage(view, file));
            }
        );
    }
}
