/*
 * Keeps local copies of files by their web address and opens them as bundles. The routines answer
 * through the steps they yield: progress first, then an HttpAssetBundleResult or an
 * HttpErrorResult as the last one. Fetch notes the time of each good download, and IsCached and
 * LoadCachedAssetBundle judge a copy's age by it. Opening goes through AssetBundleCenter, so a
 * file that is already open is shared.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Content;

public sealed class CachedFileDownloader(Component host)
    : ApiClientBase(host),
        ICachedFileDownloader
{
    private const int Megabyte = 1024 * 1024;

    /// <summary>
    /// Answers both for a download of size 0 and for a cached copy that is missing or too old.
    /// </summary>
    private static readonly HttpErrorResult NoFile = new("Empty downloaded file!");

    private static IFileStorage Files => LocalStoreHub.Instance.GetFileStorage();
    private static ICachedAssetDataStorage Times =>
        LocalStoreHub.Instance.GetCachedAssetDataStorage();

    public string GetLocalPath(string fileUrl) => DataPaths.OfAddress(fileUrl);

    /// <summary>
    /// The noted time alone is not enough, since the file may have been deleted meanwhile. Without
    /// allowToCache neither is looked at.
    /// </summary>
    public bool IsCached(string fileUrl, bool allowToCache, int numCachedHours) =>
        allowToCache
        && !Times.IsExpired(fileUrl, numCachedHours)
        && Files.FileExists(GetLocalPath(fileUrl));

    public IEnumerator DownloadAssetBundle(string fileUrl, bool allowToCache, int numCachedHours)
    {
        var path = GetLocalPath(fileUrl);
        if (!IsCached(fileUrl, allowToCache, numCachedHours))
        {
            // An iterator cannot return a value beside its steps, so Fetch reports failure through
            // this callback.
            HttpErrorResult? failure = null;
            foreach (var step in Fetch(fileUrl, path, error => failure = error).Steps())
                yield return step;
            if (failure != null)
            {
                DebugLog.LogError(failure.Message);
                yield return failure;
                yield break;
            }
        }
        ResourceBundle? bundle = null;
        yield return Open(path, opened => bundle = opened);
        // The bundle is null when the file could not be opened, so whoever reads the result has to
        // check it.
        yield return new HttpAssetBundleResult(bundle);
    }

    public IEnumerator LoadCachedAssetBundle(
        string fileUrl,
        bool ignoreCacheExpired,
        int numCachedHours
    )
    {
        var path = GetLocalPath(fileUrl);
        // ignoreCacheExpired waives only the age; the file must still exist, and nothing is
        // downloaded in its place.
        bool isGood = ignoreCacheExpired || !Times.IsExpired(fileUrl, numCachedHours);
        if (!isGood || !Files.FileExists(path))
        {
            yield return NoFile;
            yield break;
        }
        ResourceBundle? bundle = null;
        yield return Open(path, opened => bundle = opened);
        yield return new HttpAssetBundleResult(bundle);
    }

    /// <summary>
    /// True for an empty address, as there is nothing to delete; false when no file is there or
    /// deleting fails. The noted time stays, which does not make IsCached true because that also
    /// asks for the file.
    /// </summary>
    public bool DeleteCachedFile(string fileUrl)
    {
        DebugLog.Log("Delete file from url: " + fileUrl);
        if (string.IsNullOrEmpty(fileUrl))
            return true;
        try
        {
            var path = GetLocalPath(fileUrl);
            if (!Files.FileExists(path))
                return false;
            DebugLog.Log("Deleted!!!");
            Files.DeleteFile(path);
            return true;
        }
        catch (Exception error)
        {
            DebugLog.LogError(error.Message);
            return false;
        }
    }

    /// <summary>Brings the file to its place and notes the time.</summary>
    private IEnumerator Fetch(string url, string path, Action<HttpErrorResult> onFailed)
    {
        if (path.Length == 0)
        {
            onFailed(new HttpErrorResult("No place for a copy of " + url));
            yield break;
        }
        // Errors and results end here, because the caller yields a final result of its own; other
        // steps, such as progress, are passed on.
        foreach (var step in HttpClient.Fetch(url, path).Steps())
            switch (step)
            {
                case HttpErrorResult error:
                    onFailed(error);
                    break;
                // This case must come before the general one, or an empty file would get a cached
                // time and pass for a good copy.
                case HttpTextResult { Size: 0 }:
                    DebugLog.LogError("Empty downloaded file: " + url);
                    onFailed(NoFile);
                    break;
                case HttpTextResult file:
                    Times.SetCachedTime(World.Current.Device.UtcNow, url);
                    DebugLog.Log($"WRITE FILE TO: {path} size (MB): {file.Size / Megabyte}");
                    break;
                default:
                    yield return step;
                    break;
            }
    }

    /// <summary>
    /// False ties the bundle to the scene that is active when loading starts, so it can be closed
    /// when that scene goes. The empty text keeps the loading screen unchanged.
    /// </summary>
    private static IEnumerator Open(string path, Action<ResourceBundle?> onOpened) =>
        AssetBundleCenter.Instance.LoadLocalAssetBundleAsync(path, false, "", onOpened);
}
