using System.Collections.Concurrent;
using System.Collections.Immutable;
using Lanternfall.Engine.Sound;

namespace Lanternfall.Engine.Storage;

/// <summary>
/// Everything that is loaded by path and kind: the game's own content first, then further folders in the order in which
/// they were added. May be used from any thread.
/// </summary>
public sealed class Resources
{
    /// <summary>In the sounds of an added folder that are held whole: more than twenty minutes in stereo.</summary>
    private const long MostSamples = 1 << 27;

    /// <summary>In all trees of an added folder that are read: ten stages, each as heavy as one can be.</summary>
    private const long MostObjects = 200_000;

    private readonly ConcurrentDictionary<Type, ResourceLoader> loaders = new();
    private readonly ConcurrentDictionary<(Type, string), object> made = new();
    private readonly ConcurrentDictionary<(Type, string), Func<object>> makers = new();
    private readonly LoadedAssets madeOnDemand = new();
    private ImmutableList<ResourceFolder> folders;

    /// <summary>How many paths were ever to be preloaded, and how many of them are.</summary>
    private int wanted;

    /// <inheritdoc cref="wanted"/>
    private int preloaded;

    /// <param name="content">The folder of the built-in resources.</param>
    public Resources(string content)
    {
        folders = [new ResourceFolder(content)];
        Register(
            [".txt", ".json", ".lua", ".bytes", ".xml"],
            file => new TextAsset(file.ReadBytes())
        );
    }

    /// <summary>
    /// Tells which files hold assets of this kind. Where several exist for a path, the earlier ending counts.
    /// </summary>
    /// <param name="isLarge">
    /// Reading takes long: who wants a file that is being read already waits for it. Such a file must never lead back to
    /// itself.
    /// </param>
    public void Register<T>(string[] endings, Func<ResourceFile, T?> load, bool isLarge = false)
        where T : class => loaders[typeof(T)] = new ResourceLoader(endings, load, isLarge);

    /// <summary>
    /// Makes NAME.json readable as this record; see <see cref="JsonRecords"/>. Where it refers to assets, it has their
    /// paths.
    /// </summary>
    public void RegisterRecord<T>()
        where T : class =>
        Register(
            [".json"],
            file =>
                JsonRecords.Read<T>(
                    JsonTree.Parse(file.ReadBytes()),
                    (kind, path) => path.IsText ? Load(kind, path.AsText()) : null
                )
        );

    /// <summary>
    /// The resource of this kind at a path without its ending, such as "Audio/clickText"; "PATH#PART" is one piece of
    /// the file. The same path gives the same object as long as anybody uses it. Null when there is none.
    /// </summary>
    public T? Load<T>(string path)
        where T : class => (T?)Load(typeof(T), path);

    /// <inheritdoc cref="Load{T}"/>
    public object? Load(Type kind, string path) =>
        LoadNearby(kind, path) is { } near ? near
        : made.TryGetValue((kind, path), out var ready) ? ready
        : makers.TryGetValue((kind, path), out var make) ? Make((kind, path), make)
        : LoadFrom(folders, kind, path);

    /// <summary>What a file of an added folder names is looked for beside it first, so that its parts stay together.</summary>
    private object? LoadNearby(Type kind, string path) =>
        ResourceFolder.BeingRead is { } nearby
        && folders.IndexOf(nearby) > 0
        && !nearby.IsReading(kind, path)
            ? LoadFrom([nearby], kind, path)
            : null;

    /// <summary>All files of a folder that hold this kind, in the order of their names.</summary>
    public List<T> LoadAll<T>(string folder)
        where T : class =>
        [
            .. folders
                .SelectMany(static one => one.Names)
                .Where(name => name.StartsWith(folder + '/', StringComparison.Ordinal))
                .Select(PathOf<T>)
                .OfType<string>()
                .Distinct()
                .Order(StringComparer.Ordinal)
                .Select(Load<T>)
                .OfType<T>(),
        ];

    /// <summary>Whether a file for it is there, without reading it.</summary>
    public bool Exists<T>(string path)
        where T : class =>
        made.ContainsKey((typeof(T), path))
        || makers.ContainsKey((typeof(T), path))
        || (
            loaders.TryGetValue(typeof(T), out var loader)
            && folders.Exists(folder => folder.Has(path, loader))
        );

    /// <summary>The path by which a file is asked for as this kind; null when it holds another one.</summary>
    internal string? PathOf<T>(string file)
        where T : class =>
        loaders.TryGetValue(typeof(T), out var loader)
        && loader.Endings.FirstOrDefault(file.EndsWith) is { } ending
            ? file[..^ending.Length]
            : null;

