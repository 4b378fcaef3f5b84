using System.Collections.Concurrent;

namespace Lanternfall.Engine.Storage;

/// <summary>
/// One folder of resources with what was loaded from it. Its files are listed once, so that names are exact in their
/// case on every platform and none can lead out of the folder.
/// </summary>
public sealed class ResourceFolder
{
    [ThreadStatic]
    private static HashSet<(ResourceFolder, Type, string)>? beingLoaded;

    /// <summary>Goes with whatever the reading of a file sets going.</summary>
    private static readonly AsyncLocal<ResourceFolder?> Present = new();

    private readonly Dictionary<string, string> files = [];
    private readonly LoadedAssets loaded = new();
    private readonly ConcurrentDictionary<(Type, string), Lazy<object?>> largeBeingRead = new();

    internal ResourceFolder(string folder, long pixels = 0)
    {
        Pixels = pixels;
        var root = new DirectoryInfo(folder);
        var all = new EnumerationOptions
        {
            RecurseSubdirectories = true,
            AttributesToSkip = FileAttributes.ReparsePoint,
        };
        foreach (var file in root.Exists ? root.EnumerateFiles("*", all) : [])
            files[Path.GetRelativePath(root.FullName, file.FullName).Replace('\\', '/')] =
                file.FullName;
    }

    /// <summary>The folder of the file that is being read now.</summary>
    internal static ResourceFolder? BeingRead => Present.Value;

    /// <summary>As many as its pictures were said to have.</summary>
    internal long Pixels { get; }

    /// <summary>None for the game's own.</summary>
    internal BundleRoom? SoundRoom { get; init; }

    /// <inheritdoc cref="SoundRoom"/>
    internal BundleRoom? ObjectRoom { get; init; }

    internal IReadOnlyCollection<string> Names => files.Keys;

    internal void ChangeScene() => loaded.ChangeScene();

    internal void LetGo(IReadOnlyList<string> folders) => loaded.LetGo(folders);

    internal void ForgetAllBut(Func<Type, string, bool> isKept) => loaded.ForgetAllBut(isKept);

    /// <summary>For work that belongs to a file and is done later: it finds what the file itself finds.</summary>
    internal static Func<T> Remember<T>(Func<T> work)
    {
        var folder = Present.Value;
        return folder == null ? work : () => folder.While(work);
    }

    /// <summary>It is wanted while it is being read: another one of that name is meant.</summary>
    internal bool IsReading(Type type, string path) =>
        beingLoaded?.Contains((this, type, path)) == true;

    internal bool Has(string path, ResourceLoader loader) => FindFile(path, loader) != null;

    internal object? Load(Type type, string path, ResourceLoader loader)
    {
        if (loaded.TryGet((type, path), out var known))
            return known;
        if (FindFile(path, loader) is not { } file)
            return null;
        return loader.IsLarge ? ReadLarge(type, file, loader) : Read(type, file, loader);
    }

    private ResourceFile? FindFile(string path, ResourceLoader loader)
    {
        var name = path.Split('#', 2)[0];
        foreach (var ending in loader.Endings)
            if (files.TryGetValue(name + ending, out var fullPath))
                return new ResourceFile(path, fullPath);
        return null;
    }

    private object? ReadLarge(Type type, ResourceFile file, ResourceLoader loader)
    {
        var key = (type, file.Path);
        var asset = largeBeingRead.GetOrAdd(key, _ => new(() => Read(type, file, loader))).Value;
        largeBeingRead.TryRemove(key, out _);
        return asset;
    }

    /// <summary>Two threads may read the same file at once; both get the asset that was ready first.</summary>
    private object? Read(Type type, ResourceFile file, ResourceLoader loader)
    {
        beingLoaded ??= [];
        if (!beingLoaded.Add((this, type, file.Path)))
        {
            Log.Error($"{file.Path} is needed to load itself");
            return null;
        }
        try
        {
            return loaded.Add((type, file.Path), While(() => loader.Read(file)));
        }
        finally
        {
            beingLoaded.Remove((this, type, file.Path));
        }
    }

    private T While<T>(Func<T> work)
    {
        var before = Present.Value;
        Present.Value = this;
        try
        {
            return work();
        }
        finally
        {
            Present.Value = before;
        }
    }
}
