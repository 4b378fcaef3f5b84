namespace Lanternfall.Game.Economy;

/// <summary>Banners as the older services tell of them.</summary>
public sealed class BannerDataList
{
    /// <summary>None when the service has nothing to say.</summary>
    public List<BannerData>? list;
}
