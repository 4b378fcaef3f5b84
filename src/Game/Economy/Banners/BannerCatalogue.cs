using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Economy;

/// <summary>The news that came with the game.</summary>
public sealed class BannerCatalogue : Asset
{
    public const string Path = "banners/localAdsBanners";

    public RawCloudAdsBanner[] localAdsBanners = [];

    /// <summary>A newer song catalogue may bring others.</summary>
    public static RawCloudAdsBanner[] Current =>
        LevelController.ins?.Catalogue.Main?.localAdsBanners is { Length: > 0 } newer
            ? newer
            : World.Current.Resources.Load<BannerCatalogue>(Path)?.localAdsBanners ?? [];
}
