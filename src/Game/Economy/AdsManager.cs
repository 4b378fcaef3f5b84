using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Economy;

/// <summary>The one way to ask for an advert. There is none on this machine, and whoever asks is told so.</summary>
public partial class AdsManager : Component
{
    private static AdsManager? instance;

    static AdsManager() => ProcessState.OnReset(() => instance = null);

    /// <summary>None before the first scene that brings one.</summary>
    public static AdsManager? ins => instance.OrNone();

    public virtual bool IsBannerDisplayed() => false;

    /// <summary>In pixels.</summary>
    public virtual float GetBannerHeight() => 0;

    /// <param name="checkInGame">Not where banners would disturb a song.</param>
    public void showBannerView(bool checkInGame) { }

    /// <param name="force">Even where banners are allowed during a song.</param>
    public void hideBannerView(bool force) { }

    /// <param name="cb">Told whether an advert is shown.</param>
    /// <param name="cbClose">Called when it closes.</param>
    public void ShowAdsAndLoading(bool isMain, Action<bool>? cb, Action? cbClose) =>
        cb?.Invoke(false);

    protected override void OnWake()
    {
        if (ins != null)
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
        GameObject.KeepAcrossScenes();
    }
}
