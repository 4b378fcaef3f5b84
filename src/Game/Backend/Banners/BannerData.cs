namespace Lanternfall.Game.Backend;

/// <summary>Banners as the older services tell of them.</summary>
public sealed class BannerDataList
{
    /// <summary>None when the service has nothing to say.</summary>
    public List<BannerData>? list;
}

/// <summary>One banner as the older services tell of it.</summary>
public sealed class BannerData
{
    /// <summary>The game that shows it: its identifier followed by ".Android", or "Android" for every game.</summary>
    public string gameId = "";

    /// <summary>The place where it is shown.</summary>
    public string adsId = "";

    /// <summary>Opens with a tap.</summary>
    public string url = "";
    public string imageUrl = "";
    public string bgUrl = "";
    public string text = "";

    /// <summary>The week that it belongs to; empty for other banners.</summary>
    public string week = "";
}
