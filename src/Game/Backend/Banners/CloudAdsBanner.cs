using Lanternfall.Engine;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Backend;

/// <summary>A picture with some words that leads to a page, a game or a screen. Its kind says where it is shown.</summary>
public abstract class CloudAdsBanner
{
    public string Id = "";
    public string AdsId = "";
    public string Content = "";
    public string Description = "";

    /// <summary>A page in the player's browser.</summary>
    public string GameUrl = "";
    public string BackgroundUrl = "";
    public string IconUrl = "";

    /// <summary>What is shown on the screen that it leads to: a mod, a week, an event, somebody of the cast.</summary>
    public string screenId = "";

    /// <summary>The screen that it leads to, by name.</summary>
    public string screenType = "";

    protected static IAdsBannerStorage Storage => LocalStoreHub.Instance.GetAdsBannerStorage();

    public bool IsNotClicked => !Storage.IsBannerClicked(Id);

    /// <summary>It advertises this very game.</summary>
    public bool IsOwnGame => GetPackageIdOfUrl() == ApplicationInfo.Identifier;

    /// <summary>The application that a link to a store names; empty for other links.</summary>
    public string GetPackageIdOfUrl()
    {
        if (GameUrl.Length == 0)
            return "";
        if (!Uri.TryCreate(GameUrl, UriKind.Absolute, out var link))
        {
            Log.Error("Not a link: " + GameUrl);
            return "";
        }
        var id = link
            .Query.TrimStart('?')
            .Split('&')
            .FirstOrDefault(part => part.StartsWith("id=", StringComparison.Ordinal));
        return Uri.UnescapeDataString(id?[3..] ?? "");
    }

    public virtual void OnClick() => Storage.MarkBannerClicked(Id);
}

/// <summary>On the first screen.</summary>
public sealed class HomeAdsBanner : CloudAdsBanner;

/// <summary>Over the first screen.</summary>
public sealed class FullscreenAdsBanner : CloudAdsBanner;

/// <summary>Where players get help.</summary>
public sealed class SupportAdsBanner : CloudAdsBanner;

/// <summary>On the menu.</summary>
public sealed class LocalAdsBanner : CloudAdsBanner;

/// <summary>Of a kind that this version does not know. Nobody shows it.</summary>
public sealed class EmptyBanner : CloudAdsBanner;
