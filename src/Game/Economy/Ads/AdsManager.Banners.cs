/*
 * Keeps up to two banners, an ordinary one and a calm one for songs, and decides which is on the
 * screen. Both are made by MakeBanner, whose network events pass through RunOnMainThread before
 * they touch any state. A banner that has loaded calls showBannerView, which shows one and hides
 * the other, or asks for an ordinary one if neither can be shown. BannerArea holds the room that
 * the visible banner takes, and has to be set to zero when banners go.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Economy;

/// <summary>The strip along the lower edge of the screen.</summary>
public partial class AdsManager
{
    private BannerSlot? banner;

    /// <summary>For songs: it never changes by itself.</summary>
    private BannerSlot? calmBanner;

    /// <summary>
    /// The calm one counts only where it is wanted and once it has loaded; until then the ordinary
    /// one stands in, which may be null.
    /// </summary>
    private BannerSlot? BannerInUse =>
        IsUseBannerNoRefreshInGame() && calmBanner is { IsLoaded: true } ? calmBanner : banner;

    public static bool IsBannerNoRefreshInGameEnable() =>
        GameConfig.USE_BANNER_ADS_NO_REFRESH_IN_GAME > 0;

    public bool IsUseBannerNoRefreshInGame() =>
        IsBannerNoRefreshInGameEnable()
        && (
            SceneController.IsSceneCanGetRewardFromBannerAd(World.Scenes.Active.Name)
            || World.Scenes.Active.Name == SceneController.SCENE_GAME_TWO_BRAWLER
        );

    public virtual bool IsBannerDisplayed() =>
        BannerInUse != null && BannerArea.heightDevideWidth > 0;

    /// <summary>In pixels.</summary>
    public virtual float GetBannerHeight() => BannerInUse?.Ad.Height ?? 0;

    /// <inheritdoc cref="GetBannerHeight"/>
    [Promised]
    public virtual float GetBannerWidth() => BannerInUse?.Ad.Width ?? 0;

    /// <param name="checkInGame">Not where banners would disturb a song.</param>
    public void showBannerView(bool checkInGame)
    {
        // A film has the whole window, and asks for the banner when it is over.
        if (GameIntroController.ins is { IsExpected: true })
            return;
        // During a song both conditions must hold: the configuration allows banners there and
        // enough songs have been played. Callers that pass false skip this test.
        if (checkInGame && SongScenes.IsInSong && !(IsAllowedInSongs && HasPlayedEnough))
        {
            DebugLog.Log("Skip show banner ads in game because of config");
            return;
        }
        // The calm banner is tried first. The other is hidden only after one has been shown, so a
        // calm banner that is still loading leaves the ordinary one in place.
        if (IsUseBannerNoRefreshInGame() && TryShow(calmBanner, "bannerViewNoRefresh"))
            banner?.Hide();
        else if (TryShow(banner, "bannerView"))
            calmBanner?.Hide();
        else
            LoadBanner();
    }

    /// <param name="force">Even where banners are allowed during a song.</param>
    public void hideBannerView(bool force)
    {
        if (!force && (IsAllowedInSongs || HasPlayedEnough))
            return;
        banner?.Hide();
        calmBanner?.Hide();
        // Zero is what IsBannerDisplayed reads as no banner, so hiding the slots alone would not
        // be enough.
        BannerArea.heightDevideWidth = 0;
    }

    /// <summary>
    /// A song has sent the banner away. It is back before the next screen is seen: one that came later would lift everything
    /// there from under the player's finger.
    /// </summary>
    private void ReturnBanner(Scene scene)
    {
        if (!SongScenes.IsInSong)
            showBannerView(checkInGame: true);
    }

    private static bool IsAllowedInSongs => GameConfig.IS_SHOW_BANNER_IN_GAME > 0;

    private static bool HasPlayedEnough =>
        LocalProgressStore.GetNumberTimePlaySong() >= GameConfig.NUM_LEVEL_SHOW_BANNER_IN_GAME;

    private void LoadBanner()
    {
        // The field is filled as soon as the banner is asked for, not when it arrives, so repeated
        // calls while it loads make no second one. Without an id nothing is made.
        if (banner == null && AdsData.Get().banner_id is { Length: > 0 } unit)
            banner = MakeBanner(unit, isCollapsible: true, "BannerView", () => banner = null);
    }

    private void LoadNoRefreshBanner()
    {
        if (!IsBannerNoRefreshInGameEnable() || calmBanner != null)
            return;
        if (AdsData.Get().banner_no_refresh_id is { Length: > 0 } unit)
            calmBanner = MakeBanner(
                unit,
                isCollapsible: false,
                "BannerViewNoRefresh",
                () => calmBanner = null
            );
    }

    /// <summary>
    /// The caller passes forget because only it knows which field holds the slot.
    /// </summary>
    private BannerSlot MakeBanner(string unit, bool isCollapsible, string name, Action forget)
    {
        var made = new BannerSlot(Network.CreateBanner(unit, isCollapsible));
        made.Ad.Loaded += () =>
            RunOnMainThread(() =>
            {
                // Set before the call below, since TryShow refuses a slot that isn't loaded.
                made.IsLoaded = true;
                // The load may end in the middle of a song, so the rules for songs are checked
                // again.
                showBannerView(checkInGame: true);
            });
        made.Ad.FailedToLoad += error =>
            RunOnMainThread(() =>
            {
                Report("OnAdFailedToLoad:" + name);
                DebugLog.LogError($"{name} failed to load: {error}");
                // Destroyed and then dropped from its field. With the field null, LoadBanner can
                // make a fresh one the next time a banner is wanted.
                made.Ad.Destroy();
                forget();
            });
        made.Ad.Resized += () => RunOnMainThread(made.KeepRoom);
        made.Ad.Clicked += () =>
            RunOnMainThread(() =>
            {
                Report("OnAdClicked:" + name);
                // Starts the measuring of the absence that may earn a lucky item.
                AdBannerRewardController.Instance.SetTimeClickBanner();
            });
        return made;
    }

    private static bool TryShow(BannerSlot? wanted, string name)
    {
        if (wanted is not { IsLoaded: true })
        {
            Report("FailedShow:" + name);
            return false;
        }
        wanted.Show();
        return true;
    }

    private sealed class BannerSlot(IBannerAd ad)
    {
        public IBannerAd Ad => ad;
        public bool IsLoaded { get; set; }
        private bool isShown;

        public void Show()
        {
            ad.Show();
            isShown = true;
            KeepRoom();
        }

        public void Hide()
        {
            ad.Hide();
            isShown = false;
        }

        public void KeepRoom()
        {
            // A hidden banner can be resized too and must not claim room. The width is checked
            // because it divides the height below.
            if (isShown && ad.Width > 0)
                (BannerArea.heightDevideWidth, BannerArea.heightInPixels) = (
                    ad.Height / ad.Width,
                    ad.Height
                );
        }
    }
}
