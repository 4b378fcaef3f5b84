using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>Advertisements that open with the game. There never is one.</summary>
public sealed class AppOpenAdsManager : Singleton<AppOpenAdsManager>
{
    /// <summary>On the clock's real time.</summary>
    public double lastTimeShowAppOpenAd = -1_000_000;

    public void AppOpen_LoadAds(Action? onLoaded) => onLoaded?.Invoke();

    public void AppOpen_ShowAdIfAvailable(bool checkInterval) { }
}
