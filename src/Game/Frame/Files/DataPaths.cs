using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Frame;

/// <summary>
/// Where things lie in the player's folder that are named by ids and addresses from outside. Whoever reads, writes or
/// deletes such a file asks here, so that no name reaches anything else. An empty path means: there is no such file.
/// </summary>
public static class DataPaths
{
    /// <summary>What begins like this belongs to a store, and no download may stand for any of it.</summary>
    private static readonly string[] OwnNames =
    [
        "bundles/",
        "cache/",
        "cached/",
        "characters/",
        "custom_avatars/",
        "preferences",
        "device-id",
        "device-key",
        "lock",
        "analytics.log",
        "remote-values.json",
    ];

    /// <summary>The file or folder of one thing, such as "cache/resources/SongStage/ID".</summary>
    /// <param name="folder">Below the player's folder; the game's own words, "/" between them.</param>
    public static string OfId(string folder, string? id) =>
        PathGuard.IsPlainName(id) ? Resolve(folder + "/" + id) : "";

    /// <summary>A downloaded file by its path below the player's folder.</summary>
    public static string OfDownload(string path)
    {
        var name = path.TrimStart('/');
        bool isOfAStore =
            name.Split('/')[0].Contains(".dat", StringComparison.OrdinalIgnoreCase)
            || OwnNames.Any(own => name.StartsWith(own, StringComparison.OrdinalIgnoreCase));
        return isOfAStore ? "" : Resolve(name);
    }

    /// <summary>
    /// The copy of a file from the network: it lies at the address's own path. Addresses that differ only in their server or
    /// query share it.
    /// </summary>
    /// <exception cref="UriFormatException">The text is no address.</exception>
    public static string OfAddress(string address) =>
        OfDownload(new Uri(address, UriKind.Absolute).AbsolutePath);

    private static string Resolve(string path) =>
        PathGuard.Resolve(World.Current.Data.Path, path) ?? "";
}
