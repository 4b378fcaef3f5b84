using System.IO.Compression;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Packing;

/// <summary>
/// Makes a bundle of a folder. Its files keep their paths, so that the game finds them as if they lay in the content folder. A
/// file NAME.link stands for a copy, under NAME, of the content file that it names.
/// </summary>
public static class Packer
{
    public const string Link = ".link";

    /// <summary>These are small already.</summary>
    private static readonly string[] PackedEndings = [".ogg", ".mp3", ".webp", ".png", ".webm"];

    public static void Pack(string folder, string content, string bundle)
    {
        if (!Directory.Exists(folder))
            throw new DirectoryNotFoundException($"There is no folder {folder}");
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(bundle))!);
        File.Delete(bundle);
        using var archive = ZipFile.Open(bundle, ZipArchiveMode.Create);
        var files = Directory.GetFiles(folder, "*", SearchOption.AllDirectories);
        foreach (var file in files.Order(StringComparer.Ordinal))
        {
            var name = Path.GetRelativePath(folder, file).Replace('\\', '/');
            if (name.EndsWith(Link, StringComparison.Ordinal))
                Add(archive, name[..^Link.Length], Follow(file, content));
            else
                Add(archive, name, file);
        }
    }

    /// <summary>The content file that the link names.</summary>
    public static string Follow(string link, string content)
    {
        var name = File.ReadAllText(link).Trim();
        return PathGuard.Resolve(content, name) is { } path && File.Exists(path)
            ? path
            : throw new FileNotFoundException($"There is no {name} in the content folder");
    }

    private static void Add(ZipArchive archive, string name, string file)
    {
        bool isPacked = PackedEndings.Contains(Path.GetExtension(name));
        archive.CreateEntryFromFile(
            file,
            name,
            isPacked ? CompressionLevel.NoCompression : CompressionLevel.Optimal
        );
    }
}
