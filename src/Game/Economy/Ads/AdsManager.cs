using System.Collections.Concurrent;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Economy;

/// <summary>
/// The one way to ask for an advert. It always has the next one of each format ready, and keeps the pauses between them.
/// </summary>
public partial class AdsManager : Component
{
    private static AdsManager? instance;

    private readonly ConcurrentQueue<Action> posted = new();
    private IAdNetwork? network;
    private bool isInitAds;

    static AdsManager() => ProcessState.OnReset(() => instance = null);

    /// <summary>None before the first scene that brings one.</summary>
    public static AdsManager? ins => instance.OrNone();

    protected IAdNetwork Network => network ??= CreateNetwork();

    /// <summary>Adverts are as loud as the player wants the game, or less.</summary>
    public void UpdateVolume()
    {
        if (isInitAds)
            Network.Volume = GameConfig.AD_NETWORK_ADS_VOLUME * SettingController.CurrentVolume;
    }

    protected virtual IAdNetwork CreateNetwork() => new StandInNetwork();

    protected override void OnWake()
    {
        if (ins != null)
        {
            if (ins.GameObject != GameObject)
                GameObject.Destroy();
            return;
        }
        instance = this;
        GameObject.KeepAcrossScenes();
        if (GameConfig.IS_FORCE_SHOW_SECOND_NETWORK_ADS < 1 || this is AdsSeftMediation)
            return;
        Destroy();
        instance = GameObject.Add<AdsSeftMediation>();
    }

    protected override void OnFirstFrame()
    {
        if (ins == this)
            Network.Initialize(() => RunOnMainThread(OnInitialized));
    }

    protected override void OnFrame()
    {
        while (posted.TryDequeue(out var action))
            Guard.Run(action);
    }

    protected override void OnDestroyed()
    {
        World.Scenes.ActiveChanged -= ReturnBanner;
        SettingController.VolumeChanged -= UpdateVolume;
    }

    protected override void OnApplicationPaused() => UpdateVolume();

    protected override void OnApplicationResumed()
    {
        UpdateVolume();
        if (isInitAds)
            RequestAds();
        // A song has to hear first that the player is back, to be held again until he has read the news.
        RunOnMainThread(AdBannerRewardController.Instance.CheckAndShowPopupAfterClickBanner);
    }

    /// <summary>In the next frame. Networks report from threads of their own.</summary>
    protected void RunOnMainThread(Action action) => posted.Enqueue(action);

    private void OnInitialized()
    {
        isInitAds = true;
        World.Scenes.ActiveChanged += ReturnBanner;
        SettingController.VolumeChanged += UpdateVolume;
        LoadBanner();
        LoadNoRefreshBanner();
        RequestAds();
        UpdateVolume();
    }

    /// <summary>Of each format that has none, or only an old one.</summary>
    private void RequestAds()
    {
        LoadInterstitial();
        LoadRewardedVideo();
        RequestRewardedInterstitial();
    }

    private void Load(AdSlot slot, AdFormat format, string unitId, string name)
    {
        if (!slot.BeginLoading())
            return;
        Network.Load(
            format,
            unitId,
            (ad, error) =>
                RunOnMainThread(() =>
                {
                    slot.Fill(ad);
                    if (ad != null)
                        return;
                    DebugLog.LogError($"{format} ad failed to load an ad with error : {error}");
                    Report("OnAdFailedToLoad:" + name);
                })
        );
    }

    private static void Report(string what, float? value = null) =>
        AnalyticsService.Instance.SendDesignEvent("Ads:" + what, value);

    private void ReportShown(string kind, string unitId) =>
        AnalyticsService.Instance.SendAdEvent("Show", kind, Network.Name, unitId);
}

public partial class AdsManager
{
    /// <summary>Lets an advert come between two screens if one is due, and goes on exactly once, also where there are no adverts.</summary>
    public static void GoOnAfterAd(Action goOn)
    {
        if (ins is not { } ads)
            goOn();
        else
            ads.ShowAdsAndLoading(isMain: true, isShown => GoOnUnless(isShown, goOn), goOn);
    }

    private static void GoOnUnless(bool isShown, Action goOn)
    {
        if (!isShown)
            goOn();
    }
}
