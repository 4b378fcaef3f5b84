using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Frame;

/// <summary>
/// Where things lie in the player's folder that are named by ids and addresses from outside. Whoever reads, writes or
/// deletes such a file asks here, so that no name reaches anything else. An empty path means: there is no such file.
/// </summary>
public static class DataPaths
{
    /// <summary>The file or folder of one thing, such as "cache/resources/SongStage/ID".</summary>
    /// <param name="folder">Below the player's folder; the game's own words, "/" between them.</param>
    public static string OfId(string folder, string? id) =>
        PathGuard.IsPlainName(id) ? Resolve(folder + "/" + id) : "";

    /// <summary>
    /// A downloaded file whose path was chosen elsewhere. All lie in one folder, so that none can stand for a file that the
    /// game keeps.
    /// </summary>
    public static string OfDownload(string path) => Resolve("downloads/" + path.TrimStart('/'));

    /// <summary>
    /// The copy of a file from the network: it lies at the address's own path. Addresses that differ only in their server or
    /// query share it.
    /// </summary>
    public static string OfAddress(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) ? OfDownload(uri.AbsolutePath) : "";

    /// <summary>Begins the address of a picture that the player brought from his own disk; its name follows.</summary>
    public const string OwnPicture = "own:";

    /// <summary>Where those lie.</summary>
    public const string OwnPictures = "characters/gif/pictures";

    /// <summary>
    /// The copy of a picture whose address some player chose. Each server has a folder of its own, so that his file is never
    /// taken for one of the game's: no address leads to a name with a blank.
    /// </summary>
    public static string OfPicture(string address) =>
        IsOwn(address) ? OfId(OwnPictures, address[OwnPicture.Length..])
        : Uri.TryCreate(address, UriKind.Absolute, out var uri)
            ? OfDownload($"built singers/{uri.Authority.Replace(':', ' ')}{uri.AbsolutePath}")
        : "";

    /// <summary>Whether it is the address of such a picture, which nobody could fetch again.</summary>
    public static bool IsOwn(string address) =>
        address.StartsWith(OwnPicture, StringComparison.Ordinal);

    private static string Resolve(string path) =>
        PathGuard.Resolve(World.Current.Data.Path, path) ?? "";
}
