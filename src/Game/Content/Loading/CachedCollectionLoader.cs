using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Content;

/// <summary>Brings newer collections of things to wear.</summary>
public static class CachedCollectionLoader
{
    /// <summary>A copy of any age that is kept on the device. Without an address, nothing happens.</summary>
    public static IEnumerator Load<T>(
        this ICloudAssetResource? resource,
        string assetName,
        string url,
        Action<T>? onSuccess,
        Action? onFailed
    )
        where T : class =>
        url.Length == 0 ? Nothing() : Run(new(url, assetName, true, false), onSuccess, onFailed);

    /// <summary>The newest one.</summary>
    /// <param name="breakWhenHaveCached">A copy that is still good will do.</param>
    public static IEnumerator LoadOrDownload<T>(
        this ICloudAssetResource? resource,
        string assetName,
        string url,
        bool breakWhenHaveCached,
        Action<T>? onSuccess,
        Action? onFailed
    )
        where T : class
    {
        if (url.Length == 0)
            return Nothing();
        var loader = new RemoteBundleLoader(url, assetName, false, needDownloadBeforeLoad: true);
        if (breakWhenHaveCached && loader.IsCached())
        {
            DebugLog.Log("HAVE CACHED, LOADING FROM CACHE: " + url);
            loader = new(url, assetName, false, needDownloadBeforeLoad: false);
        }
        else
            DebugLog.Log("START DOWNLOAD COLLECTION FROM SERVER: " + url);
        return Run(loader, onSuccess, onFailed);
    }

    /// <summary>Deletes what was downloaded for it.</summary>
    public static void DeleteCachedFile(this ICloudAssetResource resource) =>
        ApplicationClient.Instance.FileDownloaderClient.DeleteCachedFile(resource.CloudAssetUrl);

    private static IEnumerator Nothing()
    {
        yield break;
    }

    /// <summary>Each outcome is told once, however the loader tells it.</summary>
    private static IEnumerator Run<T>(
        RemoteBundleLoader loader,
        Action<T>? onSuccess,
        Action? onFailed
    )
        where T : class
    {
        foreach (var step in loader.Load<T>().Steps())
        {
            if (step is LoadedObjectResult { Object: T found })
            {
                DebugLog.Log(found.GetType().Name);
                onSuccess?.Invoke(found);
            }
            else if (step is LoadFailedResult)
                onFailed?.Invoke();
            yield return step;
        }
    }
}
