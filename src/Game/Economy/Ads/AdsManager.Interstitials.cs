using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

/// <summary>Adverts between two screens.</summary>
public partial class AdsManager
{
    /// <summary>Seconds in which an advert that the player asked for is followed by none.</summary>
    private const int PauseAfterReward = 5;

    private readonly AdSlot interstitial = new();
    private double lastTimeShowAdsReward;

    /// <summary>On the clock's real time. A main one may come at once.</summary>
    public double LastTimeShowAdsFullVideo { get; private set; } = -1_000_000;

    /// <inheritdoc cref="LastTimeShowAdsFullVideo"/>
    public double LastTimeShowAdsFullVideo2 { get; private set; }

    /// <summary>Shows an advert if one is due, sometimes after the thanks for those before.</summary>
    /// <param name="isMain">On a way that is taken seldom: the pause since the last one can be shorter.</param>
    /// <param name="cb">Told whether an advert is shown.</param>
    /// <param name="cbClose">Called when it closes, and only if one was shown.</param>
    public void ShowAdsAndLoading(bool isMain, Action<bool>? cb, Action? cbClose)
    {
        if (CanShowInterstitial(isMain) && interstitial.IsReady)
            AdAccumulateRewardController.Instance.OnWatchAd(() =>
                ShowInterstitial(isMain, cb, cbClose)
            );
        else
            ShowInterstitial(isMain, cb, cbClose);
    }

    /// <summary>The same, wherever adverts may be missing.</summary>
    internal static void ShowBetweenScenes(bool isMain, Action<bool> cb, Action cbClose)
    {
        if (ins is { } ads)
            ads.ShowAdsAndLoading(isMain, cb, cbClose);
        else
            cb(false);
    }

    private void LoadInterstitial() =>
        Load(interstitial, AdFormat.Interstitial, AdsData.Get().full_video_id, "Interstitial");

    private bool CanShowInterstitial(bool isMain)
    {
        double last = isMain ? LastTimeShowAdsFullVideo : LastTimeShowAdsFullVideo2;
        int pause = isMain
            ? GameConfig.TIME_BETWEEN_TWO_ADS_VIDEO
            : GameConfig.TIME_BETWEEN_TWO_ADS_VIDEO_2;
        return Clock.RealTime - last >= pause
            && Clock.RealTime - lastTimeShowAdsReward >= PauseAfterReward
            && LocalProgressStore.GetNumberTimePlaySong()
                >= GameConfig.NUMBER_TIME_PLAY_GAME_CAN_SHOW_ADS;
    }

    private void ShowInterstitial(bool isMain, Action<bool>? cb, Action? cbClose)
    {
        bool isDue = CanShowInterstitial(isMain);
        if (!isDue || !interstitial.IsReady)
        {
            cb?.Invoke(false);
            if (!isDue)
                return;
            Report("FailedShow:Interstitial");
            LoadInterstitial();
            return;
        }
        ShowInterstitial(() =>
        {
            showBannerView(checkInGame: false);
            cbClose?.Invoke();
        });
        if (!isMain)
            Report("ShowAds:NotMain", 1);
        AdAccumulateRewardController.CountNumberTimeWatchAd();
        cb?.Invoke(true);
    }

    /// <param name="onOver">Called once, also when it could not be shown after all.</param>
    private void ShowInterstitial(Action onOver)
    {
        CoverGame();
        NoteFullScreenAd();
        ReportShown("Interstitial", AdsData.Get().full_video_id);
        Show(interstitial, onEarned: null, OnOver, OnFailed);
        LoadInterstitial();

        void OnOver()
        {
            AlphaLoading.Instance.EndLoading();
            NoteFullScreenAd();
            onOver();
        }

        void OnFailed()
        {
            Report("OnAdFailedToShow:Interstitial");
            OnOver();
        }
    }

    /// <param name="onClosed">On the main thread, as the others.</param>
    private void Show(AdSlot slot, Action? onEarned, Action onClosed, Action onFailed)
    {
        var ad = slot.Take();
        ad.Closed += () => RunOnMainThread(onClosed);
        ad.FailedToShow += _ => RunOnMainThread(onFailed);
        ad.Show(onEarned == null ? null : () => RunOnMainThread(onEarned));
    }

    private void CoverGame()
    {
        AlphaLoading.Instance.StartLoading();
        hideBannerView(force: true);
    }

    private void NoteFullScreenAd() =>
        LastTimeShowAdsFullVideo = LastTimeShowAdsFullVideo2 = Clock.RealTime;
}
