using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Content;

/// <summary>Brings a template object, or a component of it.</summary>
public abstract class TemplateLoader : ObjectLoader
{
    public sealed override IEnumerator Load<T>(
        Action<T?>? onSuccess = null,
        Action? onFailed = null
    )
        where T : class
    {
        GameObject? found = null;
        yield return Find(one => found = one);
        if (found == null)
        {
            onFailed?.Invoke();
            yield return new LoadFailedResult();
            yield break;
        }
        var wanted = found as T ?? found.Get<T>();
        onSuccess?.Invoke(wanted);
        yield return new LoadedObjectResult(wanted);
    }

    /// <summary>Tells it, or nothing when it is not there.</summary>
    protected abstract IEnumerator Find(Action<GameObject> tell);
}

/// <summary>Brings what is built in.</summary>
public sealed class ResourcesObjectLoader(string path) : TemplateLoader
{
    [Promised]
    public string Path => path;

    protected override IEnumerator Find(Action<GameObject> tell)
    {
        Frame.DebugLog.Log("START LOAD OBJECT FROM RESOUCE: " + path);
        var resources = World.Current.Resources;
        var reading = resources.Preload<Template>(path);
        while (!reading.IsCompleted)
            yield return null;
        if (resources.Load<Template>(path) is { } template)
            tell(template.Object);
        else
            Log.Error("Couldn't not load object from " + path);
    }
}

/// <summary>Stands for packs that a store delivers with the game. No store does so here, so it finds nothing.</summary>
public sealed class StreamingAssetObjectLoader(string assetName, string bundleName) : TemplateLoader
{
    [Promised]
    public string BundlePath => bundleName;

    [Promised]
    public string AssetName => assetName;

    [Promised]
    public static bool IsAvailable(string assetName, string bundleName) => false;

    protected override IEnumerator Find(Action<GameObject> tell)
    {
        DebugLog.Log($"START LOAD BUNDLE FROM GG DELIVERY: {bundleName}, {assetName}");
        yield break;
    }
}
