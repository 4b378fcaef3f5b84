using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings.Analytics;

namespace Lanternfall.Game.Backend;

public sealed class FileDownloadClient(Component host) : ApiClientBase(host), IFileDownloadClient
{
    private readonly IFileStorage fileStorage = LocalStoreHub.Instance.GetFileStorage();

    public void Download(
        string fileUrl,
        string absoluteLocalFilePath,
        Action<bool> onSuccessWithCached,
        Action? onFailed,
        Action<float>? onProgress,
        bool allowToCache,
        string backupUrl
    )
    {
        DebugLog.Log($"START TO DOWNLOAD FILE: {fileUrl}, {allowToCache}");
        if (allowToCache && fileStorage.FileExists(absoluteLocalFilePath))
        {
            DebugLog.Log("LOAD FILE FROM CACHE: " + absoluteLocalFilePath);
            onSuccessWithCached(true);
            return;
        }
        var order = new Order(absoluteLocalFilePath, onSuccessWithCached, onFailed, onProgress);
        Host.StartRoutine(Run(order, fileUrl, backupUrl));
    }

    private IEnumerator Run(Order order, string url, string backupUrl)
    {
        var request = HttpClient.Get(url);
        object? answer = null;
        while (request.MoveNext())
        {
            answer = request.Current;
            if (answer is HttpProgress { Progress: var progress } && order.OnProgress is { } tell)
                Guard.Run(tell, progress);
            yield return null;
        }
        if (answer is HttpTextResult { Data.Length: > 0 } file)
            yield return Write(order, file.Data);
        else
        {
            var reason = (answer as HttpErrorResult)?.Message;
            DebugLog.LogError(reason ?? "Empty downloaded file: " + url);
            if (backupUrl.Length > 0)
                yield return TryBackup(order, backupUrl);
            else
                order.OnFailed?.Invoke();
        }
    }

    private IEnumerator TryBackup(Order order, string url)
    {
        AnalyticsService.Instance.SendDesignEvent("Download:SongData:FromBackup:SongData");
        fileStorage.DeleteFile(order.Path);
        DebugLog.Log("START TO DOWNLOAD FILE WITH BACKUP URL: " + url);
        return Run(order, url, backupUrl: "");
    }

    private IEnumerator Write(Order order, byte[] data)
    {
        yield return fileStorage.WriteBytes(order.Path, data);
        DebugLog.Log("Downloaded file: " + data.Length);
        DebugLog.Log("WRITE FILE TO: " + order.Path);
        order.OnSuccess(false);
    }

    private sealed record Order(
        string Path,
        Action<bool> OnSuccess,
        Action? OnFailed,
        Action<float>? OnProgress
    );
}