    /// <summary>Serves something that the program made under a path, in place of any file.</summary>
    public void Put<T>(string path, T asset)
        where T : class => made[(typeof(T), path)] = asset;

    /// <summary>The same, made when somebody asks for it and let go like what was read from a file. May run on any thread.</summary>
    public void Put<T>(string path, Func<T> make)
        where T : class => makers[(typeof(T), path)] = make;

    /// <summary>Done when nothing is loaded in the background any more.</summary>
    public Task Preloading { get; private set; } = Task.CompletedTask;

    /// <summary>What must still be done before all pictures that were loaded can be shown without a wait.</summary>
    internal Func<Task> Settling { get; init; } = static () => Task.CompletedTask;

    /// <summary>Loads in the background, so that a later <see cref="Load"/> is quick.</summary>
    public Task Preload<T>(params string[] paths)
        where T : class
    {
        Interlocked.Add(ref wanted, paths.Length);
        return Follow(
            Task.Run(async () =>
            {
                foreach (var path in paths)
                {
                    Load<T>(path);
                    Interlocked.Increment(ref preloaded);
                }
                if (typeof(T) != typeof(AudioClip))
                    await Settling();
            })
        );
    }

    /// <summary>Makes something from bytes of elsewhere in the background. A failure is the reader's alone.</summary>
    public Task<T> Read<T>(Func<T> make) => Follow(Task.Run(make));

    /// <summary>The same for work that leaves nothing but a file.</summary>
    public Task Run(Action work) => Follow(Task.Run(work));

    /// <summary>Several of them as one, which is done too when <see cref="Preloading"/> is.</summary>
    public Task Join(params IEnumerable<Task> work) => Follow(Task.WhenAll(work));

    private T Follow<T>(T work)
        where T : Task
    {
        Preloading = Task.WhenAll(Preloading, work.ContinueWith(static _ => { }));
        return work;
    }

    /// <summary>
    /// Goes on for as long as anything is loaded in the background, and tells how much of it is there: the end of a scene's
    /// preparation.
    /// </summary>
    public IEnumerable<float> FinishPreloading()
    {
        int before = preloaded;
        while (!Preloading.IsCompleted)
            yield return (preloaded - before) / MathF.Max(wanted - before, 1);
    }

    /// <summary>Adds a folder, whose files must not change any more, behind those that are there.</summary>
    /// <param name="pixels">How many its pictures have together.</param>
    public ResourceFolder Add(string folder, long pixels = 0)
    {
        var added = new ResourceFolder(folder, pixels)
        {
            SoundRoom = new(MostSamples),
            ObjectRoom = new(MostObjects),
        };
        ImmutableInterlocked.Update(ref folders, list => list.Add(added));
        return added;
    }

    /// <summary>Of the pictures in all added folders.</summary>
    internal long AddedPixels => folders.Sum(folder => folder.Pixels);

    /// <summary>Finds nothing in the folder from now on. What was loaded from it stays usable.</summary>
    public void Remove(ResourceFolder folder) =>
        ImmutableInterlocked.Update(ref folders, list => list.Remove(folder));

    /// <summary>Loads everything anew that is asked for from now on. What is in use stays as it is.</summary>
    /// <param name="isKept">Told the kind and the path of what need not be loaded anew.</param>
    internal void ForgetAllBut(Func<Type, string, bool> isKept)
    {
        madeOnDemand.ForgetAllBut(isKept);
        foreach (var folder in folders)
            folder.ForgetAllBut(isKept);
    }

    /// <summary>Lets go of what nobody uses in these folders of resources.</summary>
    internal void LetGo(IReadOnlyList<string> unused)
    {
        foreach (var folder in folders)
            folder.LetGo(unused);
    }

    /// <summary>Lets go of assets that no scene has asked for lately. Whoever uses one keeps it alive.</summary>
    internal void ChangeScene()
    {
        madeOnDemand.ChangeScene();
        foreach (var folder in folders)
            folder.ChangeScene();
    }

    private object? Make((Type, string) key, Func<object> make) =>
        madeOnDemand.TryGet(key, out var known) ? known : madeOnDemand.Add(key, make());

    internal object? LoadFrom(IEnumerable<ResourceFolder> folders, Type kind, string path)
    {
        if (!loaders.TryGetValue(kind, out var loader))
        {
            Log.Error($"{path} is wanted as {kind.Name}, which no loader is registered for");
            return null;
        }
        foreach (var folder in folders)
            if (folder.Load(kind, path, loader) is { } asset)
                return asset;
        return null;
    }
}
