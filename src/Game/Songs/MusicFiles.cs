using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Songs;

/// <summary>Finds the files of songs. Their names come from downloaded data, so none may lead out of its folder.</summary>
internal static class MusicFiles
{
    private const string Folder = "MusicData";

    private static string DownloadFolder => World.Current.Data.Path;

    /// <summary>What was downloaded comes before what the game brings. Null when there is neither.</summary>
    public static string? Find(string name) =>
        Find(DownloadFolder, name) ?? Find(World.Current.ContentFolder, name);

    /// <summary>The file of a cloud song, if it is one and exists.</summary>
    public static string? FindCloudFile(string path)
    {
        var folder = Path.Combine(DownloadFolder, "cache", Folder);
        var name = Path.GetRelativePath(folder, path).Replace(Path.DirectorySeparatorChar, '/');
        return Existing(PathGuard.Resolve(folder, name));
    }

    /// <summary>A damaged download must not stand for a good one: it will be fetched again.</summary>
    public static void DropDownloaded(string? file)
    {
        if (file?.StartsWith(DownloadFolder, StringComparison.Ordinal) == true)
            File.Delete(file);
    }

    private static string? Find(string folder, string name)
    {
        folder = Path.Combine(folder, Folder);
        return Existing(PathGuard.Resolve(folder, name + ".mp3"))
            ?? Existing(PathGuard.Resolve(folder, name + ".ogg"));
    }

    private static string? Existing(string? path) => File.Exists(path) ? path : null;
}
