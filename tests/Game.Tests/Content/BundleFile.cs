using System.IO.Compression;

namespace Lanternfall.Game.Tests.Content;

/// <summary>Bundles for tests.</summary>
internal static class BundleFile
{
    /// <param name="files">A path for an empty object, or PATH=TEXT for another file.</param>
    public static string Write(string path, params string[] files)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.Delete(path);
        using var archive = ZipFile.Open(path, ZipArchiveMode.Create);
        foreach (var file in files)
        {
            var parts = file.Split('=', 2);
            var name = parts.Length == 2 ? parts[0] : file + ".object.json";
            using var text = new StreamWriter(archive.CreateEntry(name).Open());
            text.Write(parts.Length == 2 ? parts[1] : "{}");
        }
        // Anything smaller counts as damaged.
        using var filling = archive.CreateEntry("filling", CompressionLevel.NoCompression).Open();
        filling.Write(new byte[2000]);
        return path;
    }
}
