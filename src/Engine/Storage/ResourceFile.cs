namespace Lanternfall.Engine.Storage;

/// <summary>What a loader is given to make an asset from.</summary>
public sealed class ResourceFile(string path, string fullPath)
{
    /// <summary>As the game asked for it, such as "characters/wick/wick#idle_03".</summary>
    public string Path => path;

    /// <summary>What follows "#" in the path: one piece of the file. Empty when the whole file is meant.</summary>
    public string Part => path.Split('#', 2) is [_, var part] ? part : "";

    /// <summary>The last part of the path.</summary>
    public string Name => path[(path.LastIndexOfAny(['/', '#']) + 1)..];

    /// <summary>Where the file lies on the disk.</summary>
    public string FullPath => fullPath;

    public Stream Open() => File.OpenRead(fullPath);

    public byte[] ReadBytes() => File.ReadAllBytes(fullPath);
}
