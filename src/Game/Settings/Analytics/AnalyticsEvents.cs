using Lanternfall.Engine;

namespace Lanternfall.Game.Settings;

/// <summary>What players do, by topic. Every event keeps one form, wherever it is sent from.</summary>
public static class AnalyticsEvents
{
    static AnalyticsEvents()
    {
        Restore();
        ProcessState.OnReset(Restore);
    }

    public static IPurchaseEvent Purchase { get; set; } = null!;
    public static IMatchEvent Match { get; set; } = null!;
    public static IProgressEvent Progress { get; set; } = null!;
    public static ICustomGameEvent CustomGame { get; set; } = null!;
    public static IBannerAdsEvent BannerAds { get; set; } = null!;
    public static IChallengeEvent Challenge { get; set; } = null!;
    public static IFreePlayEvent FreePlay { get; set; } = null!;
    public static INavigationMenu NavigationMenu { get; set; } = null!;

    private static void Restore()
    {
        Purchase = new PurchaseEvents();
        Match = new MatchEvents();
        Progress = new ProgressEvents();
        CustomGame = new CustomGameEvents();
        BannerAds = new BannerAdsEvents();
        Challenge = new ChallengeEvents();
        FreePlay = new FreePlayEvents();
        NavigationMenu = new NavigationMenuEvents();
    }
}
