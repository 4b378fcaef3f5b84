namespace Lanternfall.Game.Profile;

/// <summary>What can happen to a banner.</summary>
public static class BannerEventKind
{
    public const string View = "view";
    public const string Click = "click";
}
