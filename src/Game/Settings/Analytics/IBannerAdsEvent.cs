namespace Lanternfall.Game.Settings;

/// <summary>The game's own banners.</summary>
public interface IBannerAdsEvent
{
    void OnClick(string adsId);
}
