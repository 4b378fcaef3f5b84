using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Content;

/// <summary>Brings something from a bundle on the content network, or from the copy of it that is kept on the device.</summary>
/// <param name="ignoreCacheExpired">A copy of any age will do.</param>
/// <param name="needDownloadBeforeLoad">Without it, only the device is asked.</param>
/// <param name="numCachedHours">So long a copy is good.</param>
public sealed class RemoteBundleLoader(
    string url,
    string assetName,
    bool ignoreCacheExpired,
    bool needDownloadBeforeLoad,
    int numCachedHours
) : ObjectLoader
{
    /// <summary>A copy is good for as long as the song catalogue is.</summary>
    public RemoteBundleLoader(
        string url,
        string assetName,
        bool ignoreCacheExpired,
        bool needDownloadBeforeLoad
    )
        : this(
            url,
            assetName,
            ignoreCacheExpired,
            needDownloadBeforeLoad,
            GameConfig.NUM_HOUR_EXPIRE_SONGDATA
        ) { }

    [Promised]
    public string AssetName => assetName;

    [Promised]
    public string Url => url;

    /// <summary>The one that the last load used.</summary>
    public ResourceBundle? Bundle { get; private set; }

    private static ICachedFileDownloader Downloader =>
        ApplicationClient.Instance.FileDownloaderClient;

    public bool IsCached() => Downloader.IsCached(url, allowToCache: true, numCachedHours);

    /// <summary>
    /// What the download yields is handed on. A bundle that lacks the thing is told by the result alone, not by
    /// <paramref name="onFailed"/>.
    /// </summary>
    public override IEnumerator Load<T>(Action<T?>? onSuccess = null, Action? onFailed = null)
        where T : class
    {
        DebugLog.Log(
            $"START LOAD BUNDLE FROM URL: {url}, {assetName} ignoreCacheExpired: {ignoreCacheExpired} needDownloadBeforeLoad: {needDownloadBeforeLoad} numCachedHours: {numCachedHours}"
        );
        if (url.Length == 0 || assetName.Length == 0)
        {
            onFailed?.Invoke();
            yield return new LoadFailedResult();
            yield break;
        }
        foreach (var step in Fetch().Steps())
        {
            if (step is HttpAssetBundleResult { Bundle: var bundle })
                foreach (var result in Take(bundle, onSuccess).Steps())
                    yield return result;
            else if (step is HttpErrorResult)
            {
                var source = needDownloadBeforeLoad ? "server" : "cache";
                DebugLog.Log($"Couldn't load pack {assetName} : {url} from {source}");
                onFailed?.Invoke();
                yield return new LoadFailedResult();
            }
            yield return step;
        }
    }

    /// <summary>Nobody can say what it would look for.</summary>
    public override IEnumerator Load(Action<object?>? onSuccess = null, Action? onFailed = null) =>
        throw new NotSupportedException();

    private IEnumerator Fetch() =>
        needDownloadBeforeLoad
            ? Downloader.DownloadAssetBundle(url, allowToCache: true, numCachedHours)
            : Downloader.LoadCachedAssetBundle(url, ignoreCacheExpired, numCachedHours);

    /// <summary>The bundle is closed as soon as the result was taken. What came out of it stays usable.</summary>
    private IEnumerator Take<T>(ResourceBundle? bundle, Action<T?>? onSuccess)
        where T : class
    {
        if (bundle == null)
        {
            DebugLog.Log("AssetBundle is null");
            yield return new LoadFailedResult();
            yield break;
        }
        Bundle = bundle;
        try
        {
            T? found = null;
            if (typeof(T) == typeof(GameObject) || typeof(T).IsAssignableTo(typeof(Component)))
                yield return BundleReading.FindObject(
                    bundle,
                    assetName,
                    one => found = one as T ?? one.Get<T>()
                );
            else
                yield return BundleReading.Find<T>(bundle, assetName, one => found = one);
            if (found == null)
                yield return new LoadFailedResult();
            else
            {
                onSuccess?.Invoke(found);
                yield return new LoadedObjectResult(found);
            }
        }
        finally
        {
            bundle.Close();
        }
    }
}
