namespace Lanternfall.Game.Economy;

/// <summary>A promotional banner as it is sent.</summary>
public sealed class RawCloudAdsBanner
{
    public string id = "";

    /// <summary>Its kind: "home-banner", "home-fullscreen", "support", "force-update" or "local".</summary>
    public string adsId = "";

    /// <summary>With escapes such as \n as they are written.</summary>
    public string text = "";
    public string url = "";
    public string bgUrl = "";
    public string imageUrl = "";
    public string[] gamePackageIds = [];
    public string gameVersion = "";

    /// <summary>A mod, week or event that it leads to.</summary>
    public string screenId = "";

    /// <summary>Comes before <see cref="screenType"/>.</summary>
    public string screenName = "";
    public int screenType;
    public string description = "";
}
