/*
 * Downloads a file to a path and reports through callbacks. Download hands over an existing copy
 * at once or starts Run on the host; Run drives Ask and, after a failure, goes through TryBackup
 * into a second Run that has no further address. Ask serves the routine form as well: it yields
 * progress only and gives the final result to its callback.
 */
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Backend;

/// <summary>Tells the caller by actions; the other form is driven by its caller.</summary>
public sealed partial class FileDownloadClient(Component host)
    : ApiClientBase(host),
        IFileDownloadClient
{
    private readonly IFileStorage fileStorage = LocalStoreHub.Instance.GetFileStorage();

    public void Download(
        string fileUrl,
        string absoluteLocalFilePath,
        Action<bool> onSuccessWithCached,
        Action? onFailed,
        Action<float>? onProgress,
        bool allowToCache,
        string backupUrl,
        TransferLimits? limits = null
    )
    {
        DebugLog.Log($"START TO DOWNLOAD FILE: {fileUrl}, {allowToCache}");
        var order = new Order(
            absoluteLocalFilePath,
            onSuccessWithCached,
            onFailed,
            onProgress,
            limits
        );
        // The callbacks run before Download returns in this case, so the caller must be ready for
        // them. Without allowToCache an existing file does not stop the request.
        if (allowToCache && fileStorage.FileExists(absoluteLocalFilePath))
        {
            DebugLog.Log("LOAD FILE FROM CACHE: " + absoluteLocalFilePath);
            HandOver(order, isCached: true);
            return;
        }
        Host.StartRoutine(Run(order, fileUrl, backupUrl));
    }

    /// <summary>A file that cannot be used is a failure too.</summary>
    private static void HandOver(Order order, bool isCached)
    {
        // When the success callback does not get through, the failure callback follows, so one
        // order can call both.
        if (!Guard.Run(order.OnSuccess, isCached))
            order.OnFailed?.Invoke();
    }

    private IEnumerator Run(Order order, string url, string backupUrl)
    {
        object? answer = null;
        var request = Ask(url, order.Path, null, result => answer = result, order.Limits);
        foreach (var step in request.Steps())
        {
            if (step is HttpProgress now && order.OnProgress is { } tell)
                Guard.Run(tell, now.Progress);
            // The host gets null in place of the step, as progress has already been told through
            // the order.
            yield return null;
        }
        if (answer is HttpTextResult file)
        {
            DebugLog.Log("Downloaded file: " + file.Size);
            DebugLog.Log("WRITE FILE TO: " + order.Path);
            HandOver(order, isCached: false);
        }
        else if (backupUrl.Length > 0)
            yield return TryBackup(order, backupUrl);
        else
            order.OnFailed?.Invoke();
    }

    /// <summary>
    /// Not an iterator itself: the old file is deleted during this call, before the returned
    /// routine takes its first step. The empty backup address makes a second failure end in
    /// OnFailed and not in another attempt.
    /// </summary>
    private IEnumerator TryBackup(Order order, string url)
    {
        AnalyticsService.Instance.SendDesignEvent("Download:SongData:FromBackup:SongData");
        fileStorage.DeleteFile(order.Path);
        DebugLog.Log("START TO DOWNLOAD FILE WITH BACKUP URL: " + url);
        return Run(order, url, backupUrl: "");
    }

    /// <summary>Yields the progress, and hands over the file or the reason why there is none.</summary>
    /// <param name="path">Where the file goes; empty to have it in the answer.</param>
    /// <param name="question">Put to the player when it takes long.</param>
    private IEnumerator Ask(
        string url,
        string path,
        SlowServerQuestion? question,
        Action<object> onAnswer,
        TransferLimits? limits = null
    )
    {
        // Limits apply only when the file goes to a path; a request kept in memory ignores them.
        var request = path.Length > 0 ? HttpClient.Fetch(url, path, limits) : HttpClient.Get(url);
        using (question)
            foreach (var step in request.Steps())
            {
                // An answer of zero bytes becomes an error, so that the backup is tried and no
                // empty file counts as a success.
                var item = step is HttpTextResult { Size: 0 }
                    ? new HttpErrorResult("Empty downloaded file!")
                    : step;
                if (item is HttpErrorResult error)
                    DebugLog.LogError($"{error.Message} {url}");
                if (item is HttpErrorResult or HttpTextResult)
                {
                    // Results are not yielded, so a caller that loops over the steps must take
                    // them from this callback.
                    onAnswer(item);
                    continue;
                }
                // Elapsed is measured from the latest start of the routine form. The other form
                // passes no question, so the limit has no effect there.
                if (Elapsed > GameConfig.TIME_WAIT_DOWNLOAD_TO_CHANGE_SERVER)
                    question?.Ask();
                yield return item;
                // Checked after the yield, because the player may decide while the caller holds
                // the step. Leaving here skips onAnswer, which AskBoth treats as a failed first
                // address.
                if (question is { IsChanging: true })
                    yield break;
            }
    }

    /// <summary>
    /// Keeps the callbacks and limits together, so that the backup attempt runs with the same ones.
    /// </summary>
    private sealed record Order(
        string Path,
        Action<bool> OnSuccess,
        Action? OnFailed,
        Action<float>? OnProgress,
        TransferLimits? Limits
    );
}
