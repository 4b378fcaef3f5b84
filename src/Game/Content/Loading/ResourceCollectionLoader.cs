using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Content;

/// <summary>Several sources for one object, tried one after the other until it is found.</summary>
public sealed class ResourceCollectionLoader
{
    private readonly List<IObjectLoader> loaders = [];
    private readonly Component host;

    private ResourceCollectionLoader(Component host) => this.host = host;

    /// <param name="host">Runs the loads that tell their outcome by a callback.</param>
    public static ResourceCollectionLoader Create(Component host) => new(host);

    public ResourceCollectionLoader Add(IObjectLoader loader)
    {
        loaders.Add(loader);
        return this;
    }

    /// <summary>Starts at once. One of the two is called in the end.</summary>
    public void LoadCallbacks<T>(Action<T?>? onSuccess, Action? onFailed)
        where T : class
    {
        DebugLog.Log("START LOAD OBJECT: " + loaders.Count);
        host.StartRoutine(Try(0));

        IEnumerator Try(int index)
        {
            if (index < loaders.Count)
                yield return loaders[index]
                    .Load(onSuccess, () => host.StartRoutine(Try(index + 1)));
            else
            {
                onFailed?.Invoke();
                yield return new LoadFailedResult();
            }
        }
    }

    /// <inheritdoc cref="LoadCallbacks{T}"/>
    public void LoadCallbacks(Action<object?>? onSuccess, Action? onFailed) =>
        LoadCallbacks<GameObject>(onSuccess, onFailed);

    /// <summary>Yields the object, or one failure after the last source.</summary>
    public IEnumerator Load<T>()
        where T : class => LoadAt<T>(0);

    /// <inheritdoc cref="Load{T}"/>
    public IEnumerator Load() => Load<GameObject>();

    /// <summary>As <see cref="Load{T}"/>, without the sources before this one.</summary>
    public IEnumerator LoadAt<T>(int index)
        where T : class
    {
        foreach (var loader in loaders.Skip(index))
        foreach (var step in loader.Load<T>().Steps())
        {
            if (step is not LoadFailedResult)
                yield return step;
            if (step is LoadedObjectResult)
                yield break;
        }
        Log.Info("LOAD OBJECT FAILED");
        yield return new LoadFailedResult();
    }
}
