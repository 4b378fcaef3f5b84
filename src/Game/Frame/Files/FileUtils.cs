using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>Addresses of files, for those who load from addresses.</summary>
public static class FileUtils
{
    public static string ToFileUrl(string path) =>
        path.StartsWith("file", StringComparison.Ordinal)
        || path.StartsWith("jar:file", StringComparison.Ordinal)
            ? path
            : "file://" + path;

    /// <summary>A routine that hands over the file's bytes. Fails when there is no file.</summary>
    public static IEnumerator ReadBytes(this IFileStorage files, string path, Action<byte[]> onRead)
    {
        var reading = files.ReadBytes(path);
        while (reading.MoveNext())
            if (reading.Current is byte[] bytes)
                onRead(bytes);
            else
                yield return null;
    }

    /// <summary>The address of a file that came with the game, by its path in the content folder.</summary>
    public static string ToPackagedAssetUrl(string relativePath) =>
        ToFileUrl($"{World.Current.ContentFolder}/{relativePath}");
}
